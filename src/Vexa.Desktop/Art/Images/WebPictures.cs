using System.Collections.Concurrent;
using System.Security.Cryptography;
using System.Text;

namespace Vexa.Desktop.Art;

/// <summary>Pictures that the game's data name by their web address. Each is downloaded once, and lies beside the saves from then on.</summary>
public sealed class WebPictures
{
    private const int LargestSide = 1920;

    /// <summary>Players' folders have one of this name.</summary>
    private const string FolderName = "Velleno";

    private static readonly TimeSpan TryAgainAfter = TimeSpan.FromMinutes(1);

    private readonly ConcurrentDictionary<string, Task<Picture?>> pictures = new();

    public static WebPictures Instance => GameWorld.Current.Single<WebPictures>();

    /// <summary>Nothing when the picture can't be had; the web is then left in peace for a minute.</summary>
    /// <param name="address">A web address, or the name of a picture that the program draws.</param>
    public Task<Picture?> GetPicture(string address) =>
        address.Contains("://", StringComparison.Ordinal) ? pictures.GetOrAdd(address, Load) : Task.FromResult<Picture?>(Picture.Find(address));

    public static string GetFilePath(string address) => Path.Combine(SaveManager.OpenFolder(FolderName), Sha1(address) + ".jpg");

    /// <summary>"A9-99-3E-…"</summary>
    public static string Sha1(string text) => BitConverter.ToString(SHA1.HashData(Encoding.UTF8.GetBytes(text)));

    private async Task<Picture?> Load(string address)
    {
        string path = GetFilePath(address);
        Picture? picture = PictureFile.Open(path);
        if (picture is null && await PictureDownload.Instance.DownloadImageAtUrl(address, path, LargestSide, false) == DownloadResult.Saved)
        {
            picture = PictureFile.Open(path);
        }

        if (picture is null)
        {
            _ = ForgetLater(address);
        }

        return picture;
    }

    private async Task ForgetLater(string address)
    {
        await Task.Delay(TryAgainAfter);
        pictures.TryRemove(address, out _);
    }
}
