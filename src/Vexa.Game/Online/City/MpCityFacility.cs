namespace Vexa.Game.Online;

/// <summary>One of the three houses of a city club.</summary>
public sealed class MpCityFacility
{
    public enum FacilityType
    {
        Stadium = 0,
        Food = 1,
        Training = 2,
    }

    public string Id { get; init; } = "";

    /// <summary>The key of its name.</summary>
    public string Name { get; init; } = "";

    public FacilityType Type { get; init; }

    /// <summary>The name under which its parts are drawn.</summary>
    public string Icon { get; init; } = "";

    public string Color { get; init; } = "";

    /// <summary>The key of a text.</summary>
    public string Description { get; init; } = "";

    /// <summary>The key of a text with a place for what it brings.</summary>
    public string RevenueDescription { get; init; } = "";

    public int MaxLevel { get; init; } = 10;
}
