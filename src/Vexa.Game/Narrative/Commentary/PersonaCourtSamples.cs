namespace Vexa.Game.Narrative;

/// <summary>What the commentator says during a live game, and the moments at which the coach may decide.</summary>
public sealed class PersonaCourtSamples
{
    public List<PersonaCourtSample> ListSamples { get; init; } = [];
    public List<string> ListSummarySteals { get; init; } = [];
    public List<BasketTimeShiftSituation> ListTimeShiftSituations { get; init; } = [];

    /// <summary>A d100 roll below these lets the commentator speak.</summary>
    public int PostProbabilityDunk { get; init; } = 10;

    public int PostProbabilityBlocks { get; init; } = 90;
    public int PostProbabilitySteals { get; init; } = 75;
    public int PostProbabilityThrees { get; init; } = 15;
}
