namespace Vexa.Game.Online;

/// <summary>One of the twelve clubs of the regatta.</summary>
[SavedRecord]
public sealed class JourneyTeam
{
    /// <summary>Also names its emblem.</summary>
    public string TeamId = "";

    public string TeamCity = "";
    public string TeamName = "";
    public string TeamColor = "";
    public int Wins;
    public int Loses;

    public string GetTeamName() => $"The {TeamCity} {TeamName}";

    /// <summary>The name of the drawn emblem.</summary>
    public string GetTeamLogo() => "ic_team_" + TeamId.ToLowerInvariant();

    public double GetWinPercentage() => Wins + Loses == 0 ? 0 : Wins / (double)(Wins + Loses);

    public static List<JourneyTeam> Rank(IEnumerable<JourneyTeam> teams) => [.. teams.OrderByDescending(team => team.GetWinPercentage())];

    /// <summary>As this computer saw the roster last; nothing when it never did.</summary>
    public static JourneyPlayer? GetPlayerById(string teamId, string? playerId) =>
        StudioCache.GetInstance().GetTeamJourneyPlayers(teamId)?.Find(player => player.PlayerId == playerId);
}
