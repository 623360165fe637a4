/*
 * Lets each kind of coach live the same number of careers and prints one line per kind with wins
 * and titles. Run picks the kinds by the arguments, and SideBySide hands out the seeds; each
 * career stores its years in its own slot of two tables, which are averaged once all are done.
 * Broken rules of all kinds gather in one list, which goes to the error output and decides the
 * exit code.
 */
using System.Globalization;

namespace Vexa.Sim;

/// <summary>
/// Many careers of ten years, each lived by a few kinds of coaches: is it worth while to spend points, does a newcomer find his feet, and does he
/// run away from the league?
/// </summary>
public static class CoachYears
{
    private const int UsualCareers = 40;
    private const int Years = 10;
    private const int YearsToATitle = 5;

    private static readonly (string Name, Func<ISimulatedCoach> Create)[] Coaches =
    [
        ("tour", () => new TourCoach(spendsPoints: true)),
        ("thrifty", () => new TourCoach(spendsPoints: false)),
        ("ambitious", () => new AmbitiousCoach()),
    ];

    public static async Task<int> Run(string[] arguments)
    {
        // The first argument is the number of careers, or 40 if it isn't a number. Names count
        // only from two arguments on: "10 tour" lives ten careers with that coach alone.
        int careers = arguments.Length > 0 && int.TryParse(arguments[0], CultureInfo.InvariantCulture, out int wanted) ? wanted : UsualCareers;
        List<string> broken = [];
        foreach ((string name, Func<ISimulatedCoach> create) in Coaches.Where(coach => arguments.Length < 2 || arguments.Contains(coach.Name)))
        {
            bool[][] titles = new bool[careers][];
            int[][] wins = new int[careers][];
            await SideBySide.Live(careers, async seed =>
            {
                // Seeds count from 1 and slots from 0. No two careers share a slot, so the tables
                // need no lock.
                int index = (int)seed - 1;
                SimulatedCareer career = await SimulatedCareer.Found(seed, null);
                // Each career gets a coach of its own, so none carries anything over from another.
                career.Coach = create();
                (titles[index], wins[index]) = (new bool[Years], new int[Years]);
                for (int year = 0; year < Years; year++)
                {
                    SeasonReport season = await career.PlayYear();
                    (titles[index][year], wins[index][year]) = (season.IsCoachChampion, season.CoachWins);
                }

                // The list is shared by all careers, which may end at the same time.
                lock (broken)
                {
                    broken.AddRange(career.BrokenRules.Select(rule => $"Career {seed}, {rule}"));
                }
            });

            IEnumerable<string> years = Enumerable.Range(0, Years).Select(year => wins.Average(career => career[year]).ToString("0", CultureInfo.InvariantCulture));
            // A career with titles in its third and seventh year adds two to the titles, but only
            // one to the careers with a title within five years.
            Console.WriteLine(string.Create(CultureInfo.InvariantCulture,
                $"{name,-10} {wins.Average(career => career.Average()):0.0} wins a season ({string.Join(' ', years)}), {titles.Sum(career => career.Count(won => won))} titles in {careers} careers, one within {YearsToATitle} years in {titles.Count(career => career.Take(YearsToATitle).Contains(true))}"));
        }

        broken.ForEach(Console.Error.WriteLine);
        return broken.Count == 0 ? 0 : 1;
    }
}
