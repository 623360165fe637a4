using System.Collections.Concurrent;
using System.Security.Cryptography;
using System.Text;

namespace Vexa.Desktop.Art;

/// <summary>The pictures that users bring along: logos of teams and portraits of players, kept beside the saves.</summary>
public sealed class CustomPictures
{
    private const int LongestName = 80;

    private static readonly TimeSpan TryAgainAfter = TimeSpan.FromMinutes(1);

    private readonly ConcurrentDictionary<string, Picture?> logos = new();
    private readonly ConcurrentDictionary<string, Task<Picture?>> avatars = new();

    public static CustomPictures Instance => GameWorld.Current.Single<CustomPictures>();

    /// <summary>Nothing when no such logo has been downloaded.</summary>
    public Picture? GetLogo(string logoId) => logos.GetOrAdd(logoId, static id => PictureFile.Open(GetCustomLogoFilePath(id)));

    /// <summary>Answers the id under which a team keeps the logo at a web address, or nothing when it can't be had.</summary>
    public static async Task<string?> TryToDownloadCustomLogo(string address)
    {
        string id = RandomExtension.GenerateShortId();
        return await DownloadLogo(address, id) == DownloadResult.Saved ? id : null;
    }

    /// <summary>
    /// What a team keeps in place of its logo's web address: the id of the logo, nothing when there is no logo, and the address itself when
    /// the web didn't answer.
    /// </summary>
    public static async Task<string?> ResolveLogo(string address)
    {
        string id = RandomExtension.GenerateShortId();
        return await DownloadLogo(address, id) switch
        {
            DownloadResult.Saved => id,
            DownloadResult.NoPicture => null,
            _ => address,
        };
    }

    /// <summary>
    /// A player's own picture: from its file, or from the web the first time. Nothing when there is none; the web is then left in peace
    /// for a minute.
    /// </summary>
    public Task<Picture?> GetCustomAvatar(string address, string playerId) => avatars.GetOrAdd(playerId, id => LoadAvatar(address, id));

    /// <summary>The same as far as it is known at once.</summary>
    public Picture? FindAvatar(string address, string playerId) => GetCustomAvatar(address, playerId) is { IsCompletedSuccessfully: true } known ? known.Result : null;

    public void ClearAvatarCache(string playerId)
    {
        File.Delete(GetAvatarFilePath(playerId));
        avatars.TryRemove(playerId, out _);
    }

    public static string GetAvatarFilePath(string playerId) => GetPath("Avatars", "avatar_" + GetFileName(playerId));

    public static string GetCustomLogoFilePath(string logoId) => GetPath("CustomLogos", GetFileName(logoId));

    private static Task<DownloadResult> DownloadLogo(string address, string id) =>
        PictureDownload.Instance.DownloadImageAtUrl(address, GetCustomLogoFilePath(id), CareerPictures.LargestSide, true);

    private async Task<Picture?> LoadAvatar(string address, string playerId)
    {
        string path = GetAvatarFilePath(playerId);
        Picture? picture = PictureFile.Open(path);
        if (picture is null && await PictureDownload.Instance.DownloadImageAtUrl(address, path, CareerPictures.LargestSide, true) == DownloadResult.Saved)
        {
            picture = PictureFile.Open(path);
        }

        if (picture is null)
        {
            _ = ForgetLater(playerId);
        }

        return picture;
    }

    private async Task ForgetLater(string playerId)
    {
        await Task.Delay(TryAgainAfter);
        avatars.TryRemove(playerId, out _);
    }

    private static string GetPath(string folder, string name) => Path.Combine(SaveManager.OpenFolder(folder), name + ".png");

    /// <summary>Ids also come from other people's files; those that could lead elsewhere are replaced by their hash.</summary>
    private static string GetFileName(string id) =>
        id.Length is > 0 and <= LongestName && id.All(character => char.IsAsciiLetterOrDigit(character) || character is '_' or '-')
            ? id
            : Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(id)));
}
