namespace Vexa.Game.Baseball;

/// <summary>How a game went.</summary>
public enum GameKind
{
    Generic = 0,

    /// <summary>The winners were never caught.</summary>
    Dominant = 1,

    /// <summary>The lead changed again and again.</summary>
    BackForth = 2,

    /// <summary>It changed when it was almost too late.</summary>
    Rally = 3,

    Close = 4,
    ExtraInning = 5,
}
