using System.Text;

namespace Vexa.Game.Core;

/// <summary>
/// The file store of the current world: each object under its key in a folder, and plain text files.
/// Contents are taken at the call and written a moment later, in order; every reader sees them at once.
/// </summary>
public static class SaveManager
{
    public static string BaseSavePath => GameWorld.Current.SaveRoot + "/QHR20/";

    private static SaveStore Store => GameWorld.Current.Single<SaveStore>();

    /// <summary>Makes the store ready, which finishes or drops what a crash has interrupted.</summary>
    public static void Init() => Store.ExpectFolder();

    public static string DetermineSavePath(string folderName) => BaseSavePath + SaveFiles.CheckName(folderName) + "/";

    public static string DetermineSaveFileName(string key) => SaveFiles.CheckName(key) + SaveFiles.KeyExtension;

    public static void Save(object target, string key, string folderName) => Store.Put(GetPath(key, folderName), SaveContent.Encode(key, target));

    public static void SaveIfChanged(object target, string key, string folderName)
    {
        (string path, byte[] content) = (GetPath(key, folderName), SaveContent.Encode(key, target));
        if (!Store.Holds(path, content))
        {
            Store.Put(path, content);
        }
    }

    /// <summary>Returns when the object is on the disk.</summary>
    /// <exception cref="SaveFileException">It can't be written, and won't be later either.</exception>
    public static void SaveAtOnce(object target, string key, string folderName) => Store.Write(GetPath(key, folderName), SaveContent.Encode(key, target));

    public static object? Load(string key, string folderName) => Load<object>(key, folderName);

    public static T? Load<T>(string key, string folderName) => Store.Load<T>(GetPath(key, folderName));

    public static void Delete(string key, string folderName) => Store.Put(GetPath(key, folderName), null);

    /// <summary>Deletes the files of a folder; its subfolders stay.</summary>
    public static void DeleteAll(string folderName) => Store.DeleteMatching(DetermineSavePath(folderName), "", int.MaxValue);

    /// <summary>Deletes the first files of a folder whose names contain a text.</summary>
    public static void DeleteMatching(string folderName, string text, int most) => Store.DeleteMatching(DetermineSavePath(folderName), text, most);

    public static void DeleteFolder(string folderName) => Store.DeleteFolder(DetermineSavePath(folderName));

    /// <summary>What the files of a folder hold, by their keys.</summary>
    internal static Dictionary<string, byte[]> ReadFolder(string folderName, Func<string, bool> isWanted) =>
        Store.ReadFolder(DetermineSavePath(folderName), isWanted);

    /// <summary>The keys that have a file in a folder by now.</summary>
    public static IEnumerable<string> ListKeys(string folderName) =>
        Directory.GetFiles(DetermineSavePath(folderName), "*" + SaveFiles.KeyExtension).Select(SaveFiles.GetKey);

    public static IEnumerable<string> ListFolders() =>
        Store.ListFolders().Select(folder => Path.GetFileName(folder)).Where(SaveFiles.IsName);

    /// <summary>The path of a folder for other files than those of keys. It is made where it is missing, unless the data folder itself has gone.</summary>
    public static string OpenFolder(string folderName)
    {
        string path = DetermineSavePath(folderName);
        Store.OpenFolder(path);
        return path;
    }

    public static DateTimeOffset GetWriteTime(string key, string folderName) => File.GetLastWriteTimeUtc(GetPath(key, folderName));

    /// <summary>Replaces what is damaged or lost in a folder by earlier versions; without one of the vital keys, by its whole safety copy.</summary>
    public static void MendFolder(string folderName, params IEnumerable<string> vitalKeys) =>
        Store.MendFolder(DetermineSavePath(folderName), vitalKeys.Select(key => GetPath(key, folderName)));

    public static void CopyFolder(string sourceFolderName, string destinationFolderName, bool copySubDirs)
    {
        string source = DetermineSavePath(sourceFolderName);
        if (!Store.CopyFolder(source, DetermineSavePath(destinationFolderName), copySubDirs))
        {
            PlatformLog.Info("Dir for copy doesn't exist: " + source);
        }
    }

    /// <param name="backupFolderName">What takes the folder's place.</param>
    /// <param name="destinationFolderName">The folder.</param>
    /// <param name="asideFolderName">What the folder is called from then on.</param>
    public static void RestoreFolder(string backupFolderName, string destinationFolderName, string asideFolderName)
    {
        string backup = DetermineSavePath(backupFolderName);
        string destination = DetermineSavePath(destinationFolderName);
        PlatformLog.Warning($"Restoring backup {backup} to {destination}");
        if (!Store.RestoreFolder(backup, destination, DetermineSavePath(asideFolderName)))
        {
            PlatformLog.Error($"Either backup source {backup} or destination {destination} folder does not exist");
        }
    }

    /// <summary>Writes a text file and returns when it is on the disk.</summary>
    public static void SaveJson(string text, string fileName, string folderName)
    {
        string path = DetermineSavePath(folderName) + SaveFiles.CheckName(fileName);
        Store.Put(path, Encoding.UTF8.GetBytes(text));
        Store.Flush(path);
    }

    public static void DeleteJson(string fileName, string folderName) => Store.Put(DetermineSavePath(folderName) + SaveFiles.CheckName(fileName), null);

    /// <summary>The text of a file; a missing one is an error.</summary>
    public static string LoadJson(string fileName, string folderName)
    {
        return Store.LoadText(OpenFolder(folderName) + SaveFiles.CheckName(fileName));
    }

    /// <summary>Returns when everything saved so far is on the disk.</summary>
    /// <exception cref="SaveFileException">A file can't be written. Its content waits, and is tried again with every later write.</exception>
    public static void Flush() => Store.Flush();

    /// <summary>The same without failing: what can't be written is reported to <see cref="SaveProblems"/>, and the answer is false.</summary>
    public static bool WriteWaiting()
    {
        bool isWritten = Store.WriteWaiting();
        foreach (GameWorld inner in GameWorld.Current.Inner)
        {
            using IDisposable entered = inner.Enter();
            try
            {
                isWritten &= WriteWaiting();
            }
            catch (SaveFileException exception)
            {
                // It was never opened, so nothing waits there.
                Logger.LogException(exception);
            }
        }

        return isWritten;
    }

    internal static void Flush(string key, string folderName) => Store.Flush(GetPath(key, folderName));

    /// <param name="folderName">All of it belongs to the transaction.</param>
    /// <param name="otherFolderName">Of this one, only some keys do.</param>
    /// <param name="otherKeys">Those keys.</param>
    internal static ISaveTransaction BeginTransaction(string folderName, string otherFolderName, IEnumerable<string> otherKeys) =>
        Store.BeginTransaction(DetermineSavePath(folderName), otherKeys.Select(key => GetPath(key, otherFolderName)));

    private static string GetPath(string key, string folderName) => DetermineSavePath(folderName) + DetermineSaveFileName(key);
}
