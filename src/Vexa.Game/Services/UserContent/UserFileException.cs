namespace Vexa.Game.Services;

/// <summary>A file from outside can't be used.</summary>
/// <param name="line">The line with the mistake, from 1, when there is one.</param>
public sealed class UserFileException(long? line, Exception? cause = null)
    : Exception(line is null ? "The file can't be used." : $"Line {line} of the file can't be read.", cause)
{
    public long? Line { get; } = line;
}
