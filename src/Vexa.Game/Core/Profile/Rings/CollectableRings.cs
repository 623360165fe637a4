namespace Vexa.Game.Core;

public sealed class CollectableRings
{
    /// <summary>Never empty: each title draws one.</summary>
    public List<CollectableRing> ListRings { get; init; } = [];
}
