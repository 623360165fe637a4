namespace Vexa.Game.Online;

/// <summary>What an event gives on the way to its goal, which is the last step.</summary>
[SavedRecord]
public sealed class LiveEventReward
{
    /// <summary>The lowest first.</summary>
    public List<LiveEventRewardStep> ListSteps = [];

    /// <summary>The last step that a score has reached.</summary>
    public LiveEventRewardStep? GetCurrentStepByScore(int score) => ListSteps.FindLast(step => step.IsReached(score));

    /// <summary>The steps that a score reaches on its way up.</summary>
    public List<LiveEventRewardStep> GetAllStepsBeforeScore(int previousScore, int newScore) =>
        ListSteps.FindAll(step => !step.IsReached(previousScore) && step.IsReached(newScore));
}
