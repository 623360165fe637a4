/*
 * Types, filters, sorts and clicks on the player search screen and reads the outcome from its
 * result list through ListFound. The first test also measures the processor time of each change
 * and then checks that the results survive a visit to a player's card. The others look for a
 * player without a club and follow the keyboard focus through the choice of an order.
 */
using Avalonia.Controls;
using Avalonia.Controls.Primitives;
using Avalonia.Headless;
using Avalonia.Headless.XUnit;
using Avalonia.VisualTree;

namespace Vexa.Desktop.Tests.League;

public sealed class SearchScreenTests
{
    /// <summary>
    /// The limit for the median answer, not for each single one.
    /// </summary>
    private static readonly TimeSpan Longest = TimeSpan.FromMilliseconds(100);

    [AvaloniaFact]
    public async Task Each_key_and_filter_answers_at_once_and_all_stays_when_one_comes_back_from_a_player()
    {
        using ScreenRun run = await ScreenRun.Begin();
        AbstractScreen search = run.Open<SearchScreen>();
        TextBox name = Find<TextBox>(search, "FilterField");
        List<ToggleButton> filters = [.. search.GetVisualDescendants().OfType<FilterChips>().SelectMany(chips => chips.Children).OfType<ToggleButton>()];

        // What runs for the first time is compiled first.
        filters.ForEach(filter => filter.IsChecked = true);
        // Clears what the warm-up has set. If the chips stayed checked, checking them again below
        // would change nothing and measure nothing.
        search.FindControl<Button>("ClearButton")!.Focus();
        run.PressKey(Avalonia.Input.Key.Enter);

        List<TimeSpan> answers = [];
        name.Focus();
        foreach (string key in new[] { "a", "m" })
        {
            answers.Add(Measure(run, () => run.Window.KeyTextInput(key)));
        }

        answers.Add(Measure(run, () => name.Text = ""));
        answers.Add(Measure(run, () => Find<ComboBox>(search, "SortChoice").SelectedIndex = (int)PlayerSearch.Order.Salary));
        // That makes nine answers: two keys, the emptied field, the order and five chips. 9 / 2 is
        // 4, so the fifth fastest is held against the limit and up to four may be slower.
        answers.AddRange(filters.Take(5).Select(filter => Measure(run, () => filter.IsChecked = true)));
        TestContext.Current.TestOutputHelper?.WriteLine(string.Join(" ", answers.Select(answer => $"{answer.TotalMilliseconds:0}")));

        // What is left to compile makes some of them slower.
        Assert.True(answers.Order().ElementAt(answers.Count / 2) < Longest, string.Join(", ", answers));

        string[] found = ListFound(search);
        await run.Click(search.GetVisualDescendants().OfType<LineupCell>().First());
        await run.WaitFor<PlayerDetailsScreen>();
        await run.Press("PART_Back");

        // The ids are compared in order, so the sorting has to come back as well as the text and
        // the filters.
        Assert.Equal(found, ListFound(await run.WaitFor<SearchScreen>()));
        Assert.All(BasketballDataContainer.Instance.GetSeason()!.GetAllListPlayers().Where(player => found.Contains(player.Id)), player => Assert.Equal(BasketballPlayer.PositionCenter, player.Position));
    }

    [AvaloniaFact]
    public async Task Who_has_lost_his_club_is_found_one_click_further()
    {
        using ScreenRun run = await ScreenRun.Begin();
        AbstractScreen search = run.Open<SearchScreen>();
        BasketballPlayer lost = new() { Name = "Zzyx" };
        // He joins the pool after the screen was opened, so the search has to see the pool as it
        // stands when asked.
        BasketballDataContainer.Instance.GetSeason()!.GetFreeAgentsTeam().ListPlayers.Add(lost);

        Find<TextBox>(search, "FilterField").Text = lost.Name;
        await run.Press("OtherPoolButton");

        Assert.Equal(lost.Id, ListFound(search).First());
    }

    [AvaloniaFact]
    public async Task Who_has_chosen_an_order_by_key_sees_where_the_keyboard_stands()
    {
        using ScreenRun run = await ScreenRun.Begin();
        ComboBox order = Find<ComboBox>(run.Open<SearchScreen>(), "SortChoice");
        // Avalonia sets :focus-visible only when the focus came by keyboard; a plain Focus() would
        // not bring it about.
        order.Focus(Avalonia.Input.NavigationMethod.Tab);
        await run.PressEnter();
        run.PressKey(Avalonia.Input.Key.Down);
        await run.PressEnter();

        // Enter opens the list, Down goes on by one and Enter takes it: from index 0 that gives 1.
        Assert.Equal(1, order.SelectedIndex);
        Assert.Contains(":focus-visible", order.Classes);
    }

    private static string[] ListFound(AbstractScreen search) => [.. Find<CardList>(search, "Results").Items.Cast<SearchResult>().Select(result => result.Row!.PlayerId)];

    private static T Find<T>(AbstractScreen screen, string name) where T : Control => screen.GetVisualDescendants().OfType<T>().Single(control => control.Name == name);

    /// <summary>What the processors do for it: other programs may keep the answer waiting.</summary>
    private static TimeSpan Measure(ScreenRun run, Action change)
    {
        // The time is that of the whole process, with the work of its threads added up. Settle is
        // measured too, so the work that a change leaves for later counts.
        TimeSpan start = Environment.CpuUsage.TotalTime;
        change();
        run.Settle();
        return Environment.CpuUsage.TotalTime - start;
    }
}
