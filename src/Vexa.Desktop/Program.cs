using Avalonia;

namespace Vexa.Desktop;

public static class Program
{
    [STAThread]
    public static int Main(string[] arguments) => App.Build().UsePlatformDetect().StartWithClassicDesktopLifetime(arguments);
}
