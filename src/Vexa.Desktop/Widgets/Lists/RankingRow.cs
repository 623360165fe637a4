namespace Vexa.Desktop.Widgets;

/// <summary>A place in a ranking of players, or of teams.</summary>
/// <param name="Id">Of the player or team.</param>
/// <param name="Picture">Portrait or emblem.</param>
/// <param name="Team">A player's; empty for teams.</param>
/// <param name="Figure">What they are ranked by.</param>
public sealed record RankingRow(string Id, int Rank, string Name, Picture? Picture, string Team, Picture? Emblem, string Figure) : ListRow<RankingCell>
{
    /// <summary>Stands in place of the figure while there is none.</summary>
    public string? Grade { get; init; }

    public bool HasTeam => Emblem is not null;

    /// <param name="index">Counted from 0.</param>
    public static RankingRow Of(SportsPlayer player, SportsTeam? team, string stats, int index, bool isPlayerTeam) =>
        new(player.Id, index + 1, player.Name, TeamUiUtils.GetPortrait(player, team), team?.City ?? "", team is null ? null : TeamUiUtils.GetTeamLogo(team), stats)
        {
            IsOwn = isPlayerTeam,
        };

    /// <param name="index">Counted from 0.</param>
    public static RankingRow Of(SportsTeam team, string stats, int index, bool isPlayerTeam) =>
        new(team.Id, index + 1, team.NameInTable(), TeamUiUtils.GetTeamLogo(team), "", null, stats) { IsOwn = isPlayerTeam };
}
