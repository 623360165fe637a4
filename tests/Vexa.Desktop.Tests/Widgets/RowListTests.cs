/*
 * Checks lists of rows and cards in real headless windows: clicks and keys, what a screen reader
 * says, where the focus goes and how much of a list is seen. Each test shows its window and runs
 * the waiting jobs first, because rows exist and have a place only after the layout. The windows
 * are closed at the end.
 */
using Avalonia;
using Avalonia.Automation.Peers;
using Avalonia.Controls;
using Avalonia.Controls.Templates;
using Avalonia.Headless;
using Avalonia.Headless.XUnit;
using Avalonia.Input;
using Avalonia.Threading;
using Avalonia.VisualTree;

namespace Vexa.Desktop.Tests.Widgets;

public class RowListTests
{
    [AvaloniaFact]
    public void A_click_and_the_keyboard_open_a_row()
    {
        using DesktopWorld world = new();
        List<object> opened = [];
        RowList list = new() { ItemsSource = Enumerable.Range(1, 5000).Select(rank => StandingsRow.Of($"Team {rank}", rank, rank, false)).ToList() };
        // Keeps the order of opening, which tells the click from the key later.
        list.RowOpened += (_, e) => opened.Add(e.Item);
        Window window = new() { Width = 400, Height = 300, Content = list };
        window.Show();
        Dispatcher.UIThread.RunJobs();
        // The pointer finds controls by what has been rendered, so a frame has to come before the
        // mouse.
        AvaloniaHeadlessPlatform.ForceRenderTimerTick();

        // Index 2 is the third row, whose team has the number 3.
        Point third = list.ContainerFromIndex(2)!.TranslatePoint(new Point(50, 10), window)!.Value;
        window.MouseMove(third);
        window.MouseDown(third, MouseButton.Left);
        window.MouseUp(third, MouseButton.Left);
        // The arrow goes on from the clicked row and opens nothing by itself; Enter opens the
        // fourth.
        window.KeyPressQwerty(PhysicalKey.ArrowDown, RawInputModifiers.None);
        window.KeyPressQwerty(PhysicalKey.Enter, RawInputModifiers.None);

        Assert.Equal(["Team 3", "Team 4"], opened.Cast<StandingsRow>().Select(row => row.Name));
        // Of 5000 rows only those near the 300 pixels of the window may be built, or long lists
        // would become slow.
        Assert.True(list.GetVisualDescendants().OfType<StandingsTeamCell>().Count() < 30, "rows that nobody sees were built");
        window.Close();
    }

    [AvaloniaFact]
    public void A_screen_reader_says_what_is_written_in_a_row_and_what_its_figures_mean()
    {
        using DesktopWorld world = new();
        StandingsTable table = new() { Title = "West", Rows = [StandingsRow.Of("Seattle", null, 3, 1, true, 2)] };
        Window window = new() { Width = 600, Height = 300, Content = table };
        window.Show();
        Dispatcher.UIThread.RunJobs();

        ListBoxItem row = table.GetVisualDescendants().OfType<ListBoxItem>().Single();
        // Rank and name are read bare, but each figure comes after its heading. 3 wins of 4 games
        // make .750.
        Assert.Equal("2, Seattle, PCT .750, W 3, L 1", ControlAutomationPeer.CreatePeerForElement(row).GetName());
        window.Close();
    }

    [AvaloniaFact]
    public void Whoever_walks_through_rows_by_key_sees_where_he_is()
    {
        using DesktopWorld world = new();
        RowList list = new() { ItemsSource = Enumerable.Range(1, 50).Select(rank => StandingsRow.Of($"Team {rank}", rank, rank, false)).ToList() };
        Window window = new() { Width = 400, Height = 300, Content = list };
        window.Show();
        Dispatcher.UIThread.RunJobs();
        // Focus by Tab counts as coming from the keyboard, which is what the style for a visible
        // focus depends on.
        list.ContainerFromIndex(0)!.Focus(NavigationMethod.Tab);
        window.KeyPressQwerty(PhysicalKey.ArrowDown, RawInputModifiers.None);
        Dispatcher.UIThread.RunJobs();

        Control row = (Control)window.FocusManager!.GetFocusedElement()!;
        // The focus has to be on the row itself, not on the list around it, or nothing would show
        // which row is meant.
        Assert.Same(list.ContainerFromIndex(1), row);
        Assert.Contains(":focus-visible", row.Classes);
        window.Close();
    }

    [AvaloniaFact]
    public void Down_a_long_list_of_cards_the_arrow_leads_from_each_button_to_the_next_one_below()
    {
        using DesktopWorld world = new();
        // The numbers tell where the focus is: the upper button of a card has the card's number,
        // the lower one its negative. With 50 cards of 60 pixels in a window of 300, the focus
        // must also reach cards that were out of sight at first.
        CardList list = new()
        {
            ItemsSource = Enumerable.Range(0, 50).ToList(),
            ItemTemplate = new FuncDataTemplate<int>((card, _) => new StackPanel
            {
                Height = 60,
                Children = { new Button { Content = card }, new Button { Content = -card } },
            }),
        };
        Window window = new() { Width = 400, Height = 300, Content = list };
        window.Show();
        Dispatcher.UIThread.RunJobs();
        // Both buttons of the first card say 0, so the lower one is taken by its position.
        list.ContainerFromIndex(0)!.GetVisualDescendants().OfType<Button>().Last().Focus(NavigationMethod.Tab);
        for (int i = 0; i < 20; i++)
        {
            window.KeyPressQwerty(PhysicalKey.ArrowDown, RawInputModifiers.None);
        }

        Assert.Equal(-20, (window.FocusManager!.GetFocusedElement() as Button)?.Content);
        window.Close();
    }

    /// <summary>
    /// Nine rows of 65 fit into 600 and make 585, so no tenth is cut. Two cards of 250 would leave
    /// 100 pixels empty, so there the list takes the full 600.
    /// </summary>
    [AvaloniaTheory]
    [InlineData(65, 585)]
    [InlineData(250, 600)]
    public void A_long_list_ends_with_a_whole_row_but_cards_fill_its_place(double height, double seen)
    {
        using DesktopWorld world = new();
        CardList list = new() { ItemsSource = Enumerable.Range(0, 30).Select(_ => new Border { Height = height }).ToList() };
        Window window = new() { Width = 400, Height = 600, Content = list };
        window.Show();
        Dispatcher.UIThread.RunJobs();

        // The height of the scrolled area is what can be seen, not the length of all 30 entries.
        Assert.Equal(seen, list.GetVisualDescendants().OfType<ScrollViewer>().First().Bounds.Height);
        window.Close();
    }
}
