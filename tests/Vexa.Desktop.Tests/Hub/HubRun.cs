using Avalonia.Input;

namespace Vexa.Desktop.Tests.Hub;

/// <summary>What a coach does from the hub, by mouse.</summary>
internal static class HubRun
{
    /// <summary>The coach is asked for no decisions: on a busy machine one would open before he skips the match.</summary>
    public static Task Open(ScreenRun run)
    {
        DataContainer.Instance.GetGameSettingsSync().HasEnabledTimeshift = false;
        ScreenManager.Instance.SwitchTo<NextGameScreen>();
        return run.Rest();
    }

    /// <summary>Through the live match and its score to the next game day.</summary>
    public static async Task PlayMatch(ScreenRun run)
    {
        await WinOrLose(run);
        await run.Press("ContinueButton");

        // Something may have happened, or a reporter waits: the next match doesn't depend on it.
        while (DialogLayer.Instance.Top is GamePopup popup)
        {
            popup.Hide();
            Career.Coach.OpenEventId = null;
            await run.Rest();
        }
    }

    /// <summary>Ends with the score on the screen.</summary>
    public static async Task WinOrLose(ScreenRun run)
    {
        while (DialogLayer.Instance.Top is not null)
        {
            // Whoever asks between two games, for an interview say, is put off.
            run.PressKey(Key.Escape);
            await run.Rest();
        }

        await run.Press("PlayButton");
        if (ScreenManager.Instance.CurrentScreen is WorldCupScreen)
        {
            // In some summers a cup comes before the first match: he watches it from home.
            await run.Press("world_cup_skip");
            await run.Press("NextButton");
            await run.Press("PlayButton");
        }

        await run.Press("SkipGameButton");
        await run.WaitFor<GameScoreScreen>();
    }
}
