namespace Vexa.Desktop.Tests.Hub;

/// <summary>What tests do on the hub, by mouse.</summary>
internal static class HubRun
{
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

    public static Task Press(ScreenRun run, string name) => run.Press(name);

    public static Task Rest(ScreenRun run) => run.Rest();
}
