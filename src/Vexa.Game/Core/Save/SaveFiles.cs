namespace Vexa.Game.Core;

/// <summary>How save files are named and changed on the disk, so that a crash leaves the old or the new content and nothing between.</summary>
internal static class SaveFiles
{
    public const string KeyExtension = ".binary";
    public const string StagedExtension = ".staged";

    public const string TemporaryExtension = ".tmp";
    private const string PreviousExtension = ".tmp.dvxbk";
    private const string DamagedExtension = ".damaged";
    private const string ReplacedExtension = ".replaced";
    private const string CopyExtension = ".copy";
    private const string DeletedExtension = ".deleted";
    private const string SafetyCopySuffix = "_bck";
    private const string ClaimName = "in-use";

    public static string GetTemporaryPath(string path) => path + TemporaryExtension;

    /// <summary>Where the version before the last write is kept.</summary>
    public static string GetPreviousPath(string path) => path + PreviousExtension;

    /// <summary>The folder that holds the safety copy of another.</summary>
    public static string GetCopyFolder(string folder) => Path.TrimEndingDirectorySeparator(folder) + SafetyCopySuffix;

    /// <summary>The folder that a folder is the safety copy of, or itself.</summary>
    public static string GetCopiedFolder(string folder) => folder.EndsWith(SafetyCopySuffix, StringComparison.Ordinal) ? folder[..^SafetyCopySuffix.Length] : folder;

    /// <summary>The file as it stands in its folder's safety copy.</summary>
    public static string GetCopyPath(string path) => Path.Combine(GetCopyFolder(Path.GetDirectoryName(path)!), Path.GetFileName(path));

    /// <summary>The key whose file this is, or an earlier version of that.</summary>
    public static string GetKey(string path) => Path.GetFileName(path).Split('.')[0];

    public static bool IsSound(string path) => File.Exists(path) && SaveContent.IsSound(GetKey(path), File.ReadAllBytes(path));

    public static bool HasChecksum(string path) => File.Exists(path) && SaveContent.HasChecksum(File.ReadAllBytes(path));

    /// <summary>The keys' files that a folder has, or has lost: earlier versions of those are left.</summary>
    public static List<string> ListKeyFiles(string folderPath) =>
    [
        .. ListFiles(folderPath, KeyExtension)
            .Union(ListFiles(folderPath, KeyExtension + PreviousExtension).Select(previous => previous[..^PreviousExtension.Length]))
            .Union(ListFiles(GetCopyFolder(folderPath), KeyExtension).Select(copy => Path.Combine(folderPath, Path.GetFileName(copy)))),
    ];

    /// <summary>Only letters, digits, "_" and "-" get into paths: names may come from imported files.</summary>
    public static string CheckName(string name) =>
        IsName(name) ? name : throw new ArgumentException($"\"{name}\" can't be the name of a save file.", nameof(name));

    public static bool IsName(string name) => name.Length > 0 && name.All(letter => char.IsAsciiLetterOrDigit(letter) || letter is '_' or '-');

    /// <summary>Keeps other games out of a folder until the file is closed. Nothing where the disk can't do that, or can't be written.</summary>
    /// <exception cref="SavesInUseException">Another game was here first.</exception>
    public static FileStream? Claim(string folderPath)
    {
        string path = Path.Combine(folderPath, ClaimName);
        try
        {
            return new FileStream(path, FileMode.OpenOrCreate, FileAccess.Read, FileShare.None);
        }
        catch (IOException exception) when (File.Exists(path))
        {
            throw new SavesInUseException(folderPath, exception);
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            return null;
        }
    }

    public static void Write(string path, byte[] content)
    {
        string temporary = GetTemporaryPath(path);
        WriteThrough(temporary, content);
        Replace(temporary, path);
    }

    /// <summary>Returns when the content has reached the disk itself.</summary>
    public static void WriteThrough(string path, byte[] content)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        using FileStream file = new(path, FileMode.Create, FileAccess.Write, FileShare.None, bufferSize: 0);
        file.Write(content);
        file.Flush(flushToDisk: true);
    }

    /// <summary>Puts a finished file in the place of another. What a key held before stays beside it.</summary>
    public static void Replace(string finished, string path)
    {
        if (path.EndsWith(KeyExtension, StringComparison.Ordinal) && File.Exists(path))
        {
            File.Replace(finished, path, GetPreviousPath(path), ignoreMetadataErrors: true);
        }
        else
        {
            File.Move(finished, path, overwrite: true);
        }
    }

    /// <summary>Deletes a key's file. Nothing that could bring it back stays in sight; only the whole safety copy still knows it.</summary>
    public static void Delete(string path)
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
    }

    /// <summary>The folder is gone in one instant, even where a crash leaves some of its files.</summary>
    public static void DeleteFolder(string folderPath)
    {
        string deleted = Path.TrimEndingDirectorySeparator(folderPath) + DeletedExtension;
        if (Directory.Exists(folderPath))
        {
            DeleteIfThere(deleted);
            Directory.Move(folderPath, deleted);
            Directory.Delete(deleted, recursive: true);
        }
    }

    public static void FinishFolderDeletions(string basePath)
    {
        foreach (string deleted in Directory.GetDirectories(basePath, "*" + DeletedExtension))
        {
            Directory.Delete(deleted, recursive: true);
        }
    }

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

    /// <summary>The copy takes the place of an earlier one when it is whole, and holds nothing that the folder no longer has.</summary>
    public static void CopyFolder(string source, string destination, bool copySubDirs)
    {
        string copy = Path.TrimEndingDirectorySeparator(destination) + CopyExtension;
        // What a crash or a full disk has left of one.
        DeleteIfThere(copy);
        CopyFiles(source, copy, copySubDirs);
        ReplaceFolder(copy, destination);
    }

    /// <summary>A safety copy keeps what the game has deleted since under another name: before it takes the folder's place, that comes back.</summary>
    public static void ReviveDeleted(string copyFolder)
    {
        foreach (string deleted in ListFiles(copyFolder, DeletedExtension))
        {
            File.Move(deleted, deleted[..^DeletedExtension.Length]);
        }
    }

    /// <summary>What the files of a folder held when it was copied.</summary>
    public static Dictionary<string, byte[]> ReadCopy(string folderPath)
    {
        string copyFolder = GetCopyFolder(folderPath);
        return ListFiles(copyFolder, KeyExtension).Concat(ListFiles(copyFolder, KeyExtension + DeletedExtension)).ToDictionary(
            file => Path.Combine(folderPath, Path.GetFileName(file).Replace(DeletedExtension, "", StringComparison.Ordinal)),
            File.ReadAllBytes);
    }

    private static IEnumerable<string> ListFiles(string folderPath, string extension) =>
        Directory.Exists(folderPath) ? Directory.GetFiles(folderPath, "*" + extension) : [];

    private static void DeleteIfThere(string folderPath)
    {
        if (Directory.Exists(folderPath))
        {
            Directory.Delete(folderPath, recursive: true);
        }
    }

    private static bool IsWorthCopying(string path) =>
        !path.Contains(DamagedExtension, StringComparison.Ordinal) && (!path.EndsWith(PreviousExtension, StringComparison.Ordinal) || IsSound(path));

    private static void CopyFiles(string source, string destination, bool copySubDirs)
    {
        Directory.CreateDirectory(destination);
        foreach (string file in Directory.GetFiles(source).Where(IsWorthCopying))
        {
            File.Copy(file, Path.Combine(destination, Path.GetFileName(file)));
        }

        if (copySubDirs)
        {
            foreach (string folder in Directory.GetDirectories(source))
            {
                CopyFiles(folder, Path.Combine(destination, Path.GetFileName(folder)), copySubDirs);
            }
        }
    }

    /// <summary>Moves a folder into the place of another, which is gone afterwards if it was there at all.</summary>
    public static void ReplaceFolder(string source, string destination)
    {
        if (!Directory.Exists(destination))
        {
            Directory.Move(source, destination);
            return;
        }

        string replaced = Path.TrimEndingDirectorySeparator(destination) + ReplacedExtension;
        Directory.Move(destination, replaced);
        Directory.Move(source, destination);
        Directory.Delete(replaced, recursive: true);
    }

    /// <summary>Where a crash kept the new folder from taking its place, the old one comes back.</summary>
    public static void FinishFolderReplacements(string basePath)
    {
        foreach (string replaced in Directory.GetDirectories(basePath, "*" + ReplacedExtension))
        {
            string original = replaced[..^ReplacedExtension.Length];
            if (Directory.Exists(original))
            {
                Directory.Delete(replaced, recursive: true);
            }
            else
            {
                Directory.Move(replaced, original);
            }
        }
    }

    /// <summary>Deletes contents that were written but never decided upon.</summary>
    public static void DeleteStages(string basePath)
    {
        foreach (string staged in Directory.GetFiles(basePath, "*" + StagedExtension, SearchOption.AllDirectories))
        {
            File.Delete(staged);
        }
    }
}
