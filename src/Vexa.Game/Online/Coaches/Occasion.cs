namespace Vexa.Game.Online;

/// <summary>What another coach talks about: how it went between him and the player.</summary>
public enum Occasion
{
    /// <summary>They have never met.</summary>
    Stranger,
    SameDay,
    LongAgo,
    HeLostClearly,
    HeLostClosely,
    HeWonClosely,
    HeWonClearly,

    /// <summary>The third time in a row, or more.</summary>
    HeLostAgain,
    HeWonAgain,
}
