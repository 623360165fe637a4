using Avalonia.Interactivity;

namespace Vexa.Desktop.Screens.Stadiums;

/// <summary>Whose jerseys people buy, at the club's own shop and in the whole league.</summary>
public sealed partial class StadiumJerseySalesScreen : StadiumBaseScreen
{
    private const int MostHangers = 5;

    public StadiumJerseySalesScreen()
    {
        InitializeComponent();
        Tabs.SelectedIndex = 0;
        Tabs.SelectionChanged += (_, _) => UpdateUi();
    }

    public override string GetScreenNameForAnalytics() => "SCREEN_STADIUM_JERSEY_SALES";

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        if (!fromBack)
        {
            UpdateUi();
        }
    }

    public void UpdateTabIndex(int index) => Tabs.SelectedIndex = index;

    private void UpdateUi()
    {
        if (Stadium is not { } arena || Season is not { } current || CoachTeam is not { } own)
        {
            return;
        }

        bool isLeague = Tabs.SelectedIndex > 0;
        List<JerseySales> sales = isLeague ? JerseySales.ListLeague(current) : JerseySales.List(arena, own);
        (Total.Text, Total.IsVisible, TotalLabel.IsVisible) = (Figures.Grouped(arena.GetTotalJerseySales()), !isLeague, !isLeague);
        Rows.ItemsSource = sales
            .Select((sold, index) => RankingRow.Of(sold.Player, sold.Team, Figures.Grouped(sold.Count), index, isLeague && sold.Team == own))
            .ToList();
        EmptyView.IsVisible = sales.Count == 0;
        Rail.IsVisible = sales.Count > 0;
        Hangers.Children.Clear();
        Hangers.Children.AddRange(sales.Take(MostHangers).Select(sold => new JerseyHanger(sold, () => SeePlayerDetails(sold.Player.Id))));
    }

    private void OnRowOpened(object? sender, RowOpenedEventArgs e) => SeePlayerDetails(((RankingRow)e.Item).Id);

    private void OnTeamRankingsClick(object? sender, RoutedEventArgs e) =>
        NavigateToScreen<StadiumRankingsScreen>(new RankingsArgs((int)ArenaRanking.Matter.Jerseys));
}
