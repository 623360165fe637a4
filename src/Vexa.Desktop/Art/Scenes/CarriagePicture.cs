using Avalonia;
using Avalonia.Media;
using SkiaSharp;

namespace Vexa.Desktop.Art;

/// <summary>One coach of a long train from outside, on its rails. Its windows are drawn by whoever sits there.</summary>
public sealed record CarriagePicture(Color Paint, Color Stripe) : Picture
{
    private const float Rails = 373;
    private const float Nearness = 2;

    public override Size Frame => new(1900, 393);

    public override void Draw(SKCanvas canvas, double pixels)
    {
        ScenePicture part = new("train.track", Paint, Stripe);
        canvas.Save();
        // It stands nearer than the trains of the station.
        canvas.Scale(Nearness, 1);
        for (float x = 0; x < Frame.Width / Nearness; x += (float)part.Frame.Width)
        {
            DrawPart(canvas, pixels, part, x, Rails);
        }

        canvas.Restore();

        DrawPart(canvas, pixels, part with { Name = "aboard.coach" }, 0, 0);
    }
}
