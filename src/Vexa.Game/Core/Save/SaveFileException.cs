namespace Vexa.Game.Core;

/// <summary>A save file could not be read or written. The message names the file and the reason.</summary>
public class SaveFileException(string filePath, string action, Exception reason)
    : IOException($"\"{filePath}\" can't be {action}: {reason.Message}", reason)
{
    public string FilePath { get; } = filePath;

    /// <summary>Whether something new couldn't be stored. What was there before is as sound as it was.</summary>
    public bool IsStoring { get; } = action != "read";
}
