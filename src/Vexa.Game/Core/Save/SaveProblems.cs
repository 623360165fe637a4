using System.Text.Json;

namespace Vexa.Game.Core;

/// <summary>The world's problems with save files that nobody has been told yet.</summary>
public sealed class SaveProblems
{
    private readonly Lock gate = new();
    private List<SaveProblem> untold = [];
    private string? file;

    /// <summary>Raised on any thread when there is something to take.</summary>
    public event Action? Reported;

    /// <summary>Hands over each problem once, oldest first.</summary>
    public IReadOnlyList<SaveProblem> TakeAll()
    {
        lock (gate)
        {
            List<SaveProblem> taken = untold;
            untold = [];
            Keep();
            return taken;
        }
    }

    internal void Report(SaveProblem problem)
    {
        lock (gate)
        {
            if (untold.Contains(problem))
            {
                return;
            }

            untold.Add(problem);
            if (IsLasting(problem))
            {
                Keep();
            }
        }

        Reported?.Invoke();
    }

    /// <summary>Keeps in a file what nobody has been told, so that the next start says it, and begins with what the last one has left there.</summary>
    internal void KeepIn(string path)
    {
        lock (gate)
        {
            if (file == path)
            {
                // The store is opened again after a failure, and all of this is known.
                return;
            }

            file = path;
            untold.InsertRange(0, ReadLeft(path));
        }

        if (untold.Count > 0)
        {
            Reported?.Invoke();
        }
    }

    /// <summary>From now on, this world's problems are told in another one.</summary>
    internal void PassOnTo(SaveProblems outside) => Reported += () =>
    {
        foreach (SaveProblem problem in TakeAll())
        {
            outside.Report(problem);
        }
    };

    private static List<SaveProblem> ReadLeft(string path)
    {
        try
        {
            return File.Exists(path) ? JsonConverter.FromJson<List<SaveProblem>>(File.ReadAllText(path)) ?? [] : [];
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException or JsonException)
        {
            Logger.LogException(exception);
            return [];
        }
    }

    /// <summary>Whether the files can be reached and written shows anew at each start.</summary>
    private static bool IsLasting(SaveProblem problem) => problem.Kind is not (SaveProblem.ProblemKind.NotWritten or SaveProblem.ProblemKind.FolderGone);

    private void Keep()
    {
        if (file is null)
        {
            return;
        }

        try
        {
            List<SaveProblem> lasting = untold.FindAll(IsLasting);
            if (lasting.Count > 0)
            {
                File.WriteAllText(file, JsonConverter.ToJson(lasting));
            }
            else if (File.Exists(file))
            {
                File.Delete(file);
            }
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Logger.LogException(exception);
        }
    }
}
