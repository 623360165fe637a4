/*
 * Compares two teams of the current season on one screen. OnNavigateTo looks both teams up by the
 * ids in its arguments, the first as visitor and the second as home, and passes them to UpdateUi;
 * if that fails it logs the reason and finishes the screen. UpdateUi fills the heads, the press
 * prediction and two lists of rows. Whether either team has played decides between figures of the
 * season and ratings of the players.
 */
using Avalonia.Interactivity;
using Avalonia.Media;

namespace Vexa.Desktop.Screens.Match;

/// <summary>Both teams of the coach's next game: their figures, their best players, and whom the press believes in.</summary>
public sealed partial class TeamMatchupScreen : AbstractPlayerScreen
{
    private const int Percent = 100;

    /// <summary>Figures are compared in hundredths.</summary>
    private const int Fineness = 100;

    private TeamMatchupArgs? teams;

    public TeamMatchupScreen() => InitializeComponent();

    public override string GetScreenNameForAnalytics() => "SCREEN_TEAM_MATCHUP";

    public override async void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        // Without arguments of this type the teams of the earlier visit are kept, so the screen
        // can be filled again.
        teams = args as TeamMatchupArgs ?? teams;
        if (Season is { } current && current.GetTeamById(teams?.FirstTeamId) is { } visitor && current.GetTeamById(teams?.SecondTeamId) is { } home)
        {
            UpdateUi(current, visitor, home);
            return;
        }

        Logger.Log(teams is null ? "No teams provided" : "Teams not found");
        // What follows runs in a later turn of the UI thread, so Finish isn't called while the
        // navigation call is still on the stack.
        await Task.Yield();
        Finish(true);
    }

    private void UpdateUi(BasketballSeason current, BasketballTeam visitor, BasketballTeam home)
    {
        (Color homeColor, Color visitorColor) = MatchColors.Of(home, visitor);
        (VisitorEmblem.Team, VisitorName.Text, VisitorRecord.Text) = (visitor, visitor.ToString(), GetRecord(current, visitor));
        (HomeEmblem.Team, HomeName.Text, HomeRecord.Text) = (home, home.ToString(), GetRecord(current, home));

        MatchPreview preview = MatchPreview.Of(current, visitor, home);
        preview.Announce(current);
        bool isVisitorFavorite = preview.Winner == visitor;
        // The preview holds only the winner's share. If the home team wins with 70, the visitor
        // gets 100 - 70 = 30.
        int visitorShare = isVisitorFavorite ? preview.WinnerShare : Percent - preview.WinnerShare;
        // One team with a game behind it is enough to show statistics; the other may still have
        // none.
        bool havePlayed = BasketballStatsEngine.HasPlayed(home) || BasketballStatsEngine.HasPlayed(visitor);
        TipOff.Show(visitor, visitorColor, home, homeColor, visitorShare, isVisitorFavorite, GetString("percent_unit"), player => havePlayed
            ? $"{PlayerUiHelper.GetPlayerPositionAcronym(this, player)}, {GetString("team_matchup_points", Figures.Average(player.GetRegularSeason().GetPtsPerGame()))}"
            : PlayerUiHelper.GetPlayerPositionAcronym(this, player));
        ProjectionResult.Text = GetString("team_matchup_projections_result", preview.WinnerShare, preview.Winner.CityOrName());
        ProjectionQuote.Text = $"\"{preview.Quote}\"";
        ReporterName.Text = preview.Reporter;
        ReporterFace.Person = PersonaAuthor.Cast(preview.Reporter, Role.Journalist);

        (TeamRows.IsVisible, NoStatistics.IsVisible) = (havePlayed, !havePlayed);
        // UpdateUi runs on each successful navigation, so the rows of the last visit must go first
        // or they would pile up.
        TeamRows.Children.Clear();
        TeamRows.Children.AddRange(new[]
        {
            Compare("team_matchup_offense", team => team.GetOffensiveRating(), Figures.Average),
            // Who allows less has the longer bar.
            Compare("team_matchup_defense", team => team.GetDefensiveRating(), Figures.Average, isLessBetter: true),
            Compare("box_score_fg", BasketballStatsEngine.GetTeamFieldGoalPercentage, Figures.Ratio),
            Compare("box_score_fg3", BasketballStatsEngine.GetTeam3FieldGoalPercentage, Figures.Ratio),
            Compare("team_matchup_rebounds", team => BasketballStatsEngine.GetAverage(current, team, BasketballStatsEngine.GetTeamTotalRebounds), Figures.Average),
        });

        PlayerRows.Children.Clear();
        // Before the first game, those meet who should be the best.
        PlayerRows.Children.AddRange(havePlayed
            ?
            [
                ComparePlayers("box_score_player_scorer", player => player.GetRegularSeason().GetPtsPerGame(), Figures.Average),
                ComparePlayers("box_score_player_rebounder", player => player.GetRegularSeason().GetReboundsPerGame(), Figures.Average),
                ComparePlayers("box_score_player_assists", player => player.GetRegularSeason().GetAssistsPerGame(), Figures.Average),
            ]
            :
            [
                ComparePlayers("draft_shooting", player => BasketballRatingHelper.GetShootingRating(player), Figures.Short),
                ComparePlayers("draft_rebounds", player => BasketballRatingHelper.GetReboundsRating(player), Figures.Short),
                ComparePlayers("draft_passing", player => BasketballRatingHelper.GetPassingRating(player), Figures.Short),
            ]);

        // Builds one row in which bar and text may come from different teams: with isLessBetter
        // each side takes the other's value for its bar but still writes its own. If the visitor
        // allows 108.5 and the home team 112.25, the bars are 11225 and 10850, so the visitor's is
        // the longer. Bars are cut to whole hundredths, so a smaller difference can disappear.
        MatchupLine Compare(string label, Func<BasketballTeam, double> getValue, Func<double, string> write, bool isLessBetter = false)
        {
            (double ofVisitor, double ofHome) = (getValue(visitor), getValue(home));
            (double visitorBar, double homeBar) = isLessBetter ? (ofHome, ofVisitor) : (ofVisitor, ofHome);
            return new MatchupLine
            {
                DataContext = new GameSummaryRow(
                    GetString(label),
                    new GameSummaryRow.Side(visitorColor, (visitorBar * Fineness).TruncateToInt(), write(ofVisitor)),
                    new GameSummaryRow.Side(homeColor, (homeBar * Fineness).TruncateToInt(), write(ofHome)),
                    IsAnimated: true),
            };
        }

        // Picks each team's best player with the same getValue that is then shown, so leader and
        // figure always agree; among equals the first in the roster wins. A roster must not be
        // empty, as MaxBy would then give null. The home team is passed before the visitor here,
        // the other way round than in UpdateUi.
        TeamMatchupCell ComparePlayers(string label, Func<BasketballPlayer, double> getValue, Func<double, string> write) => new()
        {
            DataContext = TeamMatchupRow.Of(GetString(label), home, visitor, team => team.ListPlayers.MaxBy(getValue)!, getValue, write),
        };
    }

    /// <summary>
    /// The cases are tried in order: no record gives an empty text, and a streak of zero leaves
    /// only wins and losses, such as 0-0. In the playoffs the ratio is added, and outside them the
    /// streak as well.
    /// </summary>
    private static string GetRecord(BasketballSeason current, BasketballTeam team) => current.GetTeamStatsById(team.Id) is not { } record ? ""
        : record.GetSeasonStreak() == 0 ? $"{record.Wins}-{record.Loses}"
        : current.IsInPlayoffs ? $"{record.Wins}-{record.Loses}  {Figures.Ratio(record.Percentage)}"
        : $"{record.Wins}-{record.Loses}  {Figures.Ratio(record.Percentage)}  {Figures.Streak(record.GetSeasonStreak())}";

    private void OnBackClick(object? sender, RoutedEventArgs e) => OnBackPressed();
}
