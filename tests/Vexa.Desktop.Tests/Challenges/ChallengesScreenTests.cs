using Avalonia.Controls;
using Avalonia.Headless.XUnit;
using Avalonia.VisualTree;
using Vexa.Desktop.Screens.Challenges;

namespace Vexa.Desktop.Tests.Challenges;

public sealed class ChallengesScreenTests
{
    private static BasketballTeam Team => CoachTeam.Find()!;

    [AvaloniaFact]
    public async Task Balls_in_the_net_are_taken_one_by_one_but_not_during_a_match()
    {
        using ScreenRun run = await ScreenRun.Begin();
        ChallengesEngine.GetInstance().UpdateChallenges();
        List<Challenge> achieved = ChallengesEngine.GetInstance().GetDailyChallenges().GetRange(0, 2);
        achieved.ForEach(challenge => challenge.SetProgress(challenge.ValueToAchieve));
        int points = Team.TrainingPoints;
        AbstractScreen screen = run.Open("Challenges");
        Button take = screen.GetVisualDescendants().OfType<Button>().Single(button => button.Name == "TakeButton");

        BasketballDataContainer.Instance.SaveCurrentGame(TodaysMatch.Open(BasketballDataContainer.Instance.GetSeason()!));
        await run.Click(take);
        Assert.Equal(points, Team.TrainingPoints);

        BasketballDataContainer.Instance.SaveCurrentGame(null);
        foreach (Challenge challenge in achieved)
        {
            points += challenge.RewardValue;
            await run.Click(take);
            await run.WaitUntil(() => !GameWorld.Current.IsBusy && Team.TrainingPoints == points);
        }

        await run.WaitUntil(() => !take.IsEffectivelyVisible);
        Assert.Equal(4, screen.GetVisualDescendants().OfType<ChallengeCell>().Count());
    }
}
