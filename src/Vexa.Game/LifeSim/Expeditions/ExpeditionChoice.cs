namespace Vexa.Game.LifeSim;

/// <summary>One way out of a situation on a journey.</summary>
public sealed class ExpeditionChoice
{
    public string Label { get; init; } = "";

    /// <summary>In percent, for somebody without any skill.</summary>
    public int BaseProbabilityOfSuccess { get; init; } = 50;

    public ChoiceTestType TestType { get; init; }
    public string SuccessText { get; init; } = "";
    public List<ExpeditionReward> ListSuccessRewards { get; init; } = [];
    public string FailureText { get; init; } = "";
    public List<ExpeditionReward> ListFailureRewards { get; init; } = [];

    /// <summary>The skill that helps; none helps with a regular one.</summary>
    public enum ChoiceTestType
    {
        Regular = 0,
        History = 1,
        Wit = 2,
        Charisma = 3,
    }
}
