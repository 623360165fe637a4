using Avalonia;
using SkiaSharp;

namespace Vexa.Desktop.Art;

/// <summary>The front door of a franchise, in its colours and with its sign.</summary>
public sealed record FranchiseDoorPicture(EmblemDesign Sign) : Picture
{
    private const float SignX = 210;
    private const float SignY = 280;
    private const float SignSize = 124;

    public override Size Frame => new(420, 634);

    public override void Draw(SKCanvas canvas, double pixels)
    {
        DrawPart(canvas, pixels, new ScenePicture("door.front", Sign.First, Sign.Second), 0, 0);
        DrawPart(canvas, pixels, new EmblemPicture(Sign), SignX - SignSize / 2, SignY - SignSize / 2, SignSize / 120);
    }
}
