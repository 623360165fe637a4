using Avalonia;
using Avalonia.Media;
using SkiaSharp;

namespace Vexa.Desktop.Art;

/// <summary>A pot of paint, with the brush in it if it is used.</summary>
public sealed record PaintPotPicture(Color Paint, bool IsUsed) : Picture
{
    public override Size Frame => new(58, 116);

    public override void Draw(SKCanvas canvas, double pixels)
    {
        if (IsUsed)
        {
            DrawPart(canvas, pixels, new ScenePicture("gate.brush", Paint, Paint), 20, 4);
        }

        DrawPart(canvas, pixels, new ScenePicture("gate.pot", Paint, Paint), 4, 30);
    }
}
