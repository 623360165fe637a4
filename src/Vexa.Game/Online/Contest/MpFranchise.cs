namespace Vexa.Game.Online;

/// <summary>A club of online coaches, who collect points for it in the weekly contest.</summary>
public sealed record MpFranchise
{
    /// <summary>Whoever has won more for it in a week stays until the week is over.</summary>
    public const int MaxPointsToLeaveFranchise = 25;

    /// <summary>Its place in the catalogue, from 0.</summary>
    public int Id { get; init; }

    public string Name { get; init; } = "";

    /// <summary>The key of its motto.</summary>
    public string Description { get; init; } = "";

    /// <summary>The key of what its members say about themselves.</summary>
    public string About { get; init; } = "";

    // Its sign is drawn like a club's emblem.
    public string Motif { get; init; } = "";
    public string Frame { get; init; } = "";
    public string Field { get; init; } = "";
    public string Color { get; init; } = "";
    public string SecondColor { get; init; } = "";

    /// <summary>Open only to coaches of a certain rating, or to those who know its code.</summary>
    public bool IsPrivate { get; init; }

    /// <summary>Where the title's data hold the code.</summary>
    public string CodeKey { get; init; } = "";
}
