using Avalonia;
using SkiaSharp;

namespace Vexa.Desktop.Art;

/// <summary>The tower of the online side. Light burns on every floor that was won, and on the next one somebody is at home.</summary>
/// <param name="Tower">In the colours of the street.</param>
/// <param name="FloorsWon">None while nobody climbs it.</param>
/// <param name="IsClimbed">Whether there is a next floor.</param>
public sealed record TowerPicture(ScenePicture Tower, int FloorsWon, bool IsClimbed) : Picture
{
    private const int Floors = 40;
    private const float FloorHeight = 13;

    /// <summary>Where the windows of the highest floor begin.</summary>
    private const float WindowsX = 34;
    private const float WindowsY = 113;

    public override Size Frame => Tower.Frame;

    public override void Draw(SKCanvas canvas, double pixels)
    {
        DrawPart(canvas, pixels, Tower, 0, 0);
        for (int floor = 0; floor < Math.Min(FloorsWon + (IsClimbed ? 1 : 0), Floors); floor++)
        {
            DrawPart(canvas, pixels, Tower with { Name = floor < FloorsWon ? "front.floor" : "front.floor-now" }, WindowsX, WindowsY + (Floors - 1 - floor) * FloorHeight);
        }
    }
}
