using System.Net;
using SkiaSharp;

namespace Vexa.Desktop.Art;

/// <summary>Fetches pictures from the web, within limits of time, size and pixels, and keeps them as files.</summary>
public sealed class PictureDownload
{
    private const int MostBytes = 8 << 20;
    internal const long MostPixels = 24_000_000;

    private static readonly TimeSpan MostTime = TimeSpan.FromSeconds(30);

    private HttpClient client = Create(new HttpClientHandler());

    public static PictureDownload Instance => GameWorld.Current.Single<PictureDownload>();

    /// <summary>Answers in place of the web.</summary>
    public HttpMessageHandler Web
    {
        set => client = Create(value);
    }

    /// <summary>
    /// Writes the picture at a web address to a file; a former file stays when that fails.
    /// </summary>
    /// <param name="address">Only addresses that pass the game's check for pictures are asked.</param>
    /// <param name="path">An existing file is replaced.</param>
    /// <param name="largestSide">Larger squares are shrunk to it.</param>
    /// <param name="isSquare">Keeps only the largest square: the middle of a wide picture, the top of a high one.</param>
    public async Task<DownloadResult> DownloadImageAtUrl(string address, string path, int largestSide, bool isSquare)
    {
        // The address itself may be private, or hold a key.
        string name = Path.GetFileName(path);
        if (!address.StartsWith("https://", StringComparison.Ordinal) || !RegexUtilities.ValidateImageUrl(address))
        {
            Logger.Log("Custom image - Not a picture's address for " + name);
            return DownloadResult.NoPicture;
        }

        Logger.Log("Custom image - Downloading " + name);
        try
        {
            byte[] data = await client.GetByteArrayAsync(new Uri(address));
            await Task.Run(() => SaveTextureToFile(data, path, largestSide, isSquare));
            Logger.Log("Custom image - Downloaded " + name);
            return DownloadResult.Saved;
        }
        catch (Exception exception) when (WebFailure.Is(exception) || exception is UriFormatException or InvalidDataException)
        {
            Logger.LogWarning($"Custom image - No {name}: {WebFailure.Describe(exception)}");
            return WasReached(exception) ? DownloadResult.NoPicture : DownloadResult.NoAnswer;
        }
    }

    /// <summary>Cuts and shrinks an encoded picture as <see cref="DownloadImageAtUrl"/> says, and writes it as PNG.</summary>
    public static void SaveTextureToFile(byte[] data, string path, int largestSide, bool isSquare)
    {
        using SKBitmap whole = Decode(data);
        using SKBitmap result = isSquare ? CutSquare(whole, largestSide) : whole.Copy();
        using SKData png = result.Encode(SKEncodedImageFormat.Png, 100);
        WriteFile(path, png.Span);
    }

    /// <summary>Writes beside the file first, and to the disk itself, so that nobody ever reads half a picture.</summary>
    internal static void WriteFile(string path, ReadOnlySpan<byte> data)
    {
        string unfinished = path + ".new";
        using (FileStream file = File.Create(unfinished))
        {
            file.Write(data);
            file.Flush(flushToDisk: true);
        }

        File.Move(unfinished, path, overwrite: true);
    }

    /// <summary>Whether the server itself has said that there is no such picture, or has sent something else.</summary>
    private static bool WasReached(Exception exception) => exception switch
    {
        HttpRequestException { StatusCode: { } status } => status < HttpStatusCode.InternalServerError,
        HttpRequestException failure => failure.HttpRequestError == HttpRequestError.ConfigurationLimitExceeded,
        OperationCanceledException => false,
        _ => true,
    };

    private static HttpClient Create(HttpMessageHandler web) => new(web) { Timeout = MostTime, MaxResponseContentBufferSize = MostBytes };

    private static SKBitmap Decode(byte[] data)
    {
        using SKCodec? codec = SKCodec.Create(new MemoryStream(data));
        return codec is not null && (long)codec.Info.Width * codec.Info.Height <= MostPixels && SKBitmap.Decode(codec) is { } picture
            ? picture
            : throw new InvalidDataException("The download is no picture, or one that is too large.");
    }

    private static SKBitmap CutSquare(SKBitmap whole, int largestSide)
    {
        int side = Math.Min(whole.Width, whole.Height);
        int left = (whole.Width - side) / 2;
        using SKBitmap square = new();
        whole.ExtractSubset(square, new SKRectI(left, 0, left + side, side));
        return side > largestSide
            ? square.Resize(new SKImageInfo(largestSide, largestSide), new SKSamplingOptions(SKFilterMode.Nearest))
            : square.Copy();
    }
}
