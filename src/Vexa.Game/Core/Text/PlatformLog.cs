namespace Vexa.Game.Core;

/// <summary>Where log lines end: the standard error stream, unless the program gives them another place.</summary>
public static class PlatformLog
{
    public enum Level
    {
        Info,
        Warning,
        Error,
    }

    /// <summary>Takes each line; may be called from any thread.</summary>
    public static Action<Level, string> Sink { get; set; } = static (level, line) => Console.Error.WriteLine($"[{level}] {line}");

    public static void Info(object? message) => Sink(Level.Info, message?.ToString() ?? "");

    public static void Warning(object? message) => Sink(Level.Warning, message?.ToString() ?? "");

    public static void Error(object? message) => Sink(Level.Error, message?.ToString() ?? "");
}
