using Avalonia;
using Avalonia.Controls;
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
        list.RowOpened += (_, e) => opened.Add(e.Item);
        Window window = new() { Width = 400, Height = 300, Content = list };
        window.Show();
        Dispatcher.UIThread.RunJobs();
        AvaloniaHeadlessPlatform.ForceRenderTimerTick();

        Point third = list.ContainerFromIndex(2)!.TranslatePoint(new Point(50, 10), window)!.Value;
        window.MouseMove(third);
        window.MouseDown(third, MouseButton.Left);
        window.MouseUp(third, MouseButton.Left);
        window.KeyPressQwerty(PhysicalKey.ArrowDown, RawInputModifiers.None);
        window.KeyPressQwerty(PhysicalKey.Enter, RawInputModifiers.None);

        Assert.Equal(["Team 3", "Team 4"], opened.Cast<StandingsRow>().Select(row => row.Name));
        Assert.True(list.GetVisualDescendants().OfType<StandingsTeamCell>().Count() < 30, "rows that nobody sees were built");
        window.Close();
    }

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

        Assert.Equal(seen, list.GetVisualDescendants().OfType<ScrollViewer>().First().Bounds.Height);
        window.Close();
    }
}
