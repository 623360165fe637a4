using System.Runtime.InteropServices;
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
    private readonly Sheet sheet = new();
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

    /// <summary>Always into the same memory: touching fresh memory takes longer than drawing.</summary>
    private Bitmap[] Draw((Picture Picture, PixelSize Size)[] wanted)
    {
        long[] places = new long[wanted.Length];
        long needed = 0;
        for (int i = 0; i < wanted.Length; i++)
        {
            places[i] = needed;
            needed += SizeOf(wanted[i].Size);
        }

        nint paper = sheet.Get(needed);
        SKBitmap[] pixels = new SKBitmap[wanted.Length];
        for (int i = 0; i < wanted.Length; i++)
        {
            pixels[i] = new SKBitmap();
            pixels[i].InstallPixels(PictureDrawing.GetInfo(wanted[i].Size), (nint)(paper + places[i]), wanted[i].Size.Width * BytesPerPixel);
        }

        PictureDrawing.Draw(wanted, pixels);
        Bitmap[] result = new Bitmap[wanted.Length];
        Parallel.For(0, wanted.Length, i =>
        {
            result[i] = new Bitmap(PixelFormat.Bgra8888, AlphaFormat.Premul, pixels[i].GetPixels(), wanted[i].Size, new Vector(96, 96), pixels[i].RowBytes);
            pixels[i].Dispose();
        });
        sheet.Cut(MostBytes / 3);
        return result;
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

    /// <summary>The memory in which pictures are drawn.</summary>
    private sealed class Sheet
    {
        private nint memory;
        private long size;

        ~Sheet() => Marshal.FreeHGlobal(memory);

        public nint Get(long needed)
        {
            if (needed > size)
            {
                Marshal.FreeHGlobal(memory);
                memory = Marshal.AllocHGlobal((nint)needed);
                size = needed;
            }

            return memory;
        }

        /// <summary>Whatever is larger than usual isn't kept.</summary>
        public void Cut(long usual)
        {
            if (size > usual)
            {
                Marshal.FreeHGlobal(memory);
                (memory, size) = (0, 0);
            }
        }
    }
}
