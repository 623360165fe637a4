using Avalonia;
using SkiaSharp;

namespace Vexa.Desktop.Art;

/// <summary>Turns pictures into pixels.</summary>
public static class PictureDrawing
{
    private const int SmallPicture = 32;

    /// <summary>In larger ones nobody sees the difference, but everybody would wait for it.</summary>
    private const int LargePicture = 120;

    private const int StripHeight = 64;

    public static SKBitmap Draw(Picture picture, PixelSize size) => Draw([(picture, size)])[0];

    /// <summary>
    /// The pictures at their sizes, strip by strip on all processors: whoever waits for a page full of them, or for one that fills the
    /// window, waits for a part of the time.
    /// </summary>
    public static SKBitmap[] Draw(IReadOnlyList<(Picture Picture, PixelSize Size)> pictures)
    {
        SKBitmap[] result = [.. pictures.Select(wanted => new SKBitmap(GetInfo(wanted.Size)))];
        Draw(pictures, result);
        return result;
    }

    /// <summary>The same, into pixels that stand ready.</summary>
    public static void Draw(IReadOnlyList<(Picture Picture, PixelSize Size)> pictures, SKBitmap[] result)
    {
        // The pictures say on this thread what belongs to them; only filling the shapes takes long, and shares nothing.
        SKPicture[] shapes = [.. pictures.Select(wanted => Record(wanted.Picture, wanted.Size))];
        (int Picture, int Top)[] strips =
            [.. pictures.SelectMany((wanted, i) => Enumerable.Range(0, (wanted.Size.Height + StripHeight - 1) / StripHeight).Select(strip => (i, strip * StripHeight)))];
        Parallel.For(0, strips.Length, i => Paint(shapes[strips[i].Picture], result[strips[i].Picture], strips[i].Top));
        Array.ForEach(shapes, drawn => drawn.Dispose());
    }

    public static SKImageInfo GetInfo(PixelSize size) => new(size.Width, size.Height, SKColorType.Bgra8888, SKAlphaType.Premul);

    /// <summary>
    /// Draws a strip larger and shrinks it, which keeps edges clean where shapes meet. Whole pictures would need large pieces of memory that
    /// were never used before, which takes longer than the drawing.
    /// </summary>
    private static void Paint(SKPicture shapes, SKBitmap result, int top)
    {
        int fineness = GetFineness(new PixelSize(result.Width, result.Height));
        SKImageInfo place = result.Info.WithSize(result.Width, Math.Min(StripHeight, result.Height - top));
        if (fineness == 1)
        {
            using SKSurface surface = SKSurface.Create(place, result.GetAddress(0, top), result.RowBytes);
            surface.Canvas.Clear(SKColors.Transparent);
            surface.Canvas.Translate(0, -top);
            surface.Canvas.DrawPicture(shapes);
            return;
        }

        using SKBitmap large = new(place.WithSize(place.Width * fineness, place.Height * fineness));
        using (SKCanvas canvas = new(large))
        {
            canvas.Translate(0, -top * fineness);
            canvas.DrawPicture(shapes);
        }

        using SKPixmap strip = new(place, result.GetAddress(0, top), result.RowBytes);
        large.ScalePixels(strip, new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Nearest));
    }

    private static int GetFineness(PixelSize size) => Math.Max(size.Width, size.Height) switch
    {
        <= SmallPicture => 4,
        <= LargePicture => 2,
        _ => 1,
    };

    private static SKPicture Record(Picture picture, PixelSize size)
    {
        int fineness = GetFineness(size);
        SKRect frame = SKRect.Create(size.Width * fineness, size.Height * fineness);
        using SKPictureRecorder recorder = new();
        SKCanvas canvas = recorder.BeginRecording(frame);
        canvas.Scale((float)(frame.Width / picture.Frame.Width), (float)(frame.Height / picture.Frame.Height));
        picture.Draw(canvas, size.Height);
        return recorder.EndRecording();
    }
}
