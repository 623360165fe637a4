/*
 * Lives many careers side by side, one for each seed, and prints how they went for each temper.
 * Run spreads tempers and positions evenly over the seeds and collects the finished lives and the
 * broken rules in two shared lists. Once all are done, Tell prints one block for each temper, and
 * Spread condenses each figure to three numbers.
 */
using System.Globalization;

namespace Vexa.Sim;

/// <summary>Careers as one player, from draft night to retirement: what becomes of the keen, of the average and of the lazy?</summary>
public static class PlayerLives
{
    private const int UsualCareers = 100;
    private const int Positions = 5;

    /// <summary>The years whose ratings are shown.</summary>
    private static readonly int[] Milestones = [1, 3, 8, 13, 18, 23];

    public static async Task<int> Run(string? careers)
    {
        // Text that is missing or no whole number falls back to the usual count.
        int count = int.TryParse(careers, CultureInfo.InvariantCulture, out int wanted) ? wanted : UsualCareers;
        // The seed picks the temper first and then the position. With three tempers, seed 7 gives
        // 7 % 3 = 1, Average, and position 7 / 3 % 5 = 2, so fifteen seeds in a row cover each
        // pair once.
        SimulatedPlayer.Temper[] tempers = Enum.GetValues<SimulatedPlayer.Temper>();
        List<PlayerLife> lives = [];
        List<string> broken = [];
        await SideBySide.Live(count, async seed =>
        {
            SimulatedCareer career = await SimulatedCareer.Found(seed, null, GameMode.MY_PLAYER);

            // A guard scores twice as much as a center: only careers with the same positions can be compared.
            PlayerLife life = new(tempers[(int)seed % tempers.Length], (int)seed / tempers.Length % Positions);
            await life.Live(career);
            // Careers can end at the same time, and a List doesn't bear concurrent writes; this
            // lock guards both lists.
            lock (lives)
            {
                lives.Add(life);
                broken.AddRange(career.BrokenRules.Select(rule => $"Career {seed}, {rule}"));
            }
        });

        foreach (IGrouping<SimulatedPlayer.Temper, PlayerLife> alike in lives.GroupBy(life => life.Temper).OrderBy(group => group.Key))
        {
            Tell(alike.Key, [.. alike]);
        }

        broken.ForEach(Console.Error.WriteLine);
        // A single broken rule makes the exit code 1, though the figures are printed all the same.
        return broken.Count == 0 ? 0 : 1;
    }

    private static void Tell(SimulatedPlayer.Temper temper, List<PlayerLife> lives)
    {
        Console.WriteLine($"{temper}, {lives.Count} careers; each figure is the lowest, the middle and the highest");
        foreach (int year in Milestones)
        {
            // Careers that ended before this year drop out, so the later milestones may rest on
            // fewer players.
            List<PlayerYear> years = [.. lives.Where(life => life.Years.Count >= year).Select(life => life.Years[year - 1])];
            if (years.Count > 0)
            {
                Console.WriteLine($"  Year {year,2}: ratings {Spread(years, one => one.Ratings)}, income {Spread(years, one => one.Income)}, points a game {Spread(years, one => one.PointsPerGame)}");
            }
        }

        Console.WriteLine($"  Seasons {Spread(lives, life => life.Years.Count)}, best income {Spread(lives, life => life.Years.Max(year => year.Income))}, career score {Spread(lives, life => life.Score)}");
        // A double, so that the division below keeps its fraction. It counts the seasons in which
        // a source brought nothing, too.
        double seasons = lives.Sum(life => life.Years.Count);
        var sources = lives.SelectMany(life => life.Years).SelectMany(year => year.Earned).GroupBy(source => source.Key, source => source.Value).OrderByDescending(source => source.Sum());
        Console.WriteLine($"  Earned a season: {string.Join(", ", sources.Select(source => $"{source.Key} {source.Sum() / seasons:0}"))}");
        Console.WriteLine($"  Hall of fame {lives.Count(life => life.IsInHall)}, rings {Spread(lives, life => life.Rings)}, clubs {Spread(lives, life => life.Years.DistinctBy(year => year.Club).Count())}, friends {Spread(lives, life => life.Friends)}");
    }

    private static string Spread<T>(List<T> all, Func<T, double> value)
    {
        // Needs at least one value. With an even count the middle is the upper of the two: of four
        // values, index 4 / 2 = 2 takes the third.
        List<double> sorted = [.. all.Select(value).Order()];
        return string.Create(CultureInfo.InvariantCulture, $"{sorted[0]:0} {sorted[sorted.Count / 2]:0} {sorted[^1]:0}");
    }
}
