using Avalonia.Threading;

namespace Vexa.Desktop.Tests;

/// <summary>The way to wait for something: as long as a busy machine needs, and never for ever.</summary>
public static class Wait
{
    private static readonly TimeSpan Patience = TimeSpan.FromMinutes(3);

    /// <param name="isReached">Asked again and again. It must stay true once it is: nothing is seen that comes and goes between two looks.</param>
    /// <param name="settle">What the window does meanwhile; its waiting jobs alone when nothing is said.</param>
    public static async Task Until(Func<bool> isReached, Action? settle = null)
    {
        settle ??= static () => Dispatcher.UIThread.RunJobs();
        for (long start = Environment.TickCount64; !isReached();)
        {
            Assert.True(Environment.TickCount64 - start < Patience.TotalMilliseconds, $"Nothing happens any more on {ScreenManager.Instance.CurrentScreenName}.");
            await Task.Delay(1);
            settle();
        }
    }
}
