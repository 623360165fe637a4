namespace Vexa.Game.Core;

public static partial class VexaEngine
{
    /// <summary>Stores the season, the coach and the career's entry in the list of saves.</summary>
    public static void SaveSeasonAndPlayer(BasketballSeason season, bool saveGameDays)
    {
        DataContainer container = DataContainer.Instance;
        BasketballDataContainer.Instance.SaveSeason(saveGameDays);
        container.SavePlayer();
        if (container.DataSaver.GetCurrentGameId() is { } gameId && season.GetTeamById(container.GetPlayerTeamId()) is { } team)
        {
            CareerStep.WhenStored(() => container.UpdateGameSaveMetadata(gameId, season, team));
        }
    }

    public static void SaveSeasonAndPlayer(Season season, bool saveGameDays)
    {
        if (season is BasketballSeason basketballSeason)
        {
            SaveSeasonAndPlayer(basketballSeason, saveGameDays);
        }
    }

    public static Task SaveSeasonAndPlayerAsync(BasketballSeason season, bool saveGameDays) =>
        Task.Run(() => SaveSeasonAndPlayer(season, saveGameDays));

    /// <summary>
    /// Stores season and coach once more after a turning point, since a damaged file gives way to the version before it: a year that is over,
    /// or a draft, must not come back alone.
    /// </summary>
    public static void ReplaceEarlierVersions() => CareerStep.WhenStored(() =>
    {
        BasketballDataContainer.Instance.SaveSeason(false);
        DataContainer.Instance.SavePlayer();
    });
}
