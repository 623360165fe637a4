namespace Vexa.Game.Sports;

/// <summary>What the player decides between two seasons.</summary>
/// <param name="NewTeam">The club that the coach, or the franchise player, moves to; nothing when he stays.</param>
/// <param name="EpicReward">The reward taken for winning an epic tier, by its index.</param>
/// <param name="Successor">Who goes on when a franchise player retires; nothing while he plays.</param>
public sealed record SeasonChoices(SportsTeam? NewTeam = null, int? EpicReward = null, Successor? Successor = null);
