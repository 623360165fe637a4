/*
 * Plays one simulated career for each temper of ArenaKeeper and prints, year by year, the coach's
 * own arena beside the middle of the league. The careful keeper plays 20 years; the others play 30
 * and hand over to a careful one after the twentieth, which shows whether a neglected arena
 * recovers. Tell is PlayYear's callback and reads the stadiums from the singletons. Broken rules
 * are gathered over all careers and decide the exit code.
 */
using System.Globalization;

namespace Vexa.Sim;

/// <summary>Twenty years of three arenas: is it worth while to look after one? And ten more in which everybody does: can each still be saved?</summary>
public static class ArenaYears
{
    private const int Years = 20;
    private const int YearsOfRescue = 10;

    public static async Task<int> Run()
    {
        List<string> broken = [];
        foreach (ArenaKeeper.Temper temper in Enum.GetValues<ArenaKeeper.Temper>())
        {
            SimulatedCareer career = await SimulatedCareer.Found(1, null);
            career.Coach = new ArenaKeeper(temper);
            Console.WriteLine($"{temper}: people a game, earned in the year, money, level, shops; beside them the league's middle");
            int years = temper == ArenaKeeper.Temper.Careful ? Years : Years + YearsOfRescue;
            for (int year = 1; year <= years; year++)
            {
                // Not reached by the careful career, which ends with year 20.
                if (year == Years + 1)
                {
                    career.Coach = new ArenaKeeper(ArenaKeeper.Temper.Careful);
                }

                await career.PlayYear(() => Tell(year));
            }

            broken.AddRange(career.BrokenRules);
        }

        broken.ForEach(Console.Error.WriteLine);
        return broken.Count == 0 ? 0 : 1;
    }

    private static void Tell(int year)
    {
        List<Stadium> stadiums = StadiumEngine.GetInstance().StadiumContainer.GetListStadiums()!;
        Stadium own = stadiums.Find(stadium => stadium.TeamId == DataContainer.Instance.GetPlayerTeamId())!;
        Console.WriteLine(string.Create(CultureInfo.InvariantCulture,
            $"  Year {year,2}: {own.GetAverageAttendance(),6} {own.ListSeasonEarnings.Sum(),10:0} {own.Money,10:0}  {own.Size + 1} {BuiltShops.Of(own).Shops,3}   |  {Middle(stadium => stadium.GetAverageAttendance()),6:0} {Middle(stadium => stadium.ListSeasonEarnings.Sum()),10:0}  {Middle(stadium => stadium.Size + 1)}"));

        // Takes one of the sorted values and no average, so a single rich arena can't pull the
        // league's figure up.
        double Middle(Func<Stadium, double> value) => stadiums.Where(stadium => stadium != own).Select(value).Order().ElementAt(stadiums.Count / 2);
    }
}
