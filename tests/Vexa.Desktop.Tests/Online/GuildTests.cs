/*
 * Joins a guild by its tag and posts a line in its talk, looking up controls by name on whichever
 * screen is current.
 */
using Avalonia.Controls;
using Avalonia.Headless.XUnit;
using Avalonia.VisualTree;

namespace Vexa.Desktop.Tests.Online;

public sealed class GuildTests
{
    [AvaloniaFact]
    public async Task Whoever_knows_the_tag_moves_in_and_is_heard_on_the_steps()
    {
        using ScreenRun run = await ScreenRun.Begin();
        SampleStreet.MoveIn();
        run.Open<MpGuildJoinScreen>();
        // Typed in lower case on purpose: the button and the account must both show NITE5
        // afterwards.
        Find<TextBox>("JoinGuildTagField").Text = "nite5";
        await run.Press("JoinButton");
        await run.WaitFor<MpGuildDetailsScreen>();
        await run.WaitUntil(() => Find<Button>("TagButton").Content is "NITE5");
        Assert.Equal("NITE5", StudioCache.GetInstance().GetUserAccount()!.GuildId);

        await run.Press("TalkButton");
        await run.WaitFor<MpBlacktopStreetScreen>();
        Find<TextBox>("TextField").Text = "Leave some windows for us";
        await run.Press("SayButton");
        await run.WaitUntil(() => ScreenManager.Instance.CurrentScreen!.GetVisualDescendants().OfType<TextBlock>().Any(text => text.Text == "Leave some windows for us"));
    }

    /// <summary>
    /// The screen is looked up on each call, so waits keep working after navigation; the name must
    /// be unique for that type.
    /// </summary>
    private static T Find<T>(string name) where T : Control => ScreenManager.Instance.CurrentScreen!.GetVisualDescendants().OfType<T>().Single(control => control.Name == name);
}
