using Avalonia;
using Avalonia.Media.Imaging;

namespace Vexa.Desktop.Art;

/// <summary>The bitmaps of the pictures drawn lately, one for each picture and size. The longest unused ones go first.</summary>
public sealed class PictureCache
{
    private const long MostBytes = 16 << 20;

    /// <summary>In a large window a few pictures take more than that. They would be drawn anew each time, and a page's ground twice before it is seen.</summary>
    private const int LeastOfLargest = 3;

    private const int BytesPerPixel = 4;

    /// <summary>More would push out what was drawn a moment before.</summary>
    private const long MostExpectedBytes = MostBytes / 2;

    /// <summary>Pictures from here on are worth a start of their own.</summary>
    private const long LargeBytes = 512 << 10;

    private readonly Dictionary<(Picture, PixelSize), LinkedListNode<Entry>> entries = [];
    private readonly LinkedList<Entry> latestFirst = [];
    private readonly HashSet<(Picture, PixelSize)> expected = [];
    private long bytes;
    private long largest;
    private long expectedBytes;

    public static PictureCache Instance => GameWorld.Current.Single<PictureCache>();

    /// <summary>
    /// Tells of a picture that will be asked for soon. A large one is drawn while the page is still being laid out, the small ones all
    /// together when the first of them is asked for.
    /// </summary>
    public void Expect(Picture picture, PixelSize size)
    {
        if (entries.ContainsKey((picture, size)))
        {
            return;
        }

        if (SizeOf(size) >= LargeBytes)
        {
            Keep(picture, size, PictureDrawing.Start(picture, size));
        }
        else if (expectedBytes + SizeOf(size) <= MostExpectedBytes && expected.Add((picture, size)))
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
            return known.Value.Drawing.GetAwaiter().GetResult();
        }

        expected.Remove((picture, size));
        (Picture Picture, PixelSize Size)[] wanted = [.. expected, (picture, size)];
        expected.Clear();
        expectedBytes = 0;
        Bitmap[] drawn = PictureDrawing.Draw(wanted);
        foreach (((Picture Picture, PixelSize Size) one, Bitmap bitmap) in wanted.Zip(drawn))
        {
            Keep(one.Picture, one.Size, Task.FromResult(bitmap));
        }

        return drawn[^1];
    }

    private void Keep(Picture picture, PixelSize size, Task<Bitmap> drawing)
    {
        entries[(picture, size)] = latestFirst.AddFirst(new Entry(picture, size, drawing));
        bytes += SizeOf(size);
        largest = Math.Max(largest, SizeOf(size));
        while (bytes > Math.Max(MostBytes, LeastOfLargest * largest) && latestFirst.Last is { } oldest && oldest != latestFirst.First)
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
        // The system takes its time to take so much memory back.
        _ = entry.Value.Drawing.ContinueWith(drawn => drawn.Result.Dispose(), TaskContinuationOptions.OnlyOnRanToCompletion);
    }

    private sealed record Entry(Picture Picture, PixelSize Size, Task<Bitmap> Drawing);
}
