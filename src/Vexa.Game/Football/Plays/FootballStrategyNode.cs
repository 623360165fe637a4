namespace Vexa.Game.Football;

/// <summary>What a club knows about one play: how often it worked, when little was at stake and when much was.</summary>
[SavedRecord]
public sealed class FootballStrategyNode(int strategyId)
{
    private const int Leverages = 3;
    private const int MostPlays = 10_000;

    private readonly int[] successes = new int[Leverages];
    private readonly int[] failures = new int[Leverages];

    public int StrategyId { get; private set; } = strategyId;

    /// <summary>In the end nothing changes its mind any more.</summary>
    public int Count { get; private set; }

    public void OnPlay(FootballStrategyContext context)
    {
        if (Count < MostPlays)
        {
            Count++;
            (context.IsSuccess ? successes : failures)[context.Situation.Leverage]++;
        }
    }

    public double GetSuccessRate() => GetRate(successes.Sum(), failures.Sum());

    /// <summary>What it has done in such a situation counts as much as all the rest.</summary>
    public double GetNodeRating(FootballSituation situation) =>
        (GetRate(successes[situation.Leverage], failures[situation.Leverage]) + GetSuccessRate()) / 2;

    private static double GetRate(int successes, int failures) => successes == 0 ? 0 : (double)successes / (successes + failures);
}
