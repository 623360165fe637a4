namespace Vexa.Game.Online;

/// <summary>One of the two reward tracks of a season.</summary>
[SavedRecord]
public sealed class BattlePass
{
    /// <summary>The numbers travel to the studio's server.</summary>
    public enum BattlePassType
    {
        /// <summary>Experience comes from online matches, and the season is a week of the franchise contest.</summary>
        MP = 0,

        /// <summary>Experience comes from the coach's careers.</summary>
        SOLO = 1,

        /// <summary>Experience comes from careers as a franchise player.</summary>
        FP = 2,
    }

    public bool IsPremium;
    public List<BattlePassStep> ListSteps = [];

    /// <summary>The step after the last one that was claimed, if the experience is enough for it. Steps are claimed in order.</summary>
    public BattlePassStep? FindWaiting(int lastClaimedLevel, int xp) => ListSteps.Find(step => step.Id == lastClaimedLevel + 1 && xp >= step.XpNeeded);
}
