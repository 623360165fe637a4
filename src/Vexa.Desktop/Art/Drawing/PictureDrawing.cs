using Avalonia;
using SkiaSharp;

namespace Vexa.Desktop.Art;

/// <summary>Turns pictures into pixels.</summary>
public static class PictureDrawing
{
    private const int SmallPicture = 32;
    private const int StripHeight = 64;

    /// <summary>
    /// The picture at that size. It is drawn larger and shrunk, which keeps edges clean where shapes meet; strip by strip, because large
    /// pieces of memory that were never used before take longer than the drawing.
    /// </summary>
    public static SKBitmap Draw(Picture picture, PixelSize size)
    {
        using SKPicture shapes = Record(picture, size);
        return Paint(shapes, size);
    }

    /// <summary>Several at once, on all processors: whoever waits for a page full of them waits for a quarter of the time.</summary>
    public static SKBitmap[] Draw(IReadOnlyList<(Picture Picture, PixelSize Size)> pictures)
    {
        // The pictures say on this thread what belongs to them; only filling the shapes takes long, and shares nothing.
        SKPicture[] shapes = [.. pictures.Select(wanted => Record(wanted.Picture, wanted.Size))];
        SKBitmap[] result = new SKBitmap[shapes.Length];
        Parallel.For(0, shapes.Length, i =>
        {
            using SKPicture own = shapes[i];
            result[i] = Paint(own, pictures[i].Size);
        });
        return result;
    }

    private static SKBitmap Paint(SKPicture shapes, PixelSize size)
    {
        int fineness = GetFineness(size);
        SKBitmap result = new(new SKImageInfo(size.Width, size.Height, SKColorType.Bgra8888, SKAlphaType.Premul));
        for (int top = 0; top < size.Height; top += StripHeight)
        {
            SKImageInfo place = result.Info.WithSize(size.Width, Math.Min(StripHeight, size.Height - top));
            using SKBitmap large = new(place.WithSize(place.Width * fineness, place.Height * fineness));
            using (SKCanvas canvas = new(large))
            {
                canvas.Translate(0, -top * fineness);
                canvas.DrawPicture(shapes);
            }

            using SKPixmap strip = new(place, result.GetAddress(0, top), result.RowBytes);
            large.ScalePixels(strip, new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Nearest));
        }

        return result;
    }

    private static int GetFineness(PixelSize size) => Math.Max(size.Width, size.Height) <= SmallPicture ? 4 : 2;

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
