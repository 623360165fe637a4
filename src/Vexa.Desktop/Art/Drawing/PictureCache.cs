using Avalonia;
using Avalonia.Media.Imaging;
using Avalonia.Platform;
using SkiaSharp;

namespace Vexa.Desktop.Art;

/// <summary>The bitmaps of the pictures drawn lately, one for each picture and size. The longest unused ones go first.</summary>
public sealed class PictureCache
{
    private const long MostBytes = 24 << 20;
    private const int BytesPerPixel = 4;

    private readonly Dictionary<(Picture, PixelSize), LinkedListNode<Entry>> entries = [];
    private readonly LinkedList<Entry> latestFirst = [];
    private long bytes;

    public static PictureCache Instance => GameWorld.Current.Single<PictureCache>();

    public Bitmap Get(Picture picture, PixelSize size)
    {
        if (entries.TryGetValue((picture, size), out LinkedListNode<Entry>? known))
        {
            latestFirst.Remove(known);
            latestFirst.AddFirst(known);
            return known.Value.Bitmap;
        }

        Bitmap bitmap = Draw(picture, size);
        entries[(picture, size)] = latestFirst.AddFirst(new Entry(picture, size, bitmap));
        bytes += SizeOf(size);
        while (bytes > MostBytes && latestFirst.Last is { } oldest && oldest != latestFirst.First)
        {
            Forget(oldest);
        }

        return bitmap;
    }

    private static Bitmap Draw(Picture picture, PixelSize size)
    {
        using SKBitmap pixels = PictureDrawing.Draw(picture, size);
        return new Bitmap(PixelFormat.Bgra8888, AlphaFormat.Premul, pixels.GetPixels(), size, new Vector(96, 96), pixels.RowBytes);
    }

    private static long SizeOf(PixelSize size) => (long)size.Width * size.Height * BytesPerPixel;

    private void Forget(LinkedListNode<Entry> entry)
    {
        latestFirst.Remove(entry);
        entries.Remove((entry.Value.Picture, entry.Value.Size));
        bytes -= SizeOf(entry.Value.Size);
        entry.Value.Bitmap.Dispose();
    }

    private sealed record Entry(Picture Picture, PixelSize Size, Bitmap Bitmap);
}
