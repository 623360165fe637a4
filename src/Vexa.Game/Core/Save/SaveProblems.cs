namespace Vexa.Game.Core;

/// <summary>The world's problems with save files that nobody has been told yet.</summary>
public sealed class SaveProblems
{
    private readonly Lock gate = new();
    private List<SaveProblem> untold = [];

    /// <summary>Raised on any thread when there is something to take.</summary>
    public event Action? Reported;

    /// <summary>Hands over each problem once, oldest first.</summary>
    public IReadOnlyList<SaveProblem> TakeAll()
    {
        lock (gate)
        {
            List<SaveProblem> taken = untold;
            untold = [];
            return taken;
        }
    }

    internal void Report(SaveProblem problem)
    {
        lock (gate)
        {
            untold.Add(problem);
        }

        Reported?.Invoke();
    }
}
