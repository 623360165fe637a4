namespace Vexa.Game.CareerModes;

/// <summary>A brand that pays the franchise player for good games.</summary>
public sealed class MyPlayerSponsor
{
    public string Id { get; init; } = "";
    public string Name { get; init; } = "";
    public string Description { get; init; } = "";

    /// <summary>The name of its emblem.</summary>
    public string HeaderImage { get; init; } = "";

    /// <summary>Not listed before it is interested.</summary>
    public bool IsSecret { get; init; }

    /// <summary>Somebody whom he gets to know with the contract: a friend of the catalogue, or just a name.</summary>
    public string SigningNewFriendId { get; init; } = "";

    public MyPlayerBadge.UnlockCondition UnlockCondition { get; init; }
    public int UnlockConditionValue { get; init; }

    /// <summary>X stands for the value.</summary>
    public string UnlockConditionLabel { get; init; } = "";

    public string RewardsHint { get; init; } = "";

    /// <summary>The second one counts from the second year, and so on.</summary>
    public List<MyPlayerSponsorReward> ListRewards { get; init; } = [];

    public List<RandomEvent> ListRandomEvents { get; init; } = [];

    public string GetUnlockConditionCompleteLabel() => MyPlayerBadge.FillIn(UnlockConditionLabel, UnlockCondition, UnlockConditionValue);

    public sealed class MyPlayerSponsorReward
    {
        public MyPlayerBadge.UnlockCondition UnlockCondition { get; init; }
        public int UnlockConditionValue { get; init; }
        public int FranchisePointsReward { get; init; }
    }
}
