namespace Vexa.Game.Studio;

/// <summary>What a player has done in the arena on one day.</summary>
[SavedRecord]
internal sealed class ArenaDay
{
    public int Day = -1;
    public int Points;

    /// <summary>That he has opened.</summary>
    public int Chests;

    /// <summary>By their gamer tags: they have come down for the day.</summary>
    public List<string> Met = [];
}
