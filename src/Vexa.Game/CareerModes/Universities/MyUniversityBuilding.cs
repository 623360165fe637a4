namespace Vexa.Game.CareerModes;

/// <summary>Something that the coach can build at his university, for good.</summary>
public sealed class MyUniversityBuilding
{
    public string Id { get; init; } = "";
    public string Name { get; init; } = "";
    public string Description { get; init; } = "";
    public BonusType Type { get; init; }

    /// <summary>In facility points.</summary>
    public int Price { get; init; }

    /// <summary>In percent, each year.</summary>
    public int ProbabilityToGenerateBonus { get; init; } = 100;

    public int Bonus { get; init; }
    public bool HasConditions { get; init; }

    /// <summary>What must stand before.</summary>
    public string RequiredBuildingId { get; init; } = "";

    /// <summary>From 0, the best; -1 for none.</summary>
    public int MaxRanking { get; init; } = -1;

    public enum BonusType
    {
        None = 0,
        Marketing = 1,
        Hiring = 2,
        Training = 3,
        Facilities = 4,
        Reputation = 5,
    }

    public bool FeedsTeam => Type is BonusType.Hiring or BonusType.Training;

    public bool IsOffered(int ranking, List<string> built) =>
        !built.Contains(Id)
        && (!HasConditions || ((MaxRanking <= 0 || ranking <= MaxRanking) && (RequiredBuildingId.Length == 0 || built.Contains(RequiredBuildingId))));
}
