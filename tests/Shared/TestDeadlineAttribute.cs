using System.Collections.Concurrent;
using System.Diagnostics;
using System.Reflection;
using Xunit.v3;

[assembly: Vexa.Tests.TestDeadline]

namespace Vexa.Tests;

/// <summary>Ends the whole run when a test waits for something that never comes, and says which: it would stop all others for ever.</summary>
[AttributeUsage(AttributeTargets.Assembly)]
public sealed class TestDeadlineAttribute : BeforeAfterTestAttribute
{
    /// <summary>Writing all pictures on a busy machine takes half of it.</summary>
    private static readonly TimeSpan Longest = TimeSpan.FromMinutes(30);

    private readonly ConcurrentDictionary<string, Timer> running = [];

    public override void Before(MethodInfo methodUnderTest, IXunitTest test) =>
        running[test.UniqueID] = new Timer(_ => End(test.TestDisplayName), null, Longest, Timeout.InfiniteTimeSpan);

    public override void After(MethodInfo methodUnderTest, IXunitTest test)
    {
        if (running.TryRemove(test.UniqueID, out Timer? timer))
        {
            timer.Dispose();
        }
    }

    private static void End(string test)
    {
        Console.Error.WriteLine($"{test} has not ended after {Longest.TotalMinutes} minutes. The run stops here.");
        Process.GetCurrentProcess().Kill();
    }
}
