namespace Vexa.Game.Core;

/// <summary>
/// A file that a running game holds open in the data folder. It keeps other games out, and tells whether the folder is still there: on a
/// drive that has gone, every file looks as if it had never been saved.
/// </summary>
internal sealed class SaveClaim
{
    private const string FileName = "in-use";

    private readonly Lock gate = new();

    /// <summary>Nothing where there is no claim: in worlds that need none, and on a disk that can't hold a file for one program or can't be written.</summary>
    private volatile string? path;
    private volatile bool isHeld;

    private volatile int returns;

    /// <summary>The system lets go of it even after a crash.</summary>
    private FileStream? file;

    /// <summary>How often the folder was claimed anew. It may have come back as it was a moment before it went.</summary>
    public int Returns => returns;

    /// <summary>Whether other games are kept out.</summary>
    public bool IsHeld => isHeld;

    /// <exception cref="SavesInUseException">Another game was here first.</exception>
    public void Take(string folderPath)
    {
        lock (gate)
        {
            Hold(Path.Combine(folderPath, FileName));
        }
    }

    /// <summary>After a start that failed; the next one would take it for another game's.</summary>
    public void Release()
    {
        lock (gate)
        {
            file?.Dispose();
            (file, path, isHeld) = (null, null, false);
        }
    }

    /// <summary>Whether the claimed folder can be trusted. One that has come back is claimed anew, and so is one that has only lost this file.</summary>
    /// <exception cref="SavesInUseException">Another game has come in between.</exception>
    public bool IsFolderThere()
    {
        if (path is not { } claimed || (isHeld && File.Exists(claimed)))
        {
            return true;
        }

        lock (gate)
        {
            if (isHeld)
            {
                PlatformLog.Warning($"\"{claimed}\" has disappeared.");
                isHeld = false;
            }

            try
            {
                if (!Directory.EnumerateFileSystemEntries(Path.GetDirectoryName(claimed)!).Any())
                {
                    return false;
                }

                // First, so that nobody finds the folder there and misses that it was gone.
                returns++;
                Hold(claimed);
                return true;
            }
            catch (IOException exception) when (exception is not SavesInUseException)
            {
                // Some drives keep their place when they have gone, and refuse everything.
                return false;
            }
        }
    }

    private void Hold(string claimed)
    {
        file?.Dispose();
        (file, path) = (null, claimed);
        try
        {
            file = new FileStream(claimed, FileMode.OpenOrCreate, FileAccess.Read, FileShare.None);
            isHeld = true;
        }
        catch (IOException exception) when (File.Exists(claimed))
        {
            throw new SavesInUseException(Path.GetDirectoryName(claimed)!, exception);
        }
        catch (Exception exception) when (exception is IOException and not DirectoryNotFoundException or UnauthorizedAccessException)
        {
            path = null;
        }
    }
}
