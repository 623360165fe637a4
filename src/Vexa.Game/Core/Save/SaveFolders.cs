namespace Vexa.Game.Core;

/// <summary>How folders of save files change as a whole: copied, replaced and deleted in one instant each, whatever a crash leaves behind.</summary>
internal static class SaveFolders
{
    private const string SafetyCopySuffix = "_bck";
    private const string CopyExtension = ".copy";
    private const string ReplacedExtension = ".replaced";
    private const string DeletedExtension = SaveFiles.DeletedExtension;

    /// <summary>The folder that holds the safety copy of another.</summary>
    public static string GetCopyFolder(string folder) => Path.TrimEndingDirectorySeparator(folder) + SafetyCopySuffix;

    /// <summary>The folder that a folder is the safety copy of, or itself.</summary>
    public static string GetCopiedFolder(string folder) => folder.EndsWith(SafetyCopySuffix, StringComparison.Ordinal) ? folder[..^SafetyCopySuffix.Length] : folder;

    /// <summary>The keys' files that a folder has, or has lost: earlier versions of those are left.</summary>
    public static List<string> ListKeyFiles(string folderPath) =>
    [
        .. ListFiles(folderPath, SaveFiles.KeyExtension)
            .Union(ListFiles(folderPath, SaveFiles.KeyExtension + SaveFiles.PreviousExtension).Select(previous => previous[..^SaveFiles.PreviousExtension.Length]))
            .Union(ListFiles(GetCopyFolder(folderPath), SaveFiles.KeyExtension).Select(copy => Path.Combine(folderPath, Path.GetFileName(copy)))),
    ];

    /// <summary>
    /// Makes a folder inside the data folder where it is missing, but not when that one's drive has just gone: something else would stand in the
    /// place of all saves.
    /// </summary>
    public static void Make(string folderPath)
    {
        string folder = Path.TrimEndingDirectorySeparator(Path.GetFullPath(folderPath));
        if (Directory.Exists(folder))
        {
            return;
        }

        if (!Directory.Exists(Path.GetDirectoryName(folder)) || !GameWorld.Current.SaveClaim.IsFolderThere())
        {
            throw new DirectoryNotFoundException($"There is no folder for \"{folder}\".");
        }

        Directory.CreateDirectory(folder);
    }

    /// <summary>The copy takes the place of an earlier one when it is whole, and holds nothing that the folder no longer has.</summary>
    public static void Copy(string source, string destination, bool copySubDirs)
    {
        string copy = Path.TrimEndingDirectorySeparator(destination) + CopyExtension;
        // What a crash or a full disk has left of one.
        DeleteIfThere(copy);
        CopyFiles(source, copy, copySubDirs);
        Replace(copy, destination);
    }

    /// <summary>A safety copy keeps what the game has deleted since under another name: before it takes the folder's place, that comes back.</summary>
    public static void ReviveDeleted(string copyFolder)
    {
        foreach (string deleted in ListFiles(copyFolder, DeletedExtension))
        {
            File.Move(deleted, deleted[..^DeletedExtension.Length], overwrite: true);
        }
    }

    /// <summary>A copy that is seconds old may still be in the system's memory. Whatever takes the place of a career has to be on the disk.</summary>
    public static void Settle(string folderPath) => Array.ForEach(Directory.GetFiles(folderPath, "*", SearchOption.AllDirectories), SaveFiles.Settle);

    /// <summary>What the files of a folder held when it was copied.</summary>
    public static Dictionary<string, byte[]> ReadCopy(string folderPath)
    {
        string copyFolder = GetCopyFolder(folderPath);
        return ListFiles(copyFolder, SaveFiles.KeyExtension).Concat(ListFiles(copyFolder, SaveFiles.KeyExtension + DeletedExtension)).ToDictionary(
            file => Path.Combine(folderPath, Path.GetFileName(file).Replace(DeletedExtension, "", StringComparison.Ordinal)),
            File.ReadAllBytes);
    }

    /// <summary>Moves a folder into the place of another, which is gone afterwards if it was there at all.</summary>
    public static void Replace(string source, string destination)
    {
        if (!Directory.Exists(destination))
        {
            Move(source, destination);
            return;
        }

        string replaced = Path.TrimEndingDirectorySeparator(destination) + ReplacedExtension;
        Move(destination, replaced);
        Move(source, destination);
        DeleteWhole(replaced);
    }

    /// <summary>The same, but the other folder stays under another name.</summary>
    public static void Replace(string source, string destination, string aside)
    {
        if (Directory.Exists(destination))
        {
            Move(destination, aside);
        }

        Move(source, destination);
    }

    /// <summary>Where a crash kept the new folder from taking its place, the old one comes back.</summary>
    public static void FinishReplacements(string basePath)
    {
        foreach (string replaced in Directory.GetDirectories(basePath, "*" + ReplacedExtension))
        {
            string original = replaced[..^ReplacedExtension.Length];
            if (Directory.Exists(original))
            {
                DeleteWhole(replaced);
            }
            else
            {
                Move(replaced, original);
            }
        }
    }

    /// <summary>Deletes contents that were written but never decided upon.</summary>
    public static void DeleteStages(string basePath)
    {
        foreach (string staged in Directory.GetFiles(basePath, "*" + SaveFiles.StagedExtension, SearchOption.AllDirectories))
        {
            File.Delete(staged);
        }
    }

    /// <summary>The folder is gone in one instant, even where a crash leaves some of its files.</summary>
    public static void Delete(string folderPath)
    {
        string deleted = Path.TrimEndingDirectorySeparator(folderPath) + DeletedExtension;
        if (Directory.Exists(folderPath))
        {
            DeleteIfThere(deleted);
            Move(folderPath, deleted);
            DeleteWhole(deleted);
        }
    }

    public static void FinishDeletions(string basePath)
    {
        foreach (string deleted in Directory.GetDirectories(basePath, "*" + DeletedExtension))
        {
            DeleteWhole(deleted);
        }
    }

    private static IEnumerable<string> ListFiles(string folderPath, string extension) =>
        Directory.Exists(folderPath) ? Directory.GetFiles(folderPath, "*" + extension) : [];

    private static void Move(string source, string destination) => HeldFiles.Outwait(() => Directory.Move(source, destination));

    private static void DeleteWhole(string folderPath) => HeldFiles.Outwait(() => Directory.Delete(folderPath, recursive: true));

    private static void DeleteIfThere(string folderPath)
    {
        if (Directory.Exists(folderPath))
        {
            DeleteWhole(folderPath);
        }
    }

    private static bool IsWorthCopying(string path) =>
        !path.Contains(SaveFiles.DamagedExtension, StringComparison.Ordinal) && (!path.EndsWith(SaveFiles.PreviousExtension, StringComparison.Ordinal) || SaveFiles.IsSound(path));

    private static void CopyFiles(string source, string destination, bool copySubDirs)
    {
        Make(destination);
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
}
