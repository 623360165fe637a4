namespace Vexa.Game.Studio;

/// <summary>What a player has done for the clubs of the regatta.</summary>
[SavedRecord]
internal sealed class JourneyRecord
{
    /// <summary>What is earned while he is away that long stays; more doesn't.</summary>
    private const int MostDaysAway = 30;

    private const int CoinsADay = 10;

    private int votedWeek = -1;
    private int coins;
    private int countedDay = StudioClock.Today - 1;

    /// <summary>Since then, players come and go.</summary>
    public int FirstSeason = JourneyLeague.ThisSeason;

    /// <summary>Since then, other coaches train harder when a club pulls away. What was played before stays as it was.</summary>
    public int FirstSeasonOfRivals = JourneyLeague.ThisSeason + 1;

    /// <summary>Each point that he had trained. Games of the same day and before it don't know it yet.</summary>
    public List<JourneyTraining> Trainings = [];

    public bool HasVoted => votedWeek == StudioClock.ThisWeek;

    public void Vote() => votedWeek = StudioClock.ThisWeek;

    /// <summary>Whoever looks in takes along what has gathered. False when that was done today.</summary>
    public bool FillPurse()
    {
        if (StudioClock.Today == countedDay)
        {
            return false;
        }

        (coins, countedDay) = (GetCoins(), StudioClock.Today);
        return true;
    }

    /// <summary>Another day brings more, also an earlier one: a clock set back takes nothing away.</summary>
    public int GetCoins() => coins + CoinsADay * (StudioClock.Today < countedDay ? 1 : Math.Min(StudioClock.Today - countedDay, MostDaysAway));

    /// <summary>False when he has too few.</summary>
    public bool Pay(int price)
    {
        if (GetCoins() < price)
        {
            return false;
        }

        FillPurse();
        coins -= price;
        return true;
    }
}
