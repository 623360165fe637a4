using System.Runtime.CompilerServices;

namespace Vexa.Game.Core;

/// <summary>
/// Changes a career in steps that are stored whole or not at all, with what the player himself owns and has taken: a reward and its mark
/// are never apart. <see cref="Run"/> takes what changes a whole career, a day or an import, to a worker; <see cref="Do"/> is for what a
/// click does: a purchase, a claim. A step that another one calls belongs to it.
/// </summary>
public sealed class CareerStep
{
    private readonly SemaphoreSlim turn = new(1, 1);

    /// <summary>The step that the current flow of calls belongs to, as long as it is true. What a step leaves running isn't part of it any more.</summary>
    private readonly AsyncLocal<StrongBox<bool>?> scope = new();

    private readonly List<Action> afterwards = [];

    private bool IsInside => scope.Value is { Value: true };

    /// <summary>When the step fails, the career is as it was before. Steps that are started side by side take turns.</summary>
    public static Task<CareerStepResult> Run(Func<Task> step)
    {
        CareerStep runner = GameWorld.Current.Single<CareerStep>();
        return runner.IsInside ? RunInside(step) : runner.RunAlone(step);
    }

    /// <summary>
    /// Does it here and now. A failure reaches the caller; the career is then loaded again as it was last stored, so whoever goes on asks for
    /// it anew.
    /// </summary>
    public static void Do(Action step)
    {
        CareerStep runner = GameWorld.Current.Single<CareerStep>();
        if (runner.IsInside)
        {
            step();
        }
        else
        {
            runner.DoAlone(step);
        }
    }

    /// <inheritdoc cref="Do(Action)" />
    public static T Do<T>(Func<T> step)
    {
        T result = default!;
        Do(() =>
        {
            result = step();
        });
        return result;
    }

    /// <summary>
    /// Does something that may only happen once what the running step stores is on the disk, and not at all when the step fails.
    /// Outside of a step it happens at once.
    /// </summary>
    public static void WhenStored(Action action)
    {
        CareerStep runner = GameWorld.Current.Single<CareerStep>();
        if (runner.IsInside)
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
            return await Task.Run(async () =>
            {
                scope.Value = new StrongBox<bool>(true);
                try
                {
                    return await CommitOrRestore(step);
                }
                finally
                {
                    scope.Value.Value = false;
                }
            });
        }
        finally
        {
            turn.Release();
        }
    }

    private void DoAlone(Action step)
    {
        // A step on a worker ends on the caller's thread: whoever waited for it here would wait for ever.
        if (!turn.Wait(0))
        {
            throw new InvalidOperationException("The career is already being changed as a whole.");
        }

        StrongBox<bool> own = new(true);
        try
        {
            scope.Value = own;
            afterwards.Clear();
            CommitOrForget(step);
            FollowUp();
        }
        finally
        {
            own.Value = false;
            turn.Release();
        }
    }

    private static void CommitOrForget(Action step)
    {
        try
        {
            using ISaveTransaction transaction = DataContainer.Instance.DataSaver.BeginTransaction();
            step();
            transaction.Commit();
        }
        catch
        {
            Forget();
            throw;
        }
    }

    private async Task<CareerStepResult> CommitOrRestore(Func<Task> step)
    {
        DataContainer container = DataContainer.Instance;
        afterwards.Clear();
        try
        {
            // After a failure the career comes back from the disk: what was done since the last save has to be there.
            container.SaveCareerBeforeStep();
            container.SaveGlobalPlayerProfile();
            using ISaveTransaction transaction = container.DataSaver.BeginTransaction();
            await step();
            transaction.Commit();
            FollowUp();
            return CareerStepResult.Done;
        }
        catch (Exception exception)
        {
            Logger.LogException(exception);
            Forget();
            return new CareerStepResult(exception);
        }
    }

    private void FollowUp()
    {
        // One may bring others.
        for (int i = 0; i < afterwards.Count; i++)
        {
            Guard.Run("what follows a step", afterwards[i]);
        }
    }

    private static void Forget()
    {
        DataContainer.Instance.RestartGame();
        GameWorld.Current.ForgetPlayer();
    }
}
