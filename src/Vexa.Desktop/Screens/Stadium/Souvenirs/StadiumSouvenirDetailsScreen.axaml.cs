/*
 * Shows one monument on its section's ground and lets the coach walk to its neighbors or take it
 * down. OnNavigateTo looks it up by the id in the arguments and keeps it in souvenir, which the
 * arrow buttons replace and the delete button reads. UpdateUi draws whichever monument it is
 * given. The neighbors are asked for again each time, so position and count follow the engine's
 * current list.
 */
using Avalonia.Interactivity;
using Avalonia.Media;

namespace Vexa.Desktop.Screens.Stadiums;

/// <summary>One monument, and what is written beside it.</summary>
public sealed partial class StadiumSouvenirDetailsScreen : StadiumBaseScreen
{
    private StadiumSouvenir? souvenir;

    public StadiumSouvenirDetailsScreen() => InitializeComponent();

    private static StadiumEngine Engine => StadiumEngine.GetInstance();

    public override string GetScreenNameForAnalytics() => "SCREEN_SOUVENIRS_DETAILS";

    public override async void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        // When the coach comes back, souvenir still holds the monument last shown, which may be a
        // neighbor of the first.
        if (!fromBack && args is SouvenirDetailsArgs chosen)
        {
            souvenir = Engine.GetSouvenirById(chosen.SouvenirId);
        }

        if (souvenir is { } shown && Season is { } current && CoachTeam is { } team)
        {
            UpdateUi(current, team, shown);
            return;
        }

        // Reached when the monument, the season or the team is missing. The yield lets this
        // navigation call return before the screen closes.
        await Task.Yield();
        Finish(true);
    }

    private void UpdateUi(BasketballSeason current, BasketballTeam team, StadiumSouvenir shown)
    {
        bool isBuilding = shown.IsBuilding();
        List<StadiumSouvenir> neighbors = Engine.GetListSouvenirsBySection(shown.Section);
        Ground.Show(shown.Section);
        Monument.Source = isBuilding
            ? ScenePicture.Of("monument.site", team)
            : MonumentArt.Draw(current, team, shown.SouvenirType, shown.EntityId, shown.MonumentType);
        EntityName.Text = shown.EntityName;
        TrophyLabel.Text = GetTrophyLabel(shown.SouvenirType);
        // A year of zero or less counts as none and leaves the line blank.
        Year.Text = shown.Year > 0 ? Figures.Season(shown.Year) : "";
        Description.Text = isBuilding ? GetString("souvenir_building_progress") : shown.Description;
        PlaceLabel.Text = $"{GetSouvenirMonumentType(shown.MonumentType)}, {GetSouvenirSectionLabel(shown.Section)}";
        Separator.Background = new SolidColorBrush(MonumentArt.GetColor(shown.SouvenirType));
        // IndexOf counts from zero, so the third of five monuments reads as 3 out of 5.
        Position.Text = Figures.OutOf(neighbors.IndexOf(shown) + 1, neighbors.Count);
        // A monument alone in its section has nowhere to go.
        PreviousButton.IsEnabled = NextButton.IsEnabled = neighbors.Count > 1;
        AnimationUtils.FadeIn(EntityName).Watch();
    }

    /// <summary>The neighbor takes this one's place; after the last one comes the first.</summary>
    private void NavigateToSouvenirAtIndex(int step)
    {
        if (souvenir is { } shown && Season is { } current && CoachTeam is { } team)
        {
            List<StadiumSouvenir> neighbors = Engine.GetListSouvenirsBySection(shown.Section);
            // In C# the remainder of a negative number is negative, so the count is added first.
            // With five monuments, a step of -1 from index 0 gives (0 - 1 + 5) % 5 = 4, and a step
            // of 1 from index 4 gives 10 % 5 = 0. The list must hold at least one monument, or the
            // division fails.
            souvenir = neighbors[(neighbors.IndexOf(shown) + step + neighbors.Count) % neighbors.Count];
            UpdateUi(current, team, souvenir);
        }
    }

    private async void OnDeleteSouvenirClick(object? sender, RoutedEventArgs e)
    {
        ConfirmPopup question = new(
            GetString("souvenirs_delete_title"),
            GetString("souvenirs_delete_text"),
            GetString("souvenirs_delete_keep"),
            GetString("souvenirs_delete"),
            isDestructive: true);
        // The monument is taken before the question is asked, so the answer applies to that one
        // even if the field changes meanwhile.
        if (souvenir is { } shown && await question.Show())
        {
            Engine.DeleteSouvenir(shown.Id);
            Finish(true);
        }
    }

    private void OnPreviousClick(object? sender, RoutedEventArgs e) => NavigateToSouvenirAtIndex(-1);

    private void OnNextClick(object? sender, RoutedEventArgs e) => NavigateToSouvenirAtIndex(1);

    private void OnBackClick(object? sender, RoutedEventArgs e) => OnBackPressed();
}
