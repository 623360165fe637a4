namespace Vexa.Game.Sports;

/// <summary>Who prevails when two meet, by what each of them usually does.</summary>
public static class Odds
{
    private const double RunsExponent = 1.83;

    /// <summary>What two sides make of each other where an ordinary pair would reach the average.</summary>
    public static double GetAdvancedLog5Probability(double pa, double pb, double avg)
    {
        double success = pa * pb / avg;
        return success / (success + (1 - pa) * (1 - pb) / (1 - avg));
    }

    public static double GetBasicProbability(double max, double min) => max / (1 - min + max);

    /// <summary>The share of its games that a club should have won, by what it has scored and allowed.</summary>
    public static double GetPythagoreanProjection(double scored, double allowed) => 1 / (Math.Pow(allowed / scored, RunsExponent) + 1);
}
