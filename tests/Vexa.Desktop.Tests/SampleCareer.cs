/*
 * Builds a new basketball career in a save slot of its own: the slot is added first, then the
 * profile that points to the team, then the generated season, and last the slot's metadata, which
 * needs both season and team.
 */
namespace Vexa.Desktop.Tests;

/// <summary>A career on its opening day, for screens that need one.</summary>
public static class SampleCareer
{
    public static async Task Found(SeasonConfig? config = null)
    {
        DataContainer.Instance.Open(GameType.Basketball);
        DataContainer container = DataContainer.Instance;
        container.AddNewSave();
        BasketballTeam team = new("Seattle", "Breakers", "#0A8F8F") { CoachName = "Dana Whitlock", Logo = "ic_team_breakers" };
        container.SavePlayer(new PlayerProfile { TeamId = team.Id });
        BasketballSeason season = await BasketballGenerator.CreateNewSeason(team, config ?? new SeasonConfig(), null);
        BasketballDataContainer.Instance.SaveSeason(season, false);
        container.UpdateGameSaveMetadata(container.DataSaver.GetCurrentGameId()!, season, team);
    }
}
