namespace Vexa.Game.Baseball;

/// <summary>What a pitcher has done in a season or a career, and what statisticians make of it.</summary>
public readonly record struct PitchingLine(double Innings, int Hits, int Runs, int Homeruns, int Walks, int Strikeouts)
{
    private const int InningsPerGame = 9;

    public double Era => PerNine(Runs);

    public double Whip => Innings == 0 ? 0 : (Walks + Hits) / Innings;

    public double K9 => PerNine(Strikeouts);

    public double Bb9 => PerNine(Walks);

    /// <summary>Of those who faced him.</summary>
    public double OppAverage => Hits == 0 ? 0 : Hits / (3 * Innings + Hits + Walks);

    /// <summary>The runs that a substitute would have allowed besides.</summary>
    public double GetVorp(double substitutesEra) => Innings * (substitutesEra - Era) / InningsPerGame;

    private double PerNine(int count) => Innings == 0 ? 0 : count / Innings * InningsPerGame;
}
