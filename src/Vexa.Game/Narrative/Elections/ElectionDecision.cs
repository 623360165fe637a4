namespace Vexa.Game.Narrative;

/// <summary>A promise that the player can make to the voters.</summary>
public sealed class ElectionDecision
{
    public enum DecisionType
    {
        Economics = 0,
        Social = 1,
        Environment = 2,
        ForeignPolicy = 3,
        Military = 4,
        Business = 5,
    }

    public string Title { get; init; } = "";

    public DecisionType Type { get; init; }

    public string Details { get; init; } = "";

    public List<ElectionEffect> ListEffects { get; init; } = [];
}
