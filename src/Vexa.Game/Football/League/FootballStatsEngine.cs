/*
 * Works out team totals, line ratings and league-wide orders from the players' season figures. The
 * rankings hand a team measure, or the club's popularity, to Rank, while the searches for a top
 * player hand a player's figure to GetLeader. Nothing is cached here, so every call walks the
 * rosters again and shows them as they are at that moment.
 */
namespace Vexa.Game.Football;

/// <summary>The league's figures and rank lists. It only reads the season.</summary>
public static class FootballStatsEngine
{
    /// <summary>
    /// A plain sum over the roster: it is not divided by games or players, and an empty roster
    /// gives 0.
    /// </summary>
    public static double GetTeamAveragePassingYards(FootballTeam team) => team.ListPlayers.Sum(player => player.SeasonPassingTotalYards);

    public static double GetTeamAverageRunningYards(FootballTeam team) => team.ListPlayers.Sum(player => player.SeasonRushingYards);

    public static double GetTeamTotalReceivingYards(FootballTeam team) => team.ListPlayers.Sum(player => player.SeasonReceivingYards);

    public static double GetTeamSumFieldGoalsMade(FootballTeam team) => team.ListPlayers.Sum(player => player.SeasonFgMade);

    /// <summary>
    /// GetAverage rounds down, so clubs whose means differ only in the fraction tie in the ranking
    /// and keep the league's order.
    /// </summary>
    public static double GetTeamAverageDLineRating(FootballTeam team) =>
        GetAverage(team.GetListPlayersOnDefense(onField: false), player => player.GetDefensiveTotalRating());

    public static double GetTeamAverageOLineRating(FootballTeam team) =>
        GetAverage(team.GetListPlayersOnOffense(onField: false), player => player.GetOffensiveTotalRating());

    /// <summary>
    /// Points scored and allowed are the only input. FootballAwarder passes the same figure to the
    /// vote for the coach of the year.
    /// </summary>
    public static double GetPythagoreanProjection(FootballTeam team) => Odds.GetPythagoreanProjection(team.PointsScored, team.PointsAllowed);

    public static List<FootballTeam> GetTeamAveragePassingRankings(FootballSeason season) => Rank(season, GetTeamAveragePassingYards);

    public static List<FootballTeam> GetTeamAverageRunningRankings(FootballSeason season) => Rank(season, GetTeamAverageRunningYards);

    public static List<FootballTeam> GetTeamAverageReceivingRankings(FootballSeason season) => Rank(season, GetTeamTotalReceivingYards);

    public static List<FootballTeam> GetTeamFieldGoalsMadeRankings(FootballSeason season) => Rank(season, GetTeamSumFieldGoalsMade);

    public static List<FootballTeam> GetTeamDLineRankings(FootballSeason season) => Rank(season, GetTeamAverageDLineRating);

    public static List<FootballTeam> GetTeamOLineRankings(FootballSeason season) => Rank(season, GetTeamAverageOLineRating);

    public static List<FootballTeam> GetSortedTeamsByPopularity(FootballSeason season) => Rank(season, team => team.Popularity);

    public static FootballPlayer? GetMostPassingYardsPlayer(FootballSeason season) => GetLeader(season, player => player.SeasonPassingTotalYards);

    public static FootballPlayer? GetMostRunningYardsPlayer(FootballSeason season) => GetLeader(season, player => player.SeasonRushingYards);

    public static FootballPlayer? GetMostReceivingYardsPlayer(FootballSeason season) => GetLeader(season, player => player.SeasonReceivingYards);

    public static FootballPlayer? GetMostFieldGoalsPlayer(FootballSeason season) => GetLeader(season, player => player.SeasonFgMade);

    /// <summary>Among equals the first in the order of the league.</summary>
    private static List<FootballTeam> Rank(FootballSeason season, Func<FootballTeam, double> value) => [.. season.ListTeams.OrderByDescending(value)];

    /// <summary>Nobody while nobody has any.</summary>
    private static FootballPlayer? GetLeader(FootballSeason season, Func<FootballPlayer, double> value) =>
        season.ListTeams.SelectMany(team => team.ListPlayers).ToList().MaxByOrDefault(value);

    /// <summary>
    /// DefaultIfEmpty puts a single 0 into an empty list, where Average alone would throw. Ratings
    /// of 70, 75 and 76 average 73.67 and give 73.
    /// </summary>
    private static double GetAverage(List<FootballPlayer> players, Func<FootballPlayer, int> getRating) =>
        Math.Floor(players.Select(getRating).DefaultIfEmpty().Average());
}
