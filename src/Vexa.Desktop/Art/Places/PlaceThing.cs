namespace Vexa.Desktop.Art;

/// <summary>A drawing that stands at a point of the plan around the arena: x runs to the lower right, y to the lower left.</summary>
public record PlaceThing(string Scene, double X, double Y, double Scale = 1)
{
    /// <summary>Colours of its own: what somebody wears, a red bus.</summary>
    public Dictionary<string, string>? Roles { get; init; }

    /// <summary>The drawing of what is sold there, larger than life on its roof.</summary>
    public string? OnRoof { get; init; }
}
