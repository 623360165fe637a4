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

    /// <summary>More would push out what was drawn a moment before.</summary>
    private const long MostExpectedBytes = MostBytes / 2;

    private readonly Dictionary<(Picture, PixelSize), LinkedListNode<Entry>> entries = [];
    private readonly LinkedList<Entry> latestFirst = [];
    private readonly HashSet<(Picture, PixelSize)> expected = [];
    private long bytes;
    private long expectedBytes;

    public static PictureCache Instance => GameWorld.Current.Single<PictureCache>();

    /// <summary>Tells of a picture that will be asked for soon. All of them are drawn together when the first one is.</summary>
    public void Expect(Picture picture, PixelSize size)
    {
        if (expectedBytes + SizeOf(size) <= MostExpectedBytes && !entries.ContainsKey((picture, size)) && expected.Add((picture, size)))
        {
            expectedBytes += SizeOf(size);
        }
    }

    public Bitmap Get(Picture picture, PixelSize size)
    {
        if (entries.TryGetValue((picture, size), out LinkedListNode<Entry>? known))
        {
            latestFirst.Remove(known);
            latestFirst.AddFirst(known);
            return known.Value.Bitmap;
        }

        expected.Remove((picture, size));
        (Picture Picture, PixelSize Size)[] wanted = [.. expected, (picture, size)];
        expected.Clear();
        expectedBytes = 0;
        foreach (((Picture Picture, PixelSize Size) one, Bitmap bitmap) in wanted.Zip(Draw(wanted)))
        {
            Keep(one.Picture, one.Size, bitmap);
        }

        return latestFirst.First!.Value.Bitmap;
    }

    /// <summary>Straight into the memory from which they are shown: fresh memory costs more time than drawing into it.</summary>
    private static WriteableBitmap[] Draw((Picture Picture, PixelSize Size)[] wanted)
    {
        WriteableBitmap[] result = new WriteableBitmap[wanted.Length];
        Parallel.For(0, wanted.Length, i => result[i] = new WriteableBitmap(wanted[i].Size, new Vector(96, 96), PixelFormat.Bgra8888, AlphaFormat.Premul));
        ILockedFramebuffer[] memory = [.. result.Select(bitmap => bitmap.Lock())];
        SKBitmap[] pixels = [.. memory.Select(Wrap)];
        PictureDrawing.Draw(wanted, pixels);
        Array.ForEach(pixels, one => one.Dispose());
        Array.ForEach(memory, one => one.Dispose());
        return result;
    }

    private static SKBitmap Wrap(ILockedFramebuffer memory)
    {
        SKBitmap pixels = new();
        pixels.InstallPixels(PictureDrawing.GetInfo(memory.Size), memory.Address, memory.RowBytes);
        return pixels;
    }

    private void Keep(Picture picture, PixelSize size, Bitmap bitmap)
    {
        entries[(picture, size)] = latestFirst.AddFirst(new Entry(picture, size, bitmap));
        bytes += SizeOf(size);
        while (bytes > MostBytes && latestFirst.Last is { } oldest && oldest != latestFirst.First)
        {
            Forget(oldest);
        }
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
