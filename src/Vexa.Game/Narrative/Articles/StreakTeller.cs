namespace Vexa.Game.Narrative;

/// <summary>
/// Reads from the days of the regular season which long run of wins or losses a game has prolonged or ended. The standings only know the runs of
/// today, and an article can be read weeks later.
/// </summary>
internal sealed class StreakTeller
{
    /// <summary>Nobody speaks of a shorter one, and while it lasts, only of every fifth game.</summary>
    private const int WorthTelling = 5;

    private readonly BasketballSeason season;
    private readonly int length;

    /// <param name="season">Whose days.</param>
    /// <param name="game">The game after which the run is looked at.</param>
    /// <param name="day">On which the game was played; below 0 when it has left the calendar.</param>
    public StreakTeller(BasketballSeason season, BasketballGameScore game, int day)
    {
        this.season = season;
        if (season.IsPreseason || day < 0 || day >= season.DaysInSeason)
        {
            return;
        }

        (string winnerId, string loserId) = (game.GetWinnerTeamId(), game.GetLoserTeamId());
        (GameCourse Course, int Length)[] runs =
        [
            (GameCourse.SlumpEnded, Count(winnerId, isWon: false, day - 1)),
            (GameCourse.StreakEnded, Count(loserId, isWon: true, day - 1)),
            (GameCourse.Streak, Count(winnerId, isWon: true, day)),
            (GameCourse.Slump, Count(loserId, isWon: false, day)),
        ];
        if (Array.Find(runs, IsWorthTelling) is (_, > 0) told)
        {
            (Course, length) = told;
        }
    }

    /// <summary>Nothing after most games.</summary>
    public GameCourse? Course { get; }

    public string PutFigures(string text) => text.PutName("RUN", Strings.NumberToWords(length).TrimStart());

    private static bool IsWorthTelling((GameCourse Course, int Length) run) =>
        run.Length >= WorthTelling && (run.Course is GameCourse.StreakEnded or GameCourse.SlumpEnded || run.Length % WorthTelling == 0);

    /// <summary>How many games in a row a team had won or lost this season when that day was over.</summary>
    private int Count(string teamId, bool isWon, int day) => Enumerable.Range(0, day + 1)
        .Reverse()
        .Select(played => season.GetGameDay(played)?.GetGameScoreByTeamId(teamId))
        .Where(score => score?.HasBeenPlayed() == true)
        .TakeWhile(score => score!.GetWinnerTeamId() == teamId == isWon)
        .Count();
}
