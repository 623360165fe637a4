using System.Runtime.InteropServices;
using SkiaSharp;

namespace Vexa.Desktop.Arena;

/// <summary>A picture that can be drawn on and read dot by dot. It lies in managed memory, which is given back when nobody uses it any more.</summary>
internal sealed class Pixels : IDisposable
{
    public Pixels(int width, int height, SKColorType type = SKColorType.Rgba8888)
    {
        Width = width;
        Height = height;
        Dots = GC.AllocateArray<Bytes4>(width * height, pinned: true);
        Bitmap = new SKBitmap();
        Bitmap.InstallPixels(new SKImageInfo(width, height, type, SKAlphaType.Premul), Marshal.UnsafeAddrOfPinnedArrayElement(Dots, 0));
    }

    public int Width { get; }

    public int Height { get; }

    /// <summary>Row after row.</summary>
    public Bytes4[] Dots { get; }

    public SKBitmap Bitmap { get; }

    public void Dispose() => Bitmap.Dispose();
}
