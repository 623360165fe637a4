namespace Vexa.Sim;

/// <summary>Takes what the finished challenges bring. The last one that is taken may complete another.</summary>
internal static class WaitingRewards
{
    public static async Task TakeAll()
    {
        while (ChallengesEngine.GetInstance().GetWaitingChallenges() is [Challenge achieved, ..])
        {
            CareerStepResult result = await ChallengesEngine.FinishChallenge(achieved.Id);
            if (result.Failure is { } failure)
            {
                throw new InvalidOperationException("A reward could not be taken.", failure);
            }
        }
    }
}
