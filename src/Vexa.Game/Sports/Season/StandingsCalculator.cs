namespace Vexa.Game.Sports;

/// <summary>A league's teams in standings order: conference by conference, the best record first.</summary>
public class StandingsCalculator<T> where T : SportsTeam
{
    /// <summary>Behind every seed.</summary>
    private const int NotSeeded = int.MaxValue;

    public List<T> listTeams { get; }
    public List<SportsTeamStats> listTeamsStats { get; }
    public Dictionary<string, SportsTeamStats> mapTeamsStats;

    /// <param name="listTeams">The whole league.</param>
    /// <param name="listTeamsStats">The record of each team.</param>
    /// <param name="playoffsTeamIds">
    /// Who reached the playoffs, pair by pair, once they are set. The points scored there count for the difference too and must not turn a tie around.
    /// </param>
    public StandingsCalculator(List<T> listTeams, List<SportsTeamStats> listTeamsStats, List<string>? playoffsTeamIds = null)
    {
        this.listTeamsStats = listTeamsStats;
        mapTeamsStats = listTeamsStats.ToDictionary(stats => stats.teamId);
        this.listTeams =
        [
            .. listTeams.GroupBy(team => team.conference).SelectMany(conference => conference
                .OrderByDescending(team => mapTeamsStats[team.id].Percentage)
                .ThenBy(team => GetSeed(team, playoffsTeamIds))
                .ThenByDescending(team => team.GetPointDifferential())),
        ];
    }

    public SportsTeam GetItem(int position) => listTeams[position];

    public SportsTeamStats GetStatsByPosition(string teamId) => mapTeamsStats[teamId];

    /// <summary>A team's place in its own conference, counted from 1.</summary>
    public int GetConferenceRank(string teamId)
    {
        int conference = listTeams.First(team => team.id == teamId).conference;
        return 1 + listTeams.Where(team => team.conference == conference).TakeWhile(team => team.id != teamId).Count();
    }

    /// <summary>The teams by win percentage alone, conferences mixed.</summary>
    public static List<T> SortTeamsByWinPoints(List<T> listTeams, List<SportsTeamStats> listTeamsStats)
    {
        Dictionary<string, SportsTeamStats> stats = listTeamsStats.ToDictionary(record => record.teamId);
        return [.. listTeams.OrderByDescending(team => stats[team.id].Percentage)];
    }

    /// <summary>In each pair the better seed stands first, and the best pair has the last seed too: 1 and 8, 2 and 7, and so on.</summary>
    private static int GetSeed(T team, List<string>? playoffsTeamIds) => playoffsTeamIds?.IndexOf(team.id) switch
    {
        null or < 0 => NotSeeded,
        { } place when place % 2 == 0 => place,
        { } place => 2 * playoffsTeamIds.Count - place,
    };
}
