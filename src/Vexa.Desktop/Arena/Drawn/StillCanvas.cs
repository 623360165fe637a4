/*
 * Rasterises triangles on the processor. Add cuts and projects them at once and keeps them as
 * layers; Draw then splits the finer picture into bands, and each band paints the ground, fills
 * the layers in the order they were added and shrinks itself into its own rows of the picture.
 * Bands share the layers for reading but have their own dots and depths, so they need no lock. All
 * layers have to be added before Draw.
 */
using System.Buffers;
using System.Numerics;
using System.Runtime.InteropServices;
using SkiaSharp;

namespace Vexa.Desktop.Arena;

/// <summary>
/// Draws triangles with depth over a ground: what lies nearer covers what lies behind it. The picture is drawn finer than it has to be, in
/// bands side by side, and shrunk.
/// </summary>
/// <param name="ground">What lies behind everything, in the dots of the finer picture.</param>
internal sealed class StillCanvas(SKBitmap picture, SKPicture ground)
{
    /// <summary>
    /// At 2, the middle of a finished dot falls between four fine ones, and the linear filter
    /// averages just these. A larger number would make it skip dots.
    /// </summary>
    public const int Fineness = 2;

    /// <summary>
    /// Has to be a multiple of Fineness, so that a band fills whole rows of the picture: 48 fine
    /// rows become 24.
    /// </summary>
    private const int BandHeight = 48;
    private const float Nearest = 0.3f;

    private static readonly SKSamplingOptions Average = new(SKFilterMode.Linear);

    private readonly int width = picture.Width * Fineness;
    private readonly int height = picture.Height * Fineness;
    private readonly List<(List<Corner> Corners, Ink Ink)> layers = [];

    /// <summary>Three corners make a triangle. What one can see through comes last.</summary>
    public void Add(IEnumerable<Corner> corners, Ink ink) => layers.Add((Clip(corners), ink));

    /// <summary>Half of the processors stay free for the window.</summary>
    public void Draw() => Parallel.For(
        0,
        (height + BandHeight - 1) / BandHeight,
        new ParallelOptions { MaxDegreeOfParallelism = Math.Max(1, Environment.ProcessorCount / 2) },
        band => DrawBand(band * BandHeight));

    private void DrawBand(int top)
    {
        // The last band may be lower. A picture 1000 dots high has 2000 fine rows: 41 bands of 48
        // and one of 32.
        int rows = Math.Min(BandHeight, height - top);
        using SKBitmap band = new(new SKImageInfo(width, rows, SKColorType.Rgba8888, SKAlphaType.Premul));
        using (SKCanvas canvas = new(band))
        {
            // The ground is recorded for the whole fine picture, so it is moved up until this
            // band's first row lies at 0.
            canvas.Translate(0, -top);
            canvas.DrawPicture(ground);
        }

        float[] nearness = ArrayPool<float>.Shared.Rent(rows * width);
        // A rented array may hold old numbers and be longer than asked for. Zero means endlessly
        // far, because nearness is 1 divided by the distance.
        Array.Clear(nearness);
        Span<uint> pixels = MemoryMarshal.Cast<byte, uint>(band.GetPixelSpan());
        foreach ((List<Corner> corners, Ink ink) in layers)
        {
            ReadOnlySpan<Corner> all = CollectionsMarshal.AsSpan(corners);
            for (int i = 0; i < all.Length; i += 3)
            {
                Fill(all[i], all[i + 1], all[i + 2], top, rows, pixels, nearness, ink);
            }
        }

        ArrayPool<float>.Shared.Return(nearness);
        // The target keeps the picture's own colour type, so shrinking also converts from the
        // band's red-first order, which Blend relies on.
        SKImageInfo place = picture.Info.WithSize(picture.Width, rows / Fineness);
        using SKPixmap result = new(place, picture.GetAddress(0, top / Fineness), picture.RowBytes);
        using SKPixmap fine = band.PeekPixels();
        fine.ScalePixels(result, Average);
    }

    /// <summary>Cuts off what lies behind the eye, and puts the rest in its place in the picture.</summary>
    private List<Corner> Clip(IEnumerable<Corner> corners)
    {
        List<Corner> visible = [];
        List<Corner> outline = new(4);
        // The number of corners has to be a multiple of three; a shorter last group would fail
        // below.
        foreach (Corner[] triangle in corners.Chunk(3))
        {
            outline.Clear();
            for (int i = 0; i < 3; i++)
            {
                Corner from = triangle[i];
                Corner to = triangle[(i + 1) % 3];
                if (from.Place.W > Nearest)
                {
                    outline.Add(from);
                }

                if (from.Place.W > Nearest != to.Place.W > Nearest)
                {
                    // The share of the edge at which the distance is exactly Nearest: from 1.3 to
                    // -0.7 it is -1 / -2 = 0.5.
                    float share = (Nearest - from.Place.W) / (to.Place.W - from.Place.W);
                    outline.Add(new Corner(Vector4.Lerp(from.Place, to.Place, share), Vector4.Lerp(from.Value, to.Value, share)));
                }
            }

            // The cut leaves no corner, three or four. Four become two triangles that share the
            // first corner: 0-1-2 and 0-2-3.
            for (int i = 2; i < outline.Count; i++)
            {
                AddVisible(visible, ToPicture(outline[0]), ToPicture(outline[i - 1]), ToPicture(outline[i]));
            }
        }

        return visible;
    }

    private void AddVisible(List<Corner> visible, in Corner a, in Corner b, in Corner c)
    {
        Vector4 least = Vector4.Min(a.Place, Vector4.Min(b.Place, c.Place));
        Vector4 most = Vector4.Max(a.Place, Vector4.Max(b.Place, c.Place));
        // Compares the box around the triangle with the picture, so one that merely passes a
        // corner of it may be kept. Fill copes with that.
        if (most.X > 0 && most.Y > 0 && least.X < width && least.Y < height)
        {
            visible.Add(a);
            visible.Add(b);
            visible.Add(c);
        }
    }

    private Corner ToPicture(Corner corner)
    {
        float near = 1 / corner.Place.W;
        Vector4 place = new((corner.Place.X * near * 0.5f + 0.5f) * width, (0.5f - corner.Place.Y * near * 0.5f) * height, 0, near);
        // Values divided by the distance run evenly across the picture, so Fill can blend them and
        // divide by the blended nearness. Halfway between 0 at distance 2 and 1 at distance 4 that
        // gives 0.125 / 0.375, a third.
        return new Corner(place, corner.Value * near);
    }

    private void Fill(in Corner a, in Corner b, in Corner c, int top, int rows, Span<uint> pixels, float[] nearness, Ink ink)
    {
        // Twice the area, with a sign that depends on the turning direction. Dividing by it makes
        // the shares inside positive either way, so both sides of a triangle are drawn.
        float area = Cross(a.Place, b.Place, c.Place.X, c.Place.Y);
        // Dots count by their middles: a top edge at 2.6 starts at row 3, whose middle is 3.5. The
        // limits also keep the loops inside this band.
        int firstY = Math.Max(top, (int)MathF.Ceiling(Math.Min(a.Place.Y, Math.Min(b.Place.Y, c.Place.Y)) - 0.5f));
        int lastY = Math.Min(top + rows - 1, (int)MathF.Floor(Math.Max(a.Place.Y, Math.Max(b.Place.Y, c.Place.Y)) - 0.5f));
        int firstX = Math.Max(0, (int)MathF.Ceiling(Math.Min(a.Place.X, Math.Min(b.Place.X, c.Place.X)) - 0.5f));
        int lastX = Math.Min(width - 1, (int)MathF.Floor(Math.Max(a.Place.X, Math.Max(b.Place.X, c.Place.X)) - 0.5f));
        if (area == 0 || firstY > lastY || firstX > lastX)
        {
            return;
        }

        // How much a share changes from one dot to the next, which spares two cross products per
        // dot.
        float stepA = (b.Place.Y - c.Place.Y) / area;
        float stepB = (c.Place.Y - a.Place.Y) / area;
        for (int y = firstY; y <= lastY; y++)
        {
            float shareA = Cross(b.Place, c.Place, firstX + 0.5f, y + 0.5f) / area;
            float shareB = Cross(c.Place, a.Place, firstX + 0.5f, y + 0.5f) / area;
            for (int x = firstX; x <= lastX; x++, shareA += stepA, shareB += stepB)
            {
                float shareC = 1 - shareA - shareB;
                float near = a.Place.W * shareA + b.Place.W * shareB + c.Place.W * shareC;
                int dot = (y - top) * width + x;
                ref float before = ref nearness[dot];
                // At equal nearness the dot that was there first stays, so the order of the layers
                // matters for surfaces in the same plane.
                if (shareA < 0 || shareB < 0 || shareC < 0 || near <= before)
                {
                    continue;
                }

                Vector4 color = ink.At((a.Value * shareA + b.Value * shareB + c.Value * shareC) / near);
                if (color.W > 0)
                {
                    // A faint dot leaves the depth alone, so something farther away that is added
                    // later would be painted over it. That is why see-through layers come last.
                    before = color.W > 0.5f ? near : before;
                    pixels[dot] = Blend(pixels[dot], color);
                }
            }
        }
    }

    private static float Cross(Vector4 from, Vector4 to, float x, float y) => (to.X - from.X) * (y - from.Y) - (to.Y - from.Y) * (x - from.X);

    private static uint Blend(uint under, Vector4 over)
    {
        Vector4 mixed = over.W >= 1 ? over : Vector4.Lerp(new Vector4(under & 255, under >> 8 & 255, under >> 16 & 255, 0) / 255, over, over.W);
        // The added half rounds instead of cutting off: 0.5 becomes 127.5 + 0.5 = 128.
        mixed = Vector4.Clamp(mixed, Vector4.Zero, Vector4.One) * 255 + new Vector4(0.5f);
        return (uint)mixed.X | (uint)mixed.Y << 8 | (uint)mixed.Z << 16 | 0xFF000000;
    }

    /// <param name="Place">As the camera sees it, before the division by its distance.</param>
    /// <param name="Value">What the ink wants to know, blended between the corners.</param>
    public readonly record struct Corner(Vector4 Place, Vector4 Value);

    /// <summary>Says which colour a triangle has at a point: red, green, blue, opacity.</summary>
    public abstract class Ink
    {
        /// <summary>
        /// Called from several bands at once, so it mustn't change shared state. An opacity of 0
        /// leaves the dot and its depth as they were.
        /// </summary>
        public abstract Vector4 At(Vector4 value);
    }
}
