namespace Vexa.Game.Online;

/// <summary>A card in somebody's box. Of one player he may have several.</summary>
[SavedRecord]
public sealed class AgeOfPlayerCard
{
    public string Id = RandomExtension.GenerateShortId();

    /// <summary>Who is on it, in <see cref="AgeOfPlayerMetadatas"/>.</summary>
    public string MetadataId = "";

    public bool IsFoil;
    public bool IsFirstEdition;
    public int Level;

    public AgeOfPlayerMetadata? GetMetadata(AgeOfPlayerMetadatas catalogue) => catalogue.GetCardById(MetadataId);
}
