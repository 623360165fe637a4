using Avalonia;
using Avalonia.Media;
using SkiaSharp;

namespace Vexa.Desktop.Art;

/// <summary>A jersey: its ground, side panels and edges in the main colour, and a pattern in the accent colour, 0 for none.</summary>
public sealed record JerseyPicture(Color Base, Color Main, Color Accent, int Pattern) : Picture
{
    private const float Left = 10;
    private const float MiddleX = 100;
    private const float WidestWord = 96;
    private const float NumberBelowWord = 158;
    private const double LeastContrast = 3;
    private const double SmallPicture = 60;

    /// <summary>Keeps cloth apart from a ground of the same colour, dark or light.</summary>
    private static readonly Color Rim = Color.FromRgb(0x97, 0xA1, 0xAF);

    private static readonly Color Shadow = Color.FromRgb(0x06, 0x07, 0x0A);
    private static readonly SKPath ShadedSide = SKPath.ParseSvgPathData("M100 0H200V222H100Z");

    public static int PatternCount => JerseyArt.Instance.Patterns.Length;

    /// <summary>What stands on the chest, normally the city.</summary>
    public string Word { get; init; } = "";

    public int? Number { get; init; }

    public override Size Frame => new(180, 222);

    public override void Draw(SKCanvas canvas, double pixels)
    {
        canvas.Translate(-Left, 0);
        using Ink ink = new(canvas, ShadedSide);
        DrawCloth(ink);
        bool hasWord = Word.Length > 0 && pixels > SmallPicture;
        if (hasWord)
        {
            DrawText(ink, Word.ToUpperInvariant(), 17, 90, 4);
        }

        DrawNumber(ink, hasWord ? NumberBelowWord : 150);
    }

    /// <summary>The number alone, as it stands below a word, in the units of the whole jersey.</summary>
    public void DrawNumber(SKCanvas canvas)
    {
        canvas.Translate(-Left, 0);
        using Ink ink = new(canvas, ShadedSide);
        DrawNumber(ink, NumberBelowWord);
    }

    private void DrawNumber(Ink ink, float baseline)
    {
        if (Number is { } number)
        {
            DrawText(ink, number.ToString(System.Globalization.CultureInfo.InvariantCulture), 74, baseline, 8);
        }
    }

    private void DrawCloth(Ink ink)
    {
        JerseyArt art = JerseyArt.Instance;
        ink.Fill(art.BackNeck, Tones.Mix(Base, Shadow, 0.5));
        ink.Canvas.Save();
        ink.Clip(art.Body);
        ink.Fill(art.Body, Base);
        if (Pattern > 0)
        {
            JerseyArt.Pattern pattern = art.Patterns[(Pattern - 1) % art.Patterns.Length];
            ink.Fill(pattern.Path, Accent, pattern.Opacity);
        }

        ink.Fill(art.Sides, Main);
        ink.Fill(ShadedSide, Shadow, 0.15);
        ink.Fill(art.Folds, Shadow, 0.12);
        ink.Fill(art.Glow, Colors.White, 0.08);
        ink.Line(art.NeckTrim, Main, 15);
        ink.Line(art.NeckTrim, Accent, 5);
        ink.Line(art.ArmTrim, Main, 13);
        ink.Line(art.ArmTrim, Accent, 4);
        ink.Canvas.Restore();
        ink.Line(art.Body, Rim, 2, 0.55);
    }

    private void DrawText(Ink ink, string text, float size, float baseline, double outline)
    {
        using SKFont font = new(Lettering.Heavy, size);
        float width = font.MeasureText(text);
        font.ScaleX = Math.Min(1, WidestWord / width);
        using SKPath shape = font.GetTextPath(text, new SKPoint(MiddleX - width * font.ScaleX / 2, baseline));
        ink.Swell(shape, GetOutline(), outline);
        ink.Fill(shape, GetInk());
    }

    private Color GetInk() =>
        AccentColors.Contrast(Main, Base) >= LeastContrast ? Main
        : AccentColors.Contrast(Colors.White, Base) >= LeastContrast ? Colors.White
        : Color.FromRgb(0x10, 0x13, 0x1A);

    /// <summary>Darker than the cloth, unless it would be lost there, or the letters in it.</summary>
    private Color GetOutline()
    {
        Color dark = Tones.Mix(Base, Shadow, 0.62);
        return AccentColors.Contrast(Base, Colors.Black) > 12 || AccentColors.Contrast(GetInk(), dark) < LeastContrast ? Colors.White : dark;
    }
}
