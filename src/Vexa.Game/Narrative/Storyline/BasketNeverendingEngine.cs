/*
 * Draws basketball's legends from the free agents among the existing players, or none if that
 * entry is missing.
 */
namespace Vexa.Game.Narrative;

/// <summary>The story of a basketball career.</summary>
public class BasketNeverendingEngine : BaseNeverendingEngine
{
    protected override IEnumerable<SportsPlayer> ListLegends() =>
        BasketballDataContainer.Instance.GetExistingPlayers().GetValueOrDefault(SportsTeam.FREE_AGENTS_NAME) ?? [];
}
