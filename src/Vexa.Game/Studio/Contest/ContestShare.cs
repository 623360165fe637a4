namespace Vexa.Game.Studio;

/// <summary>A player's part of a week's contest.</summary>
[SavedRecord]
internal sealed record ContestShare(int Franchise, int Points);
