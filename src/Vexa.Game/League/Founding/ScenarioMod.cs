namespace Vexa.Game.League;

/// <summary>A user-made league that a scenario is played in.</summary>
public sealed record ScenarioMod(int ModId, string ModName, Dictionary<string, BasketCustomRosterDataTeam> Teams)
{
    /// <summary>Reads the league from the first JSON file of the installed content. Nothing when there is none that can be read.</summary>
    public static ScenarioMod? Read(int modId, string modName)
    {
        try
        {
            return new ScenarioMod(modId, modName, UserFile.ReadLeague(UserContentService.Instance.FindFile(modId)));
        }
        catch (UserFileException exception)
        {
            Logger.LogException(exception);
            return null;
        }
    }
}
