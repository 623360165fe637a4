/*
 * Draws a repeating picture of planks, row by row, each plank with its own grey, grain and
 * outline. Draw hands the drawing method to PictureLevels, which runs it once on the largest size
 * and scales the rest from it. A running counter feeds Hash, so the same picture comes out each
 * time, and changing the order of the draws changes the pattern.
 */
using SkiaSharp;

namespace Vexa.Desktop.Arena;

/// <summary>Planks of the floor, in greys: the mood of the arena gives them their colour. The picture joins itself at all edges.</summary>
internal static class WoodPicture
{
    /// <summary>How many metres of floor the picture covers, in both directions.</summary>
    public const float Reach = 8;

    private const int Size = 1024;
    private const int Planks = 56;
    private const int LeastLength = 120;
    private const int LengthRange = 200;
    private const int Grains = 5;

    public static PictureLevels Draw() => new(Size, Size, Draw);

    private static void Draw(SKCanvas canvas)
    {
        using SKPaint paint = new() { IsAntialias = true };
        float height = Size / (float)Planks;
        int chance = 0;
        for (int row = 0; row < Planks; row++)
        {
            // A different offset in each row keeps the joints from lining up.
            float start = Hash.Share(chance++) * LeastLength;
            float x = start;
            while (x < Size + start)
            {
                float length = LeastLength + Hash.Share(chance++) * LengthRange;
                // A rest shorter than 60 dots is added to this plank, and a plank that would run
                // too far is cut. With 300 left and a length of 250 it becomes 300, so each row
                // fills exactly 1024.
                if (Size + start - x - length < LeastLength / 2f)
                {
                    length = Size + start - x;
                }

                DrawPlank(canvas, paint, SKRect.Create(x, row * height, length, height), ref chance);
                // The same plank one picture width to the left fills the gap before start.
                // DrawPlank leaves chance alone, so both copies match and the sides join.
                DrawPlank(canvas, paint, SKRect.Create(x - Size, row * height, length, height), ref chance);
                x += length;
            }
        }
    }

    private static void DrawPlank(SKCanvas canvas, SKPaint paint, SKRect place, ref int chance)
    {
        int seed = chance;
        byte tone = (byte)(176 + Hash.Share(seed) * 56);
        paint.Style = SKPaintStyle.Fill;
        paint.Color = new SKColor(tone, tone, tone);
        canvas.DrawRect(place, paint);
        paint.Style = SKPaintStyle.Stroke;
        paint.StrokeWidth = 1.2f;
        for (int grain = 0; grain < Grains; grain++)
        {
            float y = place.Top + place.Height * Hash.Share(seed + 31 * grain);
            paint.Color = new SKColor(0, 0, 0, (byte)(6 + Hash.Of(seed + 57 * grain) % 14));
            canvas.DrawLine(place.Left, y, place.Right, y + (Hash.Share(seed + grain) - 0.5f) * 5, paint);
        }

        // Drawn last, so the joint lies over the grain.
        paint.Color = new SKColor(0, 0, 0, 70);
        paint.StrokeWidth = 1;
        canvas.DrawRect(place, paint);
    }
}
