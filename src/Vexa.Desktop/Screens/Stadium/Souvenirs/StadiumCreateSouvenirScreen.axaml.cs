/*
 * Lets the coach pick a trophy, choose what to build from it and pay for it. ShowTrophies fills
 * the list and chooses its first row; Choose loads the monument types for a trophy, and
 * UpdatePreview draws the chosen type. The fields selectedSouvenir, selectedType and section carry
 * the choice to OnValidateSouvenirClick, which builds. The positions in Types match those in
 * listTypes, so the two have to be changed together.
 */
using Avalonia.Controls;
using Avalonia.Interactivity;
using Avalonia.Media;
using MonumentType = Vexa.Game.LifeSim.StadiumSouvenir.SouvenirMonumentType;

namespace Vexa.Desktop.Screens.Stadiums;

/// <summary>The career's trophies at the left, and at the right what can be made of the chosen one.</summary>
public sealed partial class StadiumCreateSouvenirScreen : StadiumBaseScreen
{
    /// <summary>
    /// Stands for no filter in selectedYear.
    /// </summary>
    private const int AllYears = -1;

    private StadiumSouvenir.SouvenirSection section;
    private Souvenir? selectedSouvenir;
    private MonumentType selectedType;
    private int selectedYear = AllYears;
    private List<MonumentType> listTypes = [];

    public StadiumCreateSouvenirScreen() => InitializeComponent();

    public override string GetScreenNameForAnalytics() => "SCREEN_SOUVENIRS_CREATE";

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        // Coming back brings no new choice of section, so the one from the first visit is kept.
        if (!fromBack && args is SouvenirCreateArgs chosen)
        {
            section = chosen.Section;
        }

        if (Stadium is { } arena)
        {
            Till.Show(arena);
        }

        Ground.Show(section);
        PlaceLabel.Text = GetString("souvenirs_place", GetSouvenirSectionLabel(section));
        ShowTrophies();
        if (!fromBack && args is SouvenirCreateArgs { Title: { } title })
        {
            // This has to come after ShowTrophies, which chooses the first row itself and would
            // replace the title. Where a title can't become a banner, IndexOf gives -1, which
            // OnSouvenirTypeChosen passes over, and selectedType stays the first type.
            Choose(title);
            Types.SelectedIndex = listTypes.IndexOf(MonumentType.Banner);
        }
    }

    private void ShowTrophies()
    {
        if (Season is not { } current || CoachTeam is not { } team)
        {
            return;
        }

        List<Souvenir> trophies = SouvenirEngine.GetInstance().GetListSouvenirs();
        // Newest first; the sort is stable, so trophies of one year keep the engine's order.
        List<SouvenirRow> rows = [.. trophies
            .Where(trophy => selectedYear == AllYears || trophy.Year == selectedYear)
            .OrderByDescending(trophy => trophy.Year)
            .Select(trophy => Describe(current, team, trophy))];
        Trophies.ItemsSource = rows;
        FilterButton.Content = selectedYear == AllYears ? GetString("souvenirs_filter_all") : Figures.Season(selectedYear);
        // This looks at all trophies and not at the filtered rows, so that a filter can still be
        // changed when it leaves nothing.
        FilterButton.IsVisible = trophies.Count > 0;
        // Both are hidden first; then either Choose shows the workshop or the notice for an empty
        // list appears.
        Empty.IsVisible = Workshop.IsVisible = false;
        if (rows.Count > 0)
        {
            Choose(rows[0].Souvenir);
        }
        else
        {
            Empty.IsVisible = true;
        }
    }

    /// <summary>
    /// The row keeps the trophy itself, so a click can hand it straight to Choose.
    /// </summary>
    private SouvenirRow Describe(BasketballSeason current, BasketballTeam team, Souvenir trophy) => new(
        trophy,
        MonumentArt.DrawTrophy(trophy.Type),
        GetTrophyLabel(trophy.Type),
        MonumentBuilder.GetHonoree(current, team, trophy.Type, trophy.Label, trophy.PlayerName),
        Figures.Season(trophy.Year),
        new SolidColorBrush(MonumentArt.GetColor(trophy.Type)));

    private void Choose(Souvenir trophy)
    {
        selectedSouvenir = trophy;
        Workshop.IsVisible = true;
        TypeTitle.Text = GetTrophyLabel(trophy.Type);
        BuildButton.Content = GetString("souvenirs_build", Figures.Till(MonumentBuilder.GetPrice(trophy)));
        // A trophy type without metadata gets an empty list instead of failing.
        listTypes = StadiumData.GetSouvenirMetadataByType(trophy.Type)?.ListCompatibleTypes ?? [];
        Types.ItemsSource = listTypes.ConvertAll(GetSouvenirMonumentType);
        Types.SelectedIndex = 0;
        // Called directly, because another trophy needs a new preview even if the selected index
        // doesn't change.
        UpdatePreview();
    }

    private void UpdatePreview()
    {
        // An index outside the list, such as -1, gives the enum's default value instead of an
        // exception.
        selectedType = listTypes.ElementAtOrDefault(Types.SelectedIndex);
        if (selectedSouvenir is { } trophy && Season is { } current && CoachTeam is { } team)
        {
            Preview.Source = MonumentArt.Draw(current, team, trophy.Type, trophy.Label, selectedType);
            Hint.Text = GetString("souvenirs_build_hint", GetSouvenirMonumentType(selectedType));
            AnimationUtils.FadeIn(Preview).Watch();
        }
    }

    private void OnSouvenirClick(object? sender, RowOpenedEventArgs e)
    {
        FxManager.Instance.PlaySound(FxManager.AvailableSounds.SOFT_CLICK, true);
        Choose(((SouvenirRow)e.Item).Souvenir);
    }

    private void OnSouvenirTypeChosen(object? sender, SelectionChangedEventArgs e)
    {
        // The index is -1 while nothing is selected, as can happen when the items are replaced;
        // the preview then stays.
        if (Types.SelectedIndex >= 0)
        {
            UpdatePreview();
        }
    }

    private async void OnFiltersClick(object? sender, RoutedEventArgs e)
    {
        // Taken from all trophies, so the other years can still be picked while a filter is on.
        List<int> years = [.. SouvenirEngine.GetInstance().GetListSouvenirs().Select(trophy => trophy.Year).Distinct().OrderDescending()];
        // Row 0 means all years, which moves each year down by one. AllYears isn't among the
        // years, so IndexOf gives -1 and -1 + 1 selects row 0; picking row 3 gives years[2].
        int picked = await new GenericStringPickerPopup().Show(
            GetString("souvenirs_filter"),
            [GetString("souvenirs_filter_all"), .. years.Select(Figures.Season)],
            years.IndexOf(selectedYear) + 1);
        selectedYear = picked > 0 ? years[picked - 1] : AllYears;
        ShowTrophies();
    }

    private void OnValidateSouvenirClick(object? sender, RoutedEventArgs e)
    {
        if (selectedSouvenir is not { } trophy || Season is not { } current || CoachTeam is not { } team || Stadium is not { } arena)
        {
            return;
        }

        // Refuse tells the coach the reason and stops the chain, so Build runs only when nothing
        // speaks against it. The event, the message and the way back follow only when Build
        // returns true.
        if (!Refuse(MonumentBuilder.Refuse(arena, trophy)) && MonumentBuilder.Build(current, team, trophy, section, selectedType))
        {
            SendEvent("EVENT_CREATE_SOUVENIR");
            Toast(GetString("souvenirs_build_success", arena.Name));
            FxManager.Instance.PlaySound(FxManager.AvailableSounds.SUCCESS, true);
            Finish(true);
        }
    }

    private void OnBackClick(object? sender, RoutedEventArgs e) => OnBackPressed();
}
