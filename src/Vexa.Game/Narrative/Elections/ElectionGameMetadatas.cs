namespace Vexa.Game.Narrative;

/// <summary>Everything that the player can decide in an election.</summary>
public sealed class ElectionGameMetadatas
{
    public List<ElectionDecision> ListDecisions { get; init; } = [];
}
