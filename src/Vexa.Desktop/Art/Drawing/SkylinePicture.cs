/*
 * Draws a city's skyline as two rows of white, faint houses, the far row first and the near one
 * over it. Each measure is picked by the city together with the row and house number, so equal
 * cities give equal skylines.
 */
using Avalonia;
using Avalonia.Media;
using SkiaSharp;

namespace Vexa.Desktop.Art;

/// <summary>The roofs of a city, light on a dark ground. Each city has its own.</summary>
public sealed record SkylinePicture(string City) : Picture
{
    private const int Width = 640;
    private const int Height = 180;
    private const int LeastStep = 26;

    public override Size Frame => new(Width, Height);

    public override void Draw(SKCanvas canvas, double pixels)
    {
        using SKPath nothing = new();
        using Ink ink = new(canvas, nothing);
        DrawRow(ink, "far", tallest: 150, opacity: 0.07);
        DrawRow(ink, "near", tallest: 96, opacity: 0.1);
    }

    private void DrawRow(Ink ink, string row, int tallest, double opacity)
    {
        using SKPath roofs = new();
        for (int i = 0, left = -KeyedChoice.Pick(City, row, LeastStep); left < Width; i++)
        {
            string house = $"{row}{i}";
            int width = LeastStep + KeyedChoice.Pick(City, house + "width", 34);
            // A third of the tallest height is given to every house, and the pick adds to it: for
            // 150 that is 50, plus a pick from 100.
            int top = Height - tallest / 3 - KeyedChoice.Pick(City, house + "height", tallest * 2 / 3);
            roofs.AddRect(new SKRect(left, top, left + width, Height));
            if (KeyedChoice.Chance(City, house + "spire", 18))
            {
                roofs.AddRect(new SKRect(left + width / 2f - 1.5f, top - 22, left + width / 2f + 1.5f, top));
            }

            left += width + KeyedChoice.Pick(City, house + "gap", 8);
        }

        // One path for the whole row takes the opacity in a single fill.
        ink.Fill(roofs, Colors.White, opacity);
    }
}
