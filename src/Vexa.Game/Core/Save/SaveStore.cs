using System.Diagnostics.CodeAnalysis;
using System.Text;

namespace Vexa.Game.Core;

/// <summary>
/// The save files of one world. Contents wait in one queue, in which the latest state of a file wins, and are written by one
/// thread at a time; whoever reads is answered from the queue first. A transaction holds back what belongs to its folder.
/// </summary>
internal sealed class SaveStore
{
    private const string ReplacedExtension = ".replaced";

    private readonly string basePath = SaveManager.baseSavePath;
    private readonly SaveProblems problems = GameWorld.Current.Single<SaveProblems>();

    /// <summary>Held by whoever touches files. Taken before <see cref="gate"/> where both are needed.</summary>
    private readonly Lock disk = new();

    private readonly Lock gate = new();
    private readonly OrderedDictionary<string, byte[]?> waiting = [];
    private readonly HashSet<string> reportedFailures = [];
    private readonly Queue<string> openJournals = new();
    private bool isWriterDue;
    private Transaction? transaction;

    /// <summary>What a transaction has handed over and is on its way to the disk.</summary>
    private Dictionary<string, byte[]?> committing = [];

    public SaveStore()
    {
        if (GameWorld.Current.SaveRoot.Length == 0)
        {
            throw new InvalidOperationException("This world has no folder for save files.");
        }

        UseDisk(basePath, "used", () =>
        {
            Directory.CreateDirectory(basePath);
            FinishRestores();
            SaveJournal.FindAll(basePath).ForEach(openJournals.Enqueue);
            FinishJournals();
            DeleteUnusedStages();
            return true;
        });
    }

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

    /// <summary>The object that a key's file holds, or will hold once everything is written; nothing when there is none.</summary>
    public object? Load(string path)
    {
        if (TryGetUnwritten(path, out byte[]? unwritten))
        {
            return unwritten is null ? null : NrbfReader.Decode(unwritten);
        }

        return UseDisk(path, "read", () => File.Exists(path) ? LoadFile(path) : LoadInterruptedWrite(path));
    }

    public string LoadText(string path)
    {
        if (!TryGetUnwritten(path, out byte[]? unwritten))
        {
            return UseDisk(path, "read", () => File.ReadAllText(path));
        }

        return unwritten is null ? throw new FileNotFoundException($"There is no file \"{path}\".", path) : Encoding.UTF8.GetString(unwritten);
    }

    /// <summary>Returns when everything queued so far is on the disk.</summary>
    /// <exception cref="SaveFileException">A file can't be written; its content stays in the queue.</exception>
    public void Flush() => Flush(path => true);

    public void Flush(string path) => Flush(failed => failed == path);

    /// <summary>Writes what waits, in order. What fails is reported, stays in the queue and comes back with the next attempt.</summary>
    public void WriteWaiting() => TryWriteWaiting();

    /// <summary>Deletes the first files of a folder, written or not, whose names contain a text.</summary>
    public void DeleteMatching(string folderPath, string text, int most)
    {
        IEnumerable<string> stored = Directory.Exists(folderPath) ? Directory.GetFiles(folderPath) : [];
        IEnumerable<string> paths = stored.Union(ListUnwritten(folderPath))
            .Where(path => Path.GetFileName(path).Contains(text, StringComparison.Ordinal))
            .Where(path => !TryGetUnwritten(path, out byte[]? unwritten) || unwritten is not null);
        foreach (string path in paths.Take(most).ToList())
        {
            Put(path, null);
        }
    }

    public void DeleteFolder(string folderPath) => UseDisk(folderPath, "deleted", () =>
    {
        ForgetWaiting(folderPath);
        if (Directory.Exists(folderPath))
        {
            Directory.Delete(folderPath, recursive: true);
        }

        return true;
    });

    /// <summary>False when there is no such folder.</summary>
    public bool CopyFolder(string source, string destination, bool copySubDirs)
    {
        Flush();
        return UseDisk(destination, "written", () =>
        {
            bool exists = Directory.Exists(source);
            if (exists)
            {
                SaveFiles.CopyFolder(source, destination, copySubDirs);
            }

            return exists;
        });
    }

    /// <summary>Moves a backup into the place of a folder. False, and nothing happens, when one of them is missing.</summary>
    public bool RestoreFolder(string backup, string destination)
    {
        WriteWaiting();
        return UseDisk(destination, "replaced", () =>
        {
            if (!Directory.Exists(backup) || !Directory.Exists(destination))
            {
                return false;
            }

            ForgetWaiting(destination);
            string replaced = Path.TrimEndingDirectorySeparator(destination) + ReplacedExtension;
            Directory.Move(destination, replaced);
            Directory.Move(backup, destination);
            Directory.Delete(replaced, recursive: true);
            return true;
        });
    }

    /// <summary>Writes everything that waits, then holds back what concerns the folder until the transaction ends.</summary>
    public ISaveTransaction BeginTransaction(string folderPath)
    {
        Flush();
        lock (gate)
        {
            if (transaction is not null)
            {
                throw new InvalidOperationException("The career is already being changed as a whole.");
            }

            return transaction = new Transaction(this, folderPath);
        }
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
                    FinishJournals();
                    WriteTwiceIfNeeded(path, content);
                    MarkWritten(path, content);
                }
                catch (Exception exception) when (IsFileFailure(exception))
                {
                    failures.Add(new SaveFileException(path, "written", exception));
                    ReportFailure(failures[^1]);
                }
            }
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
            Write(path, content);
        }
        catch (Exception exception) when (IsFileFailure(exception))
        {
            Logger.LogException(exception);
            Write(path, content);
        }
    }

    private static void Write(string path, byte[]? content)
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
        lock (gate)
        {
            reportedFailures.Remove(path);
            // A newer state may have come in the meantime.
            if (waiting.TryGetValue(path, out byte[]? latest) && latest == content)
            {
                waiting.Remove(path);
            }
        }
    }

    private void ReportFailure(SaveFileException failure)
    {
        lock (gate)
        {
            if (!reportedFailures.Add(failure.FilePath))
            {
                return;
            }
        }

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

    private T UseDisk<T>(string path, string action, Func<T> work)
    {
        lock (disk)
        {
            try
            {
                FinishJournals();
                return work();
            }
            catch (Exception exception) when (IsFileFailure(exception) && exception is not (FileNotFoundException or SaveFileException))
            {
                throw new SaveFileException(path, action, exception);
            }
        }
    }

    private static bool IsFileFailure(Exception exception) => exception is IOException or UnauthorizedAccessException;

    private object? LoadFile(string path)
    {
        byte[] stored = File.ReadAllBytes(path);
        try
        {
            return NrbfReader.Decode(stored);
        }
        catch (InvalidDataException exception)
        {
            PlatformLog.Error($"The save file \"{path}\" is damaged. {exception}");
            return LoadPreviousVersion(path);
        }
    }

    private object? LoadPreviousVersion(string path)
    {
        object? previous = TryDecodeFile(SaveFiles.GetPreviousPath(path));
        SaveFiles.SetAside(path);
        if (previous is null)
        {
            File.Delete(path);
            problems.Report(new SaveProblem(SaveProblem.ProblemKind.Lost, path,
                $"The file \"{path}\" is damaged, and no earlier version of it is left. The damaged file is kept beside it."));
            return null;
        }

        File.Copy(SaveFiles.GetPreviousPath(path), SaveFiles.GetTemporaryPath(path), overwrite: true);
        File.Move(SaveFiles.GetTemporaryPath(path), path, overwrite: true);
        problems.Report(new SaveProblem(SaveProblem.ProblemKind.PreviousVersionUsed, path,
            $"The file \"{path}\" was damaged. The version before it has taken its place; the damaged file is kept beside it."));
        return previous;
    }

    /// <summary>Where replacing a file takes two steps, a crash between them leaves the finished new version under its temporary name.</summary>
    private static object? LoadInterruptedWrite(string path)
    {
        string temporary = SaveFiles.GetTemporaryPath(path);
        object? finished = TryDecodeFile(temporary);
        if (finished is not null)
        {
            File.Move(temporary, path);
        }

        return finished;
    }

    private static object? TryDecodeFile(string path)
    {
        try
        {
            return File.Exists(path) ? NrbfReader.Decode(File.ReadAllBytes(path)) : null;
        }
        catch (InvalidDataException)
        {
            return null;
        }
    }

    private void FinishJournals()
    {
        while (openJournals.TryPeek(out string? journal))
        {
            SaveJournal.Finish(journal);
            openJournals.Dequeue();
        }
    }

    /// <summary>A restored backup that a crash kept from taking a folder's place leaves that folder under another name.</summary>
    private void FinishRestores()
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

    private void DeleteUnusedStages()
    {
        if (openJournals.Count > 0)
        {
            return;
        }

        foreach (string staged in Directory.GetFiles(basePath, "*" + SaveFiles.StagedExtension, SearchOption.AllDirectories))
        {
            File.Delete(staged);
        }
    }

    private void Commit(Transaction committed)
    {
        lock (disk)
        {
            HandOver(committed);
            try
            {
                FinishJournals();
                openJournals.Enqueue(SaveJournal.Write(committed.FolderPath, committing));
            }
            catch (Exception exception) when (IsFileFailure(exception))
            {
                DeleteUnusedStages();
                throw new SaveFileException(committed.FolderPath, "written", exception);
            }
            finally
            {
                // Readers wait for the disk from here on.
                lock (gate)
                {
                    committing = [];
                }
            }

            FinishDecidedChanges(committed.FolderPath);
        }
    }

    /// <summary>From now on, what is put belongs to the time after the transaction.</summary>
    private void HandOver(Transaction committed)
    {
        lock (gate)
        {
            if (transaction != committed)
            {
                throw new InvalidOperationException("The transaction has already ended.");
            }

            transaction = null;
            committing = committed.Changes;
            foreach (string path in committing.Keys)
            {
                waiting.Remove(path);
            }
        }
    }

    private void FinishDecidedChanges(string folderPath)
    {
        try
        {
            FinishJournals();
        }
        catch (Exception exception) when (IsFileFailure(exception))
        {
            // The journal holds; it is carried out before anything else touches a file.
            ReportFailure(new SaveFileException(folderPath, "written", exception));
        }
    }

    private void Drop(Transaction dropped)
    {
        lock (gate)
        {
            if (transaction == dropped)
            {
                transaction = null;
            }
        }
    }

    private sealed class Transaction(SaveStore store, string folderPath) : ISaveTransaction
    {
        public string FolderPath => folderPath;

        public Dictionary<string, byte[]?> Changes { get; } = [];

        public bool Holds(string path) => IsInside(path, folderPath);

        public void Commit() => store.Commit(this);

        public void Dispose() => store.Drop(this);
    }
}
