/*
 * Overrides both hooks that add special players to a rival team with empty bodies, so the rival
 * stays unchanged.
 */
namespace Vexa.Game.Baseball;

/// <summary>The story of a baseball coach.</summary>
[NotBuiltYet]
public class BaseballNeverendingEngine : BaseNeverendingEngine
{
    protected override void AddInitialSpecialPlayerToRival(SportsTeam rivalTeam)
    {
    }

    protected override void AddLegendaryPlayerToRivalTeam(SportsTeam rivalTeam)
    {
    }
}
