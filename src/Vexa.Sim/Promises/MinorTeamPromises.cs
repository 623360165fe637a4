/*
 * Puts groups of five rookies through a season in the minor team and measures what they learn.
 * Each round teaches one group under a plain coach, compares its shooting before and after, and
 * then sets its levels against those of a second group under an expert. Teach changes the players
 * it is given, so readings and new groups have to be timed around it.
 */
namespace Vexa.Sim.Promises;

/// <summary>What rookies learn in the minor team, and what its coach has to do with it.</summary>
internal static class MinorTeamPromises
{
    private const int Seasons = 200;
    private const int Games = 82;
    private const int Pupils = 5;

    private static readonly MinorCoach Expert = new() { GuardsBonus = 100, ForwardsBonus = 100, DefenseBonus = 100 };

    public static async Task Ask(PromiseBook book)
    {
        SimulatedCareer career = await SimulatedCareer.Found(1, null);
        career.Use(() =>
        {
            for (int season = 0; season < Seasons; season++)
            {
                List<BasketballPlayer> rookies = [.. Enumerable.Range(0, Pupils).Select(position => BasketballPlayer.GeneratePlayer("Varga", position, SportsPlayer.PlayerLevelRookie, 0))];
                // Has to be read before Teach, which trains these same players.
                double before = GetShooting(rookies);
                double levels = Teach(rookies, new MinorCoach());
                book.Compare("Rookies you send down learn with every win (shots made of a hundred)", GetShooting(rookies), before);
                book.Compare("Our rookies would learn faster from a professional (levels a season)", Teach([.. rookies.Select(Reborn)], Expert), levels);
            }
        });
    }

    /// <summary>
    /// Generates a new rookie of the same name and position, since the first one has already been
    /// taught.
    /// </summary>
    private static BasketballPlayer Reborn(BasketballPlayer pupil) => BasketballPlayer.GeneratePlayer(pupil.Name, pupil.Position, SportsPlayer.PlayerLevelRookie, 0);

    /// <summary>
    /// Scales to shots of a hundred: an average of 0.45 gives 45.
    /// </summary>
    private static double GetShooting(List<BasketballPlayer> players) => 100 * players.Average(player => player.BaseFieldGoalPercentage);

    /// <summary>A season in the minor team; answers how many levels each has learned.</summary>
    private static double Teach(List<BasketballPlayer> rookies, MinorCoach coach)
    {
        BasketballMinorTeam team = new() { MinorCoach = coach };
        team.ListPlayers.AddRange(rookies);
        for (int game = 0; game < Games; game++)
        {
            // Even games count as won, so each season has 41 wins in 82 games under either coach.
            team.HandleMinorTeam(Career.Team, hasBigLeagueWon: game % 2 == 0, new SeasonConfig());
        }

        return rookies.Average(rookie => rookie.GetTrainingStars());
    }
}
