/*
 * Fills the season screen from the running high school season each time it is opened. The table,
 * the colours and the best player come from the coach's team, and ListGames turns the game days
 * into rows for the list beside them. A click on a row passes the score arguments stored in it to
 * the game's own screen.
 */
namespace Vexa.Desktop.Screens.HighSchool;

/// <summary>The high schools' table hangs on the wall bars of the gym, and the team's best player on the bar below its place. Beside it is how the team has played, the latest game first.</summary>
public sealed partial class HighSchoolStandingsScreen : AbstractPlayerScreen
{
    /// <summary>Whoever is placed lower would touch the floor.</summary>
    private const int LowestBar = 4;

    public HighSchoolStandingsScreen() => InitializeComponent();

    public override string GetScreenNameForAnalytics() => "SCREEN_HIGHSCHOOL_SEASON";

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        // Without a season or a coach's team there is nothing to show, so the screen closes before
        // any control is filled.
        if (HighSchoolEngine.GetInstance().GetSeason() is not { CoachTeam: { } team } school)
        {
            Finish(true);
            return;
        }

        Look.SetTeamColor(this, TeamUiUtils.GetTeamColor(team));
        Heading.Subtitle = $"{team}";
        Gym.Team = team;
        List<BasketballTeam> standings = [.. school.GetStandings()];
        BasketballPlayer? best = team.ListPlayers.MaxBy(player => player.GetPlayerRating());
        // The index starts at 0, so places 1 to 4 hang and place 5, with index 4, stands on the
        // floor.
        bool isHanging = standings.IndexOf(team) < LowestBar;
        Standings.Show(
            [
                .. standings.Select((other, index) => StandingsRow.Of(other, school.GetTeamStatsById(other.Id)!, other == team, index + 1) with
                {
                    IsCut = index == WorldCup.TeamsInSemifinals - 1,
                }),
            ],
            best is null ? null : new WallBarsPlayer(best, team, isHanging),
            isBelow: true);
        // Rows are made in the order of the game days, so they are turned round to put the latest
        // on top.
        Games.ItemsSource = ListGames(school, team).Reverse().ToList();
        NoGames.IsVisible = Games.ItemCount == 0;
    }

    private static IEnumerable<SchoolGameRow> ListGames(HighSchoolSeason school, BasketballTeam team)
    {
        foreach (BasketballGameDay day in school.ListGameDays)
        {
            // A day gives at most one row. It gives none if the team has no game, the game is
            // still to be played, or either team can't be found.
            if (day.ListGameScores.Find(game => game.HomeTeamId == team.Id || game.VisitorTeamId == team.Id) is { } game
                && game.HasBeenPlayed()
                && school.GetTeamById(game.HomeTeamId) is { } home
                && school.GetTeamById(game.VisitorTeamId) is { } visitor)
            {
                bool isHome = home == team;
                ScoreboardSide hosts = ScoreboardSide.Of(home, game.FinalHomeTeamScore), guests = ScoreboardSide.Of(visitor, game.FinalVisitorTeamScore);
                yield return new SchoolGameRow(
                    isHome ? hosts : guests,
                    isHome ? guests : hosts,
                    TranslationService.Instance.GetString(isHome ? "schedule_home" : "schedule_away"),
                    new GameScoreArgs(day.Id, game.Id) { IsWorldCup = true, IsHighSchool = true });
            }
        }
    }

    private void OnGameOpened(object? sender, RowOpenedEventArgs e) => NavigateToScreen<GameScoreScreen>(((SchoolGameRow)e.Item).Score);
}
