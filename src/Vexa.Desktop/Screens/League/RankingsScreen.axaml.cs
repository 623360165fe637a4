using Avalonia.Interactivity;
using Statistic = Vexa.Game.League.PlayerRanking.Statistic;

namespace Vexa.Desktop.Screens.League;

/// <summary>The 25 best players of the league in one statistic after the other.</summary>
public sealed partial class RankingsScreen : AbstractPlayerScreen
{
    public RankingsScreen()
    {
        InitializeComponent();
        Tabs.ItemsSource = GetStringArray("rankings_player_tabs");
        Tabs.SelectedIndex = 0;
        Tabs.SelectionChanged += (_, _) => UpdateUi();
        Leader.Opened += () => SeePlayerDetails(((RankingRow)Rows.Items[0]!).PlayerId);
    }

    public int SelectedTabIndex => Math.Max(0, Tabs.SelectedIndex);

    public override string GetScreenNameForAnalytics() => "SCREEN_RANKINGS";

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        if (!fromBack && args is RankingsArgs { IndexToNavigateTo: > 0 } chosen && chosen.IndexToNavigateTo < Tabs.ItemCount)
        {
            UpdateTabIndex(chosen.IndexToNavigateTo);
        }
        else
        {
            UpdateUi();
        }
    }

    public void UpdateTabIndex(int index) => Tabs.SelectedIndex = index;

    private void UpdateUi()
    {
        if (season is not { } current)
        {
            return;
        }

        Statistic statistic = (Statistic)SelectedTabIndex;
        List<BasketballPlayer> players = PlayerRanking.List(current, statistic);
        BasketballTeam? own = coachTeam;
        Rows.ItemsSource = players.Select((player, index) =>
        {
            BasketballTeam? team = current.GetPlayerTeamById(player.id);
            return RankingRow.Of(player, team, Write(player), index, team == own);
        }).ToList();
        // Before the first game, the first of the list leads nobody.
        Leader.IsVisible = Rows.IsVisible = players.Count > 0 && PlayerRanking.GetValue(players[0], statistic, current.currentDay) > 0;
        NobodyYet.IsVisible = !Rows.IsVisible;
        if (Leader.IsVisible)
        {
            Leader.Show((string)Tabs.SelectedItem!, players[0], current.GetPlayerTeamById(players[0].id)!, Write(players[0]));
        }

        string Write(BasketballPlayer player)
        {
            double value = PlayerRanking.GetValue(player, statistic, current.currentDay);
            return statistic is Statistic.FieldGoals or Statistic.Threes ? Figures.Ratio(value) : Figures.Average(value);
        }
    }

    private void OnRowOpened(object? sender, RowOpenedEventArgs e) => SeePlayerDetails(((RankingRow)e.Item).PlayerId);

    /// <summary>One takes the other's place, so that the way back stays short.</summary>
    private void OnOtherRankingsClick(object? sender, RoutedEventArgs e)
    {
        Finish(false);
        NavigateToScreen<TeamRankingsScreen>();
    }
}
