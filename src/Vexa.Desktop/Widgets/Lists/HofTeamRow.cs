namespace Vexa.Desktop.Widgets;

/// <summary>A club's members of the hall of fame.</summary>
public sealed record HofTeamRow(string Name, Picture? Emblem, IReadOnlyList<HofPlayer> Players) : ListRow<HofTeamCell>
{
    public static HofTeamRow Of(SportsTeam team, IEnumerable<SportsPlayer> players) =>
        new($"{team}", TeamUiUtils.GetTeamLogo(team), [.. players.Select(player => HofPlayer.Of(player, team))]);
}
