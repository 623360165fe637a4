using Avalonia;
using Avalonia.Controls;
using Avalonia.Headless;
using Avalonia.Input;
using Avalonia.VisualTree;

namespace Vexa.Desktop.Tests.Hub;

/// <summary>What tests do on the hub, by mouse.</summary>
internal static class HubRun
{
    private static readonly TimeSpan Patience = TimeSpan.FromSeconds(30);

    private static BasketballSeason Season => BasketballDataContainer.Instance.GetSeason()!;

    public static Task Open(ScreenRun run)
    {
        ScreenManager.Instance.SwitchTo("NextGameScreen");
        return Rest(run);
    }

    public static async Task PlayMatch()
    {
        BasketballGame game = TodaysMatch.Open(Season)!;
        while (!game.IsFinished)
        {
            game.PlayNextAction(null);
        }

        Assert.True((await MatchBooking.Book(Season, game)).Outcome.IsDone);
    }

    public static async Task Press(ScreenRun run, string name)
    {
        Button button = ScreenManager.Instance.CurrentScreen!.GetVisualDescendants().OfType<Button>().Single(found => found.Name == name && found.IsEffectivelyVisible);
        Point center = button.TranslatePoint(new Point(button.Bounds.Width / 2, button.Bounds.Height / 2), run.Window)!.Value;
        run.Window.MouseDown(center, MouseButton.Left);
        run.Window.MouseUp(center, MouseButton.Left);
        await Rest(run);
    }

    /// <summary>Until the window takes clicks again.</summary>
    public static async Task Rest(ScreenRun run)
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
