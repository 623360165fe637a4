namespace Vexa.Game.Core;

/// <summary>What a daily bonus brought.</summary>
/// <param name="Points">Training points, or the franchise player's own.</param>
/// <param name="Legend">The player who joined the team, at the end of a cycle.</param>
public sealed record DailyBonusReward(int Points, SportsPlayer? Legend);
