/*
 * Sorts the clubs by one figure at a time, for the league's rank lists. The public methods only
 * choose the figure, and Rank does the sorting, with the highest value in front. Where less is
 * better, the figure is handed over with its sign reversed.
 */
namespace Vexa.Game.Baseball;

/// <summary>Who leads in what: among equals the first in the order of clubs and rosters.</summary>
public static partial class BaseballStatsEngine
{
    public static List<BaseballTeam> GetSortedTeamsByBattingAverage(BaseballSeason season) => Rank(season, GetTeamSeasonBattingAverageAverage);

    public static List<BaseballTeam> GetSortedTeamsByRuns(BaseballSeason season) => Rank(season, GetTeamTotalRuns);

    public static List<BaseballTeam> GetSortedTeamsBySteals(BaseballSeason season) => Rank(season, team => team.ListBatters.Sum(batter => batter.SeasonSteals));

    public static List<BaseballTeam> GetSortedTeamsByHomeruns(BaseballSeason season) =>
        Rank(season, team => team.ListBatters.Sum(batter => batter.SeasonHomeruns));

    public static List<BaseballTeam> GetSortedTeamsByOps(BaseballSeason season) => Rank(season, GetSeasonOps);

    public static List<BaseballTeam> GetSortedTeamsByDefense(BaseballSeason season) => Rank(season, team => team.TeamDefenseRating);

    public static List<BaseballTeam> GetSortedTeamsByPopularity(BaseballSeason season) => Rank(season, team => team.Popularity);

    /// <summary>
    /// Reversing the sign puts the lowest ERA first: -3.10 is greater than -4.25. Only starters are
    /// averaged here; the bullpen has its own list.
    /// </summary>
    public static List<BaseballTeam> GetSortedTeamsByEra(BaseballSeason season) => Rank(season, team => -GetTeamSeasonEraAverage(team, true));

    public static List<BaseballTeam> GetSortedTeamsByBullpenEra(BaseballSeason season) => Rank(season, team => -GetTeamSeasonBullpenEraAverage(team));

    public static List<BaseballTeam> GetSortedTeamsByRunsAllowed(BaseballSeason season) => Rank(season, team => -GetTeamRunsAllowed(team));

    /// <summary>
    /// Builds a new list, so the season's own order of clubs stays as it is. The sort is stable,
    /// which settles ties.
    /// </summary>
    private static List<BaseballTeam> Rank(BaseballSeason season, Func<BaseballTeam, double> value) => [.. season.ListTeams.OrderByDescending(value)];
}
