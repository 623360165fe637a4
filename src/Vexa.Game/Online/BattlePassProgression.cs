namespace Vexa.Game.Online;

/// <summary>The rewards that the player has claimed on a pass of the current week. Both of its reward tracks are open to him.</summary>
[SavedRecord]
public class BattlePassProgression
{
    public int CurrentWeek { get; set; } = -1;
    public int LastClaimedFreeRewardLevel { get; set; } = -1;
    public int LastClaimedPremiumRewardLevel { get; set; } = -1;

    /// <summary>The weeks whose pass was completed.</summary>
    public List<int> ListSeasonTitles { get; set; } = [];

    public void OnRewardClaimed(int id, bool isPremium)
    {
        if (isPremium)
        {
            LastClaimedPremiumRewardLevel = id;
        }
        else
        {
            LastClaimedFreeRewardLevel = id;
        }
    }

    /// <summary>A new week starts the pass over; true when it did.</summary>
    public bool CheckCurrentWeek(int weekFromServer)
    {
        if (weekFromServer == CurrentWeek)
        {
            return false;
        }

        CurrentWeek = weekFromServer;
        LastClaimedFreeRewardLevel = -1;
        LastClaimedPremiumRewardLevel = -1;
        return true;
    }

    public void AddSeasonTitle(int week) => ListSeasonTitles.Add(week);

    public void ForceCurrentWeek(int newWeek) => CurrentWeek = newWeek;
}
