/*
 * Turns the club's arena into the list of signs that stand around it, each with a place, an icon,
 * a name, a text and a click. ListSigns starts with the arena itself, then adds building work or a
 * free spot, the shops, the sights, the coming event, the museum and the retired numbers, each
 * when its condition holds. AddShops shares out buildings and stalls, and Describe writes the sign
 * of a single shop. UpdateUi asks for the list anew whenever it redraws the place.
 */
using Material.Icons;

namespace Vexa.Desktop.Screens.Stadiums;

/// <summary>What the club owns, at its place.</summary>
public sealed partial class StadiumMainScreen
{
    private static readonly PlaceArt Plan = PlaceArt.Instance;

    private List<PlaceSign> ListSigns(Stadium arena)
    {
        // Size counts from zero and the scenes from one, so an arena of Size 0 is drawn as
        // "arena.1".
        PlaceSign inside = new(new PlaceThing($"arena.{arena.Size + 1}", 0, 0), MaterialIconKind.EyeOutline, GetString("stadium_sign_tour"), GetString("stadium_sign_tour_text"), OnTourClick);
        // After a sold-out game the same sign gets a star and another name and stays visible; its
        // place, text and click remain those of the tour.
        List<PlaceSign> signs = [arena.WasSoldOut ? inside with { Icon = MaterialIconKind.Star, Name = GetString("stadium_sign_full"), IsAlwaysShown = true } : inside];
        // OfType drops the nulls that come back for ids without a shop, so the code below needs no
        // check.
        List<StadiumShop> built = arena.ListShops.ConvertAll(id => StadiumData.GetShopById(id)).OfType<StadiumShop>().ToList();
        if (arena.IsBuilding && built.Count > 0)
        {
            // While building goes on, the latest works share one sign at the site. They leave the
            // built list, or they would also appear below as finished shops.
            List<StadiumShop> site = built.FindAll(shop => arena.ListLatestWorks().Contains(shop.Id));
            built.RemoveAll(site.Contains);
            (string name, string text) = site is [{ } only]
                ? (only.Name, GetString("stadium_sign_site"))
                : (GetString("stadium_sign_site_several", site.Count), GetString("stadium_sign_site_all", string.Join(", ", site.Select(shop => shop.Name))));
            signs.Add(new(Plan.Spots["site"], MaterialIconKind.Crane, name, text, OnAddShopClick) { IsAlwaysShown = true });
        }
        else if (ArenaWorks.IsShopOffered(arena))
        {
            signs.Add(new(Plan.Spots["free"], MaterialIconKind.Plus, GetString("stadium_build"), GetString("stadium_sign_free"), OnAddShopClick));
        }

        // FindAll makes a new list, so AddShops may take shops out of it while built stays whole
        // for the sights below.
        AddShops(signs, built.FindAll(shop => !shop.IsDecoration));
        signs.AddRange(
            from sight in built
            where sight.IsDecoration && Plan.Sights.ContainsKey(sight.Id)
            select Describe(sight, Plan.Sights[sight.Id], MaterialIconKind.Lighthouse));
        if (arena.UpcomingEvent is { } show)
        {
            signs.Add(new(Plan.Spots["stage"], MaterialIconKind.Music, GetName(show), GetString("stadium_sign_stage"), OnAddEventClick) { IsAlwaysShown = true });
        }

        if (ExpeditionEngine.GetInstance().GetMuseumAttractiveness() > 0)
        {
            signs.Add(new(Plan.Spots["museum"], MaterialIconKind.Bank, GetString("stadium_sign_museum"), GetString("stadium_sign_museum_text"), () => NavigateToScreen<ExpeditionMainScreen>()));
        }

        if (RetiredNumbers.List() is { Count: > 0 } numbers)
        {
            signs.Add(new(Plan.Spots["numbers"], MaterialIconKind.FlagVariantOutline, GetString("stadium_retired_title"), string.Join(", ", numbers.Select(player => player.Name)), OnSeeRetiredPlayersClick));
        }

        return signs;
    }

    /// <summary>The best kitchen and the best store have the large buildings, all others their stalls.</summary>
    private void AddShops(List<PlaceSign> signs, List<StadiumShop> shops)
    {
        // MaxBy gives null when no shop has the type, and then its large building gets no sign.
        // Among equals the first in the list wins.
        foreach ((StadiumShop.ShopType type, string spot) in new[] { (StadiumShop.ShopType.TYPE_FOOD, "food"), (StadiumShop.ShopType.TYPE_MEMORABILIA, "store") })
        {
            if (shops.Where(shop => shop.Type == type).MaxBy(shop => shop.Level) is { } best)
            {
                // The best shop must leave the list here, or it would get a stall as well.
                shops.Remove(best);
                PlaceThing building = type == StadiumShop.ShopType.TYPE_FOOD ? Plan.Spots[spot] with { OnRoof = best.Picture } : Plan.Spots[spot];
                signs.Add(Describe(best, building, GetIcon(best)) with { IsAlwaysShown = true });
            }
        }

        // Zip ends with the shorter side, so with five shops left and three stalls the two of the
        // lowest level get no sign. Whatever isn't food stands in a booth.
        signs.AddRange(shops.OrderByDescending(shop => shop.Level).Zip(Plan.Stalls, (shop, stall) =>
            Describe(shop, stall with { Scene = shop.Type == StadiumShop.ShopType.TYPE_FOOD ? "sight.stall" : "sight.booth" }, GetIcon(shop))));
    }

    /// <summary>What has opened last is described by a tourist.</summary>
    private PlaceSign Describe(StadiumShop shop, PlaceThing thing, MaterialIconKind icon)
    {
        // Nothing counts as new while building goes on, since the latest works are then still the
        // site.
        bool isNew = Stadium is { IsBuilding: false } arena && arena.ListLatestWorks().Contains(shop.Id);
        string text = isNew && shop.TouristText.Length > 0 ? $"\"{Career.Texts.ReplaceAllProceduralText(shop.TouristText, '|')}\"" : shop.Description;
        return new(thing, icon, shop.Name, text, OnSeeShopsClick) { Figure = "+" + Figures.Till(StadiumData.GetRevenue(shop)) };
    }

    private static MaterialIconKind GetIcon(StadiumShop shop) =>
        shop.Type == StadiumShop.ShopType.TYPE_FOOD ? MaterialIconKind.SilverwareForkKnife : MaterialIconKind.TshirtCrewOutline;

    private void OnTourClick() => NavigateToScreen<StadiumExplorerScreen>();

    private void OnSeeRetiredPlayersClick() => NavigateToScreen<StadiumRetiredNumbersScreen>();
}
