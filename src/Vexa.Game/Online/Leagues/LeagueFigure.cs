namespace Vexa.Game.Online;

/// <summary>What the clubs of a league are compared by, each per game.</summary>
/// <param name="NameKey">The key of its name.</param>
/// <param name="Count">What is divided by the games.</param>
/// <param name="IsLessBetter">Points that the others have scored.</param>
public sealed record LeagueFigure(string NameKey, Func<MpCustomLeagueTeamStats, int> Count, bool IsLessBetter = false)
{
    public static IReadOnlyList<LeagueFigure> All { get; } =
    [
        new("league_points", team => team.PointsScored),
        new("league_allowed", team => team.PointsAllowed, true),
        new("league_rebounds", team => team.TotalRebounds),
        new("league_assists", team => team.TotalAssists),
    ];

    /// <summary>0 before the first game.</summary>
    public double GetAverage(MpCustomLeagueTeamStats team) => team.GamesPlayed == 0 ? 0 : Count(team) / (double)team.GamesPlayed;

    /// <summary>The best first. Who hasn't played yet comes last.</summary>
    public List<MpCustomLeagueTeamStats> Rank(IEnumerable<MpCustomLeagueTeamStats> teams) =>
        [.. teams.OrderBy(team => team.GamesPlayed == 0).ThenBy(team => IsLessBetter ? GetAverage(team) : -GetAverage(team))];

    /// <summary>From 1; nothing for somebody who doesn't play in the league.</summary>
    public int? GetPlace(IEnumerable<MpCustomLeagueTeamStats> teams, string? tag) => Rank(teams).FindIndex(team => team.GamerTag == tag) is >= 0 and var index ? index + 1 : null;
}
