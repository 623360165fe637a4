using System.Diagnostics.CodeAnalysis;
using System.Text;

namespace Vexa.Game.Core;

/// <summary>
/// The save files of one world. Contents wait in one queue, in which the latest state of a file wins, and are written by one
/// thread at a time; whoever reads is answered from the queue first. A transaction holds back what belongs to its folder.
/// </summary>
internal sealed partial class SaveStore
{
    private const string UntoldProblems = "untold.json";

    private readonly string basePath = SaveManager.BaseSavePath;
    private readonly SaveProblems problems;
    private readonly SaveFileReader reader;

    /// <summary>Held by whoever touches files. Taken before <see cref="gate"/> where both are needed.</summary>
    private readonly Lock disk = new();

    private readonly Lock gate = new();
    private readonly OrderedDictionary<string, byte[]?> waiting = [];
    private readonly HashSet<string> reportedFailures = [];

    private readonly SaveClaim claim = GameWorld.Current.SaveClaim;

    private bool isWriterDue;

    /// <summary>Until then, the folder may be missing or another game's.</summary>
    private readonly bool isOpen;

    /// <summary>How often the data folder had come back when its interrupted work was last finished.</summary>
    private int knownReturns;

    public SaveStore()
    {
        if (GameWorld.Current.SaveRoot.Length == 0)
        {
            throw new InvalidOperationException("This world has no folder for save files.");
        }

        problems = GameWorld.Current.Single<SaveProblems>();
        reader = new SaveFileReader(problems);
        knownReturns = claim.Returns;
        UseDisk(basePath, "used", () =>
        {
            Directory.CreateDirectory(basePath);
            if (!GameWorld.Current.KeepsSavesToItself)
            {
                return FinishInterruptedWork();
            }

            claim.Take(basePath);
            try
            {
                return FinishInterruptedWork();
            }
            catch
            {
                claim.Release();
                throw;
            }
        });
        isOpen = true;
    }

    /// <exception cref="SavesGoneException">The data folder has disappeared since the store was made.</exception>
    public void ExpectFolder() => ExpectFolder(basePath);

    /// <summary>Queues a file's new content, or its deletion when there is none.</summary>
    public void Put(string path, byte[]? content)
    {
        lock (gate)
        {
            if (transaction is not null && transaction.Holds(path))
            {
                transaction.Changes[path] = content;
                return;
            }

            waiting[path] = content;
            if (isWriterDue)
            {
                return;
            }

            isWriterDue = true;
            AppDomain.CurrentDomain.ProcessExit += WriteAtExit;
        }

        Task.Run(WriteWaiting);
    }

    /// <summary>Writes a file's new content before it returns. When that fails, nothing waits for a better moment: it was never saved.</summary>
    /// <exception cref="SaveFileException">The file is as it was.</exception>
    public void Write(string path, byte[] content) => UseDisk(path, "written", () =>
    {
        WriteTwiceIfNeeded(path, content);
        lock (gate)
        {
            // It was older than this.
            return waiting.Remove(path);
        }
    }, isFile: true);

    /// <summary>Whether the file holds exactly this, or will once everything is written.</summary>
    public bool Holds(string path, byte[] content)
    {
        if (TryGetUnwritten(path, out byte[]? unwritten))
        {
            return unwritten is not null && content.AsSpan().SequenceEqual(unwritten);
        }

        try
        {
            return UseDisk(path, "read", () => SaveFiles.Holds(path, content), isFile: true);
        }
        catch (SaveFileException)
        {
            // Whoever can't look writes.
            return false;
        }
    }

    /// <summary>The object that a key's file holds, or will hold once everything is written; nothing when there is none.</summary>
    public T? Load<T>(string path)
    {
        if (TryGetUnwritten(path, out byte[]? unwritten))
        {
            return unwritten is null ? default : (T)SaveContent.Decode(SaveFiles.GetKey(path), unwritten);
        }

        return UseDisk(path, "read", () => reader.Load<T>(path), isFile: true);
    }

    public string LoadText(string path)
    {
        if (!TryGetUnwritten(path, out byte[]? unwritten))
        {
            return UseDisk(path, "read", () => File.ReadAllText(path), isFile: true);
        }

        return unwritten is null ? throw new FileNotFoundException($"There is no file \"{path}\".", path) : Encoding.UTF8.GetString(unwritten);
    }

    /// <summary>Returns when everything queued so far is on the disk.</summary>
    /// <exception cref="SaveFileException">A file can't be written; its content stays in the queue.</exception>
    public void Flush() => Flush(path => true);

    public void Flush(string path) => Flush(failed => failed == path);

    /// <summary>Writes what waits, in order. What fails is reported, stays in the queue and comes back with the next attempt; the answer is false then.</summary>
    public bool WriteWaiting() => TryWriteWaiting().Count == 0;

    /// <summary>Deletes the first files of a folder, written or not, whose names contain a text.</summary>
    public void DeleteMatching(string folderPath, string text, int most)
    {
        // The writer may be at work: its temporary files are gone in a moment and count for nothing.
        IEnumerable<string> stored = UseDisk(folderPath, "read", () => Directory.Exists(folderPath) ? Directory.GetFiles(folderPath) : [], isFile: true)
            .Where(path => !path.EndsWith(SaveFiles.TemporaryExtension, StringComparison.Ordinal));
        IEnumerable<string> paths = stored.Union(ListUnwritten(folderPath))
            .Where(path => Path.GetFileName(path).Contains(text, StringComparison.Ordinal))
            .Where(path => !TryGetUnwritten(path, out byte[]? unwritten) || unwritten is not null);
        foreach (string path in paths.Take(most).ToList())
        {
            Put(path, null);
        }
    }

    /// <summary>Finishes or drops what a crash has left, or a drive that went too soon after a write.</summary>
    private bool FinishInterruptedWork()
    {
        problems.KeepIn(Path.Combine(basePath, UntoldProblems));
        SaveFolders.FinishReplacements(basePath);
        SaveJournal.FinishLeft(basePath);
        SaveFolders.DeleteStages(basePath);
        SaveFolders.FinishDeletions(basePath);
        return true;
    }

    private void Flush(Func<string, bool> concerns)
    {
        if (TryWriteWaiting().Find(failure => concerns(failure.FilePath)) is { } failure)
        {
            throw failure;
        }
    }

    private List<SaveFileException> TryWriteWaiting()
    {
        List<SaveFileException> failures = [];
        while (true)
        {
            lock (disk)
            {
                if (!TryGetNext(failures, out string? path, out byte[]? content))
                {
                    return failures;
                }

                try
                {
                    WriteInTurn(path, content);
                    MarkWritten(path, content);
                }
                catch (SavesGoneException)
                {
                    failures.Add(new SavesGoneException(path));
                }
                catch (Exception exception) when (IsFileFailure(exception))
                {
                    failures.Add(new SaveFileException(path, "written", exception));
                    if (reportedFailures.Add(path))
                    {
                        ReportFailure(failures[^1]);
                    }
                }
            }
        }
    }

    private void WriteInTurn(string path, byte[]? content)
    {
        try
        {
            ReachFolder(path);
            FinishJournal();
            WriteTwiceIfNeeded(path, content);
        }
        finally
        {
            ExpectFolder(path);
        }
    }

    private bool TryGetNext(List<SaveFileException> failures, [NotNullWhen(true)] out string? path, out byte[]? content)
    {
        lock (gate)
        {
            (path, content) = waiting.FirstOrDefault(file => !failures.Exists(failure => failure.FilePath == file.Key));
            if (path is not null)
            {
                return true;
            }

            isWriterDue = false;
            AppDomain.CurrentDomain.ProcessExit -= WriteAtExit;
            return false;
        }
    }

    private void WriteAtExit(object? sender, EventArgs arguments) => WriteWaiting();

    private static void WriteTwiceIfNeeded(string path, byte[]? content)
    {
        try
        {
            WriteOrDelete(path, content);
        }
        catch (Exception exception) when (IsFileFailure(exception))
        {
            Logger.LogException(exception);
            WriteOrDelete(path, content);
        }
    }

    private static void WriteOrDelete(string path, byte[]? content)
    {
        if (content is null)
        {
            SaveFiles.Delete(path);
        }
        else
        {
            SaveFiles.Write(path, content);
        }
    }

    private void MarkWritten(string path, byte[]? content)
    {
        reportedFailures.Remove(path);
        lock (gate)
        {
            // A newer state may have come in the meantime.
            if (waiting.TryGetValue(path, out byte[]? latest) && latest == content)
            {
                waiting.Remove(path);
            }
        }
    }

    private void ReportFailure(SaveFileException failure)
    {
        PlatformLog.Error(failure.Message);
        problems.Report(new SaveProblem(SaveProblem.ProblemKind.NotWritten, failure.FilePath, failure.Message));
    }

    private bool TryGetUnwritten(string path, out byte[]? content)
    {
        lock (gate)
        {
            return transaction is not null && transaction.Changes.TryGetValue(path, out content)
                || waiting.TryGetValue(path, out content)
                || committing.TryGetValue(path, out content);
        }
    }

    private List<string> ListUnwritten(string folderPath)
    {
        lock (gate)
        {
            IEnumerable<string> held = transaction?.Changes.Keys ?? Enumerable.Empty<string>();
            return [.. held.Union(waiting.Keys).Union(committing.Keys).Where(path => IsInside(path, folderPath))];
        }
    }

    private void ForgetWaiting(string folderPath)
    {
        lock (gate)
        {
            foreach (string path in waiting.Keys.Where(path => IsInside(path, folderPath)).ToList())
            {
                waiting.Remove(path);
            }
        }
    }

    private static bool IsInside(string path, string folderPath) => path.StartsWith(folderPath, StringComparison.Ordinal);

    /// <param name="path">A folder, or a file alone.</param>
    /// <param name="action">What is done with it, for the news of a failure.</param>
    /// <param name="work">Does it.</param>
    /// <param name="isFile">Whatever is decided about other files can wait then, where another program holds one of them.</param>
    private T UseDisk<T>(string path, string action, Func<T> work, bool isFile = false)
    {
        lock (disk)
        {
            try
            {
                ReachFolder(path);
                if (!isFile || openJournal?.Concerns(path) == true)
                {
                    FinishJournal();
                }

                return work();
            }
            catch (Exception exception) when (IsFileFailure(exception) && exception is not (FileNotFoundException or SaveFileException))
            {
                throw new SaveFileException(path, action, exception);
            }
            finally
            {
                // What wasn't found may have gone with all the rest.
                ExpectFolder(path);
            }
        }
    }

    /// <summary>Whoever touches files begins here: older changes that lie about in a folder that has come back must not overtake his.</summary>
    private void ReachFolder(string path)
    {
        ExpectFolder(path);
        int returns = claim.Returns;
        if (returns != knownReturns || HasComeBackUnnoticed())
        {
            FinishInterruptedWork();
            knownReturns = returns;
        }
    }

    /// <summary>
    /// A drive that was gone for a moment only, in which nobody looked, may have forgotten what was carried out last. Where the folder isn't claimed,
    /// another game may be at work on its own journal.
    /// </summary>
    private bool HasComeBackUnnoticed() => isOpen && claim.IsHeld && openJournal is null && SaveJournal.IsLeft(basePath);

    /// <exception cref="SavesGoneException">The data folder has disappeared. What is missing there was never deleted, and nothing may take its place.</exception>
    private void ExpectFolder(string path)
    {
        if (!claim.IsFolderThere())
        {
            problems.Report(new SaveProblem(SaveProblem.ProblemKind.FolderGone, basePath, $"The folder \"{basePath}\" has disappeared."));
            throw new SavesGoneException(path);
        }
    }

    private static bool IsFileFailure(Exception exception) => exception is IOException or UnauthorizedAccessException;
}
