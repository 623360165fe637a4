/*
 * Fills the charts page of one finished game. OnNavigateTo turns the arguments and the current
 * season into a PlayedGame and hands it to UpdateUi, which gives both charts the same actions and
 * period breaks, and each court its own team's shots. Without a game that has recorded actions,
 * the page shows a toast and closes itself.
 */
using Avalonia.Media;

namespace Vexa.Desktop.Screens.Seasons;

/// <summary>How a finished game went: both scores as they grew, who led and by how much, and where everybody shot from.</summary>
public sealed partial class GameAdvancedStatsScreen : AbstractPlayerScreen
{
    public GameAdvancedStatsScreen() => InitializeComponent();

    public override string GetScreenNameForAnalytics() => "SCREEN_GAME_ADVANCED_STATS";

    public override async void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        if (fromBack)
        {
            return;
        }

        // A game without a single recorded action counts as not found, since both charts are drawn
        // from that list.
        if (args is GameScoreArgs game && Season is { } current && PlayedGame.Find(game, current) is { Score.ListGameActions.Count: > 0 } played)
        {
            UpdateUi(played);
            return;
        }

        ToastWithTranslation("box_score_advanced_error");
        // Gives control back to the caller first, so the page doesn't finish while it is still
        // being navigated to.
        await Task.Yield();
        Finish(true);
    }

    private void UpdateUi(PlayedGame game)
    {
        (Color home, Color visitor) = MatchColors.Of(game.Home, game.Visitor);
        // The first period's start is no break: four starts give three breaks.
        int[] breaks = [.. LeadHistory.Of(game.Score).PeriodStarts.Skip(1)];
        ProgressChart.SetGame(game.Score.ListGameActions, home, visitor, game.Where == PlayedGame.Stage.Street, breaks);
        // As on the page before, the team whose evening it was is above.
        bool isHomeAbove = game.Told == game.Home;
        // The colours swap with the flag, so the upper team's comes first and agrees with the
        // upper logo.
        WinProbabilityChart.SetGame(game.Score.ListGameActions, isHomeAbove, isHomeAbove ? home : visitor, isHomeAbove ? visitor : home, breaks);
        (GameDiffUpperLogo.Source, GameDiffLowerLogo.Source) = (Nations.GetSign(game.Told), Nations.GetSign(game.Opponent));
        Look.SetTeamColor(HomeLegend, home);
        Look.SetTeamColor(VisitorLegend, visitor);
        (HomeCity.Text, VisitorCity.Text) = (Nations.GetName(game.Home, game.Visitor), Nations.GetName(game.Visitor, game.Home));
        HomeShotsTitle.Text = GetString("box_score_advanced_shots", HomeCity.Text);
        VisitorShotsTitle.Text = GetString("box_score_advanced_shots", VisitorCity.Text);
        HomeShots.ShowForTeam(game.Home, game.Score);
        VisitorShots.ShowForTeam(game.Visitor, game.Score);
        Look.SetTeamColor(HomeShots, home);
        Look.SetTeamColor(VisitorShots, visitor);
    }
}
