/*
 * Finds out whether animations are switched off, by a native call on Windows and by running a
 * settings program elsewhere. Every failure, such as a program that isn't installed, is logged and
 * counts as "not reduced".
 */
using System.Diagnostics;
using System.Runtime.InteropServices;

namespace Vexa.Desktop.Framework;

/// <summary>Asks the player's system whether windows shall stand still.</summary>
public static class SystemMotion
{
    private const uint GetClientAreaAnimation = 0x1042;

    /// <summary>False when the system doesn't say. May take a moment.</summary>
    public static bool IsReduced()
    {
        try
        {
            // On Windows the call must succeed and also write 0; a failed call alone means false.
            // Whatever is neither Windows nor macOS is asked through gsettings.
            return OperatingSystem.IsWindows() ? SystemParametersInfo(GetClientAreaAnimation, 0, out int isAnimated, 0) && isAnimated == 0
                : OperatingSystem.IsMacOS() ? Ask("defaults", "read com.apple.universalaccess reduceMotion") == "1"
                : Ask("gsettings", "get org.gnome.desktop.interface enable-animations") == "false";
        }
        catch (Exception exception)
        {
            Logger.Log($"The system doesn't say how much may move: {exception.Message}");
            return false;
        }
    }

    private static string Ask(string program, string arguments)
    {
        using Process? process = Process.Start(new ProcessStartInfo(program, arguments) { RedirectStandardOutput = true, RedirectStandardError = true });
        // Blocks until the program closes its output. Trim drops the line end, so "1\n" equals
        // "1"; empty output matches neither answer and gives false.
        return process?.StandardOutput.ReadToEnd().Trim() ?? "";
    }

    [DllImport("user32.dll", EntryPoint = "SystemParametersInfoW")]
    [return: MarshalAs(UnmanagedType.Bool)]
    private static extern bool SystemParametersInfo(uint action, uint size, out int value, uint update);
}
