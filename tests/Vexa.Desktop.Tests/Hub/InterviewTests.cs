/*
 * Holds a whole interview by mouse after one played day. The coach can't leave before its end, and
 * then lands on the hub with another reputation than before.
 */
using Avalonia.Headless.XUnit;
using Avalonia.VisualTree;

namespace Vexa.Desktop.Tests.Hub;

public sealed class InterviewTests
{
    [AvaloniaFact]
    public async Task An_interview_is_held_to_its_end_and_changes_the_coachs_standing()
    {
        using ScreenRun run = await ScreenRun.Begin();
        await HubRun.Open(run);
        SampleSeason.PlayDay();
        PlayerProfile profile = DataContainer.Instance.GetPlayer()!;
        (profile.PlayersReputation, profile.PressReputation) = (5, 5);

        ScreenManager.Instance.LoadScreen<InterviewsScreen>(true);
        await run.Rest();
        InterviewsScreen screen = Assert.IsType<InterviewsScreen>(ScreenManager.Instance.CurrentScreen);
        Assert.False(screen.CanLeave());
        // The buttons are searched anew after each click, as every answer may bring new ones. The
        // interview is over when none is left.
        while (screen.GetVisualDescendants().OfType<ReplyButton>().FirstOrDefault() is { } reply)
        {
            await run.Click(reply);
        }

        await run.Press("ContinueButton");

        Assert.IsType<NextGameScreen>(ScreenManager.Instance.CurrentScreen);
        // Compared as a pair: it is enough that one of the two has moved from 5.
        Assert.NotEqual((5, 5), (profile.PlayersReputation, profile.PressReputation));
    }
}
