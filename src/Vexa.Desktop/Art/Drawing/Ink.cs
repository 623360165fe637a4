using Avalonia.Media;
using SkiaSharp;

namespace Vexa.Desktop.Art;

/// <summary>
/// Draws shapes as the look of the game wants them: light falls from the left, and one hard edge parts the lit from the shaded side.
/// </summary>
internal sealed class Ink(SKCanvas canvas, SKPath shadedSide) : IDisposable
{
    private const int FirstSoftHeight = 240;

    private readonly SKPaint paint = new() { IsAntialias = true, StrokeCap = SKStrokeCap.Round, StrokeJoin = SKStrokeJoin.Round };

    /// <summary>Soft edges of clips cost half of the drawing time, and small pictures don't show them.</summary>
    private readonly bool hasSoftClips = canvas.DeviceClipBounds.Height >= FirstSoftHeight;

    public SKCanvas Canvas => canvas;

    public void Clip(SKPath shape, SKClipOperation operation = SKClipOperation.Intersect) => canvas.ClipPath(shape, operation, hasSoftClips);

    public void Fill(SKPath? shape, Color color, double opacity = 1)
    {
        if (shape is not null)
        {
            Use(color, opacity);
            canvas.DrawPath(shape, paint);
        }
    }

    public void Fill(SKPath? shape, Color lit, Color shaded, double opacity = 1)
    {
        if (shape is null)
        {
            return;
        }

        Fill(shape, lit, opacity);
        canvas.Save();
        Clip(shadedSide);
        Fill(shape, shaded, opacity);
        canvas.Restore();
    }

    /// <summary>A lighter edge where a shape faces the light.</summary>
    public void Sheen(SKPath? shape, Color color, float width, double opacity = 1)
    {
        if (shape is null)
        {
            return;
        }

        using SKPath rest = new(shape);
        rest.Offset(width, width);
        canvas.Save();
        Clip(shadedSide, SKClipOperation.Difference);
        Clip(rest, SKClipOperation.Difference);
        Fill(shape, color, opacity);
        canvas.Restore();
    }

    public void Line(SKPath? shape, Color color, double width, double opacity = 1)
    {
        if (shape is not null)
        {
            Use(color, opacity);
            paint.IsStroke = true;
            paint.StrokeWidth = (float)width;
            canvas.DrawPath(shape, paint);
            paint.IsStroke = false;
        }
    }

    /// <summary>A shape with a margin of the same colour around it.</summary>
    public void Swell(SKPath shape, Color color, double width)
    {
        Line(shape, color, width);
        Fill(shape, color);
    }

    /// <summary>A polished shape: outlined, shaded and bright along its lit edge.</summary>
    public void Metal(SKPath? shape, Color color, double shine = 0.55)
    {
        Line(shape, Tones.Mix(color, Colors.Black, 0.72), 5);
        Fill(shape, color, Tones.Mix(color, Colors.Black, 0.26));
        Sheen(shape, Tones.Mix(color, Colors.White, shine), 3);
    }

    public void Dispose() => paint.Dispose();

    private void Use(Color color, double opacity) =>
        paint.Color = new SKColor(color.R, color.G, color.B, (byte)Math.Round(color.A * opacity));
}
