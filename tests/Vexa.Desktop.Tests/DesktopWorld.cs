namespace Vexa.Desktop.Tests;

/// <summary>A world of one test, shown by the window while the test runs; nothing in it moves or fades.</summary>
public sealed class DesktopWorld : IDisposable
{
    private readonly GameWorld before = GameWorld.Process;
    private readonly string folder = Directory.CreateTempSubdirectory("vexa-test-").FullName;

    public DesktopWorld(ulong seed = 1)
    {
        GameWorld.Process = new GameWorld(folder, seed, new NoonClock());
        Motion.Instance.IsOff = true;
        AlfredService.Instance.IsEnabled = false;
        ScreenManager.Instance.Registry = new ScreenRegistry(typeof(ScreenManager).Assembly, typeof(DesktopWorld).Assembly);
    }

    public void Dispose()
    {
        SaveManager.WriteWaiting();
        GameWorld.Process = before;
        Directory.Delete(folder, recursive: true);
    }
}
