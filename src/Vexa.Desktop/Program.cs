using Avalonia;

namespace Vexa.Desktop;

public static class Program
{
    [STAThread]
    public static int Main(string[] arguments) =>
        AppBuilder.Configure<App>().UsePlatformDetect().WithInterFont().StartWithClassicDesktopLifetime(arguments);
}
