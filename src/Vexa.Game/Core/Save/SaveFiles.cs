using Microsoft.Win32.SafeHandles;

namespace Vexa.Game.Core;

/// <summary>How save files are named and changed on the disk, so that a crash leaves the old or the new content and nothing between.</summary>
internal static class SaveFiles
{
    public const string KeyExtension = ".binary";
    public const string StagedExtension = ".staged";
    public const string TemporaryExtension = ".tmp";
    public const string PreviousExtension = ".tmp.dvxbk";
    public const string DamagedExtension = ".damaged";

    /// <summary>What the game has deleted since it was copied, in the safety copy.</summary>
    public const string DeletedExtension = ".deleted";

    public static string GetTemporaryPath(string path) => path + TemporaryExtension;

    /// <summary>Where the version before the last write is kept.</summary>
    public static string GetPreviousPath(string path) => path + PreviousExtension;

    /// <summary>The file as it stands in its folder's safety copy.</summary>
    public static string GetCopyPath(string path) => Path.Combine(SaveFolders.GetCopyFolder(Path.GetDirectoryName(path)!), Path.GetFileName(path));

    /// <summary>The key whose file this is, or an earlier version of that.</summary>
    public static string GetKey(string path) => Path.GetFileName(path).Split('.')[0];

    /// <summary>A file that can't be looked at, as on a drive that fails, isn't missing: that is an error.</summary>
    public static bool IsMissing(string path) => new FileInfo(path).Attributes == (FileAttributes)(-1);

    public static bool IsSound(string path) => File.Exists(path) && SaveContent.IsSound(GetKey(path), File.ReadAllBytes(path));

    public static bool Holds(string path, byte[] content) =>
        new FileInfo(path) is { Exists: true } file && file.Length == content.Length && content.AsSpan().SequenceEqual(File.ReadAllBytes(path));

    public static bool HasChecksum(string path) => File.Exists(path) && SaveContent.HasChecksum(File.ReadAllBytes(path));

    /// <summary>Only letters, digits, "_" and "-" get into paths: names may come from imported files.</summary>
    public static string CheckName(string name) =>
        IsName(name) ? name : throw new ArgumentException($"\"{name}\" can't be the name of a save file.", nameof(name));

    public static bool IsName(string name) => name.Length > 0 && name.All(letter => char.IsAsciiLetterOrDigit(letter) || letter is '_' or '-');

    public static void Write(string path, byte[] content)
    {
        string temporary = GetTemporaryPath(path);
        SaveFolders.Make(Path.GetDirectoryName(path)!);
        WriteThrough(temporary, content);
        Replace(temporary, path);
    }

    /// <summary>Returns when the content has reached the disk itself.</summary>
    public static void WriteThrough(string path, byte[] content)
    {
        using FileStream file = new(path, FileMode.Create, FileAccess.Write, FileShare.None, bufferSize: 0);
        file.Write(content);
        file.Flush(flushToDisk: true);
    }

    /// <summary>
    /// Returns when what was copied or moved has reached the disk, with its name. The system keeps both in memory for seconds, and a drive that is
    /// pulled out meanwhile, or left without power, doesn't know them.
    /// </summary>
    public static void Settle(string path)
    {
        try
        {
            using SafeFileHandle file = File.OpenHandle(path, FileMode.Open, FileAccess.Write);
            RandomAccess.FlushToDisk(file);
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            // Whoever looks for the file finds it, so nothing has failed.
            Logger.LogException(exception);
        }
    }

    /// <summary>Puts a finished file in the place of another. What a key held before stays beside it.</summary>
    public static void Replace(string finished, string path) => HeldFiles.Outwait(() =>
    {
        if (path.EndsWith(KeyExtension, StringComparison.Ordinal) && File.Exists(path))
        {
            File.Replace(finished, path, GetPreviousPath(path), ignoreMetadataErrors: true);
        }
        else
        {
            File.Move(finished, path, overwrite: true);
        }
    });

    /// <summary>Puts a finished file in the place of another, which is gone then.</summary>
    public static void Move(string finished, string path) => HeldFiles.Outwait(() => File.Move(finished, path, overwrite: true));

    /// <summary>Deletes a key's file. Nothing that could bring it back stays in sight; only the whole safety copy still knows it.</summary>
    public static void Delete(string path) => HeldFiles.Outwait(() =>
    {
        if (!Directory.Exists(Path.GetDirectoryName(path)))
        {
            return;
        }

        string copy = GetCopyPath(path);
        if (File.Exists(copy))
        {
            File.Move(copy, copy + DeletedExtension, overwrite: true);
        }

        File.Delete(GetPreviousPath(path));
        File.Delete(GetTemporaryPath(path));
        File.Delete(path);
    });

    /// <summary>Keeps a damaged file under a name of its own, for manual rescue.</summary>
    public static void SetAside(string path)
    {
        string aside = path + DamagedExtension;
        for (int i = 2; File.Exists(aside); i++)
        {
            aside = path + DamagedExtension + i;
        }

        File.Copy(path, aside);
    }
}
