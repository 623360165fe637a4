/*
 * Builds the rows that show the turns of a draft, as immutable records. The public factories cover
 * a coming turn, one with its owner's money, and a finished pick; they share the private `Of`,
 * which fills in number, emblem, owner and ownership, and then override what differs using `with`.
 */
namespace Vexa.Desktop.Screens.Draft;

/// <summary>A turn of the draft: whose it is, and who was taken.</summary>
public sealed record DraftPickRow(string Number, Picture Emblem, string Name, string Details) : ListRow<DraftPickCell>
{
    public string? TeamId { get; init; }

    /// <summary>Who was taken; nothing while the turn is to come.</summary>
    public BasketballPlayer? Player { get; init; }

    public Picture? Portrait { get; init; }

    public bool IsOnTheClock { get; init; }

    public bool IsMade { get; init; }

    public static DraftPickRow Of(DraftSlot slot, BasketballTeam? coachTeam, bool isOnTheClock) =>
        Of(slot, coachTeam, GetDetails(slot, isOnTheClock)) with { IsOnTheClock = isOnTheClock };

    /// <summary>With what the owner can still spend: whoever wants a pick has to trade for it.</summary>
    public static DraftPickRow WithMoney(DraftSlot slot, BasketballTeam? coachTeam)
    {
        // The money comes last in the text. A slot that came from another team reads as origin,
        // comma, money; one without an origin shows just the money.
        string money = TranslationService.Instance.GetString("trade_team_payroll_short", slot.Owner.MoneyForFreeAgents);
        string from = GetDetails(slot, false);
        return Of(slot, coachTeam, from.Length > 0 ? $"{from}, {money}" : money);
    }

    public static DraftPickRow Of(DraftSlot slot, BasketballTeam? coachTeam, DraftPick pick)
    {
        TranslationService texts = TranslationService.Instance;
        // The details name the team that picked. The owner's name, set by the private overload,
        // gives way below to the player's name or to the text for a pass.
        DraftPickRow row = Of(slot, coachTeam, $"{pick.Team}") with { IsMade = true, Player = pick.Player as BasketballPlayer };
        return pick.Player is { } player
            ? row with { Name = player.Name, Portrait = TeamUiUtils.GetPortrait(player, pick.Team) }
            : row with { Name = texts.GetString("draft_passed") };
    }

    private static DraftPickRow Of(DraftSlot slot, BasketballTeam? coachTeam, string details) =>
        new(Figures.Whole(slot.Number), TeamUiUtils.GetTeamLogo(slot.Owner), $"{slot.Owner}", details)
        {
            TeamId = slot.Owner.Id,
            IsOwn = slot.Owner == coachTeam,
        };

    /// <summary>
    /// Being on the clock outranks the origin, so a traded pick hides where it came from during its
    /// turn. With neither, the text is empty, which `WithMoney` relies on.
    /// </summary>
    private static string GetDetails(DraftSlot slot, bool isOnTheClock) =>
        isOnTheClock ? TranslationService.Instance.GetString("draft_on_the_clock")
        : slot.From is { } from ? TranslationService.Instance.GetString("draft_pick_from", from.City) : "";
}
