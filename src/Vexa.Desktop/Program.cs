using System.Runtime.InteropServices;
using Avalonia;

namespace Vexa.Desktop;

public static class Program
{
    [STAThread]
    public static int Main(string[] arguments)
    {
        LogFile.Open();
        // The system may end the program without closing its window; what waits to be saved is written first.
        using PosixSignalRegistration ended = PosixSignalRegistration.Create(PosixSignal.SIGTERM, _ => SaveManager.WriteWaiting());
        try
        {
            int exitCode = App.Build().UsePlatformDetect().StartWithClassicDesktopLifetime(arguments);
            SaveManager.Flush();
            return exitCode;
        }
        catch (Exception exception)
        {
            Logger.LogException(exception);
            SaveManager.WriteWaiting();
            Console.Error.WriteLine($"Vexa had to stop: {exception.GetBaseException().Message}\nDetails: {LogFile.Path}");
            return 1;
        }
    }
}
