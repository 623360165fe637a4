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

    /// <summary>What was claimed in weeks other than the current one.</summary>
    public Dictionary<int, ClaimedSteps> OtherWeeks { get; set; } = [];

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

    /// <summary>
    /// The same, but a week that was here before goes on where it was left. Whoever turns his clock on and back finds what he has claimed,
    /// and can't claim it again.
    /// </summary>
    public bool ReturnToWeek(int week)
    {
        (int left, ClaimedSteps claimed) = (CurrentWeek, new ClaimedSteps(LastClaimedFreeRewardLevel, LastClaimedPremiumRewardLevel));
        if (!CheckCurrentWeek(week))
        {
            return false;
        }

        OtherWeeks[left] = claimed;
        if (OtherWeeks.Remove(week, out ClaimedSteps? known))
        {
            (LastClaimedFreeRewardLevel, LastClaimedPremiumRewardLevel) = (known.Free, known.Premium);
        }

        return true;
    }

    public void AddSeasonTitle(int week) => ListSeasonTitles.Add(week);

    public void ForceCurrentWeek(int newWeek) => CurrentWeek = newWeek;

    /// <param name="Free">The last step that was taken of the free track; -1 before the first.</param>
    /// <param name="Premium">The same for the premium track.</param>
    [SavedRecord]
    public sealed record ClaimedSteps(int Free, int Premium);
}
