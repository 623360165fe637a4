namespace Vexa.Game.LifeSim;

/// <summary>One answer to what happens to a prodigy, or one way for him to spend a summer.</summary>
public sealed class ProdigyRandomEventChoice
{
    public string Text { get; init; } = "";

    /// <summary>What comes of it.</summary>
    public string Consequence { get; init; } = "";

    public List<ProdigyEventReward> ListRewards { get; init; } = [];
    public bool IsSummerChoice { get; init; }

    /// <summary>When it is offered as a summer.</summary>
    public List<ProdigyRandomEventCondition> ListSummerConditions { get; init; } = [];
}
