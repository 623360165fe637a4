/*
 * Plays 24 careers of six years, four at a time, each with a Rector as its coach, and prints how
 * his university fared. BeginDay takes the university over when there is none yet, and whenever a
 * budget is due it notes the standing and divides the points. Run reads these notes and whether he
 * was fired once all years are played.
 */
using System.Globalization;

namespace Vexa.Sim;

/// <summary>Runs a university from his first day on, and notes how each of its years went.</summary>
public sealed class Rector(int universityId, bool builds) : ISimulatedCoach
{
    private const int Careers = 24;
    private const int Years = 6;
    private const int AtOnce = 4;

    private readonly List<string> years = [];

    private static UniversityEngine Engine => UniversityEngine.GetInstance();

    /// <summary>
    /// Without any university data the pattern doesn't match, so he counts as not fired.
    /// </summary>
    private bool IsFired => Engine.GetMyUniversityData() is { HasLeft: true };

    /// <summary>Six years of 24 of them, at good and bad universities: most should keep their office.</summary>
    public static async Task<int> Run()
    {
        int fired = 0;
        await Parallel.ForAsync(0, Careers, new ParallelOptions { MaxDegreeOfParallelism = AtOnce }, async (number, _) =>
        {
            // Careers 20 to 23 return to universities 0 to 3 with another seed. As 20 is even,
            // each university keeps its way of spending: 3 and 23 both run number 3 without
            // building.
            Rector rector = new(number % 20, number % 2 == 0);
            SimulatedCareer career = await SimulatedCareer.Found((ulong)number + 1, null);
            career.Coach = rector;
            for (int year = 1; year <= Years; year++)
            {
                await career.PlayYear();
            }

            career.Use(() =>
            {
                fired += rector.IsFired ? 1 : 0;
                Console.WriteLine(string.Create(CultureInfo.InvariantCulture, $"University {number % 20,2}: {string.Join("  ", rector.years)}{(rector.IsFired ? "  fired" : "")}"));
            });
        });
        Console.WriteLine($"{fired} of {Careers} were fired");
        return 0;
    }

    public Task BeginDay(BasketballSeason season)
    {
        if (Engine.GetMyUniversityData() is null)
        {
            Engine.CoachTakesOwnership(universityId);
        }

        if (Engine.IsWaitingForBudget() && season.GetTeamById(DataContainer.Instance.GetPlayerTeamId()) is { } team)
        {
            MyUniversityData mine = Engine.GetMyUniversityData()!;
            UniversityData university = Engine.GetMyUniversity()!;
            // Noted before the budget is decided, so it shows what the past year left. Ranking
            // counts from 0, hence the 1 added.
            years.Add($"{university.Ranking + 1}. ({university.DraftedPlayers}) {mine.Reputation}");
            // A builder keeps one point for the first item and puts the rest into the last: of 10
            // points, 1 and 9. Others put all 10 into the first.
            int split = builds ? mine.CollegePoints - 1 : 0;
            Engine.DecideBudget(team, new UniversityBudget(mine.CollegePoints - split, 0, 0, split), [], []);
        }

        return Task.CompletedTask;
    }

    public void EndDay(BasketballSeason season)
    {
    }
}
