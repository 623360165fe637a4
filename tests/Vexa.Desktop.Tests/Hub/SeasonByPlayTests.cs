using Avalonia;
using Avalonia.Controls;
using Avalonia.Headless;
using Avalonia.Headless.XUnit;
using Avalonia.Input;
using Avalonia.VisualTree;
using Vexa.Desktop.Screens.Hub;

namespace Vexa.Desktop.Tests.Hub;

/// <summary>A coach who only ever presses the one big button.</summary>
public sealed class SeasonByPlayTests
{
    private const int DraftDay = 60;
    private static readonly TimeSpan Patience = TimeSpan.FromSeconds(30);

    private static ScreenManager Stack => ScreenManager.Instance;

    private static BasketballSeason Season => BasketballDataContainer.Instance.GetSeason()!;

    private static BasketballTeam Coached => Season.getTeamById(DataContainer.Instance.getPlayerTeamId())!;

    [AvaloniaFact]
    public async Task Play_leads_through_a_whole_year()
    {
        using ScreenRun run = await ScreenRun.Begin();
        Stack.SwitchTo("NextGameScreen");
        await Rest(run);
        List<string> draftDays = [];
        int matches = 0;
        while (Stack.CurrentScreen is NextGameScreen)
        {
            int day = Season.currentDay;
            bool isDraft = Season.isDraftOpen;
            await Press(run, "PlayButton");
            if (isDraft)
            {
                draftDays.Add($"{day}");
                Assert.True((await (await DraftRoom.Open(Season)).PlayToEnd()).IsDone);
            }
            else
            {
                await PlayMatch();
                matches++;
            }

            Stack.GoBack(true);
            await Rest(run);
        }

        Assert.True(Season.isSeasonComplete());
        Assert.Equal([$"{DraftDay}"], draftDays);
        Assert.True(matches >= Season.daysInSeason);
        Assert.False(Stack.CanGoBack());

        Assert.True((await SeasonClosing.Close(Season)).Outcome.IsDone);
        Stack.SwitchTo("NextGameScreen");
        await Rest(run);
        while (Season.isOffseason)
        {
            await Press(run, Season.offseasonDay > 2 ? "StartSeasonButton" : "AdvanceButton");
        }

        while (Season.isPreseason)
        {
            await Press(run, "PlayButton");
            await PlayMatch();
            Stack.GoBack(true);
            await Rest(run);
        }

        Assert.IsType<NextGameScreen>(Stack.CurrentScreen);
        Assert.Equal((0, 2), (Season.currentDay, DataContainer.Instance.GetPlayer()!.SeasonsCount));
    }

    private static async Task PlayMatch()
    {
        BasketballGame game = TodaysMatch.Open(Season)!;
        while (!game.IsFinished)
        {
            game.PlayNextAction(null);
        }

        Assert.True((await MatchBooking.Book(Season, game)).Outcome.IsDone);
    }

    private static async Task Press(ScreenRun run, string name)
    {
        Button button = Stack.CurrentScreen!.GetVisualDescendants().OfType<Button>().Single(found => found.Name == name && found.IsEffectivelyVisible);
        Point center = button.TranslatePoint(new Point(button.Bounds.Width / 2, button.Bounds.Height / 2), run.Window)!.Value;
        run.Window.MouseDown(center, MouseButton.Left);
        run.Window.MouseUp(center, MouseButton.Left);
        await Rest(run);
    }

    /// <summary>Until the window takes clicks again.</summary>
    private static async Task Rest(ScreenRun run)
    {
        DateTime end = DateTime.Now + Patience;
        do
        {
            await Task.Delay(1);
            run.Settle();
            Assert.True(DateTime.Now < end, "The window stays busy.");
        }
        while (BusyOverlay.Instance.IsVisible);
    }
}
