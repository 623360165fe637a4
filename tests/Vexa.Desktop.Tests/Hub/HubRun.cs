using Vexa.Desktop.Screens.Match;

namespace Vexa.Desktop.Tests.Hub;

/// <summary>What a coach does from the hub, by mouse.</summary>
internal static class HubRun
{
    public static Task Open(ScreenRun run)
    {
        ScreenManager.Instance.SwitchTo("NextGameScreen");
        return run.Rest();
    }

    /// <summary>Through the live match and its score to the next game day.</summary>
    public static async Task PlayMatch(ScreenRun run)
    {
        await WinOrLose(run);
        await run.Press("ContinueButton");
    }

    /// <summary>Ends with the score on the screen.</summary>
    public static async Task WinOrLose(ScreenRun run)
    {
        await run.Press("PlayButton");
        await run.Press("SkipGameButton");
        while (ScreenManager.Instance.CurrentScreen is GameScreen)
        {
            await run.Rest();
        }
    }
}
