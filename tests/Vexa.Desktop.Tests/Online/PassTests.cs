/*
 * Drives the battle pass screen with the keyboard alone, once for each of two button names. The
 * road is scrolled aside, the first matching button gets the focus, and Enter is pressed until no
 * such button is left. After each press the scroll offset must be unchanged.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Headless.XUnit;
using Avalonia.Input;
using Avalonia.VisualTree;

namespace Vexa.Desktop.Tests.Online;

public sealed class PassTests
{
    [AvaloniaTheory]
    [InlineData("TakeUpstairs")]
    [InlineData("TakeDownstairs")]
    public async Task Who_takes_what_lies_in_a_window_stays_on_his_deck_and_the_page_where_it_is(string deck)
    {
        using ScreenRun run = await ScreenRun.Begin();
        BattlePassScreen page = run.Open<BattlePassScreen>(SampleStreet.Ride());
        await run.Rest();
        ScrollViewer road = page.GetVisualDescendants().OfType<ScrollViewer>().Single(found => found.Name == "Road");
        road.Offset = new Vector(200, 0);
        run.Settle();
        FindButton()!.Focus(NavigationMethod.Directional);
        Vector place = road.Offset;
        Assert.True(place.X > 0);
        for (int taken = 0; FindButton() is { } button; taken++)
        {
            // The count starts at 0, so ten presses pass and an eleventh button fails the test
            // instead of letting it loop on.
            Assert.InRange(taken, 0, 9);
            Assert.Same(button, run.Window.FocusManager?.GetFocusedElement());
            await run.PressEnter();
            await run.WaitUntil(() => FindButton() != button);
            Assert.Equal(place, road.Offset);
        }

        Assert.NotNull(run.Window.FocusManager?.GetFocusedElement());

        Button? FindButton() => ScreenRun.FindButtons(page).Find(button => button.Name == deck);
    }
}
