namespace Vexa.Game.Tests;

/// <summary>A career as a player founds one, in a save slot of its own.</summary>
internal static class SampleCareer
{
    public static async Task<BasketballSeason> Found(SeasonConfig? config = null)
    {
        DataContainer.Instance.AddNewSave();
        BasketballTeam team = new("Seattle", "Breakers", "#0A8F8F");
        DataContainer.Instance.SavePlayer(new PlayerProfile { TeamId = team.id });
        BasketballSeason season = await BasketballGenerator.CreateNewSeason(team, config ?? new SeasonConfig { Is16TeamsLeague = true }, null);
        BasketballDataContainer.Instance.SaveSeason(season, true);
        VexaEngine.SaveSeasonAndPlayer(season, true);
        return season;
    }

    public static async Task Play(int days)
    {
        for (int day = 0; day < days; day++)
        {
            CareerStepResult result = await VexaEngine.FinishGameDay(BasketballDataContainer.Instance.GetSeason()!, true);
            Assert.Null(result.Failure);
        }
    }
}
