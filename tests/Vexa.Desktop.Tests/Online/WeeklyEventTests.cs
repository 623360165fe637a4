/*
 * Rides the weekly event train: how it is announced on the dashboard, what a match on it costs and
 * brings, and how the trip to the match is shown. Two of the tests load the train screen directly,
 * without the dashboard, and so have to wait until both the tickets and the event are in the cache
 * before they press play.
 */
using Avalonia.Headless.XUnit;
using Avalonia.Threading;

namespace Vexa.Desktop.Tests.Online;

public sealed class WeeklyEventTests
{
    private static StudioUser User => StudioCache.GetInstance().GetUserAccount()!;

    [AvaloniaFact]
    public async Task A_new_train_is_announced_once_and_a_ticket_moves_it()
    {
        using ScreenRun run = await ScreenRun.Begin();
        SampleStreet.BoardTrain();
        // No event counts as seen with -1, so the popup must come. The second visit at the end
        // relies on it having been marked as seen since.
        DataContainer.Instance.GetGlobalPlayerProfile().LastSeenLiveEventId = -1;
        ScreenManager.Instance.LoadScreen<MpDashboardScreen>(true);
        await run.WaitUntil(() => DialogLayer.Instance.Top is MpWeeklyLiveEventPopup);
        await run.PressEnter();
        MpWeeklyLiveEventScreen train = await run.WaitFor<MpWeeklyLiveEventScreen>();

        (int tickets, int points) = (User.WeeklyLiveEventEnergy, User.WeeklyLiveEventPoints);
        await run.Press("PlayButton");
        await run.WaitFor<MpOpponentScreen>();
        await run.Press("PlayButton");
        MpResultScreen result = await run.WaitFor<MpResultScreen>();
        result.OnBackPressed();
        Assert.Same(train, ScreenManager.Instance.CurrentScreen);
        // The ticket is awaited rather than asserted at once, as the account may be updated after
        // the screen has returned. The points are compared only then.
        await run.WaitUntil(() => User.WeeklyLiveEventEnergy == tickets - 1);
        Assert.InRange(User.WeeklyLiveEventPoints - points, 20, 100);

        run.Open<MpDashboardScreen>();
        await run.Rest();
        Assert.Null(DialogLayer.Instance.Top);
    }

    [AvaloniaFact]
    public async Task Whoever_comes_from_another_career_straight_to_the_train_rides_with_his_own_club()
    {
        using ScreenRun run = await ScreenRun.Begin();
        SampleStreet.MoveIn();
        string own = OnlineDiary.Open().LineupCareer;
        // The club is booked away before the train is loaded, so the own lineup has to come back
        // without help from the dashboard.
        OnlineDiary.Open().BookLineup("another career", 9, 0);
        ScreenManager.Instance.LoadScreen<MpWeeklyLiveEventScreen>(true);
        await run.WaitUntil(() => User.WeeklyLiveEventEnergy > 0 && StudioCache.GetInstance().GetWeeklyLiveEvent() is not null);
        await run.Press("PlayButton");
        await run.WaitFor<MpOpponentScreen>();
        Assert.Equal(own, OnlineDiary.Open().LineupCareer);
    }

    [AvaloniaFact]
    public async Task The_first_ride_of_a_day_takes_its_time_and_Enter_ends_the_telling_of_the_match()
    {
        using ScreenRun run = await ScreenRun.Begin();
        SampleStreet.MoveIn();
        ScreenManager.Instance.LoadScreen<MpWeeklyLiveEventScreen>(true);
        // Motion is switched on only now, after the page has been loaded, because the trip itself
        // is what the test watches.
        Motion.Instance.IsOff = false;
        await run.WaitUntil(() => User.WeeklyLiveEventEnergy > 0 && StudioCache.GetInstance().GetWeeklyLiveEvent() is not null);
        await run.Press("PlayButton");
        await run.WaitFor<MpOpponentScreen>();
        // The train arrives by itself, on a busy machine between two looks.
        List<bool> rides = [];
        // The handler is attached before the press, so a ride that comes and goes between two
        // looks is still caught. Its body is posted to let the dialog finish being added. It then
        // presses back and notes whether the ride is still on top.
        DialogLayer.Instance.Children.CollectionChanged += (_, change) =>
        {
            foreach (MpGameTravelDialog ride in change.NewItems?.OfType<MpGameTravelDialog>() ?? [])
            {
                Dispatcher.UIThread.Post(() =>
                {
                    ride.OnBackPressed();
                    rides.Add(DialogLayer.Instance.Top == ride);
                });
            }
        };
        await run.Press("PlayButton");
        await run.WaitUntil(() => DialogLayer.Instance.Top is MatchArrival);
        // A single true means that there was one ride and that going back did not close it.
        Assert.Equal([true], rides);
        await run.PressEnter();
        await run.WaitFor<MpResultScreen>();
        Assert.Null(DialogLayer.Instance.Top);
    }
}
