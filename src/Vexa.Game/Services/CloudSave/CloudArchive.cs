using System.IO.Compression;

namespace Vexa.Game.Services;

/// <summary>A career as it is stored away: its career file, packed, under the id of its slot.</summary>
internal sealed record CloudArchive(string GameId, GameSave Career)
{
    private const string Extension = "." + CareerFile.Extension;

    /// <summary>Packs the current career as one that was stored away this season, which it is once it comes back.</summary>
    public static byte[] Pack(string gameId)
    {
        GameSave save = CareerFile.Record();
        save.PlayerProfile = RecordCopy.Of(save.PlayerProfile!);
        save.PlayerProfile.CanUseCloudSaveThisSeason = false;
        using MemoryStream career = new();
        CareerFile.Write(save, career);
        career.Position = 0;
        using MemoryStream packed = new();
        using (ZipArchive archive = new(packed, ZipArchiveMode.Create, leaveOpen: true))
        using (Stream entry = archive.CreateEntry(gameId + Extension).Open())
        {
            career.CopyTo(entry);
        }

        return packed.ToArray();
    }

    /// <exception cref="InvalidDataException">The archive doesn't hold one whole career; the message says what is wrong.</exception>
    public static CloudArchive Read(byte[] packed)
    {
        using ZipArchive archive = new(new MemoryStream(packed));
        if (archive.Entries is not [{ FullName: var name } entry]
            || !name.EndsWith(Extension, StringComparison.Ordinal)
            || !SaveFiles.IsName(name[..^Extension.Length]))
        {
            throw new InvalidDataException("The archive holds something else than a career.");
        }

        using Stream content = entry.Open();
        return new CloudArchive(name[..^Extension.Length], CareerFile.Read(content, entry.Length));
    }
}
