/*
 * Shows the arena's total of jerseys sold, a ranking of the league's sales and a line of fans who
 * wear the jerseys of the club's own players. OnNavigateTo runs UpdateUi unless one comes back;
 * that fills the total and the ranking and passes the first five of the club's entries to
 * ShowFans. ShowFans shares out the seven fans, and CreatePlayer makes a button as wide as each
 * player's share. Rows and buttons both lead to the player's details.
 */
using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Interactivity;
using Avalonia.Layout;
using Avalonia.Media;

namespace Vexa.Desktop.Screens.Stadiums;

/// <summary>Whose jerseys people buy, at the club's own shop and in the whole league.</summary>
public sealed partial class StadiumJerseySalesScreen : StadiumBaseScreen
{
    private const int MostPlayers = 5;
    private const double ShoulderOverlap = -14;

    /// <summary>The fans in the line, one for each column of the page: those whose hair looks best from behind.</summary>
    private static readonly int[] Fans = [30, 5, 18, 16, 26, 23, 2];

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
        ShowFans([.. JerseySales.List(arena, own).Take(MostPlayers)]);
    }

    /// <summary>Everybody who sells has a fan here, and the others go to whoever sells most for each that he has.</summary>
    private void ShowFans(List<JerseySales> sales)
    {
        // One fan each to begin with, so there must be no more players than fans: MostPlayers is 5
        // and Fans holds 7, which leaves at least two to share out.
        int[] fans = [.. sales.Select(_ => 1)];
        for (int i = sales.Count; sales.Count > 0 && i < Fans.Length; i++)
        {
            // The next fan goes to the highest sales per fan so far, and to the earlier player on
            // a tie. With 90, 40 and 20 sold, four fans are left: they go to the first (90), the
            // first (45), the second (40) and the first (30), which makes 4, 2 and 1. The cast
            // keeps the division from dropping fractions.
            fans[Enumerable.Range(0, sales.Count).MaxBy(player => (double)sales[player].Count / fans[player])]++;
        }

        // Each jersey is repeated once per fan and in the players' order, so the fan at a place
        // takes the jersey at the same place. Without sales the list is empty, and
        // ElementAtOrDefault gives the default instead of throwing.
        List<JerseyPicture> jerseys = [.. sales.SelectMany((sold, i) =>
            Enumerable.Repeat(TeamUiUtils.GetJersey(sold.Team) with { Word = sold.Player.Name, Number = sold.Player.JerseyNumber }, fans[i]))];
        Line.Children.Clear();
        Line.Children.AddRange(Fans.Select((fan, place) => new PictureView
        {
            Source = BackPicture.OfFan(fan, jerseys.ElementAtOrDefault(place)),
            Margin = new Thickness(ShoulderOverlap, 0),
            VerticalAlignment = VerticalAlignment.Bottom,
        }));
        Rail.IsVisible = sales.Count > 0;
        Players.Children.Clear();
        // A player's first column is the sum of the fans before him: shares of 4, 2 and 1 start at
        // columns 0, 4 and 6, in step with the order of the fans in the line.
        Players.Children.AddRange(sales.Select((sold, i) => CreatePlayer(sold, fans[..i].Sum(), fans[i])));
    }

    /// <summary>What he sold, on the rail before those who wear his jersey.</summary>
    private Button CreatePlayer(JerseySales sold, int first, int count)
    {
        Button player = new()
        {
            Classes = { "drawn" },
            Content = new StackPanel
            {
                VerticalAlignment = VerticalAlignment.Bottom,
                Margin = new Thickness(4, 5),
                Children =
                {
                    new NameText { Text = sold.Player.Name, FontWeight = FontWeight.Bold, HorizontalAlignment = HorizontalAlignment.Center },
                    new TextBlock { Text = Figures.Grouped(sold.Count), Classes = { "second" }, HorizontalAlignment = HorizontalAlignment.Center },
                },
            },
        };
        Grid.SetColumn(player, first);
        Grid.SetColumnSpan(player, count);
        AutomationProperties.SetName(player, sold.Player.Name);
        player.Click += (_, _) => SeePlayerDetails(sold.Player.Id);
        return player;
    }

    private void OnRowOpened(object? sender, RowOpenedEventArgs e) => SeePlayerDetails(((RankingRow)e.Item).Id);

    private void OnTeamRankingsClick(object? sender, RoutedEventArgs e) =>
        NavigateToScreen<StadiumRankingsScreen>(new RankingsArgs((int)ArenaRanking.Matter.Jerseys));
}
