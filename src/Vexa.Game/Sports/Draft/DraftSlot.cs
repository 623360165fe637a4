namespace Vexa.Game.Sports;

/// <summary>One turn of a draft, as it stands in the order.</summary>
/// <param name="Number">Counted from 1 through all rounds.</param>
/// <param name="From">The team that gave the pick away, if it was traded.</param>
public sealed record DraftSlot(int Number, int Round, SportsTeam Owner, SportsTeam? From)
{
    /// <summary>The turns of all rounds, traded picks with their new owner.</summary>
    public static List<DraftSlot> ListAll(Season season)
    {
        List<SportsTeam> order = CommonDraftEngine.GetSortedTeamsForDraft(season, [.. season.Teams]);
        return
        [
            .. Enumerable.Range(0, season.DraftRoundsNumber * order.Count)
                .Select(index => Of(season, order[index % order.Count], index / order.Count + 1, index + 1)),
        ];
    }

    /// <summary>Whoever has traded every pick away just watches.</summary>
    public static bool HasAny(Season season, SportsTeam team) => ListAll(season).Exists(slot => slot.Owner == team);

    internal static DraftSlot Of(Season season, SportsTeam team, int round, int number) =>
        season.GetTeamById<SportsTeam>(team.GetPickGivenToId(round)) is { } owner && owner != team
            ? new DraftSlot(number, round, owner, team)
            : new DraftSlot(number, round, team, null);
}
