using Avalonia;
using SkiaSharp;

namespace Vexa.Desktop.Art;

/// <summary>Something that was not won yet: without colour, and in the dark.</summary>
/// <param name="Light">How much of its light is left, from 0 to 1.</param>
public sealed record UnlitPicture(Picture Lit, float Light) : Picture
{
    /// <summary>How bright red, green and blue are to the eye.</summary>
    internal static readonly float[] Brightness = [0.3f, 0.59f, 0.11f];

    public override Size Frame => Lit.Frame;

    public override void Draw(SKCanvas canvas, double pixels)
    {
        float[] grey = [.. Brightness.Select(share => share * Light), 0, 0];
        using SKColorFilter filter = SKColorFilter.CreateColorMatrix([.. grey, .. grey, .. grey, 0, 0, 0, 1, 0]);
        using SKPaint paint = new() { ColorFilter = filter };
        canvas.SaveLayer(paint);
        Lit.Draw(canvas, pixels);
        canvas.Restore();
    }
}
