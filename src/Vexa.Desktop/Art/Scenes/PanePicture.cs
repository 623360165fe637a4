using Avalonia;
using Avalonia.Media;
using SkiaSharp;

namespace Vexa.Desktop.Art;

/// <summary>A coach of the online side in a row of a list: a pane of his window with its sill.</summary>
/// <param name="Coach">On a ground in his club's colour.</param>
public sealed record PanePicture(Picture Coach) : Picture
{
    private const float Side = 42;
    private const float Rim = 2;
    private const float Sill = 4;
    private const float Beside = 5;

    private static readonly Color Wood = Color.FromRgb(0x6A, 0x66, 0xA3);
    private static readonly Color Stone = Color.FromRgb(0x8C, 0x88, 0xC6);
    private static readonly SKRect Pane = SKRect.Create(Beside, Rim, Side, Side);
    private static readonly SKPath Frames = SKPath.ParseSvgPathData("M6 0H46Q49 0 49 3V44H3V3Q3 0 6 0Z");
    private static readonly SKPath Ledge = SKPath.ParseSvgPathData("M0 44H52V48H0Z");

    public override Size Frame => new(Side + 2 * Beside, Side + Rim + Sill);

    public override void Draw(SKCanvas canvas, double pixels)
    {
        using SKPath nothing = new();
        using Ink ink = new(canvas, nothing);
        ink.Fill(Frames, Wood);
        canvas.Save();
        canvas.ClipRect(Pane, SKClipOperation.Intersect, true);
        DrawPart(canvas, pixels, Coach, Pane.Left, Pane.Top, Side / (float)Coach.Frame.Width);
        canvas.Restore();
        ink.Fill(Ledge, Stone);
    }
}
