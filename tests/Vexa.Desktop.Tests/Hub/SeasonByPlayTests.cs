using Avalonia.Headless.XUnit;
using Vexa.Desktop.Screens.Hub;

namespace Vexa.Desktop.Tests.Hub;

/// <summary>A coach who only ever presses the one big button.</summary>
public sealed class SeasonByPlayTests
{
    private const int DraftDay = 60;

    private static ScreenManager Stack => ScreenManager.Instance;

    private static BasketballSeason Season => BasketballDataContainer.Instance.GetSeason()!;

    [AvaloniaFact]
    public async Task Play_leads_through_a_whole_year()
    {
        using ScreenRun run = await ScreenRun.Begin();
        await HubRun.Open(run);
        List<string> draftDays = [];
        int matches = 0;
        while (Stack.CurrentScreen is NextGameScreen)
        {
            int day = Season.currentDay;
            bool isDraft = Season.isDraftOpen;
            await HubRun.Press(run, "PlayButton");
            if (isDraft)
            {
                draftDays.Add($"{day}");
                Assert.True((await (await DraftRoom.Open(Season)).PlayToEnd()).IsDone);
            }
            else
            {
                await HubRun.PlayMatch();
                matches++;
            }

            Stack.GoBack(true);
            await HubRun.Rest(run);
        }

        Assert.True(Season.isSeasonComplete());
        Assert.Equal([$"{DraftDay}"], draftDays);
        Assert.True(matches >= Season.daysInSeason);
        Assert.False(Stack.CanGoBack());

        Assert.True((await SeasonClosing.Close(Season)).Outcome.IsDone);
        await HubRun.Open(run);
        while (Season.isOffseason)
        {
            await HubRun.Press(run, Season.offseasonDay > 2 ? "StartSeasonButton" : "AdvanceButton");
        }

        while (Season.isPreseason)
        {
            await HubRun.Press(run, "PlayButton");
            await HubRun.PlayMatch();
            Stack.GoBack(true);
            await HubRun.Rest(run);
        }

        Assert.IsType<NextGameScreen>(Stack.CurrentScreen);
        Assert.Equal((0, 2), (Season.currentDay, DataContainer.Instance.GetPlayer()!.SeasonsCount));
    }
}
