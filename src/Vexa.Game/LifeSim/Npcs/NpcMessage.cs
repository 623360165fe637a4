namespace Vexa.Game.LifeSim;

/// <summary>Something that a player may say when the coach talks with him.</summary>
public sealed class NpcMessage
{
    public string Message { get; init; } = "";
    public bool IsExposingMemory { get; init; }

    /// <summary>The moods in which he says it.</summary>
    public List<NpcPersonality.Temperament> ListTemperamentConditions { get; init; } = [];

    /// <summary>What it tells of, when it tells a memory.</summary>
    public NpcMemory.MemoryType MemoryType { get; init; }

    public bool CanBeLeakedToPress { get; init; }

    /// <summary>How a reporter writes it.</summary>
    public List<string> ListLeakedPressMessages { get; init; } = [];

    /// <summary>How the player posts it himself.</summary>
    public List<string> ListPlayerTweetMessages { get; init; } = [];
}
