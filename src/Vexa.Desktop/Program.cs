using Avalonia;

namespace Vexa.Desktop;

public static class Program
{
    [STAThread]
    public static int Main(string[] arguments)
    {
        LogFile.Open();
        try
        {
            int exitCode = App.Build().UsePlatformDetect().StartWithClassicDesktopLifetime(arguments);
            SaveManager.Flush();
            return exitCode;
        }
        catch (Exception exception)
        {
            Logger.LogException(exception);
            Console.Error.WriteLine($"Vexa had to stop: {exception.GetBaseException().Message}\nDetails: {LogFile.Path}");
            return 1;
        }
    }
}
