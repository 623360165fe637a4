using Avalonia;
using SkiaSharp;

namespace Vexa.Desktop.Art;

/// <summary>A campus on four terraces. What has been built stands there; everything else is only a sketch in chalk.</summary>
/// <param name="Ground">The hill, in the colours of its university.</param>
/// <param name="Houses">Their names in the order of the catalogue, parted by spaces.</param>
/// <param name="Built">Those that stand, in the same way.</param>
public sealed record HillPicture(ScenePicture Ground, string Houses, string Built) : Picture
{
    /// <summary>Of the page; the hill goes on for <see cref="Beyond"/> at either side.</summary>
    public const double Width = 1232;

    public const double Height = 900;
    public const double Beyond = 334;
    public const int HousesOnTerrace = 4;

    /// <summary>The upper edges of the walls, on which one reads what stands above them.</summary>
    private static readonly int[] Terraces = [184, 394, 604, 814];

    private const double WallHeight = 88;
    private const double FirstHouse = 30;
    private const double HousesApart = 298;
    private const double WallGap = 10;

    /// <summary>From a place's left side to its house.</summary>
    private const double HouseIndent = 24;

    private const byte ChalkOpacity = 180;

    public override Size Frame => new(Width + 2 * Beyond, Height);

    /// <summary>Where one reads of the house with this number in the catalogue.</summary>
    public static Rect GetWall(int house) => new(
        FirstHouse + house % HousesOnTerrace * HousesApart, Terraces[house / HousesOnTerrace], HousesApart - WallGap, WallHeight);

    public override void Draw(SKCanvas canvas, double pixels)
    {
        DrawPart(canvas, pixels, Ground, 0, 0);
        string[] built = Built.Split(' ');
        using SKPaint faint = new() { Color = SKColors.White.WithAlpha(ChalkOpacity) };
        canvas.SaveLayer(faint);
        DrawHouses(areBuilt: false);
        canvas.Restore();
        DrawHouses(areBuilt: true);

        void DrawHouses(bool areBuilt)
        {
            foreach ((int i, string name) in Houses.Split(' ').Index().Where(entry => built.Contains(entry.Item) == areBuilt))
            {
                ScenePicture house = Ground with { Name = $"hill.{name}" };
                Rect wall = GetWall(i);
                DrawPart(canvas, pixels, areBuilt ? house : new SketchPicture(house), (float)(Beyond + wall.X + HouseIndent), (float)(wall.Y - house.Frame.Height));
            }
        }
    }
}
