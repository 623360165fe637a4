using Avalonia.Controls;
using Avalonia.Headless.XUnit;
using Avalonia.VisualTree;

namespace Vexa.Desktop.Tests.More;

public sealed class LeaderboardsTests
{
    [AvaloniaFact]
    public async Task Boards_open_when_the_player_agrees_and_each_shows_him_in_his_place()
    {
        using ScreenRun run = await ScreenRun.Begin();
        await Task.Run(BackendAccount.Instance.Login);
        GameSettings settings = DataContainer.Instance.GetGameSettingsSync();
        settings.HasEnabledLeaderboards = false;
        ScreenManager.Instance.LoadScreen<LeaderboardsScreen>(true);
        LeaderboardsScreen screen = await run.WaitFor<LeaderboardsScreen>();
        run.Settle();
        RowList entries = screen.GetVisualDescendants().OfType<RowList>().Single();
        Assert.Equal(0, entries.ItemCount);

        await run.Press("AcceptButton");
        await run.WaitUntil(() => entries.ItemCount > 0);
        Assert.True(settings.HasEnabledLeaderboards);

        BackendAccount.Instance.PostSeasonScoreOnLeaderboard(1200, "_extreme");
        ListBox tabs = screen.GetVisualDescendants().OfType<ListBox>().Single(list => list.Name == "Tabs");
        tabs.SelectedIndex = 1;
        tabs.SelectedIndex = 2;
        await run.WaitUntil(() => entries.Items.OfType<LeaderboardRow>().FirstOrDefault() is { IsOwn: true, Rank: 1 });
        Assert.Equal(SampleSeason.Coached.ToString(), entries.Items.OfType<LeaderboardRow>().First().TeamName);
    }
}
