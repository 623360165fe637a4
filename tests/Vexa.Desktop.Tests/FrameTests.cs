/*
 * Exercises the frame around the game: the stack of screens, the dialog layer over it, toasts, the
 * side bar, and how mouse and keyboard find their target among them. Tests put screens on the one
 * shared ScreenManager and dialogs on the one DialogLayer, send raw input to a headless window and
 * look at what is on top, visible or focused. Layout and focus follow only once the run has
 * settled, so input and checks are parted by Settle, Rest or WaitUntil. Several tests stop the
 * run's clock or call Look, because input that comes before a page or dialog can have been seen is
 * treated differently.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Headless;
using Avalonia.Headless.XUnit;
using Avalonia.Input;
using Avalonia.Layout;
using Avalonia.VisualTree;

namespace Vexa.Desktop.Tests;

/// <summary>Screens on their stack, dialogs over them, and the ways back.</summary>
public sealed class FrameTests
{
    private static ScreenManager Stack => ScreenManager.Instance;

    /// <summary>
    /// The ending "Screen" may be missing, the case of letters does not matter and a path before
    /// the last slash is ignored. "Samples" shows that a name which merely begins like a screen's
    /// is not enough.
    /// </summary>
    [Theory]
    [InlineData("Sample", true)]
    [InlineData("SampleScreen", true)]
    [InlineData("Clubhouse/sampleScreen", true)]
    [InlineData("Mp/Journey/Sample", true)]
    [InlineData("Samples", false)]
    public void A_screen_is_found_by_any_form_of_its_name(string name, bool isFound) =>
        Assert.Equal(isFound, new ScreenRegistry(typeof(SampleScreen).Assembly).Find(name) is not null);

    [AvaloniaFact]
    public async Task A_screen_below_gets_the_result_and_its_keyboard_focus_back()
    {
        using ScreenRun run = await ScreenRun.Begin();
        Stack.SwitchTo<SampleScreen>();
        run.Settle();
        SampleScreen below = (SampleScreen)Stack.CurrentScreen!;
        Button train = below.GetVisualDescendants().OfType<Button>().First(button => button.Name == "TrainButton");
        // Focus has to come by Tab, since Avalonia shows the focus mark for keyboard navigation;
        // the last check wants the mark back as well as the focus.
        train.Focus(NavigationMethod.Tab);
        Assert.False(Stack.CanGoBack());

        Stack.LoadScreen<SampleScreen>(true, new SearchArgs(true));
        run.Settle();
        Assert.False(below.IsVisible);
        Assert.True(Stack.CanGoBack());
        Stack.GoBack(true, new LineupResultArgs("team", "player"));

        Assert.Same(below, Stack.CurrentScreen);
        Assert.True(below.IsVisible);
        // Two visits: the opening, without arguments and not as a return, and the return with its
        // result. The expected arguments are a new object, so they are compared by value.
        Assert.Equal([(null, false), (new LineupResultArgs("team", "player"), true)], below.Visits);
        Assert.True(train.IsFocused);
        Assert.Contains(":focus-visible", train.Classes);
    }

    [AvaloniaFact]
    public async Task On_a_page_that_is_filled_anew_the_mark_stands_where_it_was()
    {
        using ScreenRun run = await ScreenRun.Begin();
        ClubhouseScreen house = run.Open<ClubhouseScreen>(null);
        FindRoom().Focus(NavigationMethod.Tab);
        run.PressKey(Key.Enter);
        Assert.NotSame(house, Stack.CurrentScreen);

        run.PressKey(Key.Escape);

        Assert.True(FindRoom().IsFocused);
        Assert.Contains(":focus-visible", FindRoom().Classes);

        // Searched anew at each call, because the page replaces its buttons when it is filled
        // again and a kept reference would point to one that has gone.
        Button FindRoom() => ScreenRun.FindButtons(house).Single(room => room.Name == "FreeAgentsButton");
    }

    [AvaloniaFact]
    public async Task Where_what_had_the_keyboard_went_while_a_dialog_was_open_the_page_hears_Enter()
    {
        using ScreenRun run = await ScreenRun.Begin();
        SampleScreen page = run.Open<SampleScreen>(null);
        Button gone = new();
        page.Content = gone;
        run.Settle();
        gone.Focus();
        Task<bool> answer = new ConfirmPopup("", "", "no", "yes").Show();
        run.Settle();
        // Takes the focused button away while the dialog is open, so that there is nothing left to
        // give the keyboard back to when it closes.
        page.Content = null;

        run.PressKey(Key.Enter);

        Assert.True(await answer);
        // The page itself takes the focus in place of the lost button; without that, later keys
        // would reach nobody.
        Assert.True(page.IsFocused);
    }

    [AvaloniaFact]
    public async Task What_can_only_be_read_is_turned_by_the_page_keys()
    {
        using ScreenRun run = await ScreenRun.Begin();
        // A plain border cannot take the focus, so the page keys have to find the scroll viewer by
        // themselves.
        ScrollViewer text = new() { Content = new Border { Height = 5000 } };
        run.Open<SampleScreen>(null).Content = text;
        run.Settle();

        run.PressKey(Key.PageDown);
        // One press moves by exactly the height in view, so no line is skipped.
        Assert.Equal(text.Viewport.Height, text.Offset.Y);
        run.PressKey(Key.PageUp);
        Assert.Equal(0, text.Offset.Y);
    }

    [AvaloniaFact]
    public async Task Whoever_has_followed_many_links_comes_back_to_each_page_as_he_left_it()
    {
        using ScreenRun run = await ScreenRun.Begin();
        (run.Window.Width, run.Window.Height) = (1200, 720);
        List<BasketballTeam> teams = BasketballDataContainer.Instance.GetSeason()!.ListTeams;
        Stack.SwitchTo<SampleScreen>();
        // Each page on the way is given something of its own to remember: here a display and a
        // focused row, then a filter, then a scroll offset.
        Follow<LineupScreen>(new LineupArgs { TeamId = teams[3].Id }).GetVisualDescendants().OfType<StatsDisplayBox>().Single().Display = StatsDisplay.GeneralStats;
        List<Control> rows = [.. Stack.CurrentScreen!.GetVisualDescendants().OfType<Control>().Where(control => control is { Focusable: true, IsEffectivelyVisible: true, DataContext: LineupRow })];
        rows[2].Focus(NavigationMethod.Tab);
        // The id is kept and not the row, because the page may have been built again, with new
        // rows, by the time the player returns.
        string player = ((LineupRow)rows[2].DataContext!).PlayerId;
        LineupScreen filtered = Follow<LineupScreen>(new LineupArgs { IsFreeAgents = true });
        filtered.FindControl<ComboBox>("PositionFilter")!.SelectedIndex = 2;
        Follow<LineupScreen>(new LineupArgs { IsFreeAgents = true });
        FindList().Offset = new Vector(0, 30);
        run.Settle();
        // Ten more pages, for teams 5 to 14, bury the three prepared ones.
        for (int i = 5; i < 15; i++)
        {
            Follow<LineupScreen>(new LineupArgs { TeamId = teams[i].Id });
        }

        // Fourteen pages have been opened: the first, three prepared and ten teams. At most nine
        // may still exist as controls, so some of those below have to be rebuilt on the way back.
        Assert.InRange(Stack.Children.OfType<AbstractScreen>().Count(), 1, 9);
        // Goes back in reverse order, from team 14 to team 5; the title tells whether each page
        // came back with its own arguments.
        for (int i = 14; i >= 5; i--)
        {
            Assert.Equal(teams[i].NameInTable(), Stack.CurrentScreen!.Title);
            GoBack();
        }

        Assert.Equal(30, FindList().Offset.Y);
        GoBack();
        // The filtered page must be the very object that was left, so the limit on kept pages may
        // not cost it.
        Assert.Same(filtered, Stack.CurrentScreen);
        GoBack();
        Assert.Equal(StatsDisplay.GeneralStats, Stack.CurrentScreen!.GetVisualDescendants().OfType<StatsDisplayBox>().Single().Display);
        // Display and focused player are compared by value here, which lets this page be either
        // kept or rebuilt.
        Assert.Equal(player, ((run.Window.FocusManager?.GetFocusedElement() as Control)?.DataContext as LineupRow)?.PlayerId);
        GoBack();
        Assert.IsType<SampleScreen>(Stack.CurrentScreen);

        // The margin of 30 picks a list that can really be scrolled to the offset set above; a
        // shorter one would cut it down.
        static ScrollViewer FindList() => Stack.CurrentScreen!.GetVisualDescendants().OfType<ScrollViewer>().First(list => list.Extent.Height > list.Viewport.Height + 30);

        TScreen Follow<TScreen>(INavigationArgs args) where TScreen : AbstractScreen, new()
        {
            Stack.LoadScreen<TScreen>(true, args);
            run.Settle();
            return (TScreen)Stack.CurrentScreen!;
        }

        void GoBack()
        {
            Stack.GoBack(true);
            run.Settle();
        }
    }

    [AvaloniaFact]
    public async Task A_screen_that_takes_another_ones_place_leaves_those_below_hidden()
    {
        using ScreenRun run = await ScreenRun.Begin();
        Stack.SwitchTo<SampleScreen>();
        SampleScreen below = (SampleScreen)Stack.CurrentScreen!;
        Stack.LoadScreen<SampleScreen>(true);

        // Going back without showing what is below, then loading, swaps the top screen. The one
        // below must not be shown in between, hence its single visit.
        Stack.GoBack(false);
        Stack.LoadScreen<SampleScreen>(true);

        Assert.False(below.IsVisible);
        Assert.Single(below.Visits);
        Assert.Equal(2, Stack.Children.OfType<SampleScreen>().Count());
    }

    [AvaloniaFact]
    public async Task A_click_meant_for_what_an_unasked_dialog_has_just_covered_answers_nothing()
    {
        using ScreenRun run = await ScreenRun.Begin();
        Stack.SwitchTo<SampleScreen>();
        // With the clock stopped no time passes between the dialog's appearance and the first
        // click, however slow the machine.
        run.Clock.Stop();
        UnaskedQuestion question = new();
        Task<bool> answer = question.Show();

        ClickCorner();
        Assert.True(question.IsOpen);

        // A second later the dialog can have been seen, so the same click beside it now counts and
        // answers no.
        run.Clock.Advance(TimeSpan.FromSeconds(1));
        ClickCorner();
        Assert.False(question.IsOpen);
        Assert.False(await answer);

        void ClickCorner()
        {
            run.Settle();
            run.Window.MouseDown(new Point(5, 5), MouseButton.Left);
            run.Window.MouseUp(new Point(5, 5), MouseButton.Left);
            run.Settle();
        }
    }

    [AvaloniaFact]
    public async Task A_no_that_is_final_is_only_said_by_its_button()
    {
        using ScreenRun run = await ScreenRun.Begin();
        Stack.SwitchTo<SampleScreen>();
        ConfirmPopup question = new("Talk?", "Today or never.", "No", "Yes") { NeedsAnswer = true };
        Task<bool> answer = question.Show();
        // The dialog now counts as seen, so the click and Escape that follow are refused because
        // an answer is needed and not because they came too early.
        run.Look();

        run.Window.MouseDown(new Point(5, 5), MouseButton.Left);
        run.Window.MouseUp(new Point(5, 5), MouseButton.Left);
        run.PressKey(Key.Escape);
        Assert.True(question.IsOpen);

        // The first button is the refusing one, and pressing it is the way to the answer false.
        await run.Click((Button)question.Buttons[0]);
        Assert.False(await answer);
    }

    [AvaloniaFact]
    public async Task The_back_key_closes_one_layer_for_each_press()
    {
        using ScreenRun run = await ScreenRun.Begin();
        Stack.SwitchTo<SampleScreen>();
        Stack.LoadScreen<SampleScreen>(true);
        Stack.LoadScreen<SampleScreen>(true);
        run.Settle();
        Task<bool> answer = new ConfirmPopup("?", "", "No", "Yes").Show();
        run.Settle();

        // One layer goes with each call: first the dialog, with all three screens still there,
        // then one screen at a time down to the last.
        HoldEscape();
        Assert.False(await answer);
        Assert.Equal(3, Stack.Children.OfType<SampleScreen>().Count());
        HoldEscape();
        Assert.Equal(2, Stack.Children.OfType<SampleScreen>().Count());
        HoldEscape();
        Assert.Single(Stack.Children.OfType<SampleScreen>());

        void HoldEscape()
        {
            // Two presses without a release between them are what a held key sends. The repeat
            // must not close a second layer.
            run.Window.KeyPress(Key.Escape, RawInputModifiers.None, PhysicalKey.Escape, null);
            run.Window.KeyPress(Key.Escape, RawInputModifiers.None, PhysicalKey.Escape, null);
            run.Window.KeyRelease(Key.Escape, RawInputModifiers.None, PhysicalKey.Escape, null);
            run.Settle();
        }
    }

    [AvaloniaFact]
    public async Task A_double_click_does_not_answer_the_dialog_that_it_opened()
    {
        using ScreenRun run = await ScreenRun.Begin();
        AbstractScreen screen = run.Open<SampleScreen>();
        // Stretched over the whole page, so that the chosen point lies on the button.
        Button opener = new() { HorizontalAlignment = HorizontalAlignment.Stretch, VerticalAlignment = VerticalAlignment.Stretch };
        GameBottomSheet sheet = new();
        opener.Click += (_, _) => sheet.Show();
        screen.Content = opener;

        run.Settle();
        // At the top, where the sheet leaves what is behind it free.
        Point place = opener.TranslatePoint(new Point(50, 20), run.Window)!.Value;
        run.Clock.Stop();
        run.Window.MouseDown(place, MouseButton.Left);
        run.Window.MouseUp(place, MouseButton.Left);
        // The second half of the double click lands beside the sheet that the first half has
        // opened, and would close it if it counted.
        run.ClickAgain(place);
        Assert.True(sheet.IsOpen);
        // A third click in the same row is meant for the sheet and closes it, even with the clock
        // standing still.
        run.ClickAgain(place, 3);
        Assert.False(sheet.IsOpen);
    }

    [AvaloniaFact]
    public async Task A_click_on_what_has_just_been_covered_does_nothing()
    {
        using ScreenRun run = await ScreenRun.Begin();
        (Button button, Func<int> count) = await OpenButton(run);

        // While work is going on the overlay takes the click; it must be lost, not kept for later.
        using (GameWorld.Process.BeginWork())
        {
            run.ClickOn(button);
        }

        await run.Rest();
        ConfirmPopup question = new("?", "", "No", "Yes");
        Task<bool> answer = question.Show();
        // This dialog was asked for, so a click at the place of the covered button is not passed
        // on to it.
        run.ClickOn(button);
        question.OnBackPressed();
        await answer;
        Assert.Equal(0, count());

        // What comes by itself has covered a button that is still meant.
        UnaskedQuestion unasked = new();
        answer = unasked.Show();
        run.ClickOn(button);
        unasked.OnBackPressed();
        await answer;
        Assert.Equal(1, count());
    }

    [AvaloniaFact]
    public async Task A_press_that_was_kept_away_opens_no_row_when_it_ends()
    {
        using ScreenRun run = await ScreenRun.Begin();
        int opened = 0;
        RowList list = new() { ItemsSource = new[] { StandingsRow.Of("Team", 1, 1, false) } };
        list.RowOpened += (_, _) => opened++;
        run.Open<SampleScreen>().Content = list;
        // Rows get their containers during layout, so there is nothing to click or focus until the
        // first one exists.
        await run.WaitUntil(() => list.ContainerFromIndex(0) is not null);
        Control row = list.ContainerFromIndex(0)!;
        // Only a row under the pointer opens.
        await run.Click(row);
        Assert.Equal(1, opened);

        using (GameWorld.Process.BeginWork())
        {
            // The press is kept away while work goes on, and the release that ends it must not
            // open the row by itself.
            run.ClickOn(row);
        }

        await run.Rest();
        Assert.Equal(1, opened);
        // Shows that the refused press has left nothing behind which would swallow the next real
        // click.
        await run.Click(row);
        Assert.Equal(2, opened);
    }

    /// <summary>
    /// Four clicks are sent. A plain button counts them all; one of class "once", or one whose step
    /// changes the career, drops the second half of the double click and counts three.
    /// </summary>
    [AvaloniaTheory]
    [InlineData("", false, 4)]
    [InlineData("once", false, 3)]
    [InlineData("", true, 3)]
    public async Task The_second_half_of_a_double_click_answers_nothing_and_steady_clicks_all_count(string kind, bool changesCareer, int expected)
    {
        using ScreenRun run = await ScreenRun.Begin();
        (Button button, Func<int> count) = await OpenButton(run);
        button.Classes.Set(kind, kind.Length > 0);
        // Added beside the counting handler from OpenButton, so the count tells how often Click
        // was raised, whatever the career step does.
        button.Click += async (_, _) => await (changesCareer ? CareerStep.Run(() => Task.CompletedTask) : Task.CompletedTask);
        ulong time = 10_000;
        run.Look();

        // A double click, and two more at the pace of somebody who clears his inbox.
        foreach ((int number, ulong pause) in ((int, ulong)[])[(1, 0), (2, 200), (3, 400), (1, 2000)])
        {
            run.ClickOn(button, count: number, time: time += pause);
            await run.Rest();
        }

        Assert.Equal(expected, count());
        // Numbered as a second click but 400 after the last one, at 13000, it counts for each kind
        // of button: the pause decides, not the number alone.
        run.ClickOn(button, count: 2, time: time + 400);
        Assert.Equal(expected + 1, count());
        // Its step would still be writing when the test's folder goes.
        await run.Rest();
    }

    [AvaloniaFact]
    public async Task Help_leads_out_of_no_screen_that_keeps_the_player()
    {
        using ScreenRun run = await ScreenRun.Begin();
        Stack.LoadScreen<KeepingScreen>(true);
        run.Settle();
        // Help is reached by the side bar, outside the screen, so the frame has to ask CanLeave
        // before it goes there.
        SideBarItem help = run.Window.GetVisualDescendants().OfType<SideBarItem>().Single(item => item.Entry == SideBarEntry.Help);

        await run.Click(help);

        Assert.IsType<KeepingScreen>(Stack.CurrentScreen);
    }

    [AvaloniaFact]
    public async Task A_screen_that_ends_late_closes_itself_and_not_the_one_on_top()
    {
        using ScreenRun run = await ScreenRun.Begin();
        Stack.SwitchTo<SampleScreen>();
        AbstractScreen main = Stack.CurrentScreen!;
        Stack.LoadScreen<SampleScreen>(true);
        AbstractScreen late = Stack.CurrentScreen!;
        Stack.LoadScreen<SampleScreen>(true);
        AbstractScreen top = Stack.CurrentScreen!;

        // The late screen lies in the middle of the stack when it ends. The repeated call finds it
        // gone already and must take neither the screen above nor the one below.
        late.Finish(true);
        late.Finish(true);

        Assert.Equal([main, top], Stack.Children.OfType<AbstractScreen>());
        Assert.Same(top, Stack.CurrentScreen);
    }

    [AvaloniaFact]
    public async Task A_held_back_key_that_closed_a_list_does_no_more()
    {
        using ScreenRun run = await ScreenRun.Begin();
        Stack.SwitchTo<SampleScreen>();
        // Put over another screen, so that a wrong step back would show as a change of the current
        // screen.
        SampleScreen top = run.Open<SampleScreen>();
        ComboBox list = new() { ItemsSource = new[] { "A", "B" } };
        top.Content = list;
        run.Settle();
        list.Focus();
        list.IsDropDownOpen = true;
        run.Settle();

        run.Window.KeyPress(Key.Escape, RawInputModifiers.None, PhysicalKey.Escape, null);
        // The first press closes the drop-down list. The second, with no release before it, is a
        // repeat and must not go on to close the screen.
        run.Window.KeyPress(Key.Escape, RawInputModifiers.None, PhysicalKey.Escape, null);

        Assert.False(list.IsDropDownOpen);
        Assert.Same(top, Stack.CurrentScreen);
    }

    [AvaloniaTheory]
    [InlineData(Key.Enter)]
    [InlineData(Key.Space)]
    public async Task A_held_key_opens_one_row_and_does_not_answer_what_the_row_has_opened(Key key)
    {
        using ScreenRun run = await ScreenRun.Begin();
        List<Task<bool>> answers = [];
        RowList list = new() { ItemsSource = new[] { StandingsRow.Of("Team", 1, 1, false) } };
        list.RowOpened += (_, _) => answers.Add(new ConfirmPopup("?", "", "No", "Yes").Show());
        run.Open<SampleScreen>().Content = list;
        await run.WaitUntil(() => list.ContainerFromIndex(0) is not null);
        list.ContainerFromIndex(0)!.Focus();
        // The page must count as seen first, or the key would be refused for coming too early and
        // no row would open.
        run.Look();

        // The first press opens the dialog; the three repeats may neither open the row again nor
        // press the dialog's default button.
        for (int i = 0; i < 4; i++)
        {
            run.Window.KeyPress(key, RawInputModifiers.None, PhysicalKey.None, null);
            run.Settle();
        }

        run.Window.KeyRelease(key, RawInputModifiers.None, PhysicalKey.None, null);
        Assert.False(Assert.Single(answers).IsCompleted);
        // Once the key has been released, a new press is a decision of its own and answers yes.
        run.PressKey(key);
        Assert.True(await answers[0]);
    }

    [AvaloniaFact]
    public async Task A_key_that_comes_before_anybody_can_have_seen_the_page_presses_nothing_there()
    {
        using ScreenRun run = await ScreenRun.Begin();
        int pressed = 0;
        Button next = new() { IsDefault = true };
        next.Click += (_, _) => pressed++;
        // Stopped before the page opens, so that the page stays unseen until Look is called.
        run.Clock.Stop();
        run.Open<SampleScreen>().Content = next;
        run.Settle();

        Press(Key.Enter);
        Assert.Equal(0, pressed);
        run.Look();
        Press(Key.Enter);
        Assert.Equal(1, pressed);

        Task<bool> answer = new ConfirmPopup("?", "", "No", "Yes").Show();
        run.Settle();
        Press(Key.Enter);
        // Space is tried as well, because it presses a focused button without going through the
        // default one.
        Press(Key.Space);
        Assert.False(answer.IsCompleted);
        run.Look();
        Press(Key.Enter);
        Assert.True(await answer);
        // The page has only just come back from under the dialog and has not been looked at again,
        // so the count stays at one.
        Press(Key.Enter);
        Assert.Equal(1, pressed);

        void Press(Key key)
        {
            run.Window.KeyPress(key, RawInputModifiers.None, PhysicalKey.None, null);
            run.Window.KeyRelease(key, RawInputModifiers.None, PhysicalKey.None, null);
            run.Settle();
        }
    }

    [AvaloniaFact]
    public async Task Arrow_keys_walk_through_rows_and_only_Enter_the_space_bar_and_a_click_open_them()
    {
        using ScreenRun run = await ScreenRun.Begin();
        List<string> opened = [];
        RowList list = new() { ItemsSource = new[] { "A", "B", "C" }.Select((name, index) => StandingsRow.Of(name, index + 1, 1, false)).ToList() };
        list.RowOpened += (_, e) => opened.Add(((StandingsRow)e.Item).Name);
        run.Open<SampleScreen>().Content = list;
        await run.WaitUntil(() => list.ContainerFromIndex(2) is not null);
        list.ContainerFromIndex(0)!.Focus();
        // The mark goes to rows 1, 0, 2, 0 and 1, and Tab then leaves the list. The second row
        // stays selected and none has been opened.
        foreach (Key key in (Key[])[Key.Down, Key.Up, Key.End, Key.Home, Key.Down, Key.Tab])
        {
            run.PressKey(key);
        }

        Assert.Equal((1, 0), (list.SelectedIndex, opened.Count));
        list.ContainerFromIndex(1)!.Focus();
        run.PressKey(Key.Enter);
        run.PressKey(Key.Enter);
        run.PressKey(Key.Space);
        await run.Click(list.ContainerFromIndex(2)!);
        // Two Enters and one space bar open the same row three times, so opening does not depend
        // on the selection changing; the click adds C.
        Assert.Equal(["B", "B", "B", "C"], opened);
    }

    [AvaloniaTheory]
    [InlineData(true)]
    [InlineData(false)]
    public async Task Where_a_button_has_gone_out_or_away_the_keyboard_walks_on(bool isStillThere)
    {
        using ScreenRun run = await ScreenRun.Begin();
        StackPanel row = new() { Children = { new Button(), new Button(), new Button() } };
        List<Button> buttons = [.. row.Children.OfType<Button>()];
        // The button puts itself out of use while it has the focus: disabled in both cases, and
        // hidden too when it is not still there.
        buttons[1].Click += (_, _) => (buttons[1].IsEnabled, buttons[1].IsVisible) = (false, isStillThere);
        run.Open<SampleScreen>().Content = row;
        run.Settle();
        buttons[1].Focus(NavigationMethod.Tab);

        run.PressKey(Key.Enter);
        run.PressKey(Key.Tab);

        // Tab must go on from the place of the lost button to its right neighbour, not start again
        // at the first.
        Assert.Same(buttons[2], run.Window.FocusManager?.GetFocusedElement());
        Assert.Contains(":focus-visible", buttons[2].Classes);
    }

    [AvaloniaFact]
    public async Task A_held_key_goes_on_writing()
    {
        using ScreenRun run = await ScreenRun.Begin();
        TextBox field = new() { AcceptsReturn = true };
        run.Open<SampleScreen>().Content = field;
        run.Settle();
        field.Focus();
        int spaces = 0;
        // Spaces are counted as key events, because KeyPress sends no text input; line breaks are
        // written by the text box itself and can be counted in its text.
        field.KeyDown += (_, e) => spaces += e.Key == Key.Space ? 1 : 0;

        // No key is released, so the second of each pair is a repeat. Repeats that are swallowed
        // for buttons and rows have to reach a text box.
        foreach (Key key in (Key[])[Key.Enter, Key.Enter, Key.Space, Key.Space])
        {
            run.Window.KeyPress(key, RawInputModifiers.None, PhysicalKey.None, null);
        }

        Assert.Equal((2, 2), (field.Text?.Count(letter => letter == '\n'), spaces));
    }

    [AvaloniaFact]
    public async Task A_screen_that_fails_to_open_leaves_the_one_below_in_use()
    {
        using ScreenRun run = await ScreenRun.Begin();
        AbstractScreen below = run.Open<SampleScreen>();

        // The arguments make the screen throw while it opens. The caller must get the exception,
        // and the half-opened screen may not stay on the stack.
        Assert.Throws<InvalidOperationException>(() => Stack.LoadScreen<SampleScreen>(true, new SampleScreen.Failure()));

        Assert.Same(below, Stack.CurrentScreen);
        // The last child is drawn on top, so a leftover of the failed screen would show itself
        // here.
        Assert.Same(below, Stack.Children[^1]);
        Assert.True(below.IsVisible);
    }

    [AvaloniaFact]
    public async Task A_dialog_keeps_the_keyboard_until_it_is_answered()
    {
        using ScreenRun run = await ScreenRun.Begin();
        Stack.SwitchTo<SampleScreen>();
        run.Settle();
        ConfirmPopup popup = new("?", "", "No", "Yes");
        Task<bool> answer = popup.Show();
        run.Settle();

        // Five steps over two buttons go round more than once, so both ends of the dialog are
        // tried for a way out.
        for (int i = 0; i < 5; i++)
        {
            run.Window.KeyPress(Key.Tab, RawInputModifiers.None, PhysicalKey.Tab, null);
            Assert.Contains(run.Window.FocusManager?.GetFocusedElement() as Control, popup.Buttons);
        }

        popup.OnConfirmClick();
        // Hiding after the confirmation must not replace the yes by the answer of a dialog that
        // was merely closed.
        popup.Hide();
        Assert.True(await answer);
    }

    [AvaloniaFact]
    public async Task A_sheet_that_is_only_read_keeps_the_keyboard_from_the_page_behind_it()
    {
        using ScreenRun run = await ScreenRun.Begin();
        Button opener = new();
        // A text block takes no focus, so the sheet offers the keyboard no place to go.
        GameBottomSheet sheet = new() { Content = new TextBlock() };
        opener.Click += (_, _) => sheet.Show();
        run.Open<SampleScreen>().Content = new StackPanel { Children = { opener, new Button() } };
        run.Settle();
        opener.Focus(NavigationMethod.Tab);
        run.PressKey(Key.Enter);

        run.PressKey(Key.Tab);

        // Nothing has the focus, which is right here: the second button of the page would have got
        // it if Tab had slipped through to the page.
        Assert.Null(run.Window.FocusManager?.GetFocusedElement());
        run.PressKey(Key.Escape);
        Assert.Same(opener, run.Window.FocusManager?.GetFocusedElement());
    }

    [AvaloniaFact]
    public async Task A_sheet_hides_comes_back_and_goes_with_its_screen()
    {
        using ScreenRun run = await ScreenRun.Begin();
        Stack.SwitchTo<SampleScreen>();
        Stack.LoadScreen<SampleScreen>(true);
        GameBottomSheet sheet = new();
        sheet.Show();

        // The sheet belongs to the screen it was shown on. Another screen on top hides it and
        // takes it out of Top without closing it.
        Stack.LoadScreen<SampleScreen>(true);
        Assert.False(sheet.IsEffectivelyVisible);
        Assert.Null(DialogLayer.Instance.Top);
        Stack.GoBack(true);
        Assert.True(sheet.IsEffectivelyVisible);
        Stack.GoBack(true);
        // Closing the owner removes the sheet from the layer; otherwise it would hang over
        // whatever comes next.
        Assert.Empty(DialogLayer.Instance.Children);
    }

    [AvaloniaFact]
    public async Task A_picker_answers_the_pressed_row_even_among_equal_texts_and_forgets_its_rows()
    {
        using ScreenRun run = await ScreenRun.Begin();
        GenericStringPickerPopup popup = new();

        // Two rows read "A", so the answer has to be the index of the row and not a search for its
        // text; the last argument names the row chosen beforehand.
        Task<int> answer = popup.Show("?", ["A", "B", "A"], 1);
        run.Settle();
        List<Button> rows = FindRows();
        Assert.Equal([false, true, false], rows.Select(row => row.GetVisualDescendants().OfType<Icon>().Any(icon => icon is { Kind: not null, IsEffectivelyVisible: true })));
        Assert.True(rows[1].IsFocused);
        Click(rows[2]);
        Assert.Equal(2, await answer);

        // The same popup is shown with no rows, so any row still found would be left from the
        // first question. Backing out answers -1, which is no valid index.
        answer = popup.Show("?", []);
        run.Settle();
        Assert.Empty(FindRows());
        popup.OnNothingSelected();
        Assert.Equal(-1, await answer);

        List<Button> FindRows() => [.. popup.GetVisualDescendants().OfType<Button>().Where(button => button.Classes.Contains("menu-item"))];
        void Click(Button button)
        {
            button.Focus();
            run.PressKey(Key.Enter);
        }
    }

    [AvaloniaFact]
    public async Task Toasts_follow_each_other_and_none_comes_twice_in_a_row()
    {
        using ScreenRun run = ScreenRun.BeginWithoutCareer();
        ToastService.Instance.ToastDurationInS = 0.03;
        List<string> shown = [];
        // Labels are noted when a toast is taken away. Additions have no OldItems and add nothing,
        // so the list gives the order in which the toasts ended.
        ToastService.Instance.Place!.Children.CollectionChanged += (_, change) => shown.AddRange(change.OldItems?.OfType<Toast>().Select(toast => toast.Label) ?? []);

        foreach (string text in (string[])["First", "Second", "Second", "Third"])
        {
            ToastService.Instance.Toast(text);
        }

        // The place is empty at the end and may be so before the first toast too, so at least one
        // must have gone before emptiness means that all is over.
        await run.WaitUntil(() => shown.Count > 0 && ToastService.Instance.Place.Children.Count == 0);
        Assert.Equal(["First", "Second", "Third"], shown);
    }

    /// <summary>
    /// A message must keep clear of the whole of a primary button, but of a drawn one just the text
    /// has to stay readable.
    /// </summary>
    [AvaloniaTheory]
    [InlineData("primary")]
    [InlineData("drawn")]
    public async Task A_message_leaves_the_main_button_free_and_the_names_of_doors(string kind)
    {
        using ScreenRun run = await ScreenRun.Begin();
        Button main = new() { Classes = { kind }, Content = "Season pass", Width = 300, Height = 80, VerticalAlignment = VerticalAlignment.Bottom };
        run.Open<SampleScreen>().Content = main;
        Stack.LoadScreen<SampleScreen>(true);
        // Long enough for the same toast to be there still when its screen has closed and the
        // button lies under it.
        ToastService.Instance.ToastDurationInS = 60;
        ToastService.Instance.Toast("The last word of a screen that closes.");
        run.Settle();
        Toast toast = run.Window.GetVisualDescendants().OfType<Toast>().Single();
        // The upper screen has no such button at the bottom, so the toast needs no distance; it is
        // lifted after the step back.
        Assert.Equal(0, toast.Margin.Bottom);

        Stack.GoBack(true);
        run.Settle();

        Assert.NotEqual(0, toast.Margin.Bottom);
        Visual free = kind == "drawn" ? main.GetVisualDescendants().OfType<TextBlock>().Single() : main;
        // Both rectangles are brought into the toast's own coordinates before they are compared,
        // since the controls have different parents.
        Assert.False(new Rect(toast.Bounds.Size).Intersects(new Rect(free.Bounds.Size).TransformToAABB(free.TransformToVisual(toast)!.Value)));
    }

    [AvaloniaFact]
    public async Task While_the_career_changes_nothing_can_be_pressed()
    {
        using ScreenRun run = await ScreenRun.Begin();
        Stack.SwitchTo<SampleScreen>();
        Stack.LoadScreen<SampleScreen>(true);
        run.Settle();

        using (GameWorld.Process.BeginWork())
        {
            run.Settle();
            Assert.True(BusyOverlay.Instance.IsVisible);
            run.PressKey(Key.Escape);
            // XButton1 is the mouse's back button. With Escape this tries two ways back, and
            // either would leave a single screen if it got through.
            run.Window.MouseDown(new Point(600, 400), MouseButton.XButton1);
            run.Window.MouseUp(new Point(600, 400), MouseButton.XButton1);
            run.Settle();
        }

        Assert.Equal(2, Stack.Children.OfType<SampleScreen>().Count());
    }

    [AvaloniaFact]
    public async Task Enter_presses_the_default_button_of_the_dialog_and_never_one_beneath_it()
    {
        using ScreenRun run = await ScreenRun.Begin();
        AbstractScreen screen = run.Open<SampleScreen>();
        int pressedBeneath = 0;
        Button beneath = new() { IsDefault = true };
        beneath.Click += (_, _) => pressedBeneath++;
        screen.Content = beneath;
        run.Settle();
        ConfirmPopup popup = new("Title", "Text", "No", "Yes");
        Task<bool> answer = popup.Show();
        run.Settle();
        // Without a focused control Enter has to look for a default button, and the one on the
        // page is a candidate as well.
        run.Window.FocusManager?.Focus(null);

        run.PressKey(Key.Enter);
        Assert.Equal(0, pressedBeneath);
        popup.OnBackPressed();
        await answer;

        // With the dialog gone the page's default button must work again, which also shows that it
        // was really within reach of Enter.
        run.PressKey(Key.Enter);
        Assert.Equal(1, pressedBeneath);
    }

    [AvaloniaFact]
    public async Task Enter_waits_for_the_button_of_a_dialog_that_has_none_yet()
    {
        using ScreenRun run = await ScreenRun.Begin();
        AbstractScreen screen = run.Open<SampleScreen>();
        int pressedBeneath = 0;
        Button beneath = new();
        beneath.Click += (_, _) => pressedBeneath++;
        screen.Content = beneath;
        run.Settle();
        beneath.Focus();
        GamePopup popup = new() { Title = "Title" };
        Button close = popup.AddButton("Close", isMain: true);
        // The main button exists but is hidden, as in a dialog that is not ready for an answer.
        // Enter must then do nothing, and must not fall through to the button that had the focus.
        close.IsVisible = false;
        popup.Show();

        run.PressKey(Key.Enter);
        Assert.Equal((0, true), (pressedBeneath, popup.IsOpen));

        close.IsVisible = true;
        run.PressKey(Key.Enter);
        Assert.Equal((0, false), (pressedBeneath, popup.IsOpen));
    }

    [AvaloniaFact]
    public async Task A_screen_with_nothing_to_show_leaves_the_one_before_it_in_sight()
    {
        using ScreenRun run = await ScreenRun.Begin();
        AbstractScreen before = run.Open<SampleScreen>();
        // A season whose players are already drafted gives the draft screen nothing to show, so
        // loading it has to end on the screen before.
        BasketballDataContainer.Instance.GetSeason()!.SetHasDraftedPlayers(true);

        Stack.LoadScreen<DraftScreen>(true);
        run.Settle();

        Assert.Same(before, Stack.CurrentScreen);
        Assert.True(before.IsVisible);
    }

    [AvaloniaFact]
    public async Task The_side_bar_offers_a_university_neither_draft_nor_minor_team_while_a_day_passes()
    {
        using ScreenRun run = await ScreenRun.Begin(new SeasonConfig { SpecialSelectedGameMode = SeasonConfig.SpecialGameMode.College });
        Stack.SwitchTo<SampleScreen>();
        run.Settle();

        using (GameWorld.Process.BeginWork())
        {
            // Refreshed in the middle of the work, because the entries must not come back while
            // the side bar is in its busy state.
            run.Window.GetVisualDescendants().OfType<SideBarView>().Single().Refresh();
        }

        Assert.DoesNotContain(run.Window.GetVisualDescendants().OfType<SideBarItem>(), item => item is { Entry: SideBarEntry.Draft or SideBarEntry.MinorTeam, IsVisible: true });
    }

    [AvaloniaFact]
    public void Pictures_are_as_fine_as_the_screen_that_the_window_is_moved_to()
    {
        using ScreenRun run = ScreenRun.BeginWithoutCareer();
        run.Settle();
        double before = PictureView.GetPixelScale(run.Window);

        run.Window.SetRenderScaling(2);

        // Compared with the scale measured before, so the test does not depend on the scale the
        // window starts with.
        Assert.Equal(2 * before, PictureView.GetPixelScale(run.Window));
    }

    [AvaloniaFact]
    public async Task The_longest_side_bar_fits_into_the_smallest_window()
    {
        using ScreenRun run = await ScreenRun.Begin(new SeasonConfig { SpecialSelectedGameMode = SeasonConfig.SpecialGameMode.Jam });
        (run.Window.Width, run.Window.Height) = (1200, 720);
        Stack.SwitchTo<SampleScreen>();
        run.Settle();

        ScrollViewer places = run.Window.GetVisualDescendants().OfType<SideBarView>().Single().GetVisualDescendants().OfType<ScrollViewer>().Single();
        // Nothing has to be scrolled if the content is no higher than the view. The lower bound of
        // 1 rejects a list that was never laid out.
        Assert.InRange(places.Extent.Height, 1, places.Viewport.Height);
    }

    [AvaloniaFact]
    public async Task Arrow_keys_walk_through_the_side_bar_Enter_goes_there_and_Escape_back_to_the_next_game()
    {
        using ScreenRun run = await ScreenRun.Begin();
        // Too small for the names.
        (run.Window.Width, run.Window.Height) = (1200, 720);
        Stack.SwitchTo<SampleScreen>();
        run.Settle();
        List<SideBarItem> items = [.. run.Window.GetVisualDescendants().OfType<SideBarItem>().Where(item => item.IsEffectivelyVisible)];
        items[0].Focus(NavigationMethod.Tab);

        // The first item has the focus already, so n items take n - 1 presses; the list then has
        // to match the visible order exactly.
        List<object?> reached = [items[0]];
        for (int i = 1; i < items.Count; i++)
        {
            run.PressKey(Key.Down);
            reached.Add(run.Window.FocusManager?.GetFocusedElement());
        }

        Assert.Equal(items, reached);
        // In the narrow bar the names appear as tips. Just the focused item may show one, so the
        // others must have closed theirs in passing.
        Assert.Equal([items[^1]], items.Where(ToolTip.GetIsOpen));
        items.First(item => item.Entry == SideBarEntry.Season).Focus(NavigationMethod.Tab);
        run.PressKey(Key.Enter);
        Assert.Equal(SideBarEntry.Season, Stack.GetSideBarEntry());
        // A place chosen in the side bar starts a new stack, so nothing lies below it.
        Assert.False(Stack.CanGoBack());

        // With nothing to go back to, Escape leads to the next game, and there a further press
        // stays where it is.
        run.PressKey(Key.Escape);
        Assert.IsType<NextGameScreen>(Stack.CurrentScreen);
        run.PressKey(Key.Escape);
        Assert.IsType<NextGameScreen>(Stack.CurrentScreen);
    }

    /// <summary>
    /// Opens a sample page that holds one button and waits until the button can be hit. The count
    /// comes as a function because it has to be read after later clicks; a number would stay at
    /// zero.
    /// </summary>
    private static async Task<(Button Button, Func<int> Count)> OpenButton(ScreenRun run)
    {
        int clicks = 0;
        Button button = new();
        button.Click += (_, _) => clicks++;
        run.Open<SampleScreen>().Content = button;
        // Only what has been drawn can be hit.
        await run.WaitUntil(() =>
        {
            AvaloniaHeadlessPlatform.ForceRenderTimerTick();
            return button.GetVisualsAt(new Point(button.Bounds.Width / 2, button.Bounds.Height / 2)).Any();
        });
        return (button, () => clicks);
    }

    /// <summary>
    /// Refuses to be left, as a stand-alone case of a screen that holds the player until he is
    /// done.
    /// </summary>
    private sealed class KeepingScreen : AbstractPlayerScreen
    {
        public KeepingScreen() => Title = "Keeping";

        public override bool CanLeave() => false;

        public override string? GetScreenNameForAnalytics() => null;
    }

    /// <summary>
    /// A yes-or-no dialog that comes by itself, marked by IsUnasked, and so subject to the rules
    /// for early clicks. It answers false when it is closed without a choice.
    /// </summary>
    private sealed class UnaskedQuestion : QuestionPopup<bool>
    {
        public UnaskedQuestion() : base(false) => IsUnasked = true;

        /// <summary>
        /// Hides the inherited Show to hand the tests the task of the answer, which Ask returns.
        /// </summary>
        public new Task<bool> Show() => Ask();
    }
}
