using Avalonia;
using Avalonia.Media;
using SkiaSharp;

namespace Vexa.Desktop.Screens.Stadiums;

/// <summary>A grade as large as the dome that hides it.</summary>
public sealed record GradePicture(int Grade, Color Ink) : Picture
{
    private const float Size = 300;

    /// <summary>How much of the letters' size their capitals take.</summary>
    private const float CapitalHeight = 0.727f;

    /// <summary>Round figures reach a little over the line, above and below.</summary>
    private const float Overshoot = 6;

    public override Size Frame => new(420, Size * CapitalHeight + 2 * Overshoot);

    public override void Draw(SKCanvas canvas, double pixels)
    {
        using SKFont font = new(Lettering.Heavy, Size);
        using SKPaint paint = new() { IsAntialias = true, Color = Ink.ToSkia() };
        canvas.DrawText(Figures.Whole(Grade), (float)Frame.Width / 2, (float)Frame.Height - Overshoot, SKTextAlign.Center, font, paint);
    }
}
