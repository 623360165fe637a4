/*
 * Paints a person from behind in layers, from the shirt up to the hat, with the shapes of
 * PortraitArt that the front view shares and some made for the back. The order of the calls
 * decides what covers what: jersey over shirt, head over neck, hair over head. Face supplies the
 * names of the parts and, through Complexion, the colours.
 */
using Avalonia;
using Avalonia.Media;
using SkiaSharp;

namespace Vexa.Desktop.Art;

/// <summary>Somebody seen from behind. Over his shirt he wears a player's jersey, if he has one.</summary>
public sealed record BackPicture(Face Face, JerseyPicture? Jersey, Color Shirt) : Picture
{
    /// <summary>The room for high hair.</summary>
    private const float Above = 34;

    private const float Beside = 6;
    private const float JerseyScale = 1.06f;
    private const float SheenWidth = 2.4f;

    private static readonly Color Coal = Color.FromRgb(0x2B, 0x31, 0x3B);

    public override Size Frame => new(212, 340);

    /// <summary>One of the fans, who has a face of his own even though nobody sees it.</summary>
    public static BackPicture OfFan(int number, JerseyPicture? jersey) =>
        new(Casting.GetFace(Person.Fan(number)), jersey, number % 3 == 0 ? Tones.Paper : Coal);

    public override void Draw(SKCanvas canvas, double pixels)
    {
        // The shapes have their middle at x = 100; moved by 6 it lies at 106, half the frame's
        // width of 212.
        canvas.Translate(Beside, Above);
        PortraitArt art = PortraitArt.Instance;
        PortraitArt.Hairstyle hair = art.Hair[Face.Hair];
        Complexion colors = new(Face, isSmall: false);
        using Ink ink = new(canvas, PortraitPicture.ShadedSide);
        Cloth(art.Back.Shirt, Shirt);
        if (Jersey is not null)
        {
            // Point 90 of the jersey picture lands on the middle line whatever the scale: 100 - 90
            // * 1.06 = 4.6, and 4.6 + 95.4 = 100.
            DrawPart(canvas, pixels, Jersey, 100 - 90 * JerseyScale, 122, JerseyScale);
            // The jersey has just covered this part of the shirt, so the collar is laid on top of
            // it.
            Cloth(art.Back.Collar, Shirt);
        }

        ink.Fill((Face.IsFemale ? art.Women : art.Men).Neck, colors.SkinShade, colors.SkinDeep);
        ink.Fill(art.Back.CollarEdge, Shirt, Tones.Mix(Shirt, Colors.Black, 0.24));
        ink.Fill(art.Ears, colors.Skin, colors.SkinShade);
        ink.Fill(art.Heads[Face.Head], colors.Skin, colors.SkinShade);
        // The back of the head has no face, so the skull is filled again in the hair's colour,
        // down to the hairline. Thinning hair leaves the skin bare.
        if (!hair.IsThinning)
        {
            canvas.Save();
            ink.Clip(art.Back.Hairline);
            ink.Fill(art.Heads[Face.Head], colors.Hair, colors.HairShade);
            canvas.Restore();
        }

        // From behind, the back hair is nearer than the front and top, so it is painted after
        // them.
        foreach (SKPath? shape in (SKPath?[])[hair.Front, hair.Top, hair.Back, hair.Over])
        {
            ink.Fill(shape, colors.Hair, colors.HairShade);
            ink.Sheen(shape, colors.HairLight, SheenWidth);
        }

        if (Face.Hat is { } hat)
        {
            Cloth(art.Hats[hat].Crown, Jersey?.Base ?? Coal);
            Cloth(art.Hats[hat].Brim, Jersey?.Accent ?? Tones.Paper);
        }

        void Cloth(SKPath shape, Color color)
        {
            ink.Fill(shape, color, Tones.Mix(color, Colors.Black, 0.24));
            ink.Sheen(shape, Tones.Mix(color, Colors.White, 0.16), SheenWidth);
        }
    }
}
