using System.Globalization;

namespace Vexa.Desktop.Tests;

/// <summary>A world of one test, shown by the window while the test runs; nothing in it moves or fades.</summary>
public sealed class DesktopWorld : IDisposable
{
    private readonly GameWorld before = GameWorld.Process;
    private readonly string folder = Directory.CreateTempSubdirectory("vexa-test-").FullName;

    /// <param name="seed">Of the world's chance.</param>
    /// <param name="language">The computer's; English when nothing is said, whatever this one speaks.</param>
    public DesktopWorld(ulong seed = 1, CultureInfo? language = null)
    {
        GameWorld.Process = new GameWorld(folder, seed, Clock) { SystemLanguage = language ?? CultureInfo.GetCultureInfo("en-US") };
        Motion.Instance.IsOff = true;
        AlfredService.Instance.IsEnabled = false;
        ScreenManager.Instance.Registry = new ScreenRegistry(typeof(ScreenManager).Assembly, typeof(DesktopWorld).Assembly);
    }

    public NoonClock Clock { get; } = new();

    public void Dispose()
    {
        SaveManager.WriteWaiting();
        GameWorld.Process = before;
        Directory.Delete(folder, recursive: true);
    }
}
