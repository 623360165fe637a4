/*
 * Sums up the arena's season: last and average attendance, earnings, a picture of how full the
 * games were, and a button with the arena's place for each of several matters. OnNavigateTo runs
 * UpdateUi on the way back too, so changes made on another screen show up, and EditPrices gets the
 * same method as its callback. The buttons come from CreatePlace and open the rankings at their
 * own matter.
 */
using Avalonia.Controls;
using Avalonia.Interactivity;
using Matter = Vexa.Game.LifeSim.ArenaRanking.Matter;

namespace Vexa.Desktop.Screens.Stadiums;

/// <summary>How the arena's season goes, game by game and beside the others.</summary>
public sealed partial class StadiumReportScreen : StadiumBaseScreen
{
    /// <summary>
    /// Each text key goes with the matter that its button ranks by and opens; the order here is the
    /// order on the page.
    /// </summary>
    private static readonly (string Label, Matter Matter)[] Rankings =
    [
        ("stadium_rankings_attendance", Matter.Attendance),
        ("stadium_rankings_food", Matter.Food),
        ("stadium_rankings_family", Matter.Families),
        ("stadium_rankings_shopping", Matter.Shopping),
        ("stadium_rankings_tourists", Matter.Tourists),
    ];

    public StadiumReportScreen() => InitializeComponent();

    public override string GetScreenNameForAnalytics() => "SCREEN_STADIUM_REPORT";

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        UpdateUi();
    }

    private void UpdateUi()
    {
        if (Stadium is not { } arena)
        {
            return;
        }

        // Before the first home game the list is empty, and LastOrDefault makes that a zero
        // instead of an exception.
        LastGame.Text = GetString("stadium_attendance_last_game_formatter", Figures.Grouped(arena.ListSeasonAttendances.LastOrDefault()));
        Average.Text = GetString("stadium_attendance_average_formatter", Figures.Grouped(arena.GetAverageAttendance()));
        Earned.Text = GetString("stadium_report_earned", Figures.Till(arena.ListSeasonEarnings.Sum()));
        Stand.Source = StandPicture.Of(arena.ListSeasonFullness(), CoachTeam);
        // UpdateUi runs more than once on the same screen, so the old buttons have to go before
        // new ones are added.
        Places.Children.Clear();
        Places.Children.AddRange(Rankings.Select(ranking => CreatePlace(arena, ranking.Label, ranking.Matter)));
    }

    private Button CreatePlace(Stadium arena, string label, Matter matter)
    {
        // The best arena has to come first, as its value decides for all: while it is zero nobody
        // has a place and a dash is shown. Otherwise the place is the index plus one, so index 2
        // reads as third.
        List<Stadium> ranked = ArenaRanking.List(matter);
        WrittenButton place = new()
        {
            Content = new StackPanel
            {
                Children =
                {
                    new TextBlock { Text = ArenaRanking.GetValue(ranked[0], matter) > 0 ? Figures.Place(ranked.IndexOf(arena) + 1) : "–", Classes = { "figure" } },
                    new TextBlock { Text = GetString(label), Classes = { "strong" } },
                },
            },
        };
        place.Click += (_, _) => NavigateToScreen<StadiumRankingsScreen>(new RankingsArgs((int)matter));
        return place;
    }

    private void OnEditPricesClick(object? sender, RoutedEventArgs e) => EditPrices(UpdateUi);

    private void OnJerseysClick(object? sender, RoutedEventArgs e) => NavigateToScreen<StadiumJerseySalesScreen>();

    private void OnRankingsClick(object? sender, RoutedEventArgs e) => NavigateToScreen<StadiumRankingsScreen>();
}
