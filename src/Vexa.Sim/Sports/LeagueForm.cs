namespace Vexa.Sim;

/// <summary>What a year consists of: sports differ, and so do clubs and colleges.</summary>
/// <param name="Days">Of the regular season.</param>
/// <param name="FewestPlayers">That a club may have on opening day.</param>
/// <param name="DraftPicks">In the draft room; students leave for the draft in summer, without one.</param>
/// <param name="SeriesOfRounds">How many there are, round by round.</param>
/// <param name="WinsOfSeries">That a playoff series needs, round by round.</param>
/// <param name="RankingDays">On which the power rankings come out.</param>
/// <param name="MagazineDays">On which the magazine comes out.</param>
/// <param name="Awards">How often each title is given in a season.</param>
/// <param name="LaterAwards">
/// The same for titles that the first season may lack: a new league may have no rookie who plays enough, and has hardly anybody with a season before.
/// </param>
/// <param name="SpringAwards">The same for titles that are given before the next season.</param>
public sealed record LeagueForm(
    int Days,
    int FewestPlayers,
    int DraftPicks,
    int[] SeriesOfRounds,
    int[] WinsOfSeries,
    int[] RankingDays,
    int[] MagazineDays,
    (int Title, int Count)[] Awards,
    (int Title, int Count)[] LaterAwards,
    (int Title, int Count)[] SpringAwards)
{
    private const int RankedWeeks = 11;

    /// <summary>Once a week until the league's last days.</summary>
    public static int[] WeeklyRankings => [.. Enumerable.Range(1, RankedWeeks).Select(week => 7 * week)];
}
