/*
 * Plays the two live events and checks that a match brings points on the board, and that a solo
 * attempt pays the club for the steps it passes. Scores are taken before and after and compared,
 * as their size isn't fixed. Energy is awaited first, because it shows that the result has been
 * booked.
 */
using Avalonia.Headless.XUnit;

namespace Vexa.Desktop.Tests.Online;

public sealed class EventsTests
{
    [AvaloniaFact]
    public async Task A_ticket_leads_to_another_coach_and_back_into_the_train()
    {
        using ScreenRun run = await ScreenRun.Begin();
        run.Open<MpLiveEventScreen>();
        int points = await CountPoints();
        await run.Press("PlayButton");
        await run.WaitFor<MpOpponentScreen>();
        await run.Press("PlayButton");
        await run.WaitFor<MpResultScreen>();
        ScreenManager.Instance.GoBack(true);
        await run.WaitFor<MpLiveEventScreen>();
        await run.WaitUntil(() => StudioCache.GetInstance().GetUserAccount()!.LiveEventEnergy == 2);
        Assert.True(await CountPoints() > points);
    }

    [AvaloniaFact]
    public async Task A_swing_lifts_the_weight_and_what_it_passes_belongs_to_the_club()
    {
        using ScreenRun run = await ScreenRun.Begin();
        run.Open<MpLiveOpsSoloEventScreen>();
        LiveEvent fair = LiveOpsManager.GetInstance().GetActiveSoloEventById()!;
        int before = StudioCache.GetInstance().GetSoloEventData(fair).CurrentScore;
        int points = SampleSeason.Coached.TrainingPoints;
        await run.Press("PlayButton");
        await run.WaitUntil(() => DialogLayer.Instance.Top is PlansPopup);
        await run.PressEnter();
        await run.WaitUntil(() => StudioCache.GetInstance().GetSoloEventData(fair).RemainingEnergy == 1);
        await run.WaitUntil(() => ScreenManager.Instance.CurrentScreen is not MpLiveOpsSoloEventScreen);
        int after = StudioCache.GetInstance().GetSoloEventData(fair).CurrentScore;
        Assert.True(after > before);
        // The expected gain is summed from the reward steps between the two scores. If an attempt
        // passes none, the sum is zero and the points must stay the same.
        Assert.Equal(points + fair.Reward.GetAllStepsBeforeScore(before, after).Sum(step => step.TrainingPoints), SampleSeason.Coached.TrainingPoints);
    }

    /// <summary>
    /// Reads the score from the event's leaderboard and not from the cached account. The player's
    /// own row is found by his tag, so he must be listed before the first call.
    /// </summary>
    private static async Task<int> CountPoints()
    {
        string? session = BackendAccount.Instance.GetSessionId();
        StudioUser own = StudioCache.GetInstance().GetUserAccount()!;
        return (await StudioApi.GetLeaderboardData(session, MpLiveEventScreen.TournamentLeaderboardId))!.Find(coach => coach.GamerTag == own.GamerTag)!.Score;
    }
}
