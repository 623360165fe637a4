namespace Vexa.Desktop.Widgets;

/// <summary>A club's members of the hall of fame.</summary>
public sealed record HofTeam(string City, string Name, Picture? Emblem, IReadOnlyList<HofPlayer> Players)
{
    public static HofTeam Of(SportsTeam team, IEnumerable<SportsPlayer> players) =>
        new(team.City, team.Name, TeamUiUtils.GetTeamLogo(team), [.. players.Select(player => HofPlayer.Of(player, team))]);
}
