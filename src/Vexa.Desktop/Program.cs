using System.Runtime.InteropServices;
using Avalonia;
using Material.Icons;
using Vexa.Desktop.Arena;

namespace Vexa.Desktop;

public static class Program
{
    [STAThread]
    public static int Main(string[] arguments)
    {
        MemoryCare.ShareNativeMemory();
        LogFile.Open();
        // The system may end the program without closing its window; what waits to be saved is written first.
        using PosixSignalRegistration ended = PosixSignalRegistration.Create(PosixSignal.SIGTERM, _ => WriteWaiting());
        _ = Task.Run(LoadAhead);
        try
        {
            int exitCode = Build(arguments).StartWithClassicDesktopLifetime(arguments);
            WriteWaiting();
            return exitCode;
        }
        catch (Exception exception)
        {
            Logger.LogException(exception);
            WriteWaiting();
            string reason = MissingLibrary.Find(exception) is { } library
                ? $"Vexa needs {library}, which this computer lacks. The system's package manager has it."
                : $"Vexa had to stop: {exception.Message}";
            Console.Error.WriteLine($"{reason}\nDetails: {LogFile.Path}");
            return 1;
        }
    }

    /// <summary>Reads what the first screen needs while the system still prepares the window.</summary>
    private static void LoadAhead()
    {
        try
        {
            _ = TranslationService.Instance;
            _ = ArenaDress.House;
            MaterialIconDataProvider.GetData(MaterialIconKind.Check);
        }
        catch (Exception exception)
        {
            // The window will need the same and tell the player.
            Logger.LogException(exception);
        }
    }

    /// <summary>Saves what can be saved. Where the saves can't be reached at all, nothing waits.</summary>
    private static void WriteWaiting()
    {
        try
        {
            SaveManager.WriteWaiting();
        }
        catch (SaveFileException exception)
        {
            Logger.LogException(exception);
        }
    }

    private static AppBuilder Build(string[] arguments)
    {
        // Without OpenGL the window keeps its last picture, and only what has changed is drawn again.
        X11PlatformOptions linux = new() { UseRetainedFramebuffer = true, WmClass = "Vexa" };
        if (arguments.Contains("--software-opengl"))
        {
            // OpenGL that runs on the processor isn't used unless it is asked for: tests and old machines may want it.
            linux.RenderingMode = [X11RenderingMode.Glx, X11RenderingMode.Egl, X11RenderingMode.Software];
            linux.GlxRendererBlacklist = [];
            // Mesa's driver for it (seen in 22.3) may end the program when two threads draw.
            linux.ShouldRenderOnUIThread = true;
        }
        else if (OperatingSystem.IsLinux() && !HasGraphicsChip())
        {
            // Looking for OpenGL would load a driver of fifty megabytes that isn't used then.
            linux.RenderingMode = [X11RenderingMode.Software];
        }

        // A Mac would rather draw by Metal, in which the arena gets no OpenGL.
        AvaloniaNativePlatformOptions mac = new()
        {
            RenderingMode = [AvaloniaNativeRenderingMode.OpenGl, AvaloniaNativeRenderingMode.Metal, AvaloniaNativeRenderingMode.Software],
        };
        return App.Build().UsePlatformDetect().With(linux).With(mac);
    }

    private static bool HasGraphicsChip() => Directory.Exists("/dev/dri") || File.Exists("/dev/nvidiactl") || File.Exists("/dev/dxg");
}
