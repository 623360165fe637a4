namespace Vexa.Game.Core;

/// <summary>Reads the object of a key's file. A damaged file is never taken for a missing one: the version before it takes its place.</summary>
internal sealed class SaveFileReader(SaveProblems problems)
{
    public object? Load(string path)
    {
        if (!File.Exists(path))
        {
            return LoadInterruptedWrite(path);
        }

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
        object? previous = TryDecode(SaveFiles.GetPreviousPath(path));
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
        object? finished = TryDecode(temporary);
        if (finished is not null)
        {
            File.Move(temporary, path);
        }

        return finished;
    }

    private static object? TryDecode(string path)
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
}
