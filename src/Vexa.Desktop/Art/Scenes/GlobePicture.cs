using Avalonia;
using Avalonia.Media;
using SkiaSharp;

namespace Vexa.Desktop.Art;

/// <summary>A scenario as a snow globe: what falls in it is its problem.</summary>
/// <param name="Scene">What is in it.</param>
/// <param name="First">The club's colours.</param>
public sealed record GlobePicture(string Scene, Color First, Color Second) : Picture
{
    public override Size Frame => new(200, 236);

    public override void Draw(SKCanvas canvas, double pixels)
    {
        DrawPart(canvas, pixels, new ScenePicture(Scene, First, Second), 0, 0);
        DrawPart(canvas, pixels, new ScenePicture("globe.over", First, Second), 0, 0);
    }
}
