namespace Vexa.Game.Basketball;

/// <summary>One play of a match that somebody watches: who did what, when, and how the score stood afterwards. It never changes.</summary>
[SavedRecord]
public sealed class MatchPlay
{
    [SavedRecord]
    public enum PlayKind
    {
        Basket = 0,
        Miss = 1,
        Block = 2,
        Steal = 3,
        FreeThrows = 4,
        Timeout = 5,
        Substitution = 6,
        EndOfPeriod = 7,
    }

    public PlayKind Kind { get; init; }

    /// <summary>The side that had the ball, asked for the time-out or changed its players.</summary>
    public bool IsHomeTeam { get; init; }

    /// <summary>Who had the ball, or who comes into the game. Empty when the play is nobody's.</summary>
    public string PlayerId { get; init; } = "";

    /// <summary>Who passed, took the rebound, blocked, stole or fouled, or who leaves the game.</summary>
    public string OtherPlayerId { get; init; } = "";

    public int Points { get; init; }

    /// <summary>Where the shot was taken, as in <see cref="BasketGameStats.ListShotPositions"/>; 0 without a shot.</summary>
    public int Zone { get; init; }

    /// <summary>The name of the badge without which the shot would have ended differently.</summary>
    public string? Skill { get; init; }

    /// <summary>5 in every overtime.</summary>
    public int Quarter { get; init; }

    public int SecondsLeft { get; init; }

    public int HomeScore { get; init; }

    public int VisitorScore { get; init; }
}
