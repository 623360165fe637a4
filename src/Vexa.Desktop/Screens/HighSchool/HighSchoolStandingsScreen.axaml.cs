namespace Vexa.Desktop.Screens.HighSchool;

/// <summary>The high schools' table, and how the coach's team has played, the latest game first.</summary>
public sealed partial class HighSchoolStandingsScreen : AbstractPlayerScreen
{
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
        Subtitle = $"{team}";
        StandingsContent.Rows =
        [
            .. school.GetStandings().Select((other, index) => StandingsRow.Of(other, school.GetTeamStatsById(other.id)!, other == team, index + 1) with
            {
                IsCut = index == WorldCup.TeamsInSemifinals - 1,
            }),
        ];
        Games.ItemsSource = ListGames(school, team).Reverse().ToList();
        NoGames.IsVisible = Games.ItemCount == 0;
    }

    private static IEnumerable<ScoreboardRow> ListGames(HighSchoolSeason school, BasketballTeam team)
    {
        foreach (BasketballGameDay day in school.listGameDays)
        {
            if (day.listGameScores.Find(game => game.homeTeamId == team.id || game.visitorTeamId == team.id) is { } game
                && game.HasBeenPlayed()
                && school.GetTeamById(game.homeTeamId) is { } home
                && school.GetTeamById(game.visitorTeamId) is { } visitor)
            {
                yield return ScoreboardRow.Of(game, home, visitor) with { PlayedGame = new GameScoreArgs(day.id, game.id) { IsWorldCup = true, IsHighSchool = true } };
            }
        }
    }

    private void OnGameOpened(object? sender, RowOpenedEventArgs e) => NavigateToScreen<GameScoreScreen>(((ScoreboardRow)e.Item).PlayedGame);
}
