namespace Vexa.Desktop.Widgets;

/// <summary>A player's place in a ranking.</summary>
/// <param name="Figure">What the players are ranked by.</param>
public sealed record RankingRow(string PlayerId, int Rank, string Name, Picture? Portrait, string Team, Picture? Emblem, string Figure) : ListRow<RankingCell>
{
    /// <param name="index">Counted from 0.</param>
    public static RankingRow Of(SportsPlayer player, SportsTeam? team, string stats, int index, bool isPlayerTeam) =>
        new(player.id, index + 1, player.name, TeamUiUtils.GetPortrait(player, team), team?.city ?? "", team is null ? null : TeamUiUtils.GetTeamLogo(team), stats)
        {
            IsOwn = isPlayerTeam,
        };
}
