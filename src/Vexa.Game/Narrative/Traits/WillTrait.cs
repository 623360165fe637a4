namespace Vexa.Game.Narrative;

/// <summary>A trait that a player carries. Whoever was named when he took it on stays named after a trade.</summary>
[SavedRecord]
public class WillTrait
{
    public string MetadataId = "";
    public string Label = "";

    /// <summary>For reading a stored trait.</summary>
    public WillTrait()
    {
    }

    public WillTrait(string metadataId, string label)
    {
        MetadataId = metadataId;
        Label = label;
    }
}
