/*
 * Lives 365 days with one street club and counts in the book which names, results and shop offers
 * turn up. Expect first lists what could come; Count then records what came under the same
 * heading, so the two texts have to agree letter for letter. StreetOwner plays the games, reports
 * each through the callback and moves the clock on by a day.
 */
namespace Vexa.Sim.Variety;

/// <summary>A year of a club in the city's street: whom it meets, how that ends, and what the shop has cheaper.</summary>
internal static class CityVariety
{
    private const int Days = 365;
    private const int LeagueGames = 3;
    private const int TowerGames = 1;

    public static Task Ask(VarietyBook book) => OnlineLife.Live(async clock =>
    {
        CityStreet street = GameAssets.Get<CityStreet>();
        MpCityShopCatalog shop = GameAssets.Get<MpCityShopCatalog>();
        book.Expect("Where other clubs have begun", street.ListPlaces, VarietyBook.Alike);
        book.Expect("What their people call themselves", street.ListNames, VarietyBook.Alike);
        book.Expect("What is cheaper this week", shop.ListItems.Select(pack => pack.Name), VarietyBook.Alike);
        StreetOwner owner = await StreetOwner.Begin();
        for (int day = 0; day < Days; day++)
        {
            await owner.LiveDay(clock, LeagueGames, TowerGames, (opponent, isTower, hasWon) =>
            {
                book.Count("Where other clubs have begun", street.ListPlaces.Find(place => opponent.TeamName.StartsWith(place, StringComparison.Ordinal))!);
                book.Count("What their people call themselves", street.ListNames.Find(name => opponent.TeamName.EndsWith(name, StringComparison.Ordinal))!);
                // The heading keeps the two kinds apart: a year gives 1095 league games and 365 in
                // the tower.
                book.Count(isTower ? "Whether he wins in the tower" : "Whether he wins a league game", hasWon);
            });
            // Counted once a day, so an offer that stays for several days counts on each of them.
            owner.Club.CityMetadatas!.ListStoreItems.ForEach(offer => book.Count("What is cheaper this week", shop.GetItemById(offer.Id)!.Name));
        }
    });
}
