using System.Text;

namespace Vexa.Game.Core;

/// <summary>
/// Changes many files of a folder, and some beside it, as a whole. The new contents are staged beside the old ones; then a journal, which names them,
/// appears in one instant, and from there on the changes hold: whoever finds a journal carries them out.
/// </summary>
/// <param name="folderPath">The folder.</param>
/// <param name="changes">Each file's new content; nothing for one that is deleted.</param>
internal sealed class SaveJournal(string folderPath, IReadOnlyDictionary<string, byte[]?> changes)
{
    private const string Extension = ".journal";
    private const char WriteMark = '+';
    private const char DeletionMark = '-';

    private readonly string journal = Path.TrimEndingDirectorySeparator(folderPath) + Extension;

    /// <summary>Whether changes were decided that nobody has carried out.</summary>
    public static bool IsLeft(string basePath) => Directory.Exists(basePath) && Directory.EnumerateFiles(basePath, "*" + Extension).Any();

    /// <summary>Carries out the journals that a crash has left.</summary>
    public static void FinishLeft(string basePath) => Array.ForEach(Directory.GetFiles(basePath, "*" + Extension), CarryOut);

    /// <summary>Decides the changes, which still have to be finished.</summary>
    public void Write()
    {
        SaveFolders.Make(folderPath);
        foreach ((string path, byte[]? content) in changes)
        {
            if (content is not null)
            {
                SaveFolders.Make(Path.GetDirectoryName(path)!);
                SaveFiles.WriteThrough(path + SaveFiles.StagedExtension, content);
            }
        }

        IEnumerable<string> lines = changes.Select(change => (change.Value is null ? DeletionMark : WriteMark) + Path.GetRelativePath(folderPath, change.Key));
        SaveFiles.WriteThrough(SaveFiles.GetTemporaryPath(journal), Encoding.UTF8.GetBytes(string.Join('\n', lines)));
        SaveFiles.Move(SaveFiles.GetTemporaryPath(journal), journal);
        SaveFiles.Settle(journal);
    }

    /// <summary>Whether it changes that file.</summary>
    public bool Concerns(string path) => changes.ContainsKey(path);

    /// <summary>
    /// Carries out the changes. A drive that has gone in the meantime may have come back without the journal, and nobody knows whether before
    /// or after they were made: they are decided anew.
    /// </summary>
    public void Finish()
    {
        if (!File.Exists(journal))
        {
            Write();
        }

        CarryOut(journal);
    }

    /// <summary>What was already done is left as it is.</summary>
    private static void CarryOut(string journal)
    {
        string folder = Path.GetFullPath(journal[..^Extension.Length]);
        string saves = Path.GetDirectoryName(folder) + Path.DirectorySeparatorChar;
        foreach (string line in File.ReadAllLines(journal))
        {
            // What a damaged disk has made of a name would keep every start from the saves.
            string path = line.Length > 1 && !line.Contains('\0') ? Path.GetFullPath(line[1..], folder) : "";
            if (!path.StartsWith(saves, StringComparison.Ordinal))
            {
                PlatformLog.Error($"The journal names \"{path}\", which is no save file.");
                continue;
            }

            if (line[0] == DeletionMark)
            {
                SaveFiles.Delete(path);
            }
            else if (File.Exists(path + SaveFiles.StagedExtension))
            {
                SaveFiles.Replace(path + SaveFiles.StagedExtension, path);
            }
        }

        File.Delete(journal);
    }
}
