using Avalonia;
using SkiaSharp;

namespace Vexa.Desktop.Art;

/// <summary>A picture from a file, such as a logo that the user brought along.</summary>
/// <param name="Path">Where it lies.</param>
/// <param name="Written">When: a file that was written anew is another picture.</param>
/// <param name="Width">In pixels.</param>
/// <param name="Height">In pixels.</param>
public sealed record PictureFile(string Path, DateTime Written, int Width, int Height) : Picture
{
    public override Size Frame => new(Width, Height);

    /// <summary>Nothing when the file is missing or no picture; the reason is logged.</summary>
    public static PictureFile? Open(string path)
    {
        try
        {
            if (!File.Exists(path))
            {
                return null;
            }

            using SKCodec codec = SKCodec.Create(path) ?? throw new InvalidDataException($"\"{path}\" is no picture.");
            return (long)codec.Info.Width * codec.Info.Height <= PictureDownload.MostPixels
                ? new PictureFile(path, File.GetLastWriteTimeUtc(path), codec.Info.Width, codec.Info.Height)
                : throw new InvalidDataException($"\"{path}\" is too large.");
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException or InvalidDataException)
        {
            Logger.LogException(exception);
            return null;
        }
    }

    public override void Draw(SKCanvas canvas, double pixels)
    {
        using SKImage? image = SKImage.FromEncodedData(Path);
        if (image is not null)
        {
            canvas.DrawImage(image, new SKRect(0, 0, Width, Height), new SKSamplingOptions(SKCubicResampler.Mitchell));
        }
    }
}
