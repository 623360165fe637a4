namespace Vexa.Game.Baseball;

/// <summary>What the runs of an inning, or of a single play, have changed.</summary>
public enum InningKind
{
    /// <summary>They were the first of the game.</summary>
    Opening = 0,

    More = 1,
    Tie = 2,
    Lead = 3,
}
