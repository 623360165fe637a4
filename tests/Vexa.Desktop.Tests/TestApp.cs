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
        AbstractPlayerScreen.IsRestExpected = true;
        return App.Build()
            .UseSkia()
            .UseHarfBuzz()
            .UseHeadless(new AvaloniaHeadlessPlatformOptions { UseHeadlessDrawing = false });
    }
}
