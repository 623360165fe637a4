namespace Vexa.Game.Core;

internal sealed partial class SaveStore
{
    /// <summary>Decided changes that are not carried out yet; nothing else touches a file before they are.</summary>
    private SaveJournal? openJournal;
    private Transaction? transaction;

    /// <summary>What a transaction has handed over and is on its way to the disk.</summary>
    private Dictionary<string, byte[]?> committing = [];

    /// <summary>Writes everything that waits, then holds back what concerns the folder, and these files beside it, until the transaction ends.</summary>
    public ISaveTransaction BeginTransaction(string folderPath, IEnumerable<string> filePaths)
    {
        Flush();
        lock (gate)
        {
            if (transaction is not null)
            {
                throw new InvalidOperationException("The career is already being changed as a whole.");
            }

            return transaction = new Transaction(this, folderPath, [.. filePaths]);
        }
    }

    /// <summary>From here on the changes hold. Those decided before have to be finished.</summary>
    private void Decide(string folderPath, IReadOnlyDictionary<string, byte[]?> changes)
    {
        SaveJournal journal = new(folderPath, changes);
        journal.Write();
        openJournal = journal;
    }

    private void FinishJournal()
    {
        if (openJournal is not null)
        {
            try
            {
                openJournal.Finish();
            }
            finally
            {
                // Where there was nothing left to change, there may have been nothing at all.
                ExpectFolder(basePath);
            }

            openJournal = null;
        }
    }

    private void Commit(Transaction committed)
    {
        lock (disk)
        {
            ReachFolder(committed.FolderPath);
            HandOver(committed);
            try
            {
                FinishJournal();
                Decide(committed.FolderPath, committing);
            }
            catch (Exception exception) when (IsFileFailure(exception))
            {
                ExpectFolder(committed.FolderPath);
                DropStages();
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

    private void DropStages()
    {
        // An open journal still needs its own.
        if (openJournal is null)
        {
            SaveFolders.DeleteStages(basePath);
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
            FinishJournal();
        }
        catch (SavesGoneException)
        {
            // That is told by now, and nobody has to look for a full disk.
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

    private sealed class Transaction(SaveStore store, string folderPath, HashSet<string> filePaths) : ISaveTransaction
    {
        public string FolderPath => folderPath;

        public Dictionary<string, byte[]?> Changes { get; } = [];

        public bool Holds(string path) => IsInside(path, folderPath) || filePaths.Contains(path);

        public void Commit() => store.Commit(this);

        public void Dispose() => store.Drop(this);
    }
}
