/*
 * Runs the adviser's view inside the real main window and follows when he appears, makes room or
 * goes. Each test begins a ScreenRun, finds the one AlfredHelpView in the window's visual tree,
 * then opens screens or calls Show directly. What he has already said is kept by the shared
 * AlfredService, so the order of the opened screens decides what a test sees.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Headless.XUnit;
using Avalonia.Layout;
using Avalonia.VisualTree;

namespace Vexa.Desktop.Tests;

public sealed class AlfredHelpViewTests
{
    [AvaloniaFact]
    public async Task The_adviser_comes_once_says_all_he_has_to_say_and_leaves_with_the_screen()
    {
        using ScreenRun run = await ScreenRun.Begin();
        AlfredService.Instance.IsEnabled = true;
        AlfredHelpView adviser = run.Window.GetVisualDescendants().OfType<AlfredHelpView>().Single();
        // One page for the message itself and one for each secondary section, so the loop below
        // needs exactly this many clicks to send him away.
        int pages = AlfredService.Instance.HelpMessages.GetMessageById(nameof(ScheduleScreen))!.ListSecondarySections.Count + 1;

        run.Open<ScheduleScreen>();
        await run.WaitUntil(() => adviser.IsVisible);
        for (int page = 0; page < pages; page++)
        {
            Assert.True(adviser.IsVisible);
            adviser.OnNextAdviceClick();
        }

        Assert.False(adviser.IsVisible);
        Assert.False(AlfredService.Instance.ShouldDisplayMessage(nameof(ScheduleScreen)));

        // The other pages wait for another day.
        run.Open<LineupScreen>();
        // Nothing signals that he stays away, so the test can only give him a fixed time to turn
        // up and then look.
        await Task.Delay(1400);
        run.Settle();
        Assert.False(adviser.IsVisible);
        run.Open<SampleScreen>();
        // The count of seasons is what lets him speak again. The detour over another screen makes
        // the lineup open anew with the higher count.
        DataContainer.Instance.GetPlayer()!.SeasonsCount++;
        run.Open<LineupScreen>();
        await run.WaitUntil(() => adviser.IsVisible);
        run.Open<SampleScreen>();
        Assert.False(adviser.IsVisible);
    }

    [AvaloniaFact]
    public async Task The_adviser_leaves_the_buttons_free()
    {
        using ScreenRun run = await ScreenRun.Begin();
        AlfredHelpView adviser = run.Window.GetVisualDescendants().OfType<AlfredHelpView>().Single();
        run.Open<SampleScreen>();
        Button button = new() { Classes = { "primary" }, Width = 300, Height = 80, HorizontalAlignment = HorizontalAlignment.Right, VerticalAlignment = VerticalAlignment.Bottom };
        ScreenManager.Instance.CurrentScreen!.Content = button;
        run.Settle();

        adviser.Show(AlfredService.Instance.HelpMessages.ListMessages[0]);
        run.Settle();

        Assert.False(GetPlace(button).Intersects(GetPlace(adviser)));
        run.ClickAtOnce(button);
        Assert.False(adviser.IsVisible); // Whoever goes on has heard enough.

        // Bounds are relative to the parent, so both rectangles are brought into window
        // coordinates before they are compared.
        Rect GetPlace(Visual visual) => new Rect(visual.Bounds.Size).TransformToAABB(visual.TransformToVisual(run.Window)!.Value);
    }

    [AvaloniaFact]
    public async Task On_a_page_that_fills_up_the_adviser_waits_until_he_is_asked()
    {
        using ScreenRun run = await ScreenRun.Begin();
        AlfredHelpView adviser = run.Window.GetVisualDescendants().OfType<AlfredHelpView>().Single();
        run.Open<SampleScreen>();
        ScreenManager.Instance.CurrentScreen!.Content = null;
        run.Settle();
        adviser.Show(AlfredService.Instance.HelpMessages.ListMessages[0]);
        run.Settle();
        Assert.False(adviser.WaitingButton.IsVisible);

        // A button stretched over the whole page leaves no free spot, so only the small waiting
        // button may show until it is clicked.
        ScreenManager.Instance.CurrentScreen.Content = new Button { HorizontalAlignment = HorizontalAlignment.Stretch, VerticalAlignment = VerticalAlignment.Stretch };
        await run.WaitUntil(() => adviser.WaitingButton.IsVisible);

        run.ClickAtOnce(adviser.WaitingButton);
        Assert.True(adviser.Speech.IsVisible);
    }
}
