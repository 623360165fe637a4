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
    /// and can't claim it again; and what he has earned in a week can still be claimed when it is over.
    /// </summary>
    /// <param name="week">That runs now.</param>
    /// <param name="xp">What was earned in the week before, if the studio doesn't count it itself.</param>
    /// <returns>The experience with which the week begins; nothing when it is the same one.</returns>
    public int? ReturnToWeek(int week, int xp)
    {
        (int left, ClaimedSteps claimed) = (CurrentWeek, GetClaimed(CurrentWeek) with { Xp = xp });
        if (!CheckCurrentWeek(week))
        {
            return null;
        }

        OtherWeeks[left] = claimed;
        ClaimedSteps known = GetOther(week);
        OtherWeeks.Remove(week);
        (LastClaimedFreeRewardLevel, LastClaimedPremiumRewardLevel) = (known.Free, known.Premium);
        return known.Xp;
    }

    /// <summary>What was claimed in any week.</summary>
    public ClaimedSteps GetClaimed(int week) => week == CurrentWeek ? new ClaimedSteps(LastClaimedFreeRewardLevel, LastClaimedPremiumRewardLevel) : GetOther(week);

    /// <summary>Marks a reward of a week that is over.</summary>
    public void OnEarlierRewardClaimed(int week, int id, bool isPremium) =>
        OtherWeeks[week] = isPremium ? GetOther(week) with { Premium = id } : GetOther(week) with { Free = id };

    public void AddSeasonTitle(int week) => ListSeasonTitles.Add(week);

    public void ForceCurrentWeek(int newWeek) => CurrentWeek = newWeek;

    private ClaimedSteps GetOther(int week) => OtherWeeks.GetValueOrDefault(week) ?? new ClaimedSteps(-1, -1);

    /// <param name="Free">The last step that was taken of the free track; -1 before the first.</param>
    /// <param name="Premium">The same for the premium track.</param>
    [SavedRecord]
    public sealed record ClaimedSteps(int Free, int Premium)
    {
        /// <summary>What was earned on this computer; the studio itself counts that of the online pass.</summary>
        public int Xp { get; init; }

        /// <summary>Of a track, the last step that was taken.</summary>
        public int GetLast(bool isPremium) => isPremium ? Premium : Free;
    }
}
