/*
 * Shows the main window without a screen and checks that a frame is drawn at its full width; no
 * frame at all fails, too.
 */
using Avalonia.Headless;
using Avalonia.Headless.XUnit;

namespace Vexa.Desktop.Tests;

public class WindowTests
{
    [AvaloniaFact]
    public void A_window_draws()
    {
        MainWindow window = new();
        window.Show();
        Assert.Equal(1440, window.CaptureRenderedFrame()?.PixelSize.Width);
    }
}
