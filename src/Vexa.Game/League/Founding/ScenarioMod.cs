namespace Vexa.Game.League;

/// <summary>A user-made league that a scenario is played in.</summary>
public sealed record ScenarioMod(int ModId, string ModName, Dictionary<string, BasketCustomRosterDataTeam> Teams)
{
    /// <summary>Reads the league from the first JSON file of the installed content. Nothing when there is none that can be read.</summary>
    public static ScenarioMod? Read(int modId, string modName)
    {
        try
        {
            return UserContentService.Instance.ListInstalledMods().FirstOrDefault(mod => mod.ModId == modId) is { } installed
                && Directory.EnumerateFiles(installed.InstallFolder, "*.json").Order(StringComparer.Ordinal).FirstOrDefault() is { } file
                && JsonConverter.FromJson<Dictionary<string, BasketCustomRosterDataTeam>>(File.ReadAllText(file)) is { } teams
                ? new ScenarioMod(modId, modName, teams)
                : null;
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException or System.Text.Json.JsonException)
        {
            Logger.LogException(exception);
            return null;
        }
    }
}
