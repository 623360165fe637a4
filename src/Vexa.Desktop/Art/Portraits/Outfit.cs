using Avalonia.Media;

namespace Vexa.Desktop.Art;

public enum Clothes
{
    /// <summary>The team's jersey, for players.</summary>
    Jersey,
    Suit,
    Blazer,
    Polo,
    Hood,
}

/// <summary>What a person wears, in the colours of the team he belongs to or cheers for.</summary>
public sealed record Outfit(Clothes Clothes, Color Kit, Color Trim);
