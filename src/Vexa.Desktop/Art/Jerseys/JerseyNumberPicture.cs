using Avalonia;
using SkiaSharp;

namespace Vexa.Desktop.Art;

/// <summary>The number of a jersey alone: it can change while the cloth stays.</summary>
public sealed record JerseyNumberPicture(JerseyPicture Jersey) : Picture
{
    /// <summary>Its part of the jersey.</summary>
    public static readonly Rect Place = new(32, 96, 116, 72);

    public override Size Frame => Place.Size;

    public override void Draw(SKCanvas canvas, double pixels)
    {
        canvas.Translate((float)-Place.X, (float)-Place.Y);
        Jersey.DrawNumber(canvas);
    }
}
