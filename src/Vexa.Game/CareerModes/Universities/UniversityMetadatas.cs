namespace Vexa.Game.CareerModes;

/// <summary>The universities. The first twenty belong to every career.</summary>
public sealed class UniversityMetadatas
{
    public List<UniversityMetadata> ListMetadatas { get; init; } = [];

    /// <summary>In percent, when hardly anybody speaks well of the coach any more.</summary>
    public int ProbabilityToBeFired { get; init; }

    /// <summary>Offered each year.</summary>
    public int AvailablePolicies { get; init; }

    public List<MyUniversityPolicy> ListPolicies { get; init; } = [];
    public int AvailableBuildings { get; init; }
    public List<MyUniversityBuilding> ListBuildings { get; init; } = [];

    public UniversityMetadata? GetMetadataById(int id) => ListMetadatas.Find(metadata => metadata.Id == id);

    public MyUniversityPolicy? GetPolicyById(string id) => ListPolicies.Find(policy => policy.Id == id);

    public MyUniversityBuilding? GetBuildingById(string id) => ListBuildings.Find(building => building.Id == id);
}
