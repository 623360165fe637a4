namespace Vexa.Game.Core;

/// <summary>Folders as a whole: their safety copies, their return from them, their end.</summary>
internal sealed partial class SaveStore
{
    public string[] ListFolders() => UseDisk(basePath, "read", () => Directory.GetDirectories(basePath), isFile: true);

    /// <summary>Waits for no writer: pictures are asked for while the window draws.</summary>
    public void OpenFolder(string folderPath)
    {
        try
        {
            SaveFolders.Make(folderPath);
        }
        catch (Exception exception) when (exception is DirectoryNotFoundException or SaveFileException)
        {
            // The saves have gone, and whoever looks for something finds nothing.
        }
    }

    public void DeleteFolder(string folderPath) => UseDisk(folderPath, "deleted", () =>
    {
        ForgetWaiting(folderPath);
        SaveFolders.Delete(folderPath);
        return true;
    });

    /// <summary>
    /// Replaces what is damaged or lost in a folder. When one of the vital files can only come from the safety copy, everything does:
    /// the other files tell of a later time.
    /// </summary>
    public void MendFolder(string folderPath, params IEnumerable<string> vitalPaths)
    {
        Flush();
        UseDisk(folderPath, "read", () =>
        {
            List<string> lost = [.. vitalPaths.Where(MustReturnToCopy)];
            if (lost.Count > 0)
            {
                lost.Where(File.Exists).ToList().ForEach(SaveFiles.SetAside);
                ReturnToCopy(folderPath);
            }

            SaveFolders.ListKeyFiles(folderPath).ForEach(reader.Mend);
            return true;
        });
    }

    /// <summary>Mends the folder, so that nothing damaged gets into its copy. False when there is no such folder.</summary>
    public bool CopyFolder(string source, string destination, bool copySubDirs)
    {
        MendFolder(source);
        return UseDisk(destination, "written", () =>
        {
            bool exists = Directory.Exists(source);
            if (exists)
            {
                SaveFolders.Copy(source, destination, copySubDirs);
            }

            return exists;
        });
    }

    /// <summary>
    /// Moves a backup into the place of a folder, which may be lost. What was there is put aside whole, with its latest changes. False, and
    /// nothing happens, when there is no backup.
    /// </summary>
    public bool RestoreFolder(string backup, string destination, string aside)
    {
        Flush(path => IsInside(path, destination));
        return UseDisk(destination, "replaced", () =>
        {
            if (!Directory.Exists(backup))
            {
                return false;
            }

            ForgetWaiting(destination);
            SaveFolders.ReviveDeleted(backup);
            SaveFolders.Settle(backup);
            SaveFolders.Replace(backup, destination, aside);
            return true;
        });
    }

    /// <summary>What the files of the chosen keys hold once everything is written.</summary>
    public Dictionary<string, byte[]> ReadFolder(string folderPath, Func<string, bool> isWanted)
    {
        Flush();
        return UseDisk(folderPath, "read", () => Directory.GetFiles(folderPath, "*" + SaveFiles.KeyExtension)
            .Where(path => isWanted(SaveFiles.GetKey(path)))
            .ToDictionary(SaveFiles.GetKey, File.ReadAllBytes));
    }

    private static bool MustReturnToCopy(string path) =>
        !SaveFiles.IsSound(path) && !SaveFiles.IsSound(SaveFiles.GetPreviousPath(path)) && SaveFiles.IsSound(SaveFiles.GetCopyPath(path));

    private void ReturnToCopy(string folderPath)
    {
        Dictionary<string, byte[]?> changes = SaveFolders.ListKeyFiles(folderPath).ToDictionary(path => path, path => (byte[]?)null);
        foreach ((string path, byte[] content) in SaveFolders.ReadCopy(folderPath))
        {
            changes[path] = content;
        }

        Decide(folderPath, changes);
        // It is decided, and if the game ends now the next start carries it out.
        problems.Report(new SaveProblem(SaveProblem.ProblemKind.CopyUsed, folderPath,
            $"The career in \"{folderPath}\" was damaged. Its safety copy has taken its place."));
        FinishJournal();
    }
}
