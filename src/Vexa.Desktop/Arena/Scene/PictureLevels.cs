using System.Numerics;
using SkiaSharp;

namespace Vexa.Desktop.Arena;

/// <summary>A picture in all the sizes in which it is seen from farther and farther away.</summary>
internal sealed class PictureLevels : IDisposable
{
    private static readonly SKSamplingOptions Average = new(SKFilterMode.Linear);

    private readonly List<Pixels> levels;

    public PictureLevels(int width, int height, Action<SKCanvas> draw)
    {
        levels = [new Pixels(width, height)];
        using (SKCanvas canvas = new(levels[0].Bitmap))
        {
            draw(canvas);
        }

        while (levels[^1] is { Width: > 1 } or { Height: > 1 })
        {
            Pixels last = levels[^1];
            Pixels next = new(Math.Max(1, last.Width / 2), Math.Max(1, last.Height / 2));
            last.Bitmap.ScalePixels(next.Bitmap, Average);
            levels.Add(next);
        }

        levels.ForEach(level => level.Bitmap.SetImmutable());
    }

    /// <summary>From the largest to a single dot, each half as large as the one before.</summary>
    public IReadOnlyList<Pixels> Levels => levels;

    /// <summary>One dot of the picture, which repeats itself sideways.</summary>
    /// <param name="dots">How many of the largest picture's dots fall on the one that is wanted.</param>
    public Vector4 Read(float x, float y, float dots)
    {
        Pixels picture = levels[Math.Clamp((int)MathF.Round(MathF.Log2(dots)), 0, levels.Count - 1)];
        int column = Math.Min((int)((x - MathF.Floor(x)) * picture.Width), picture.Width - 1);
        int row = Math.Clamp((int)(y * picture.Height), 0, picture.Height - 1);
        return picture.Dots[row * picture.Width + column].ToNumbers();
    }

    public void Dispose() => levels.ForEach(level => level.Dispose());
}
