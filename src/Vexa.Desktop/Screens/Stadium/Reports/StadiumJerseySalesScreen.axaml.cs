using Avalonia.Interactivity;

namespace Vexa.Desktop.Screens.Stadiums;

/// <summary>Whose jerseys people buy, at the club's own shop and in the whole league.</summary>
public sealed partial class StadiumJerseySalesScreen : StadiumBaseScreen
{
    private const int MostHangers = 5;

    public StadiumJerseySalesScreen() => InitializeComponent();

    public override string GetScreenNameForAnalytics() => "SCREEN_STADIUM_JERSEY_SALES";

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        if (!fromBack)
        {
            UpdateUi();
        }
    }

    private void UpdateUi()
    {
        if (Stadium is not { } arena || Season is not { } current || CoachTeam is not { } own)
        {
            return;
        }

        List<JerseySales> sales = JerseySales.ListLeague(current);
        Total.Text = Figures.Grouped(arena.GetTotalJerseySales());
        Rows.ItemsSource = sales
            .Select((sold, index) => RankingRow.Of(sold.Player, sold.Team, Figures.Grouped(sold.Count), index, sold.Team == own))
            .ToList();
        EmptyView.IsVisible = sales.Count == 0;
        Rail.IsVisible = sales.Count > 0;
        Hangers.Children.Clear();
        Hangers.Children.AddRange(JerseySales.List(arena, own).Take(MostHangers).Select(sold => new JerseyHanger(sold, () => SeePlayerDetails(sold.Player.Id))));
    }

    private void OnRowOpened(object? sender, RowOpenedEventArgs e) => SeePlayerDetails(((RankingRow)e.Item).Id);

    private void OnTeamRankingsClick(object? sender, RoutedEventArgs e) =>
        NavigateToScreen<StadiumRankingsScreen>(new RankingsArgs((int)ArenaRanking.Matter.Jerseys));
}
