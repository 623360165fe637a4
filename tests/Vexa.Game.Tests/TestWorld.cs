namespace Vexa.Game.Tests;

/// <summary>A world of one test: its own save folder, clock and chance, current until disposed.</summary>
public sealed class TestWorld : IDisposable
{
    private readonly IDisposable entered;

    public TestWorld(ulong seed = 1, TimeProvider? clock = null)
    {
        Folder = Directory.CreateTempSubdirectory("vexa-test-").FullName;
        World = new GameWorld(Folder, seed, clock);
        entered = World.Enter();
    }

    public string Folder { get; }

    public GameWorld World { get; }

    public void Dispose()
    {
        SaveManager.WriteWaiting();
        entered.Dispose();
        Directory.Delete(Folder, recursive: true);
    }
}
