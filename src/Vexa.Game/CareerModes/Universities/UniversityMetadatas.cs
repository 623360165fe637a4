namespace Vexa.Game.CareerModes;

/// <summary>The universities. The first twenty belong to every career.</summary>
public sealed class UniversityMetadatas
{
    public List<UniversityMetadata> ListMetadatas { get; init; } = [];

    public UniversityMetadata? GetMetadataById(int id) => ListMetadatas.Find(metadata => metadata.Id == id);
}
