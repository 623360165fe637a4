/*
 * Fills a page about one player: a chart of his expected wins by age, his balance against the
 * season's ranges, his way to the Hall of Fame and his records. OnNavigateTo resolves the
 * arguments to a place, a player and perhaps a team, then calls the four Show methods once.
 * Several of them add children without clearing, so they must not run twice on the same screen.
 * Retired players take a different path through the chart and the Hall of Fame part. The resolved
 * arguments are kept for the comparison screen.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Interactivity;
using Avalonia.Layout;

namespace Vexa.Desktop.Screens.Players;

/// <summary>Where a player's career is going, how he stands in the league, and the best he has done.</summary>
public sealed partial class PlayerAdvancedStatsScreen : AbstractPlayerScreen
{
    private const int YearsAround = 2;
    /// <summary>
    /// Two years before the player's age, that age itself and two after it: 5 in all.
    /// </summary>
    private const int YearsShown = 2 * YearsAround + 1;
    private const int Percent = 100;

    private PlayerDetailsArgs? detailsArgs;

    public PlayerAdvancedStatsScreen() => InitializeComponent();

    public override string GetScreenNameForAnalytics() => "SCREEN_PLAYER_ADVANCED";

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        // The page still holds what it showed, and filling it again would add the balance charts
        // and records a second time.
        if (fromBack)
        {
            return;
        }

        // Arguments of another type become null here, and the checks below then decide whether
        // there is a player to show.
        detailsArgs = PlayerFinder.Follow(Season, args as PlayerDetailsArgs);
        PlayerPlace place = PlayerFinder.GetPlace(detailsArgs);
        // Without a season or a player there is nothing to show, so the screen closes before any
        // part is filled.
        if (Season is not { } current || PlayerFinder.FindPlayer(current, place, detailsArgs) is not { } player)
        {
            Finish(true);
            return;
        }

        // Free agents have no club. For other places the team may still not be found, and the
        // screen then keeps its usual colour.
        BasketballTeam? team = place == PlayerPlace.FreeAgents ? null : PlayerFinder.FindTeam(current, place, detailsArgs?.TeamId);
        if (team is not null)
        {
            Look.SetTeamColor(this, TeamUiUtils.GetTeamColor(team));
        }

        Band.Show(player, team, GetString("advanced_subtitle"));
        // The comparison is offered just for these four places; for a player from elsewhere the
        // button is hidden.
        CompareButton.IsVisible = place is PlayerPlace.Team or PlayerPlace.MinorTeam or PlayerPlace.FreeAgents or PlayerPlace.HallOfFame;
        ShowProjection(current, player, hasRetired: place == PlayerPlace.HallOfFame);
        ShowBalance(current, player);
        ShowHallOfFame(player, place == PlayerPlace.HallOfFame);
        ShowRecords(player);
    }

    private void ShowProjection(BasketballSeason current, BasketballPlayer player, bool hasRetired)
    {
        CareerOutlook outlook = new(player);
        NoProjection.IsVisible = !outlook.IsKnown;
        Projection.IsVisible = Category.IsVisible = ChartHint.IsVisible = outlook.IsKnown;
        // With no outlook yet, a plant takes the place of the chart, and returning here keeps the
        // chart code from working with an unknown level.
        if (!outlook.IsKnown)
        {
            // Still growing, with a leaf for each season.
            NoProjection.Children.Add(new Plant(Plant.FrameFace(player), player.ListSeasonWars.Count, blooms: false));
            return;
        }

        // An active player of 25 gets the ages 23 to 27. For a retired one the window ends the
        // year before his present age: at 38 it is 33 to 37.
        List<int> ages = [.. Enumerable.Range(player.Age - (hasRetired ? YearsShown : YearsAround), YearsShown)];
        List<Point> wins = ages.ConvertAll(age => new Point(age, current.ScaleToSeason(player.GetWarForAge(age))));
        // What he has reached this season. A value of 0, which a retired player always has here,
        // means no dot on the chart, and the hint below then leaves the dot out as well.
        double sofar = hasRetired ? 0 : player.GetSeasonWar();
        // The first two points of an active player lie before his present age and are marked as
        // past; for a retired one no such split is made.
        Projection.Data = new LineChartData(new ChartLine(wins) { PastPoints = hasRetired ? 0 : YearsAround })
        {
            // The axis starts at 0 unless something lies below it: with a lowest value of -0.4 it
            // starts there, so a bad season isn't cut off.
            MinY = Math.Min(0, Math.Min(sofar, wins.Min(point => point.Y))),
            MaxY = 3,
            Moments = hasRetired ? [] : [player.Age],
            Marker = sofar == 0 ? null : new Point(player.Age, sofar),
            ShowLabels = true,
            IsFloatData = true,
            Legend = ages.ConvertAll(age => GetString("advanced_age", age)),
        };
        ChartHint.Text = GetString(sofar == 0 ? "advanced_outlook_hint" : "advanced_outlook_dot");
        // A retired player is named by his past level alone, as he has no future one to weigh
        // against it.
        Category.Text = GetString("player_details_advanced_projections_category", hasRetired ? GetStringArray("projection_levels")[outlook.PastLevel] : Describe(outlook));
    }

    private string Describe(CareerOutlook outlook)
    {
        string[] levels = GetStringArray("projection_levels");
        // Compares where he is going with where he has been. Past 3 and future 1 reads as a former
        // level 3, past 1 and future 3 as a future level 3, and equal levels give the plain name.
        // The order matters: null is taken out first, so the comparisons have a number.
        return outlook.FutureLevel switch
        {
            null => GetString("player_details_advanced_projections_unknown"),
            { } future when future < outlook.PastLevel => GetString("player_details_advanced_projections_former", levels[outlook.PastLevel]),
            { } future when future > outlook.PastLevel => GetString("player_details_advanced_projections_future", levels[future]),
            _ => levels[outlook.PastLevel],
        };
    }

    private void ShowBalance(BasketballSeason current, BasketballPlayer player)
    {
        // Without a regular-season game there are no averages to place, so a notice stands in for
        // the charts.
        NoBalance.IsVisible = player.GetRegularSeason().SeasonGames == 0;
        Balance.IsVisible = !NoBalance.IsVisible;
        if (Balance.IsVisible)
        {
            // One chart for each measure: the ends of the scale come from the current season and
            // the value from the player, so the same figure can sit elsewhere in another season.
            Balance.Children.AddRange(PlayerMeasure.Balance.Select(measure =>
            {
                (double least, double most) = measure.GetRange(current);
                BalanceChart balance = new();
                balance.SetStat(GetString(measure.Key), least, most, measure.GetValue(player));
                return balance;
            }));
        }
    }

    private void ShowHallOfFame(BasketballPlayer player, bool isMember)
    {
        // Members count whatever their age; others must have reached the veteran age before a
        // progress is shown.
        bool isCandidate = isMember || player.Age >= CareerOutlook.VeteranAge;
        HofBar.IsVisible = HofValue.IsVisible = isCandidate;
        // The age is passed to whichever text is chosen, and a text without a place for it ignores
        // it.
        HofHint.Text = GetString(isMember ? "advanced_hof_member" : isCandidate ? "advanced_hof_hint" : "advanced_hof_young", CareerOutlook.VeteranAge);
        if (isCandidate)
        {
            // A member is at 100 by definition, and his outlook isn't calculated.
            int progress = isMember ? Percent : new CareerOutlook(player).GetHallOfFameProgress();
            // The bar wants a share from 0 to 1, and without the cast 45 / 100 would be 0.
            HofBar.Ratio = (double)progress / Percent;
            HofValue.Text = GetString("advanced_percent", progress);
        }
    }

    private void ShowRecords(BasketballPlayer player)
    {
        // Each row pairs the best single game with the career total of the same statistic, so the
        // two arguments must be changed together.
        Add("player_career_high_pts", player.MaxPoints, player.GetTotalPointsMade());
        Add("player_career_high_fg", player.MaxShots, player.GetTotalFieldGoals());
        Add("player_career_high_fg3", player.MaxThrees, player.GetTotalThrees());
        Add("player_career_high_reb", player.MaxRebounds, player.GetTotalRebounds());
        Add("player_career_high_ast", player.MaxAssists, player.GetTotalAssists());
        Add("player_career_high_stl", player.MaxSteals, player.GetTotalSteals());
        Add("player_career_high_blk", player.MaxBlocks, player.GetTotalBlocks());

        void Add(string key, int best, int total)
        {
            TextBlock high = new() { Text = Figures.Whole(best), FontSize = 20, Classes = { "number", "strong" }, VerticalAlignment = VerticalAlignment.Center };
            TextBlock sum = new() { Text = Figures.Grouped(total), Classes = { "number", "second" }, VerticalAlignment = VerticalAlignment.Center };
            Grid.SetColumn(high, 1);
            Grid.SetColumn(sum, 2);
            Border row = new()
            {
                Padding = new Thickness(20, 0),
                MinHeight = 40,
                Child = new Grid
                {
                    ColumnDefinitions = new ColumnDefinitions("*,96,96"),
                    Children = { new TextBlock { Text = GetString(key), VerticalAlignment = VerticalAlignment.Center }, high, sum },
                },
            };
            // The count is taken before the row is added, so the shading falls on the rows that
            // find an even number already there.
            if (Records.Children.Count % 2 == 0)
            {
                // Bound rather than set once, so the shade follows when the resource changes, for
                // example with the theme.
                row.Bind(Border.BackgroundProperty, row.GetResourceObservable("s2"));
            }

            Records.Children.Add(row);
        }
    }

    /// <summary>
    /// Hands on the arguments as resolved on arrival, not the ones first passed in.
    /// </summary>
    private void OnCompareClick(object? sender, RoutedEventArgs e) => NavigateToScreen<PlayerCompareScreen>(detailsArgs);
}
