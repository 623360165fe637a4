using System.Globalization;

namespace Vexa.Game.Core;

/// <summary>
/// The game's diagnostics. Debug builds write them to the platform log; a program that keeps a log switches them on itself.
/// </summary>
public static class Logger
{
#if DEBUG
    public static bool CanLog { get; set; } = true;
#else
    public static bool CanLog { get; set; }
#endif

    public static void Log(object? message)
    {
        if (CanLog)
        {
            PlatformLog.Info(message);
        }
    }

    public static void LogWithTimer(object? message)
    {
        if (CanLog)
        {
            double seconds = TimeUtils.GetCurrentTimestamp() / 1000.0;
            PlatformLog.Info(string.Create(CultureInfo.InvariantCulture, $"{seconds}: {message}"));
        }
    }

    public static void LogWarning(object? message)
    {
        if (CanLog)
        {
            PlatformLog.Warning(message);
        }
    }

    public static void LogException(Exception exception)
    {
        if (CanLog)
        {
            PlatformLog.Error(exception.Message);
            PlatformLog.Warning(exception);
        }
    }
}
