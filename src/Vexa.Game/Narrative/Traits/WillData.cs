namespace Vexa.Game.Narrative;

/// <summary>Every trait that a player may take on.</summary>
public sealed class WillData
{
    public List<WillTraitMetadata> ListWillTraitMetadatas { get; init; } = [];
}
