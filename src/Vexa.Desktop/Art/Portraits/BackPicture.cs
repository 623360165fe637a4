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
    private static readonly SKPath ShadedSide = SKPath.ParseSvgPathData("M103 -100H400V400H103Z");
    private static readonly SKPath Sleeves = SKPath.ParseSvgPathData("M78 128C77 146 62 151 45 156C20 163 4 178 -2 212L-6 330H206L202 212C196 178 180 163 155 156C138 151 123 146 122 128Z");

    /// <summary>What is seen of the shirt above the jersey.</summary>
    private static readonly SKPath Collar = SKPath.ParseSvgPathData("M68.5 130C70 166 84 183 100 183.5C116 183 130 166 131.5 130Z");

    private static readonly SKPath CollarEdge = SKPath.ParseSvgPathData("M70 146Q100 160 130 146L124 180H76Z");

    /// <summary>Where hair grows on the back of a head.</summary>
    private static readonly SKPath Crown = SKPath.ParseSvgPathData("M40 0H160V98Q134 116 100 116Q66 116 40 98Z");

    public override Size Frame => new(212, 340);

    /// <summary>One of the fans, who has a face of his own even though nobody sees it.</summary>
    public static BackPicture OfFan(int number, JerseyPicture? jersey) =>
        new(Casting.GetFace(Person.Fan(number)), jersey, number % 3 == 0 ? Tones.Paper : Coal);

    public override void Draw(SKCanvas canvas, double pixels)
    {
        canvas.Translate(Beside, Above);
        PortraitArt art = PortraitArt.Instance;
        PortraitArt.Hairstyle hair = art.Hair[Face.Hair];
        Complexion colors = new(Face, isSmall: false);
        using Ink ink = new(canvas, ShadedSide);
        Cloth(Sleeves, Shirt);
        if (Jersey is not null)
        {
            DrawPart(canvas, pixels, Jersey, 100 - 90 * JerseyScale, 122, JerseyScale);
            Cloth(Collar, Shirt);
        }

        ink.Fill((Face.IsFemale ? art.Women : art.Men).Neck, colors.SkinShade, colors.SkinDeep);
        ink.Fill(CollarEdge, Shirt, Tones.Mix(Shirt, Colors.Black, 0.24));
        ink.Fill(art.Ears, colors.Skin, colors.SkinShade);
        ink.Fill(art.Heads[Face.Head], colors.Skin, colors.SkinShade);
        if (!hair.IsThinning)
        {
            canvas.Save();
            ink.Clip(Crown);
            ink.Fill(art.Heads[Face.Head], colors.Hair, colors.HairShade);
            canvas.Restore();
        }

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
