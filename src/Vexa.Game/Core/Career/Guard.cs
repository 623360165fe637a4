namespace Vexa.Game.Core;

/// <summary>Runs what may fail without taking the rest of the day with it.</summary>
public static class Guard
{
    /// <summary>Runs the action; a failure is logged with what was being done, and the caller goes on.</summary>
    public static void Run(string what, Action action)
    {
        try
        {
            action();
        }
        catch (Exception exception)
        {
            Logger.LogWarning($"Something went wrong in {what}; the day goes on.");
            Logger.LogException(exception);
        }
    }

    /// <summary>The same for what takes a while.</summary>
    public static async Task RunAsync(string what, Func<Task> action)
    {
        try
        {
            await action();
        }
        catch (Exception exception)
        {
            Logger.LogWarning($"Something went wrong in {what}; the day goes on.");
            Logger.LogException(exception);
        }
    }
}
