using Avalonia.Media;
using SkiaSharp;

namespace Vexa.Desktop.Art;

/// <summary>
/// The parts of portraits, drawn for a head that looks straight ahead. Eyes and brows are drawn for the left side of the picture,
/// around their own middle, like the mouth; the painter puts them in place.
/// </summary>
internal sealed class PortraitArt
{
    public static PortraitArt Instance { get; } = ArtFile.Read<PortraitArt>("portraits");

    public required OrderedDictionary<string, SKPath> Heads { get; init; }
    public required SKPath Ears { get; init; }

    /// <summary>The shaded side of the face; its edge is the line of the nose.</summary>
    public required OrderedDictionary<string, SKPath> Noses { get; init; }

    public required OrderedDictionary<string, Eye> Eyes { get; init; }
    public required OrderedDictionary<string, SKPath> Brows { get; init; }
    public required OrderedDictionary<string, Mouth> Mouths { get; init; }
    /// <summary>The names of mouths, the more common ones more than once.</summary>
    public required string[] Expressions { get; init; }

    /// <summary>The mouths of somebody of whom it is known how he feels.</summary>
    public required Dictionary<Mood, string[]> Moods { get; init; }

    public required SKPath Lips { get; init; }
    public required OrderedDictionary<string, Growth> Beards { get; init; }

    /// <summary>Skin that closes the gap between a narrow face and a full beard.</summary>
    public required SKPath Cheeks { get; init; }

    public required FineLines Details { get; init; }
    public required OrderedDictionary<string, Hairstyle> Hair { get; init; }
    public required Furrows Wrinkles { get; init; }
    public required Bust Men { get; init; }
    public required Bust Women { get; init; }
    public required BackView Back { get; init; }
    public required Wardrobe Clothes { get; init; }
    public required SKPath Headband { get; init; }
    public required SKPath Earrings { get; init; }
    public required Dictionary<string, SKPath> Glasses { get; init; }
    public required Dictionary<string, Hat> Hats { get; init; }
    public required Color[] Skins { get; init; }
    public required Dictionary<string, Color> HairColors { get; init; }
    public required Dictionary<string, Color> EyeColors { get; init; }

    public sealed record Eye(SKPath White, SKPath Lid);

    /// <summary>A mouth, with what it does to the eyes: how far they close, and how much the brows rise.</summary>
    public sealed record Mouth
    {
        public SKPath? Line { get; init; }
        public SKPath? Open { get; init; }
        public SKPath? Teeth { get; init; }
        public float Squint { get; init; }
        public float Lift { get; init; }
    }

    public sealed record Growth(SKPath Path, int MinAge, double Thickness = 1, bool IsFull = false);

    public sealed record Hat(SKPath Crown, SKPath Brim);

    public sealed record Hairstyle
    {
        /// <summary>"m", "f" or both.</summary>
        public required string Sex { get; init; }

        /// <summary>"coil", "soft" or "any".</summary>
        public required string Texture { get; init; }

        public int MinAge { get; init; }
        public int MaxAge { get; init; } = int.MaxValue;
        public SKPath? Back { get; init; }
        public SKPath? Front { get; init; }
        public SKPath? Top { get; init; }
        public SKPath? Lines { get; init; }
        public double FrontThickness { get; init; } = 1;

        /// <summary>A hat fits over it.</summary>
        public bool IsLow { get; init; }

        /// <summary>What is left when hair falls out with age.</summary>
        public bool IsThinning { get; init; }

        /// <summary>A man who wears it has a beard: shaven he would be taken for a woman.</summary>
        public bool IsBearded { get; init; }

        /// <summary>Hair that falls over the shoulders.</summary>
        public SKPath? Over { get; init; }

        /// <summary>The lines are strands that catch the light, not partings.</summary>
        public bool Shine { get; init; }
    }

    /// <summary>What only larger portraits show.</summary>
    public sealed record FineLines(SKPath Ears, SKPath Chin);

    public sealed record Furrows(SKPath Folds, SKPath Brow, SKPath Bags, SKPath Crow);

    public sealed record Bust(SKPath Neck, SKPath Shoulders, SKPath Tank, SKPath NeckTrim, SKPath ArmTrim);

    /// <summary>What is only seen from behind.</summary>
    /// <param name="Collar">Of the shirt, above a jersey.</param>
    /// <param name="Hairline">Where hair grows on the back of a head.</param>
    public sealed record BackView(SKPath Shirt, SKPath Collar, SKPath CollarEdge, SKPath Hairline);

    public sealed record Wardrobe
    {
        public required SKPath Shirt { get; init; }
        public required SKPath Tie { get; init; }
        public required SKPath Jacket { get; init; }
        public required SKPath Lapel { get; init; }
        public required SKPath Polo { get; init; }
        public required SKPath Collar { get; init; }
        public required SKPath Hood { get; init; }
        public required SKPath HoodFold { get; init; }
        public required SKPath Strings { get; init; }
        public required SKPath Scarf { get; init; }
        public required SKPath ScarfStripes { get; init; }
        public required SKPath Lanyard { get; init; }
    }
}
