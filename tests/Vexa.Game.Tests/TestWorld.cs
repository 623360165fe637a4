using System.Globalization;
using System.Runtime.CompilerServices;

namespace Vexa.Game.Tests;

/// <summary>A world of one test: its own save folder, clock and chance, current until disposed.</summary>
public sealed class TestWorld : IDisposable
{
    private readonly IDisposable entered;

    /// <summary>What goes wrong is told with the test that fails of it. What a season says of its days would hide that.</summary>
    [ModuleInitializer]
    internal static void KeepLogWithItsTest()
    {
        Logger.CanLog = true;
        PlatformLog.Sink = static (level, line) =>
        {
            if (level != PlatformLog.Level.Info)
            {
                Action<string> write = TestContext.Current.TestOutputHelper is { } output ? output.WriteLine : Console.Error.WriteLine;
                write($"[{level}] {line}");
            }
        };
    }

    public TestWorld(ulong seed = 1, TimeProvider? clock = null)
    {
        Folder = Directory.CreateTempSubdirectory("vexa-test-").FullName;
        World = new GameWorld(Folder, seed, clock ?? new NoonClock()) { SystemLanguage = CultureInfo.GetCultureInfo("en-US") };
        entered = World.Enter();
    }

    public string Folder { get; }

    public GameWorld World { get; }

    /// <summary>A test that listens gives the career an inbox of its own; articles and storyline likewise.</summary>
    public IPostmanEngine Inbox { set => Records.PostmanEngine = value; }

    public IArticlesEngine Articles { set => Records.ArticlesEngine = value; }

    public IStorylineEngine Storyline { set => Records.StorylineEngine = value; }

    private CareerRecords Records => World.CareerSingle<CareerRecords>();

    /// <summary>The same folder, opened by a program that has just started, until disposed.</summary>
    public IDisposable Restart()
    {
        SaveManager.WriteWaiting();
        return new NextStart(new GameWorld(Folder, 2, World.Clock) { SystemLanguage = World.SystemLanguage }.Enter());
    }

    public void Dispose()
    {
        SaveManager.WriteWaiting();
        entered.Dispose();
        Directory.Delete(Folder, recursive: true);
    }

    private sealed class NextStart(IDisposable entered) : IDisposable
    {
        public void Dispose()
        {
            SaveManager.WriteWaiting();
            entered.Dispose();
        }
    }
}
