using Avalonia;
using SkiaSharp;

namespace Vexa.Desktop.Art;

/// <summary>Somebody in the upper half of a door, whose ledge cuts him off, with a thing of his on it.</summary>
/// <param name="Thing">Lies on the ledge.</param>
/// <param name="Place">Where it lies.</param>
public sealed record DoorwayPicture(PortraitPicture Person, ScenePicture Thing, Rect Place) : Picture
{
    private const float PortraitX = -14;
    private const float PortraitY = 2;
    private const float PortraitScale = 236 / (float)PortraitPicture.Side;

    /// <summary>His clothes go on behind the ledge.</summary>
    private const double Down = 60;

    public override Size Frame => new(208, 224);

    public override void Draw(SKCanvas canvas, double pixels)
    {
        DrawPart(canvas, pixels, new StandingPicture(Person, Down), PortraitX, PortraitY - (float)StandingPicture.Above * PortraitScale, PortraitScale);
        DrawAt(canvas, pixels, Thing, Place.X, Place.Y, Place.Width);
    }
}
