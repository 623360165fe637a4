/*
 * Paints a fridge door over a whole page, from back to front: the brick wall, the door with its
 * light and shade, the handle, and last the things on top. Heights follow from the page and Top,
 * and the things shrink or grow with Top. One paint is shared by the wall and the local helpers,
 * so its colour is set before each shape.
 */
using Avalonia;
using Avalonia.Media;
using SkiaSharp;

namespace Vexa.Desktop.Art;

/// <summary>The door of a fridge in its kitchen, as large as the page, with what stands on top.</summary>
/// <param name="Room">The page.</param>
/// <param name="Top">Where the door begins; things on it are as high as there is room.</param>
/// <param name="Things">The colours of the things.</param>
public sealed record FridgePicture(Size Room, double Top, ScenePicture Things) : Picture
{
    /// <summary>The height for which the things are drawn.</summary>
    private const float UsualTop = 108;

    private const float BrickWidth = 84;
    private const float BrickHeight = 34;
    private const float Side = 24;
    private const float Corner = 52;

    /// <summary>How far the shaded side leans.</summary>
    private const float Lean = 0.268f;

    private static readonly Color Wall = Color.FromRgb(0x20, 0x44, 0x3F);
    private static readonly Color Door = Color.FromRgb(0x7D, 0xB8, 0xA4);
    private static readonly Color Steel = Color.FromRgb(0x8D, 0x97, 0xA6);

    public override Size Frame => Room;

    public override void Draw(SKCanvas canvas, double pixels)
    {
        (float width, float height, float top) = ((float)Room.Width, (float)Room.Height, (float)Top);
        using SKPaint paint = new() { IsAntialias = true };
        DrawWall(canvas, paint, width, top);

        // The door ends 104 below the page, so its lower round corners fall outside and it seems
        // to go on.
        SKRect door = new(Side, top + 8, width - Side, height + Corner * 2);
        SKRect edge = door;
        // Growing by 8 upwards puts the dark rim exactly at Top.
        edge.Inflate(10, 8);
        DrawRound(edge, Corner + 12, Tones.Mix(Door, Colors.Black, 0.5));
        DrawRound(door, Corner, Door);
        // The clip keeps shine and shade, whose outlines run past the door, within its round
        // corners.
        canvas.Save();
        using (SKRoundRect inside = new(door, Corner))
        {
            canvas.ClipRoundRect(inside, SKClipOperation.Intersect, true);
        }

        // Light falls from the left.
        using SKPath shine = SKPath.ParseSvgPathData(FormattableString.Invariant(
            $"M36 {height}V{top + 64}Q36 {top + 22} 80 {top + 22}H{width * 0.34f}Q60 {top + 32} 60 {top + 312}V{height}Z"));
        Fill(shine, Tones.Mix(Door, Colors.White, 0.14));
        using SKPath shade = new();
        float middle = width * 0.73f;
        // The slanted edge crosses the middle at half the page's height; on a page 1000 high it
        // shifts by 268 from top to bottom.
        shade.AddPoly([new(middle + height / 2 * Lean, 0), new(width, 0), new(width, height), new(middle - height / 2 * Lean, height)]);
        Fill(shade, Tones.Mix(Door, Colors.Black, 0.12));
        // The things end at top + 3 but the door begins at top + 8, so with the clip still set
        // they would vanish.
        canvas.Restore();

        float handle = height * 0.37f;
        DrawRound(new SKRect(46, handle, 66, handle + 260), 10, Tones.Mix(Steel, Colors.White, 0.2));
        DrawRound(new SKRect(40, handle + 16, 50, handle + 34), 3, Tones.Mix(Steel, Colors.Black, 0.3));
        DrawRound(new SKRect(40, handle + 226, 50, handle + 244), 3, Tones.Mix(Steel, Colors.Black, 0.3));

        // With Top at 80 the scale is 0.74: the box, 110 high, becomes 81.5 and begins 1.5 below
        // the page's edge.
        float scale = top / UsualTop;
        Stand("fridge.box", 592, 110);
        Stand("fridge.bowl", 472, 84);
        Stand("fridge.cat", 222, 226, 0.48f);

        void Fill(SKPath path, Color color)
        {
            paint.Color = color.ToSkia();
            canvas.DrawPath(path, paint);
        }

        void DrawRound(SKRect place, float radius, Color color)
        {
            paint.Color = color.ToSkia();
            canvas.DrawRoundRect(place, radius, radius, paint);
        }

        // Subtracting the scaled height sets the foot 3 below Top, so that a thing overlaps the
        // rim and doesn't float.
        void Stand(string thing, float fromRight, float itsHeight, float size = 1) =>
            DrawPart(canvas, pixels, Things with { Name = thing }, width - fromRight * scale, top + 3 - itsHeight * size * scale, size * scale);
    }

    private static void DrawWall(SKCanvas canvas, SKPaint paint, float width, float top)
    {
        canvas.Clear(Wall.ToSkia());
        for (int row = 0; row * BrickHeight < top + Corner; row++)
        {
            // Odd rows are shifted right by half a brick, 42, and column -1 fills the gap this
            // leaves at the left.
            for (int column = -1; column * BrickWidth < width; column++)
            {
                // Adding 3 keeps the remainder from going negative at column -1. The steps 0 to 3
                // give -0.06, -0.025, 0.01 and 0.045; below zero a brick gets lighter, above it
                // darker.
                double shade = (row * 5 + column * 3 + 3) % 4 * 0.035 - 0.06;
                paint.Color = Tones.Mix(Wall, shade < 0 ? Colors.White : Colors.Black, Math.Abs(shade)).ToSkia();
                canvas.DrawRoundRect(column * BrickWidth + row % 2 * BrickWidth / 2 + 2, row * BrickHeight - 4, BrickWidth - 4, BrickHeight - 4, 3, 3, paint);
            }
        }
    }
}
