using Material.Icons;

namespace Vexa.Desktop.Screens.Stadiums;

/// <summary>What a thing of the place is called, and where it leads.</summary>
/// <param name="Text">What one reads when pointing at it.</param>
public sealed record PlaceSign(PlaceThing Thing, MaterialIconKind Icon, string Name, string Text, Action Open)
{
    /// <summary>What it earns, if anything.</summary>
    public string Figure { get; init; } = "";

    /// <summary>What earns or changes shows its name without being pointed at.</summary>
    public bool IsAlwaysShown { get; init; }
}
