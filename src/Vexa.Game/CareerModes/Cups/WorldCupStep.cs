namespace Vexa.Game.CareerModes;

/// <summary>How far a cup has come.</summary>
[SavedRecord]
public enum WorldCupStep
{
    /// <summary>Everybody plays everybody.</summary>
    CHAMPIONSHIP = 0,

    /// <summary>The semi-finals.</summary>
    FIRST_ROUND = 1,

    FINALE = 2,
    FINISHED = 3,
}
