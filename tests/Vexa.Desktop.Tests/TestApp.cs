using Avalonia;
using Avalonia.Headless;
using Vexa.Desktop.Tests;

[assembly: AvaloniaTestApplication(typeof(TestApp))]
[assembly: AvaloniaTestIsolation(AvaloniaTestIsolationLevel.PerAssembly)]
[assembly: CollectionBehavior(DisableTestParallelization = true)]

namespace Vexa.Desktop.Tests;

/// <summary>The game's window without a screen, drawn for real.</summary>
public static class TestApp
{
    public static AppBuilder BuildAvaloniaApp()
    {
        // What a page still waits for when its test ends comes between two worlds, and must not find the player's own saves there.
        GameWorld.Process = new GameWorld(Path.Combine(Path.GetTempPath(), $"vexa-test-between-{Environment.ProcessId}"));
        AbstractPlayerScreen.IsRestExpected = true;
        return App.Build()
            .UseSkia()
            .UseHarfBuzz()
            .UseHeadless(new AvaloniaHeadlessPlatformOptions { UseHeadlessDrawing = false });
    }
}
