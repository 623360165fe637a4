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

    /// <summary>Names, numbers, pictures or teams for the league that is played.</summary>
    /// <exception cref="UserFileException" />
    public static ImportData ReadNames(string path)
    {
        ImportData data = Read<ImportData>(path);
        return HasNames(data) ? data : throw new UserFileException(null);
    }

    /// <summary>The clubs of a whole league by their cities. What the game doesn't allow is left out.</summary>
    /// <exception cref="UserFileException" />
    public static Dictionary<string, BasketCustomRosterDataTeam> ReadLeague(string path)
    {
        Dictionary<string, BasketCustomRosterDataTeam> teams = Read<Dictionary<string, BasketCustomRosterDataTeam>>(path)
            .Where(entry => entry.Value is not null)
            .ToDictionary();
        foreach (BasketCustomRosterDataTeam team in teams.Values)
        {
            team.ListPlayers?.RemoveAll(player => player is null);
            team.TeamMetadata?.Clean();
        }

        return teams.Values.Any(team => team.ListPlayers is { Count: > 0 }) ? teams : throw new UserFileException(null);
    }

    /// <summary>The tag of what the file holds.</summary>
    /// <exception cref="UserFileException">It can't be read, or is none of the kinds.</exception>
    public static string Recognize(string path)
    {
        if (Read<ImportedDraftClass>(path).ListPlayers is not null)
        {
            ReadDraftClass(path);
            return UserContentItem.DraftTag;
        }

        if (HasNames(Read<ImportData>(path)))
        {
            return UserContentItem.NamesTag;
        }

        ReadLeague(path);
        return UserContentItem.RostersTag;
    }

    private static bool HasNames(ImportData data) => data is not { Names: null, Teams: null, TeamsData: null, Jerseys: null, Avatars: null };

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
