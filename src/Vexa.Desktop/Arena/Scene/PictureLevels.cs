using System.Numerics;
using System.Runtime.InteropServices;
using SkiaSharp;

namespace Vexa.Desktop.Arena;

/// <summary>A picture in all the sizes in which it is seen from farther and farther away.</summary>
internal sealed class PictureLevels : IDisposable
{
    private static readonly SKSamplingOptions Average = new(SKFilterMode.Linear);

    private readonly List<SKBitmap> levels;
    private readonly Lazy<(int Width, int Height, Bytes4[] Pixels)[]> readable;

    public PictureLevels(SKBitmap picture)
    {
        levels = [picture];
        while (levels[^1] is { Width: > 1 } or { Height: > 1 })
        {
            SKBitmap last = levels[^1];
            SKBitmap next = new(last.Info.WithSize(Math.Max(1, last.Width / 2), Math.Max(1, last.Height / 2)));
            last.ScalePixels(next, Average);
            levels.Add(next);
        }

        levels.ForEach(level => level.SetImmutable());
        readable = new(() =>
            [.. levels.Select(level => (level.Width, level.Height, MemoryMarshal.Cast<byte, Bytes4>(level.GetPixelSpan()).ToArray()))]);
    }

    /// <summary>From the largest to a single pixel, each half as large as the one before.</summary>
    public IReadOnlyList<SKBitmap> Levels => levels;

    /// <summary>One dot of the picture, which repeats itself sideways.</summary>
    /// <param name="dots">How many of the largest picture's dots fall on the one that is wanted.</param>
    public Vector4 Read(float x, float y, float dots)
    {
        (int width, int height, Bytes4[] pixels) = readable.Value[Math.Clamp((int)MathF.Round(MathF.Log2(dots)), 0, levels.Count - 1)];
        int column = Math.Min((int)((x - MathF.Floor(x)) * width), width - 1);
        int row = Math.Clamp((int)(y * height), 0, height - 1);
        return pixels[row * width + column].ToNumbers();
    }

    public void Dispose() => levels.ForEach(level => level.Dispose());
}
