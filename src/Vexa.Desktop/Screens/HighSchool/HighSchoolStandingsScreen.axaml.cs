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
        bool isHanging = standings.IndexOf(team) < LowestBar;
        Standings.Show(
            [
                .. standings.Select((other, index) => StandingsRow.Of(other, school.GetTeamStatsById(other.id)!, other == team, index + 1) with
                {
                    IsCut = index == WorldCup.TeamsInSemifinals - 1,
                }),
            ],
            best is null ? null : new WallBarsPlayer(best, team, isHanging),
            isBelow: true);
        Games.ItemsSource = ListGames(school, team).Reverse().ToList();
        NoGames.IsVisible = Games.ItemCount == 0;
    }

    private static IEnumerable<SchoolGameRow> ListGames(HighSchoolSeason school, BasketballTeam team)
    {
        foreach (BasketballGameDay day in school.listGameDays)
        {
            if (day.listGameScores.Find(game => game.homeTeamId == team.id || game.visitorTeamId == team.id) is { } game
                && game.HasBeenPlayed()
                && school.GetTeamById(game.homeTeamId) is { } home
                && school.GetTeamById(game.visitorTeamId) is { } visitor)
            {
                bool isHome = home == team;
                ScoreboardSide hosts = ScoreboardSide.Of(home, game.finalHomeTeamScore), guests = ScoreboardSide.Of(visitor, game.finalVisitorTeamScore);
                yield return new SchoolGameRow(
                    isHome ? hosts : guests,
                    isHome ? guests : hosts,
                    TranslationService.Instance.GetString(isHome ? "schedule_home" : "schedule_away"),
                    new GameScoreArgs(day.id, game.id) { IsWorldCup = true, IsHighSchool = true });
            }
        }
    }

    private void OnGameOpened(object? sender, RowOpenedEventArgs e) => NavigateToScreen<GameScoreScreen>(((SchoolGameRow)e.Item).Score);
}
