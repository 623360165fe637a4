/*
 * Drives the challenges screen in a headless window and checks what clicks do to the game behind
 * it. A test begins a ScreenRun, lets ChallengesEngine fill its lists with UpdateChallenges, and
 * changes some challenges before it opens a screen. The result is read from the coached team's
 * training points, the engine's lists or the current screen. The engine, data container and screen
 * manager are reached through shared instances, so the order of preparing, opening and clicking
 * matters.
 */
using Avalonia.Controls;
using Avalonia.Headless.XUnit;
using Avalonia.VisualTree;

namespace Vexa.Desktop.Tests.Challenges;

public sealed class ChallengesScreenTests
{
    /// <summary>
    /// Looked up again at each use, so a test has to begin its run before it reads the team.
    /// </summary>
    private static BasketballTeam Team => CoachedTeam.Find()!;

    [AvaloniaFact]
    public async Task Achieved_balls_are_taken_from_rack_and_net_but_not_during_a_match()
    {
        using ScreenRun run = await ScreenRun.Begin();
        ChallengesEngine.GetInstance().UpdateChallenges();
        // GetRange copies the references into a new list, so achieved[0] and achieved[1] stay the
        // same two challenges while rewards are taken.
        List<Challenge> achieved = ChallengesEngine.GetInstance().GetDailyChallenges().GetRange(0, 2);
        achieved.ForEach(challenge => challenge.SetProgress(challenge.ValueToAchieve));
        int points = Team.TrainingPoints;
        AbstractScreen screen = run.Open<ChallengesScreen>(args: null);
        Button take = screen.GetVisualDescendants().OfType<Button>().Single(button => button.Name == "TakeButton");

        // A saved current game stands for a running match. The click has to leave the points as
        // they were.
        BasketballDataContainer.Instance.SaveCurrentGame(TodaysMatch.Open(BasketballDataContainer.Instance.GetSeason()!));
        await run.Click(take);
        Assert.Equal(points, Team.TrainingPoints);

        BasketballDataContainer.Instance.SaveCurrentGame(null);
        // The second challenge goes first, by its own ball in the rack, which leaves achieved[0]
        // to the take button.
        await Collect(screen.GetVisualDescendants().OfType<ChallengeCell>().Single(ball => ball.Challenge == achieved[1]), achieved[1]);
        await Collect(take, achieved[0]);
        await run.WaitUntil(() => !take.IsEffectivelyVisible);
        Assert.Equal(4, screen.GetVisualDescendants().OfType<ChallengeCell>().Count());

        async Task Collect(Button button, Challenge challenge)
        {
            // The expected total is raised before the click. From 100 points, rewards of 30 and
            // then 20 are awaited as 130 and 150.
            points += challenge.RewardValue;
            await run.Click(button);
            await run.WaitUntil(() => !GameWorld.Current.IsBusy && Team.TrainingPoints == points);
        }
    }

    [AvaloniaFact]
    public async Task All_rewards_that_wait_are_taken_with_one_click()
    {
        using ScreenRun run = await ScreenRun.Begin();
        ChallengesEngine engine = ChallengesEngine.GetInstance();
        engine.UpdateChallenges();
        // Daily and weekly challenges are mixed, so the one click has to reach into both lists.
        List<Challenge> achieved = [engine.GetDailyChallenges()[0], engine.GetDailyChallenges()[1], engine.GetWeeklyChallenges()[0]];
        achieved.ForEach(challenge => challenge.SetProgress(challenge.ValueToAchieve));
        int points = Team.TrainingPoints + achieved.Sum(challenge => challenge.RewardValue);
        run.Open<ChallengesScreen>(args: null);

        await run.Press("TakeAllButton");

        // Waits for the engine's list to empty, not for the points, so a wrong sum shows up in the
        // assertion below.
        await run.WaitUntil(() => !GameWorld.Current.IsBusy && engine.GetWaitingChallenges().Count == 0);
        Assert.Equal(points, Team.TrainingPoints);
    }

    [AvaloniaFact]
    public async Task An_assistants_letter_leads_to_its_challenge_as_long_as_there_is_one()
    {
        using ScreenRun run = await ScreenRun.Begin();
        ChallengesEngine engine = ChallengesEngine.GetInstance();
        engine.UpdateChallenges();
        Challenge proposed = engine.GetDailyChallenges()[0];
        Career.Inbox.SendGenericMessage("Toby", proposed.Title, "", BasePostmanEngine.ChallengeTag, false, proposed.Id);
        PostmanMessage letter = Career.Inbox.GetListAllMessages()[^1];
        AbstractPlayerScreen inbox = run.Open<InboxScreen>(args: null);

        FindWay()!.Act(inbox);
        ChallengesScreen screen = await run.WaitFor<ChallengesScreen>();
        run.Settle();
        Assert.Contains(screen.GetVisualDescendants().OfType<ChallengeCell>(), ball => ball.Challenge == proposed);

        // The letter stays in the inbox; just its challenge is gone, and with it the way.
        engine.ListChallenges.Remove(proposed);
        Assert.Null(FindWay());

        // Searches afresh at each call, so the same letter can give an action first and null
        // later. Without a season it gives null, too.
        LetterAction? FindWay() => BasketballDataContainer.Instance.GetSeason() is { } season ? LetterAction.Find(new ReceivedLetter(season, letter), season) : null;
    }

    [AvaloniaTheory]
    [InlineData(ChallengeModel.ChallengeType.STADIUM_EVENT, typeof(StadiumMainScreen))]
    [InlineData(ChallengeModel.ChallengeType.TRAIN_COACHES, typeof(FrontOfficeScreen))]
    public async Task A_ball_knows_the_way_to_where_its_challenge_is_done(ChallengeModel.ChallengeType type, Type place)
    {
        using ScreenRun run = await ScreenRun.Begin();
        ChallengesEngine.GetInstance().UpdateChallenges();
        Challenge challenge = ChallengesEngine.GetInstance().GetDailyChallenges()[0];
        // The type is set before the screen opens, so that its ball is built with the type under
        // test.
        challenge.Type = type;
        AbstractScreen screen = run.Open<ChallengesScreen>(args: null);
        screen.GetVisualDescendants().OfType<ListBox>().Single(tabs => tabs.Name == "Tabs").SelectedIndex = 0;
        await run.Click(screen.GetVisualDescendants().OfType<ChallengeCell>().Single(ball => ball.Challenge == challenge));
        await run.WaitUntil(() => ScreenManager.Instance.CurrentScreen?.GetType() == place);
    }
}
