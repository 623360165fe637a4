namespace Vexa.Game.Online;

/// <summary>
/// A game against another coach whom the studio has named, as its mode wants it. The pages before and after the match know nothing else of
/// the mode: another one needs only a class of its own.
/// </summary>
/// <param name="opponent">As the studio has sent him, with his team.</param>
public abstract class OnlineGame(StudioUser opponent)
{
    public StudioUser Opponent { get; } = opponent;

    /// <summary>The key of its name: "Ranked".</summary>
    public abstract string NameKey { get; }

    /// <summary>Under which it is counted.</summary>
    public abstract string EventName { get; }

    /// <summary>Nothing for the usual ones.</summary>
    public virtual BasketGameConfig? Rules => null;

    /// <summary>Up to 21 points.</summary>
    public virtual bool IsStreetGame => false;

    /// <summary>Joins the coach's team for this match alone.</summary>
    public virtual CompactPlayer? Guest => null;

    /// <summary>Whether one travels to it, which takes a moment.</summary>
    /// <param name="before">The player as he was before it.</param>
    public virtual bool IsFarAway(StudioUser before) => false;

    /// <summary>What a win and a loss move: the player's rating, or points for what the mode counts. Nothing for a game that moves neither.</summary>
    /// <param name="user">The player before the game.</param>
    public virtual (int Win, int Loss)? GetStakes(StudioUser user) => null;

    /// <summary>How many more the mode has for the player today.</summary>
    public virtual int CountGamesLeft(StudioUser user) => 0;

    /// <summary>Asks the studio for the next opponent; nothing for a mode that has none.</summary>
    public virtual Task<OnlineGame?> FindNext(string? sessionId) => Task.FromResult<OnlineGame?>(null);

    /// <summary>What an accepted match has brought for an event; nothing for a mode that is none.</summary>
    /// <param name="answer">To its report.</param>
    /// <param name="before">The player as he was before it.</param>
    public virtual int? GetEventPoints(MpApiResponse answer, StudioUser before) => null;

    /// <summary>Tells the studio the result.</summary>
    public abstract Task<MpApiResponse?> Report(string? sessionId, OnlineMatch match);

    /// <summary>Books on this computer what an accepted match means.</summary>
    public virtual void OnPlayed(OnlineMatch match)
    {
    }
}
