/*
 * Draws a dotted outline of the whole candle, then the wax and flame at the height that Share
 * leaves, and the holder last, in front of them. The wax isn't shortened but slides down behind
 * the rim.
 */
using Avalonia;
using Avalonia.Media;
using SkiaSharp;

namespace Vexa.Desktop.Art;

/// <summary>A run's life. The candle stands lower in its holder the more of it has burned.</summary>
/// <param name="Share">From 0, when nothing is left, to 1.</param>
public sealed record CandlePicture(double Share) : Picture
{
    private const float Rim = 610;
    private const float Whole = 540;
    private const float Wax = 10;
    private const float Middle = 45;

    public override Size Frame => new(92, 642);

    public override void Draw(SKCanvas canvas, double pixels)
    {
        // Half a life gives 270, so the wax picture starts at 610 - 270 - 16 = 324 and the flame
        // 52 higher. Shares outside 0 to 1 count as the nearer end.
        float burning = Whole * (float)Math.Clamp(Share, 0, 1);
        ScenePicture part = new("cave.wax", Tones.Paper, Color.FromRgb(0xFF, 0x7A, 0x59));
        using (SKPaint outline = new() { IsAntialias = true, IsStroke = true, StrokeWidth = 2, Color = Tones.Paper.ToSkia().WithAlpha(90) })
        using (SKPathEffect dots = SKPathEffect.CreateDash([2, 7], 0))
        {
            outline.PathEffect = dots;
            canvas.DrawRoundRect(Middle - 25, Rim - Whole, 50, Whole, 5, 5, outline);
        }

        if (burning > 0)
        {
            canvas.Save();
            // Hides the wax that has sunk below the rim.
            canvas.ClipRect(new SKRect(0, 0, (float)Frame.Width, Rim + 2));
            DrawPart(canvas, pixels, part, Wax, Rim - burning - 16);
            canvas.Restore();
            DrawPart(canvas, pixels, part with { Name = "cave.flame" }, Middle - 30, Rim - burning - 68);
        }

        DrawPart(canvas, pixels, part with { Name = "cave.candle" }, Wax, Rim - 8);
    }
}
