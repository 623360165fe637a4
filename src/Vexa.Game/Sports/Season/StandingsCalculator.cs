namespace Vexa.Game.Sports;

/// <summary>A league's teams in standings order: conference by conference, the best record first.</summary>
public class StandingsCalculator<T> where T : SportsTeam
{
    /// <summary>Behind every seed.</summary>
    private const int NotSeeded = int.MaxValue;

    public List<T> ListTeams { get; }
    public List<SportsTeamStats> ListTeamsStats { get; }
    public Dictionary<string, SportsTeamStats> MapTeamsStats;

    /// <param name="listTeams">The whole league.</param>
    /// <param name="listTeamsStats">The record of each team.</param>
    /// <param name="playoffsTeamIds">
    /// Who reached the playoffs, pair by pair, once they are set. The points scored there count for the difference too and must not turn a tie around.
    /// </param>
    public StandingsCalculator(List<T> listTeams, List<SportsTeamStats> listTeamsStats, List<string>? playoffsTeamIds = null)
    {
        ListTeamsStats = listTeamsStats;
        MapTeamsStats = listTeamsStats.ToDictionary(stats => stats.TeamId);
        ListTeams =
        [
            .. listTeams.GroupBy(team => team.Conference).SelectMany(conference => conference
                .OrderByDescending(team => MapTeamsStats[team.Id].Percentage)
                .ThenBy(team => GetSeed(team, playoffsTeamIds))
                .ThenByDescending(team => team.GetPointDifferential())),
        ];
    }

    public SportsTeam GetItem(int position) => ListTeams[position];

    public SportsTeamStats GetStatsByPosition(string teamId) => MapTeamsStats[teamId];

    /// <summary>A team's place in its own conference, counted from 1.</summary>
    public int GetConferenceRank(string teamId)
    {
        int conference = ListTeams.First(team => team.Id == teamId).Conference;
        return 1 + ListTeams.Where(team => team.Conference == conference).TakeWhile(team => team.Id != teamId).Count();
    }

    /// <summary>The teams by win percentage alone, conferences mixed.</summary>
    public static List<T> SortTeamsByWinPoints(List<T> listTeams, List<SportsTeamStats> listTeamsStats)
    {
        Dictionary<string, SportsTeamStats> stats = listTeamsStats.ToDictionary(record => record.TeamId);
        return [.. listTeams.OrderByDescending(team => stats[team.Id].Percentage)];
    }

    /// <summary>In each pair the better seed stands first, and the best pair has the last seed too: 1 and 8, 2 and 7, and so on.</summary>
    private static int GetSeed(T team, List<string>? playoffsTeamIds) => playoffsTeamIds?.IndexOf(team.Id) switch
    {
        null or < 0 => NotSeeded,
        { } place when place % 2 == 0 => place,
        { } place => 2 * playoffsTeamIds.Count - place,
    };
}
