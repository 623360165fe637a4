/*
 * Paints a faceless bust out of the portraits' own shapes, all in one flat colour, over a slate
 * ground when asked.
 */
using Avalonia;
using Avalonia.Media;
using SkiaSharp;

namespace Vexa.Desktop.Art;

/// <summary>Stands for somebody of whom there is no picture.</summary>
public sealed record SilhouettePicture(bool HasGround = true) : Picture
{
    private static readonly Color Slate = Color.FromRgb(0x4B, 0x55, 0x63);

    public override Size Frame => new(PortraitPicture.Side, PortraitPicture.Side);

    public override void Draw(SKCanvas canvas, double pixels)
    {
        if (HasGround)
        {
            PortraitPicture.DrawGround(canvas, Slate);
        }

        PortraitArt art = PortraitArt.Instance;
        using SKPaint paint = new() { IsAntialias = true, Color = new SKColor(0x2B, 0x31, 0x3B) };
        // Set only after the ground, which must keep filling the frame; the bust grows around
        // (100, 100), the middle of 200 by 200.
        canvas.Scale(1.2f, 1.2f, 100, 100);
        canvas.DrawPath(art.Men.Shoulders, paint);
        canvas.DrawPath(art.Men.Neck, paint);
        canvas.DrawPath(art.Heads["oval"], paint);
    }
}
