/*
 * Finds the design for a logo name: a stored logo first, then a stored badge, then an invented one
 * whose parts are picked by the name. A given team colour replaces the first colour, and the
 * second gives way only if it no longer goes with it. PickSecond and that check share GoesWith, so
 * both follow the same limits of contrast and hue.
 */
using Avalonia.Media;

namespace Vexa.Desktop.Art;

/// <summary>A team emblem in words: which motif, frame and field, and the team's two colours.</summary>
public sealed record EmblemDesign(string Motif, string Frame, string Field, Color First, Color Second)
{
    private const double LeastContrast = 1.8;
    private const double LeastHueDistance = 35;
    private const double GreySaturation = 0.2;

    /// <summary>The emblem of a logo name in a team's colour. Names that the game doesn't know get a design of their own.</summary>
    public static EmblemDesign Of(string logo, Color? team = null)
    {
        EmblemArt art = EmblemArt.Instance;
        EmblemDesign design = art.Logos.GetValueOrDefault(logo) ?? art.Badges.GetValueOrDefault(logo) ?? Invent(art, logo);
        return team is not { } color || color == design.First
            ? design
            : design with { First = color, Second = GoesWith(color, design.Second) ? design.Second : PickSecond(art, logo, color) };
    }

    /// <summary>The sign of an online franchise.</summary>
    public static EmblemDesign Of(MpFranchise franchise) => new(franchise.Motif, franchise.Frame, franchise.Field, Color.Parse(franchise.Color), Color.Parse(franchise.SecondColor));

    /// <summary>
    /// The first colour is borrowed from one of the stored logos; the second is then chosen to suit
    /// it.
    /// </summary>
    private static EmblemDesign Invent(EmblemArt art, string key)
    {
        Color first = art.Logos.Values.ElementAt(KeyedChoice.Pick(key, "first", art.Logos.Count)).First;
        return new EmblemDesign(
            FindMotif(art, key) ?? KeyedChoice.Favorite(key, "motif", art.Motifs.Keys),
            KeyedChoice.Favorite(key, "frame", art.Frames.Keys),
            KeyedChoice.Favorite(key, "field", art.Fields.Keys),
            first,
            PickSecond(art, key, first));
    }

    /// <summary>
    /// Matches whole words, also with an added "s": the motif word "bull" is found in "red_bulls".
    /// The key is lowered first, so motif words must be lower case. The first match in the order of
    /// Motifs wins; without one the default pair's key is null and Invent picks another way.
    /// </summary>
    private static string? FindMotif(EmblemArt art, string key)
    {
        string[] words = key.ToLowerInvariant().Split(' ', '_', '-');
        return art.Motifs.FirstOrDefault(motif => motif.Value.Words.Any(word => words.Contains(word) || words.Contains(word + "s"))).Key;
    }

    private static Color PickSecond(EmblemArt art, string key, Color first)
    {
        // The fallback keeps the array from being empty, so there is an entry to pick even when no
        // second colour fits.
        Color[] fitting = [.. art.Seconds.Where(second => GoesWith(first, second)).DefaultIfEmpty(Tones.Paper)];
        return fitting[KeyedChoice.Pick(key, "second", fitting.Length)];
    }

    private static bool GoesWith(Color first, Color second)
    {
        HslColor one = first.ToHsl();
        // Hue is a circle: 350 and 10 differ by 340 here, but the shorter way round is 20, which
        // is below the limit of 35. A greyish first colour skips the hue test and needs contrast
        // alone.
        double distance = Math.Abs(one.H - second.ToHsl().H);
        return AccentColors.Contrast(first, second) >= LeastContrast
            && (one.S < GreySaturation || Math.Min(distance, 360 - distance) >= LeastHueDistance);
    }
}
