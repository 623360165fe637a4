namespace Vexa.Game.Core;

/// <summary>
/// Runs what changes a whole career at once: a day, a season change, an import. It happens on a worker, its writes reach the disk
/// together, and when it fails the career is as it was before. Steps that are started side by side take turns.
/// </summary>
public sealed class CareerStep
{
    private readonly SemaphoreSlim turn = new(1, 1);
    private readonly AsyncLocal<bool> isInside = new();
    private readonly List<Action> afterwards = [];

    /// <summary>A step that another one calls belongs to it: it shares its writes, and its failure is the outer step's.</summary>
    public static Task<CareerStepResult> Run(Func<Task> step)
    {
        CareerStep runner = GameWorld.Current.Single<CareerStep>();
        return runner.isInside.Value ? RunInside(step) : runner.RunAlone(step);
    }

    /// <summary>
    /// Does something that may only happen once what the running step stores is on the disk, and not at all when the step fails.
    /// Outside of a step it happens at once.
    /// </summary>
    public static void WhenStored(Action action)
    {
        CareerStep runner = GameWorld.Current.Single<CareerStep>();
        if (runner.isInside.Value)
        {
            runner.afterwards.Add(action);
        }
        else
        {
            action();
        }
    }

    private static async Task<CareerStepResult> RunInside(Func<Task> step)
    {
        await step();
        return CareerStepResult.Done;
    }

    private async Task<CareerStepResult> RunAlone(Func<Task> step)
    {
        await turn.WaitAsync();
        using IDisposable work = GameWorld.Current.BeginWork();
        try
        {
            return await Task.Run(() =>
            {
                isInside.Value = true;
                return CommitOrRestore(step);
            });
        }
        finally
        {
            turn.Release();
        }
    }

    private async Task<CareerStepResult> CommitOrRestore(Func<Task> step)
    {
        DataContainer container = DataContainer.Instance;
        afterwards.Clear();
        try
        {
            // After a failure the career comes back from the disk: what was done since the last save has to be there.
            container.SaveCareer();
            using ISaveTransaction transaction = container.DataSaver.BeginTransaction();
            await step();
            transaction.Commit();
            afterwards.ForEach(action => Guard.Run("what follows a step", action));
            return CareerStepResult.Done;
        }
        catch (Exception exception)
        {
            Logger.LogException(exception);
            container.RestartGame();
            return new CareerStepResult(exception);
        }
    }
}
