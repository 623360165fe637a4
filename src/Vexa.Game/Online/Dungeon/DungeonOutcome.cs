namespace Vexa.Game.Online;

/// <summary>How a contest in a dungeon ended.</summary>
/// <param name="HasWon">Whether the way is free.</param>
/// <param name="Reward">What he has got for it.</param>
/// <param name="LostLife">What a defeat has cost.</param>
public sealed record DungeonOutcome(bool HasWon, DungeonReward? Reward, int LostLife);
