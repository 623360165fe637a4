using Avalonia;
using SkiaSharp;

namespace Vexa.Desktop.Art;

/// <summary>A window across the street, lit in the colour of the club whose coach stands in it. Without anybody it is dark.</summary>
public sealed record WindowPicture(ScenePicture Room, PortraitPicture? Coach) : Picture
{
    private const float RoomX = 14;
    private const float RoomY = 10;
    private const float CoachScale = 1.12f;

    /// <summary>Where he is cut off by the sill.</summary>
    private const float Sill = 216;

    private static readonly SKRect Pane = SKRect.Create(RoomX + 8, RoomY + 8, 184, 207);

    public override Size Frame => new(228, 262);

    public override void Draw(SKCanvas canvas, double pixels)
    {
        if (Coach is null)
        {
            DrawPart(canvas, pixels, Room with { Name = "window.dark" }, 0, 0);
            return;
        }

        DrawPart(canvas, pixels, Room, RoomX, RoomY);
        canvas.Save();
        canvas.ClipRect(Pane, SKClipOperation.Intersect, true);
        float side = (float)PortraitPicture.Side * CoachScale;
        DrawPart(canvas, pixels, Coach, RoomX + (200 - side) / 2, RoomY + Sill - side, CoachScale);
        canvas.Restore();
        DrawPart(canvas, pixels, Room with { Name = "window.frame" }, 0, 0);
    }
}
