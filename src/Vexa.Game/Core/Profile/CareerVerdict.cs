namespace Vexa.Game.Core;

/// <summary>How a career has ended for good, as its coach was told.</summary>
[SavedRecord]
public sealed class CareerVerdict
{
    public SeasonSummary.Ending End;

    /// <summary>What the whole career was worth.</summary>
    public int Score;
}
