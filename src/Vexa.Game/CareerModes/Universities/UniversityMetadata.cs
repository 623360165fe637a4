namespace Vexa.Game.CareerModes;

/// <summary>A university as the game knows it; a career may give it another name or colour.</summary>
public sealed class UniversityMetadata
{
    /// <summary>Its place in the catalogue.</summary>
    public int Id { get; init; }

    public string Name { get; init; } = "";
    public string City { get; init; } = "";
    public string Description { get; init; } = "";
    public string Motto { get; init; } = "";
    public GameColor Color { get; init; }

    /// <summary>The draft title that its best prospect may carry, or -1.</summary>
    public int PlayerTitleId { get; init; } = -1;
}
