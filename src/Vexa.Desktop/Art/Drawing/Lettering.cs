/*
 * Loads the font from the app's assets once and shares it with all pictures, so users of Heavy
 * must not dispose of it.
 */
using Avalonia.Platform;
using SkiaSharp;

namespace Vexa.Desktop.Art;

/// <summary>The typeface of texts inside pictures.</summary>
internal static class Lettering
{
    public static SKTypeface Heavy { get; } = Load("Inter-850");

    private static SKTypeface Load(string name)
    {
        using Stream file = AssetLoader.Open(new Uri($"avares://Vexa.Desktop/Theme/Fonts/{name}.ttf"));
        return SKTypeface.FromStream(file);
    }
}
