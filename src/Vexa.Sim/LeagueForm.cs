namespace Vexa.Sim;

/// <summary>What a year consists of: clubs and colleges play by different calendars.</summary>
/// <param name="Days">Of the regular season.</param>
/// <param name="DraftPicks">In the draft room; students leave for the draft in summer, without one.</param>
/// <param name="WinsOfSeries">That a playoff series needs, round by round.</param>
/// <param name="RankingDays">On which the power rankings come out.</param>
/// <param name="MagazineDays">On which the magazine comes out.</param>
/// <param name="Awards">How often each title is given in a season.</param>
/// <param name="LaterAwards">
/// The same for titles that the first season may lack: a new league may have no rookie who plays enough, and has hardly anybody with a season before.
/// </param>
public sealed record LeagueForm(
    int Days, int DraftPicks, int[] WinsOfSeries, int[] RankingDays, int[] MagazineDays, (int Title, int Count)[] Awards, (int Title, int Count)[] LaterAwards)
{
    private const int RankedWeeks = 11;

    private static readonly (int Title, int Count)[] CommonAwards =
    [
        (BasketballPlayer.TITLE_ALL_STAR, 20),
        (BasketballPlayer.TITLE_MVP, 1),
        (BasketballPlayer.TITLE_MVP_CANDIDATE, 3),
        (BasketballPlayer.TITLE_POSITION_YEAR, 5),
        (BasketballPlayer.TITLE_ALL_DEFENSE_TEAM, 5),
        (BasketballPlayer.TITLE_DEFENDER_YEAR, 1),
        (BasketballPlayer.TITLE_SCORING_TITLE, 1),
        (BasketballPlayer.TITLE_REBOUNDS_TITLE, 1),
        (BasketballPlayer.TITLE_AST_TITLE, 1),
        (BasketballPlayer.TITLE_SIXTH_MAN, 1),
    ];

    private static readonly LeagueForm Clubs = new(
        82, 60, [3, 4, 4, 4], [.. Enumerable.Range(1, RankedWeeks).Select(week => 7 * week)], [20, 41, 58, 75],
        [
            .. CommonAwards,
            (BasketballPlayer.TITLE_PLAYER_WEEK, 12),
            (BasketballPlayer.TITLE_PLAYER_MONTH, 3),
            (BasketballPlayer.TITLE_LONG_RANGE_SHOW, 1),
            (BasketballPlayer.TITLE_DUNK_SHOW, 1),
            (BasketballPlayer.TITLE_ULTIMATE_DUEL, 1),
        ],
        [(BasketballPlayer.TITLE_ROOKIE_YEAR, 1), (BasketballPlayer.TITLE_MIP, 1)]);

    private static readonly LeagueForm Colleges = new(
        32, 0, [1, 1, 1, 1], [], [],
        [.. CommonAwards, (BasketballPlayer.TITLE_PLAYER_WEEK, 5), (BasketballPlayer.TITLE_PLAYER_MONTH, 1), (BasketballPlayer.TITLE_COLLEGE_FRESHMAN_YEAR, 1)],
        []);

    public static LeagueForm Of(BasketballSeason season) => season.Mode.IsCollege ? Colleges : Clubs;
}
