using System.Globalization;

namespace Vexa.Desktop.Framework;

/// <summary>What the game noted since it started, beside the saves. The log of the run before is kept too.</summary>
public static class LogFile
{
    public static string Path => System.IO.Path.Combine(GameWorld.Process.SaveRoot, "vexa.log");

    /// <summary>From now on every note goes into the file; without a place to write they go to the error stream as before.</summary>
    public static void Open()
    {
        try
        {
            Directory.CreateDirectory(GameWorld.Process.SaveRoot);
            if (File.Exists(Path))
            {
                File.Move(Path, Path + ".old", true);
            }

            TextWriter log = TextWriter.Synchronized(new StreamWriter(Path) { AutoFlush = true });
            PlatformLog.Sink = (level, line) => Write(log, level, line);
            Logger.CanLog = true;
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Logger.CanLog = true;
            Logger.LogException(exception);
        }
    }

    /// <summary>On a full disk the game goes on, and so do the notes as soon as there is room.</summary>
    private static void Write(TextWriter log, PlatformLog.Level level, string line)
    {
        try
        {
            log.WriteLine(string.Create(CultureInfo.InvariantCulture, $"{GameWorld.Process.Clock.GetLocalNow():yyyy-MM-dd HH:mm:ss.fff} {level}: {line}"));
        }
        catch (IOException)
        {
            Console.Error.WriteLine($"[{level}] {line}");
        }
    }
}
