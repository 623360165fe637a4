using System.Runtime.InteropServices;
using Avalonia;
using Avalonia.Media.Imaging;
using Avalonia.Platform;
using SkiaSharp;

namespace Vexa.Desktop.Art;

/// <summary>Turns pictures into pixels.</summary>
public static class PictureDrawing
{
    private const int SmallPicture = 32;

    /// <summary>In larger ones nobody sees the difference, but everybody would wait for it.</summary>
    private const int LargePicture = 120;

    private const int StripHeight = 64;
    private static readonly Vector Density = new(96, 96);

    /// <summary>
    /// Draws the picture at its size, on the other processors while this one goes on. The picture says on this thread what belongs to it;
    /// only filling the shapes takes long, and shares nothing.
    /// </summary>
    public static Task<Bitmap> Start(Picture picture, PixelSize size)
    {
        SKPicture shapes = Record(picture, size);
        return Task.Run(() => Paint([shapes], [size])[0]);
    }

    /// <summary>The pictures at their sizes, on all processors at once.</summary>
    public static Bitmap[] Draw(IReadOnlyList<(Picture Picture, PixelSize Size)> pictures) =>
        Paint([.. pictures.Select(wanted => Record(wanted.Picture, wanted.Size))], [.. pictures.Select(wanted => wanted.Size)]);

    /// <summary>Strip by strip: whoever waits for a page full of pictures, or for one that fills the window, waits for a part of the time.</summary>
    private static Bitmap[] Paint(SKPicture[] shapes, PixelSize[] sizes)
    {
        SKPixmap[] papers = new SKPixmap[shapes.Length];
        // Drawing into a WriteableBitmap would spare the copy below, but its weight makes the runtime clean up while the page opens.
        nint memory = Marshal.AllocHGlobal((nint)sizes.Sum(size => GetInfo(size).BytesSize64));
        nint next = memory;
        for (int i = 0; i < papers.Length; i++)
        {
            SKImageInfo info = GetInfo(sizes[i]);
            papers[i] = new SKPixmap(info, next, info.RowBytes);
            next += (nint)info.BytesSize64;
        }

        (int Picture, int Top)[] strips =
            [.. sizes.SelectMany((size, i) => Enumerable.Range(0, (size.Height + StripHeight - 1) / StripHeight).Select(strip => (i, strip * StripHeight)))];
        Parallel.For(0, strips.Length, i => Paint(shapes[strips[i].Picture], papers[strips[i].Picture], strips[i].Top));

        Bitmap[] result = new Bitmap[shapes.Length];
        Parallel.For(0, result.Length, i =>
        {
            result[i] = new Bitmap(PixelFormat.Bgra8888, AlphaFormat.Premul, papers[i].GetPixels(), sizes[i], Density, papers[i].RowBytes);
            papers[i].Dispose();
            shapes[i].Dispose();
        });
        Marshal.FreeHGlobal(memory);
        return result;
    }

    /// <summary>Small pictures are drawn larger and shrunk, which keeps edges clean where shapes meet.</summary>
    private static void Paint(SKPicture shapes, SKPixmap paper, int top)
    {
        int fineness = GetFineness(new PixelSize(paper.Width, paper.Height));
        SKImageInfo place = paper.Info.WithSize(paper.Width, Math.Min(StripHeight, paper.Height - top));
        nint address = paper.GetPixels(0, top);
        if (fineness == 1)
        {
            using SKSurface surface = SKSurface.Create(place, address, paper.RowBytes);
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

        using SKPixmap strip = new(place, address, paper.RowBytes);
        large.ScalePixels(strip, new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Nearest));
    }

    private static SKImageInfo GetInfo(PixelSize size) => new(size.Width, size.Height, SKColorType.Bgra8888, SKAlphaType.Premul);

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
        SKCanvas canvas = recorder.BeginRecording(frame, useRTree: true);
        canvas.Scale((float)(frame.Width / picture.Frame.Width), (float)(frame.Height / picture.Frame.Height));
        picture.Draw(canvas, size.Height);
        return recorder.EndRecording();
    }
}
