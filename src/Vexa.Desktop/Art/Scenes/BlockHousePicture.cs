using Avalonia;
using SkiaSharp;

namespace Vexa.Desktop.Art;

/// <summary>A house of a city club: a floor for each level, and workers on its roof while another one is built.</summary>
/// <param name="Parts">A scene in the club's colours; only those matter.</param>
/// <param name="House">"food", "court" or "train".</param>
public sealed record BlockHousePicture(ScenePicture Parts, string House, int Level, bool HasWorkers) : Picture
{
    /// <summary>Above the highest floor, and at either side of the walls.</summary>
    public const double RoofHeight = 80;

    public const double Beside = 16;

    public const double FloorHeight = 58;

    private const double Wall = 230;
    private const double GroundHeight = 86;

    public override Size Frame => new(Wall + 2 * Beside, RoofHeight + GetHeight(Level));

    /// <summary>Without the roof.</summary>
    public static double GetHeight(int level) => GroundHeight + (Math.Max(1, level) - 1) * FloorHeight;

    public override void Draw(SKCanvas canvas, double pixels)
    {
        double y = Frame.Height - GroundHeight;
        Put("ground", Beside, y - 10);
        for (int floor = 1; floor < Level; floor++)
        {
            y -= FloorHeight;
            Put("floor", Beside, y);
        }

        if (HasWorkers)
        {
            DrawPart(canvas, pixels, Parts with { Name = "block.works" }, 0, (float)(y - 74));
        }
        else
        {
            Put("roof", Beside - 10, y - RoofHeight);
        }

        void Put(string part, double x, double top) => DrawPart(canvas, pixels, Parts with { Name = $"block.{House}.{part}" }, (float)x, (float)top);
    }
}
