namespace Vexa.Game.Online;

/// <summary>One of the twelve clubs of the regatta.</summary>
[SavedRecord]
public sealed class JourneyTeam
{
    /// <summary>Also names its emblem.</summary>
    public string teamId = "";

    public string teamCity = "";
    public string teamName = "";
    public string teamColor = "";
    public int wins;
    public int loses;

    public string GetTeamName() => $"The {teamCity} {teamName}";

    /// <summary>The name of the drawn emblem.</summary>
    public string GetTeamLogo() => "ic_team_" + teamId.ToLowerInvariant();

    public double GetWinPercentage() => wins + loses == 0 ? 0 : wins / (double)(wins + loses);

    public static List<JourneyTeam> Rank(IEnumerable<JourneyTeam> teams) => [.. teams.OrderByDescending(team => team.GetWinPercentage())];

    /// <summary>As this computer saw the roster last; nothing when it never did.</summary>
    public static JourneyPlayer? GetPlayerById(string teamId, string? playerId) =>
        StudioCache.GetInstance().GetTeamJourneyPlayers(teamId)?.Find(player => player.playerId == playerId);
}
