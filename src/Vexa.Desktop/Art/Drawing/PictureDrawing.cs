using Avalonia;
using SkiaSharp;

namespace Vexa.Desktop.Art;

/// <summary>Turns pictures into pixels.</summary>
public static class PictureDrawing
{
    private const int SmallPicture = 32;

    /// <summary>
    /// The picture at that size. It is drawn larger and shrunk, which keeps edges clean where shapes meet.
    /// </summary>
    public static SKBitmap Draw(Picture picture, PixelSize size)
    {
        int fineness = Math.Max(size.Width, size.Height) <= SmallPicture ? 4 : 2;
        using SKBitmap large = new(new SKImageInfo(size.Width * fineness, size.Height * fineness, SKColorType.Bgra8888, SKAlphaType.Premul));
        using (SKCanvas canvas = new(large))
        {
            canvas.Scale((float)(large.Width / picture.Frame.Width), (float)(large.Height / picture.Frame.Height));
            picture.Draw(canvas, size.Height);
        }

        SKBitmap result = new(new SKImageInfo(size.Width, size.Height, SKColorType.Bgra8888, SKAlphaType.Premul));
        large.ScalePixels(result, new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Nearest));
        return result;
    }
}
