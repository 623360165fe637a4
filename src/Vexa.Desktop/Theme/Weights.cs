using Avalonia.Media;

namespace Vexa.Desktop.Theme;

/// <summary>Font weights that the framework has no name for.</summary>
public static class Weights
{
    /// <summary>Scores and the largest names.</summary>
    public const FontWeight Heavy = (FontWeight)850;
}
