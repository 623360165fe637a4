namespace Vexa.Game.Baseball;

/// <summary>What a batter has done in a season or a career, and what statisticians make of it.</summary>
public readonly record struct BattingLine(int AtBat, int Hits, int Doubles, int Triples, int Homeruns, int Walks, int Steals, int StealAttempts)
{
    public int Singles => Hits - Doubles - Triples - Homeruns;

    public double Average => Divide(Hits, AtBat);

    public double Obp => AtBat == 0 ? 0 : Divide(Hits + Walks, AtBat + Walks);

    public double Slugging => Divide(TotalBases, AtBat);

    public double Ops => Obp + Slugging;

    public double StealPercentage => Divide(Steals, StealAttempts);

    public double RunsCreated =>
        Divide((TotalBases + 0.26 * Walks + 0.52 * Steals) * (Hits + Walks - CaughtStealing), AtBat + Walks);

    /// <summary>Every way to get on base, by what it is worth in runs.</summary>
    public double Woba => Divide(
        0.9 * Singles + 0.72 * Walks + 1.24 * Doubles + 1.56 * Triples + 1.95 * Homeruns + 0.25 * Steals - 0.5 * CaughtStealing, AtBat + Walks);

    private int TotalBases => Singles + 2 * Doubles + 3 * Triples + 4 * Homeruns;

    private int CaughtStealing => StealAttempts - Steals;

    /// <summary>The runs above those of a substitute who gets as many outs.</summary>
    public double GetVorp(double runsPerOut) => AtBat == 0 ? 0 : RunsCreated - 0.8 * runsPerOut * (AtBat - Hits);

    private static double Divide(double value, int count) => count == 0 ? 0 : value / count;
}
