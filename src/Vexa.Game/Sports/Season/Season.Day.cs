namespace Vexa.Game.Sports;

/// <summary>A day of the league, as <see cref="DayClosing"/> ends it, and what the sport plays, says and votes on it.</summary>
public abstract partial class Season
{
    /// <summary>Played or not.</summary>
    public abstract IReadOnlyList<GameScore> GetTodaysGames();

    public abstract GameScore? GetTodaysGame(string? teamId);

    /// <summary>Goes through today's games. What it does to them is stored with the season.</summary>
    public abstract void PlayToday(Action<GameScore> play);

    /// <summary>Plays the game to its end, and books it for both clubs.</summary>
    public abstract void GenerateScoreForGameScore(GameScore gameScore, PlayerProfile player, string? coachTeamId);

    public virtual void SendNewsMessages()
    {
    }

    /// <summary>The computer-led clubs' offers to each other, and so many at most to the coach.</summary>
    public virtual List<TradeOffer> DrawTradeOffers(string? coachedTeamId, int mostOffersToCoach) => [];

    /// <summary>Carries out an offer between two computer-led clubs, unless it can't be kept any more.</summary>
    public virtual void AcceptTradeOffer(TradeOffer offer)
    {
    }

    /// <summary>The clubs think again about whom they would rather do without.</summary>
    public virtual void OnClubsTraded()
    {
    }

    /// <summary>Everything that only this sport does before the day is over.</summary>
    public virtual void OnDayPassing()
    {
    }

    /// <summary>One of the storyline's letters has promised the coach something.</summary>
    public virtual void OnStorylineReward()
    {
    }

    /// <summary>Holds the votes of the day that now begins.</summary>
    public virtual void ManageAwardsForPlayers()
    {
    }

    /// <summary>The league's day is over; what else in the career lives by its days goes on.</summary>
    public virtual void OnDayClosed()
    {
    }

    /// <summary>Whether the coach hears of the offer for the first time this season.</summary>
    public bool IsNewOffer(TradeOffer offer)
    {
        string hash = offer.GetOfferHash();
        bool isNew = !ListMadeTradeOffers.Contains(hash);
        if (isNew)
        {
            ListMadeTradeOffers.Add(hash);
        }

        return isNew;
    }

    public void CountDay()
    {
        CurrentDay++;
        HasToFinishDay = false;
        if (IsInPlayoffs)
        {
            PlayoffsDay++;
        }
    }
}
