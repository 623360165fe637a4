/*
 * Founds a career through the same containers as the game and plays it on by closing days, for
 * tests that need a real season. Found comes before Play, which takes the current season from
 * BasketballDataContainer.
 */
namespace Vexa.Game.Tests;

/// <summary>A career as a player founds one, in a save slot of its own.</summary>
internal static class SampleCareer
{
    public static async Task<BasketballSeason> Found(SeasonConfig? config = null)
    {
        // The slot comes first, so that the player and season saved below go into it.
        DataContainer.Instance.AddNewSave();
        BasketballTeam team = new("Seattle", "Breakers", "#0A8F8F");
        DataContainer.Instance.SavePlayer(new PlayerProfile { TeamId = team.Id });
        BasketballSeason season = await BasketballGenerator.CreateNewSeason(team, config ?? new SeasonConfig { Is16TeamsLeague = true }, null);
        BasketballDataContainer.Instance.SaveSeason(season, true);
        Career.Save(withGameDays: true);
        return season;
    }

    public static async Task Play(int days)
    {
        for (int day = 0; day < days; day++)
        {
            // The season is fetched anew for each day, and a failed day stops the test at once.
            CareerStepResult result = await DayClosing.Close(BasketballDataContainer.Instance.GetSeason()!);
            Assert.Null(result.Failure);
        }
    }
}
