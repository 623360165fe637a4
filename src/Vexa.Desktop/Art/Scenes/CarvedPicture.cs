using Avalonia;
using Avalonia.Media;
using SkiaSharp;

namespace Vexa.Desktop.Art;

/// <summary>Something carved out of stone: of its colours only light and shade are left.</summary>
/// <param name="Model">What was carved.</param>
/// <param name="Stone">The colour of the rock in full light.</param>
/// <param name="Darkest">How much light the deepest cuts still have, from 0 to 1.</param>
/// <param name="Depth">How much more light the brightest places have.</param>
public sealed record CarvedPicture(Picture Model, Color Stone, float Darkest, float Depth) : Picture
{
    public override Size Frame => Model.Frame;

    public override void Draw(SKCanvas canvas, double pixels)
    {
        float[] matrix = [.. Tint(Stone.R), .. Tint(Stone.G), .. Tint(Stone.B), 0, 0, 0, 1, 0];
        using SKColorFilter filter = SKColorFilter.CreateColorMatrix(matrix);
        using SKPaint paint = new() { ColorFilter = filter };
        canvas.SaveLayer(paint);
        Model.Draw(canvas, pixels);
        canvas.Restore();
    }

    private float[] Tint(byte channel)
    {
        float full = channel / 255f;
        return [.. UnlitPicture.Brightness.Select(share => share * Depth * full), 0, Darkest * full];
    }
}
