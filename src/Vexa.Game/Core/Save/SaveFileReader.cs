namespace Vexa.Game.Core;

/// <summary>
/// Reads the object of a key's file. For a damaged or lost one the version before it takes its place, or else the one in the folder's
/// safety copy. A file is lost when the game has not deleted it itself, which would have taken those versions away.
/// </summary>
internal sealed class SaveFileReader(SaveProblems problems)
{
    /// <summary>A sound file that holds something else than a <typeparamref name="T"/> counts as damaged.</summary>
    public T? Load<T>(string path)
    {
        T? value = default;
        bool isFound = TryRead(path, out value) || TakeEarlierVersion(path, version => TryRead(version, out value));
        return isFound ? value : default;
    }

    /// <summary>Sees to it that the file can be read, or is gone. An older one gets its checksum.</summary>
    public void Mend(string path)
    {
        if (!SaveFiles.IsSound(path))
        {
            TakeEarlierVersion(path, SaveFiles.IsSound);
        }
        else if (!SaveFiles.HasChecksum(path))
        {
            string temporary = SaveFiles.GetTemporaryPath(path);
            SaveFiles.WriteThrough(temporary, SaveContent.AddChecksum(SaveFiles.GetKey(path), File.ReadAllBytes(path)));
            SaveFiles.Move(temporary, path);
        }
    }

    private bool TakeEarlierVersion(string path, Func<string, bool> isUsable)
    {
        bool isMissing = !File.Exists(path);
        string temporary = SaveFiles.GetTemporaryPath(path);
        if (isMissing && isUsable(temporary))
        {
            // Where replacing a file takes two steps, a crash between them leaves the finished new version under its temporary name.
            SaveFiles.Move(temporary, path);
            return true;
        }

        if (!isMissing)
        {
            SaveFiles.SetAside(path);
        }

        foreach (string version in (string[])[SaveFiles.GetPreviousPath(path), SaveFiles.GetCopyPath(path)])
        {
            // What has no checksum was left by a game that didn't take it away when it deleted the file.
            if ((!isMissing || SaveFiles.HasChecksum(version)) && isUsable(version))
            {
                File.Copy(version, temporary, overwrite: true);
                SaveFiles.Move(temporary, path);
                // The version that it comes from is soon replaced.
                SaveFiles.Settle(path);
                problems.Report(new SaveProblem(SaveProblem.ProblemKind.PreviousVersionUsed, path,
                    $"The file \"{path}\" was damaged or missing. An earlier version has taken its place; a damaged file is kept beside it."));
                return true;
            }
        }

        if (!isMissing)
        {
            File.Delete(path);
            problems.Report(new SaveProblem(SaveProblem.ProblemKind.Lost, path,
                $"The file \"{path}\" is damaged, and no earlier version of it is left. The damaged file is kept beside it."));
        }

        return false;
    }

    private static bool TryRead<T>(string path, out T? value)
    {
        value = default;
        if (SaveFiles.IsMissing(path))
        {
            return false;
        }

        try
        {
            value = SaveContent.Decode(SaveFiles.GetKey(path), File.ReadAllBytes(path)) is T found ? found : throw new InvalidDataException($"It holds no {typeof(T)}.");
            return true;
        }
        catch (InvalidDataException exception)
        {
            PlatformLog.Error($"The save file \"{path}\" is damaged. {exception}");
            return false;
        }
    }
}
