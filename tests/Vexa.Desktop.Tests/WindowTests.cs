using Avalonia.Controls;
using Avalonia.Headless;
using Avalonia.Headless.XUnit;

namespace Vexa.Desktop.Tests;

public class WindowTests
{
    [AvaloniaFact]
    public void A_window_draws()
    {
        Window window = new() { Width = 200, Height = 100, Content = new TextBlock { Text = "Vexa" } };
        window.Show();
        Assert.Equal(200, window.CaptureRenderedFrame()?.PixelSize.Width);
    }
}
