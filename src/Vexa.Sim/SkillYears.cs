/*
 * Plays ten years in each of three modes under an ambitious coach and prints a line for each year.
 * Run founds a career without a save folder, lets PlayYear live it, and has Tell set the own club
 * beside its best rival. Rules that the careers broke are gathered over all modes and decide the
 * result, 0 or 1.
 */
using System.Globalization;

namespace Vexa.Sim;

/// <summary>Ten years of a coach who teaches his players skills: do the other clubs still stand a chance?</summary>
public static class SkillYears
{
    private const int Years = 10;

    public static async Task<int> Run()
    {
        List<string> broken = [];
        foreach (GameMode mode in new[] { GameMode.EPIC_TIERS, GameMode.REGULAR, GameMode.COLLEGE })
        {
            SimulatedCareer career = await SimulatedCareer.Found(1, null, mode);
            career.Coach = new AmbitiousCoach();
            // Has to come before the first year, so that modes without skills play with them too.
            career.Use(() => Career.Season!.GetSeasonConfig().AreSkillsForcedEnabled = !Career.Mode.HasSkills);
            Console.WriteLine(mode);
            for (int year = 1; year <= Years; year++)
            {
                SeasonReport report = await career.PlayYear();
                career.Use(() => Tell(BasketballDataContainer.Instance.GetSeason()!, report));
            }

            broken.AddRange(career.BrokenRules);
        }

        broken.ForEach(Console.Error.WriteLine);
        return broken.Count == 0 ? 0 : 1;
    }

    /// <summary>
    /// PlayYear stops on the first day of the next year. Wins and champion therefore come from the
    /// report, while starters, tier and points are already the new year's.
    /// </summary>
    private static void Tell(BasketballSeason season, SeasonReport report)
    {
        BasketballTeam team = season.GetTeamById(DataContainer.Instance.GetPlayerTeamId())!;
        TeamReport own = report.Teams.Find(other => other.Id == team.Id)!;
        TeamReport best = report.Teams.FindAll(other => other.Id != team.Id).MaxBy(other => other.Wins)!;
        SeriesReport final = report.Playoffs[^1];
        string champion = final.FirstWins > final.SecondWins ? final.First : final.Second;
        EpicEngine engine = EpicEngine.GetInstance();
        Console.WriteLine(string.Create(CultureInfo.InvariantCulture,
            $"  Year {report.Year,2}: {own.Wins}-{own.Losses}{(champion == team.Id ? ", champions" : "")}; the best rival {best.Wins}-{best.Losses}; tier {season.DdaLevel + 1}; the starters know {team.GetStarters().Sum(player => engine.GetPlayerLevel(player) - 1)} badges; {team.SkillPoints} points left"));
    }
}
