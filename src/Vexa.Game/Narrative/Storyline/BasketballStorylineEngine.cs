/*
 * Fits the shared story to basketball by allowing the ten games and supplying the free agents as
 * legends.
 */
namespace Vexa.Game.Narrative;

/// <summary>The story of a basketball career.</summary>
public class BasketballStorylineEngine : BaseStorylineEngine
{
    protected override bool HasTenGames => true;

    protected override IEnumerable<SportsPlayer> ListLegends() =>
        BasketballDataContainer.Instance.GetExistingPlayers().GetValueOrDefault(SportsTeam.FreeAgentsName) ?? [];
}
