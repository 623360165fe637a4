using System.Text.Json;

namespace Vexa.Game.Services;

/// <summary>Reads the files that players make, share and bring along.</summary>
public static class UserFile
{
    private const int MostBytes = 4 << 20;

    /// <exception cref="UserFileException">It can't be read, or holds something else.</exception>
    public static T Read<T>(string path) where T : class
    {
        try
        {
            return new FileInfo(path).Length <= MostBytes ? Parse<T>(File.ReadAllText(path)) : throw new UserFileException(null);
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException or ArgumentException)
        {
            throw new UserFileException(null, exception);
        }
    }

    /// <summary>A class without prospects is none.</summary>
    /// <exception cref="UserFileException" />
    public static ImportedDraftClass ReadDraftClass(string path)
    {
        ImportedDraftClass draftClass = Read<ImportedDraftClass>(path);
        draftClass.ListPlayers?.RemoveAll(player => player is null);
        return draftClass.ListPlayers is { Count: > 0 } ? draftClass : throw new UserFileException(null);
    }

    private static T Parse<T>(string json) where T : class
    {
        try
        {
            return JsonConverter.FromHandwritten<T>(json) ?? throw new UserFileException(null);
        }
        catch (JsonException exception)
        {
            throw new UserFileException(exception.LineNumber + 1, exception);
        }
    }
}
