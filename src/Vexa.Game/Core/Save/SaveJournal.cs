using System.Text;

namespace Vexa.Game.Core;

/// <summary>
/// Changes many files of a folder, and some beside it, as a whole. The new contents are staged beside the old ones; then a journal, which names them,
/// appears in one instant, and from there on the changes hold: whoever finds a journal carries them out.
/// </summary>
internal static class SaveJournal
{
    private const string Extension = ".journal";
    private const char WriteMark = '+';
    private const char DeletionMark = '-';

    /// <summary>The journals that a crash has left.</summary>
    public static List<string> FindAll(string basePath) => [.. Directory.GetFiles(basePath, "*" + Extension)];

    /// <summary>Decides the changes and returns the journal, which still has to be finished.</summary>
    public static string Write(string folderPath, IReadOnlyDictionary<string, byte[]?> changes)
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

        string journal = Path.TrimEndingDirectorySeparator(folderPath) + Extension;
        IEnumerable<string> lines = changes.Select(change => (change.Value is null ? DeletionMark : WriteMark) + Path.GetRelativePath(folderPath, change.Key));
        SaveFiles.WriteThrough(SaveFiles.GetTemporaryPath(journal), Encoding.UTF8.GetBytes(string.Join('\n', lines)));
        SaveFiles.Move(SaveFiles.GetTemporaryPath(journal), journal);
        return journal;
    }

    /// <summary>Whether a journal changes that file.</summary>
    public static bool Concerns(string journal, string path)
    {
        string folder = Path.GetFullPath(journal[..^Extension.Length]);
        return File.ReadLines(journal).Any(line => Path.GetFullPath(line[1..], folder) == Path.GetFullPath(path));
    }

    /// <summary>Carries out what a journal says; what was already done is left as it is.</summary>
    public static void Finish(string journal)
    {
        string folder = Path.GetFullPath(journal[..^Extension.Length]);
        string saves = Path.GetDirectoryName(folder) + Path.DirectorySeparatorChar;
        foreach (string line in File.ReadAllLines(journal))
        {
            string path = Path.GetFullPath(line[1..], folder);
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
