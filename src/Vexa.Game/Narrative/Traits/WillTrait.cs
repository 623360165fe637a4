namespace Vexa.Game.Narrative;

/// <summary>A trait that a player carries, with the words written when he took it on.</summary>
[SavedRecord]
public class WillTrait
{
    public string MetadataId = "";
    public string Label = "";
}
