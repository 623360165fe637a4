/*
 * Looks up a shape and its metal by name in AwardArt and paints the parts from back to front, so
 * that each covers what lies behind it. A name that isn't in Trophies throws; parts that a shape
 * lacks are null and Ink skips them.
 */
using Avalonia.Media;
using SkiaSharp;

namespace Vexa.Desktop.Art;

/// <summary>A trophy on its wooden base: "trophy_league", "trophy_conference", "trophy_cup", or "trophy_award" for one person.</summary>
public sealed record TrophyPicture(string Name) : Picture
{
    private static readonly Color Wood = Color.FromRgb(0x5A, 0x3A, 0x20);

    /// <summary>Where the winner's name is engraved.</summary>
    private static readonly SKPath Plate = SKPath.ParseSvgPathData("M49 105H71V111H49Z");

    public override void Draw(SKCanvas canvas, double pixels)
    {
        AwardArt.TrophyShape shape = AwardArt.Instance.Trophies[Name];
        Color metal = AwardArt.Instance.Metals[shape.Metal];
        using Ink ink = new(canvas, RightHalf);
        ink.Metal(shape.Wings, Tones.Mix(metal, Colors.Black, 0.15));
        ink.Metal(shape.Body, metal);
        ink.Metal(shape.Ball, Tones.Mix(metal, Colors.White, 0.15));
        ink.Line(shape.Engraving, Tones.Mix(metal, Colors.Black, 0.5), 2.2);
        ink.Metal(shape.Opening, Tones.Mix(metal, Colors.White, 0.15));
        ink.Metal(shape.Front, metal);
        // A shine of 0.2 instead of the usual 0.55 keeps the wood duller than the metal.
        ink.Metal(shape.Base, Wood, 0.2);
        ink.Fill(Plate, metal, Tones.Mix(metal, Colors.Black, 0.26));
    }
}
