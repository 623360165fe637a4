/*
 * Shows the arena's sections as a list, the monuments of the chosen one, and a bar for the
 * monument under construction. UpdateUi rebuilds all three from the engine on each visit, and
 * OnSectionChosen redraws only the section view. The clock calls ShowTimeLeft every second while
 * the screen is attached and on top. It reads buildingSouvenir, which UpdateUi sets, and goes back
 * to UpdateUi once the building is done.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Interactivity;
using Avalonia.Threading;
using Section = Vexa.Game.LifeSim.StadiumSouvenir.SouvenirSection;

namespace Vexa.Desktop.Screens.Stadiums;

/// <summary>A walk past the monuments, from the square outside to the last wing. What is under construction counts down.</summary>
public sealed partial class StadiumSouvenirsScreen : StadiumBaseScreen
{
    /// <summary>
    /// In a TimeSpan format the colons have to be escaped. One hour, five minutes and nine seconds
    /// read 01:05:09.
    /// </summary>
    private const string DayFormatter = @"hh\:mm\:ss";

    private readonly DispatcherTimer clock = new() { Interval = TimeSpan.FromSeconds(1) };
    private StadiumSouvenir? buildingSouvenir;

    public StadiumSouvenirsScreen()
    {
        InitializeComponent();
        View.MonumentChosen += monument => NavigateToScreen<StadiumSouvenirDetailsScreen>(new SouvenirDetailsArgs(monument.Id));
        // View.Section is read at the click, so the new monument goes to the section then shown.
        View.PlaceChosen += () => NavigateToScreen<StadiumCreateSouvenirScreen>(new SouvenirCreateArgs(View.Section));
        clock.Tick += (_, _) =>
        {
            if (IsOnTop)
            {
                ShowTimeLeft();
            }
        };
    }

    public override string GetScreenNameForAnalytics() => "SCREEN_SOUVENIRS_LIST";

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        UpdateUi();
    }

    protected override void OnAttachedToVisualTree(VisualTreeAttachmentEventArgs e)
    {
        base.OnAttachedToVisualTree(e);
        // Started and stopped with the visual tree, so that no ticks reach a screen that has been
        // taken away.
        clock.Start();
    }

    protected override void OnDetachedFromVisualTree(VisualTreeAttachmentEventArgs e)
    {
        clock.Stop();
        base.OnDetachedFromVisualTree(e);
    }

    private void UpdateUi()
    {
        if (Season is not { } current || CoachTeam is not { } team)
        {
            return;
        }

        StadiumEngine engine = StadiumEngine.GetInstance();
        // Replacing the items can lose the selection, so it is kept here and set again below.
        // Before the first choice it is -1, which becomes 0.
        int chosen = Math.Max(0, Sections.SelectedIndex);
        Sections.ItemsSource = Enum.GetValues<Section>()
            .Select(section => $"{GetSouvenirSectionLabel(section)}  {Figures.OutOf(engine.GetListSouvenirsBySection(section).Count, MonumentBuilder.MostInSection)}")
            .ToList();
        Sections.SelectedIndex = chosen;
        // Redrawn even when the section stays the same, since monuments may have been built or
        // deleted in the meantime.
        View.UpdateUi(current, team);
        buildingSouvenir = engine.GetCurrentlyBuildingSouvenir();
        BuildingBar.IsVisible = buildingSouvenir is not null;
        if (buildingSouvenir is { } monument)
        {
            TeamLogo.Source = TeamUiUtils.GetTeamLogo(team);
            BuildingLabel.Text = GetString("souvenir_building", GetSouvenirMonumentType(monument.MonumentType));
            ShowTimeLeft();
        }
    }

    private void ShowTimeLeft()
    {
        if (buildingSouvenir is not { } monument)
        {
            return;
        }

        if (!monument.IsBuilding())
        {
            // The building is finished, so UpdateUi asks for the current one again. It hides the
            // bar when there is none, or calls this method for the next.
            UpdateUi();
            return;
        }

        TimeSpan rest = monument.GetTimeLeft();
        // Dividing two TimeSpans gives a plain number. With a quarter of the time left, the bar
        // stands at 1 - 0.25 = 0.75.
        BuildingProgress.Ratio = 1 - rest / StadiumSouvenir.BuildingTime;
        EndTimeLabel.Text = GetString("souvenir_building_end_time", rest.ToString(DayFormatter, System.Globalization.CultureInfo.InvariantCulture));
    }

    private void OnSectionChosen(object? sender, SelectionChangedEventArgs e)
    {
        if (Sections.SelectedIndex >= 0 && Season is { } current && CoachTeam is { } team)
        {
            // The rows come from Enum.GetValues, so the cast is right only while the section
            // values run from zero without gaps. The section has to be set before the view is
            // updated.
            View.Section = (Section)Sections.SelectedIndex;
            View.UpdateUi(current, team);
        }
    }

    private void OnBackClick(object? sender, RoutedEventArgs e) => OnBackPressed();
}
