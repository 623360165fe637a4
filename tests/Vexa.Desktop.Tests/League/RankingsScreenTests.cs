/*
 * Follows the rankings screen through two states of the season: before SampleSeason.Reach its rows
 * carry a grade, afterwards they carry none and stand in the order of PlayerRanking.List. Season
 * gives the test the same data the screen shows, so the expected leaders needn't be written down.
 */
using Avalonia.Controls;
using Avalonia.Headless.XUnit;
using Avalonia.VisualTree;
using Statistic = Vexa.Game.League.PlayerRanking.Statistic;

namespace Vexa.Desktop.Tests.League;

public sealed class RankingsScreenTests
{
    private static BasketballSeason Season => BasketballDataContainer.Instance.GetSeason()!;

    [AvaloniaFact]
    public async Task Grades_lead_until_games_do_and_a_carved_head_opens_who_it_is()
    {
        using ScreenRun run = await ScreenRun.Begin();
        RankingsScreen sketch = run.Open<RankingsScreen>();
        Assert.All(ListRows(sketch), row => Assert.NotNull(row.Grade));

        SampleSeason.Reach();
        // The first rankings were filled before the season moved on, so they are left and loaded
        // again.
        run.Open<SampleScreen>();
        ScreenManager.Instance.LoadScreen<RankingsScreen>(true);
        run.Settle();
        AbstractScreen carved = ScreenManager.Instance.CurrentScreen!;
        ListBox signs = carved.GetVisualDescendants().OfType<ListBox>().Single(list => list.Name == "Tabs");
        // The value of the enum serves as the index of the tab, so the tabs have to stand in the
        // order of Statistic.
        await run.Click(signs.ContainerFromIndex((int)Statistic.Rebounds)!);
        List<BasketballPlayer> leaders = PlayerRanking.List(Season, Statistic.Rebounds);
        Assert.Equal(leaders.Select(player => player.Id), ListRows(carved).Select(row => row.Id));
        Assert.All(ListRows(carved), row => Assert.Null(row.Grade));

        // Counting starts at 0: the head with TabIndex 2 belongs to leaders[2], the third.
        await run.Click(carved.GetVisualDescendants().OfType<Mountain>().Single().GetVisualDescendants().OfType<Button>().Single(head => head.TabIndex == 2));
        PlayerDetailsScreen card = await run.WaitFor<PlayerDetailsScreen>();
        Assert.Contains(card.GetVisualDescendants().OfType<TextBlock>(), text => text.Text?.Contains(leaders[2].Name, StringComparison.Ordinal) == true);
    }

    private static List<RankingRow> ListRows(AbstractScreen screen) =>
        [.. screen.GetVisualDescendants().OfType<RowList>().Single().Items.Cast<RankingRow>()];
}
