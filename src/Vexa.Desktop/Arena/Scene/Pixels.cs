using System.Runtime.InteropServices;
using SkiaSharp;

namespace Vexa.Desktop.Arena;

/// <summary>
/// A picture that can be drawn on and read dot by dot. Its memory stays in place only as long as it is used: what can never be moved would
/// lie around as a hole later.
/// </summary>
internal sealed class Pixels : IDisposable
{
    private GCHandle place;

    public Pixels(int width, int height, SKColorType type = SKColorType.Rgba8888)
    {
        Width = width;
        Height = height;
        Dots = new Bytes4[width * height];
        place = GCHandle.Alloc(Dots, GCHandleType.Pinned);
        Bitmap = new SKBitmap();
        Bitmap.InstallPixels(new SKImageInfo(width, height, type, SKAlphaType.Premul), place.AddrOfPinnedObject());
    }

    /// <summary>Who is interrupted between building and showing an arena has nobody left to dispose of its pictures.</summary>
    ~Pixels() => LetGo();

    public int Width { get; }

    public int Height { get; }

    /// <summary>Row after row.</summary>
    public Bytes4[] Dots { get; }

    public SKBitmap Bitmap { get; }

    public void Dispose()
    {
        Bitmap.Dispose();
        LetGo();
        GC.SuppressFinalize(this);
    }

    private void LetGo()
    {
        if (place.IsAllocated)
        {
            place.Free();
        }
    }
}
