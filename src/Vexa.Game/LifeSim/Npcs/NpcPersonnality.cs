namespace Vexa.Game.LifeSim;

/// <summary>A player's character, moods and memories.</summary>
[NotBuiltYet]
public sealed class NpcPersonnality
{
    /// <summary>The one that will stay longest.</summary>
    public NpcMemory? GetBestMemory() => null;
}
