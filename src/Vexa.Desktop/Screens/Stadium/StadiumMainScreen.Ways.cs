/*
 * Fills the bar of buttons under the place and decides where each of them leads. ShowWays throws
 * away the old buttons and builds them again from the season, the arena and the team, so each
 * caption tells the present state. AddWay makes one button out of a string key, a finished caption
 * and an action. The click methods for shops and events are shared with the signs of the place, so
 * both ways in follow the same checks.
 */
using Avalonia.Controls;
using Avalonia.Media;
using Material.Icons;

namespace Vexa.Desktop.Screens.Stadiums;

/// <summary>The bar under the place, which leads everywhere that the place itself does.</summary>
public sealed partial class StadiumMainScreen
{
    // A way that is narrower has no room for its name beside an icon.
    private const double LeastWidthWithIcon = 132;

    private void ShowWays(BasketballSeason current, Stadium arena, BasketballTeam team)
    {
        // UpdateUi comes here on each refresh; without this the buttons would pile up.
        Ways.Children.Clear();
        AddWay("ShopsButton", "stadium_way_shops", GetString("stadium_way_shops_text", BuiltShops.Of(arena).Shops, arena.GetMaxShopsCount()), MaterialIconKind.StorefrontOutline, OnShopsClick);
        // The pattern also fails when there is no mode at all, and then the bar has seven buttons
        // instead of eight.
        if (current.Mode is { LeadsClub: true, IsCoachForHire: false })
        {
            AddWay("SouvenirsButton", "stadium_way_monuments", Figures.Whole(StadiumEngine.GetInstance().StadiumContainer.GetListSouvenirs().Count), MaterialIconKind.Pillar, () => NavigateToScreen<StadiumSouvenirsScreen>());
        }

        AddWay("FoodButton", "stadium_way_kitchen", arena.Chef?.Name ?? GetString("stadium_way_no_chef"), MaterialIconKind.ChefHat, () => NavigateToScreen<StadiumFoodScreen>());
        AddWay("EventsButton", "stadium_way_events", arena.UpcomingEvent is { } show ? GetName(show) : GetString("stadium_way_no_event"), MaterialIconKind.CalendarStar, OnAddEventClick);
        // Cheap prices are asked for first, so a surcharge matters only when they are not cheap.
        // UpdateUi goes along as a callback, to redraw the screen after the prices were edited.
        AddWay("PricesButton", "stadium_way_prices", GetString(arena.HasCheapPrices ? "stadium_cheap" : arena.Surcharge > 0 ? "stadium_high" : "stadium_regular"), MaterialIconKind.TagOutline, () => EditPrices(UpdateUi));
        AddWay("JerseysButton", "stadium_way_jerseys", GetBestSeller(arena, team), MaterialIconKind.TshirtCrewOutline, () => NavigateToScreen<StadiumJerseySalesScreen>());
        AddWay("ExpeditionsButton", "stadium_way_expeditions", GetString(GetExpeditionState()), MaterialIconKind.CompassOutline, () => NavigateToScreen<ExpeditionMainScreen>());
        AddWay("ReportButton", "stadium_way_report", GetString("stadium_way_report_text"), MaterialIconKind.ChartBar, () => NavigateToScreen<StadiumReportScreen>());
    }

    /// <summary>
    /// The label is a string key that is translated here, while the text is shown as it comes and
    /// must be translated already.
    /// </summary>
    private void AddWay(string name, string label, string text, MaterialIconKind icon, Action open)
    {
        Button way = new()
        {
            Name = name,
            Classes = { "way" },
            Content = new StackPanel
            {
                Children =
                {
                    new NameText { Text = GetString(label), FontWeight = FontWeight.Bold },
                    new NameText { Text = text, Classes = { "caption" } },
                },
            },
        };
        Look.SetIcon(way, icon);
        way.Click += (_, _) => open();
        Ways.Children.Add(way);
    }

    /// <summary>
    /// All ways lose their icons together. With eight of them the limit is 8 × 132 = 1056, with
    /// seven it is 924.
    /// </summary>
    private void OnWaysSizeChanged(object? sender, SizeChangedEventArgs e) =>
        Look.SetIsCompact(Ways, e.NewSize.Width < LeastWidthWithIcon * Ways.Children.Count);

    /// <summary>Where a spot is free, the coach looks for something to put there; before the first shop he is told what keeps him from it.</summary>
    private void OnShopsClick()
    {
        // A null from RefuseShop means that nothing stands in the way of another shop. The first
        // test lets a club without shops through even when there is a refusal.
        if (BuiltShops.Of(Stadium!).Shops == 0 || ArenaWorks.RefuseShop(Stadium!) is null)
        {
            OnAddShopClick();
        }
        else
        {
            OnSeeShopsClick();
        }
    }

    private void OnSeeShopsClick() => NavigateToScreen<StadiumShopsScreen>(new StadiumShopsArgs(false) { IsVisitingMode = true });

    private void OnAddEventClick()
    {
        // Refuse returns true when there is a reason against the change, and then the screen stays
        // where it is.
        if (!Refuse(ArenaWorks.RefuseChange()))
        {
            NavigateToScreen<StadiumEventsScreen>();
        }
    }

    private static string GetName(StadiumEvent show) => string.IsNullOrEmpty(show.EventAttractionName) ? show.Name : show.EventAttractionName;

    /// <summary>
    /// The name comes from the first entry of the sales list; when the list is empty, the total
    /// number of jerseys sold stands in for it.
    /// </summary>
    private static string GetBestSeller(Stadium arena, BasketballTeam team) =>
        arena.GetSpecialPlayerJerseySalesMap(team) is [{ Key: var player }, ..] ? player.Name : Figures.Grouped(arena.GetTotalJerseySales());

    /// <summary>
    /// The order of the cases counts: an expedition that waits for a choice is also away, so it
    /// must be caught before the last case.
    /// </summary>
    private static string GetExpeditionState() => ExpeditionEngine.GetInstance().GetCurrentExpedition() switch
    {
        null => "stadium_way_expedition_home",
        { HasChoiceToMake: true } => "stadium_way_expedition_waits",
        _ => "stadium_way_expedition_away",
    };
}
