/*
 * Lists the rooftop crews and starts a game against the one that is clicked. Navigation here first
 * reads the mode from the arguments, then paints the scene and rebuilds the crew cells from the
 * current season and the coach's team. A click passes the crew's id on as game arguments: in
 * picker mode they go back to the screen before, otherwise to the game screen.
 */
using Avalonia.Interactivity;
using Avalonia.Media;
using Avalonia.Styling;

namespace Vexa.Desktop.Screens.Street;

/// <summary>The court on the roof, and the crews that can be challenged there.</summary>
public sealed partial class BlacktopScreen : AbstractPlayerScreen
{
    private bool isInPickerMode;

    public BlacktopScreen()
    {
        InitializeComponent();
        // The brushes hold colors computed for one theme, so a switch between light and dark has
        // to paint them again.
        ActualThemeVariantChanged += (_, _) => PaintSky();
    }

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        // Arguments of another kind, or none, leave the mode as it was.
        if (args is BlacktopPickerArgs picker)
        {
            isInPickerMode = picker.IsInPickerMode;
        }

        PaintSky();
        UpdateUi();
    }

    public override string GetScreenNameForAnalytics() => "SCREEN_BLACKTOP";

    private void PaintSky()
    {
        ScenePicture roof = ScenePicture.Of("club.blacktop", CoachTeam, isDay: ActualThemeVariant == ThemeVariant.Light);
        Sky.Background = new SolidColorBrush(SceneArt.Instance.GetColor("sky", roof));
        Roof.Background = new SolidColorBrush(SceneArt.Instance.GetColor("asphalt", roof));
        Roof.BorderBrush = new SolidColorBrush(SceneArt.Instance.GetColor("stone", roof));
    }

    private void UpdateUi()
    {
        // Emptied before the check, so without a season or team no cells from an earlier visit
        // remain.
        Crews.Children.Clear();
        if (Season is { } current && CoachTeam is { } team)
        {
            Town.Source = TeamUiUtils.GetBackground(team);
            foreach (BlacktopTeam crew in GameAssets.Get<BlacktopTeams>().ListTeams)
            {
                AddBlacktopCell(crew, current, team);
            }
        }
    }

    private void AddBlacktopCell(BlacktopTeam crew, BasketballSeason current, BasketballTeam team)
    {
        BlacktopCell cell = new();
        cell.SetTeam(crew, current, team);
        cell.Click += (_, _) => OnBlacktopTeamClick(crew);
        Crews.Children.Add(cell);
    }

    private void OnBlacktopTeamClick(BlacktopTeam crew)
    {
        if (IsRefusedByGame("blacktop_game_progress_error"))
        {
            return;
        }

        BlacktopArgs game = new(crew.Id);
        if (isInPickerMode)
        {
            // Hands back the arguments that the game screen would otherwise get; no game is opened
            // and no event sent.
            ScreenManager.GoBack(true, game);
            return;
        }

        NavigateToScreen<GameScreen>(game);
        SendEvent("EVENT_BLACKTOP_GAME");
    }

    private void OnBackClick(object? sender, RoutedEventArgs e) => Finish(true);
}
