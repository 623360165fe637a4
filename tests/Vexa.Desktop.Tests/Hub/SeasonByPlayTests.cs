using Avalonia.Headless.XUnit;
using Vexa.Desktop.Screens.Hub;
using Vexa.Desktop.Screens.Seasons;
using Vexa.Desktop.Tests.Draft;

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
        // Every other day is off.
        using ScreenRun run = await ScreenRun.Begin(new SeasonConfig { IsShortSeason = true });
        await HubRun.Open(run);
        int matches = 0;
        while (Stack.CurrentScreen is NextGameScreen)
        {
            if (Season.isDraftOpen)
            {
                Assert.Equal(DraftDay, Season.currentDay);
                Assert.Equal(Season.DraftRoundsNumber, (await DraftRun.Play(run)).Count);
            }

            await HubRun.PlayMatch(run);
            matches++;
        }

        Assert.True(Season.isSeasonComplete());
        Assert.True(Season.hasDraftedPlayers);
        Assert.True(matches >= Season.daysInSeason / 2);
        if (Stack.CurrentScreen is VictoryScreen)
        {
            await run.Press("ContinueButton");
        }

        Assert.IsType<EndSeasonScreen>(Stack.CurrentScreen);
        Assert.False(Stack.CanGoBack());
        await run.Press("NextSeasonButton");

        while (Season.isOffseason)
        {
            await run.Press(Season.offseasonDay > 2 ? "StartSeasonButton" : "AdvanceButton");
            if (DialogLayer.Instance.Top is ConfirmPopup shortOfPlayers)
            {
                shortOfPlayers.OnConfirmClick();
                await run.Rest();
            }
        }

        while (Season.isPreseason)
        {
            await HubRun.PlayMatch(run);
        }

        Assert.IsType<NextGameScreen>(Stack.CurrentScreen);
        Assert.Equal((0, 2), (Season.currentDay, DataContainer.Instance.GetPlayer()!.SeasonsCount));
    }
}
