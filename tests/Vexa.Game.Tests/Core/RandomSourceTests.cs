/*
 * Checks the random source behind RandomExtension: its ranges and spread, and that a seed repeats
 * the same draws. Each TestWorld brings its own source, which the static methods use while that
 * world is current. The tests therefore create the world before the first draw.
 */
namespace Vexa.Game.Tests.Core;

public sealed class RandomSourceTests
{
    private const int Draws = 20_000;

    [Fact]
    public void Ranges_include_both_ends_and_every_value_alike()
    {
        using TestWorld world = new(seed: 1);
        Dictionary<string, (Func<int> Draw, int Least, int Most)> draws = new()
        {
            ["range"] = (() => RandomExtension.NextInt(-2, 3), -2, 3),
            ["up to"] = (() => RandomExtension.NextInt(4), 0, 4),
            ["d100"] = (RandomExtension.RollD100, 1, 100),
            ["one value"] = (() => RandomExtension.NextInt(7, 7), 7, 7),
        };
        foreach ((Func<int> draw, int least, int most) in draws.Values)
        {
            Dictionary<int, int> counts = Enumerable.Range(0, Draws).Select(_ => draw()).CountBy(value => value).ToDictionary();

            Assert.Equal(Enumerable.Range(least, most - least + 1), counts.Keys.Order());
            // For the d100 that is 20,000 / 100 = 200 draws per value, so 120 to 280 are accepted.
            // The fixed seed keeps the outcome from varying between runs.
            double usual = (double)Draws / counts.Count;
            Assert.All(counts.Values, count => Assert.InRange(count, usual * 0.6, usual * 1.4));
        }

        Assert.Throws<ArgumentOutOfRangeException>(() => RandomExtension.NextInt(3, 1));
        Assert.InRange(Enumerable.Range(0, Draws).Average(_ => RandomExtension.RollGaussianD100()), 49, 50);
    }

    [Fact]
    public void A_world_with_a_seed_repeats_itself_even_beside_others()
    {
        Assert.Equal(Draw(seed: 5), Draw(seed: 5));
        Assert.NotEqual(Draw(seed: 5), Draw(seed: 6));

        static string Draw(ulong seed)
        {
            using TestWorld world = new(seed);
            // Other worlds draw in parallel, possibly on this very thread too, and must not use up
            // numbers of the seeded one.
            Parallel.For(0, 4, _ =>
            {
                using TestWorld other = new();
                RandomExtension.RollD100();
            });
            List<int> cards = [.. Enumerable.Range(0, 20)];
            cards.Shuffle();
            return $"{string.Join(' ', cards)} {RandomExtension.GenerateId()} {cards.Sample()}";
        }
    }
}
