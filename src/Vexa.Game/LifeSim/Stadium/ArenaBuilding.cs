namespace Vexa.Game.LifeSim;

/// <summary>What the coach builds at his arena: one shop or decoration between two home games.</summary>
public static class ArenaBuilding
{
    private const int StarterChallenge = 7;

    private static StadiumEngine Engine => StadiumEngine.GetInstance();

    /// <summary>What he could still build, the best first.</summary>
    public static List<StadiumShop> ListPlans(Stadium stadium, bool areDecorations) =>
        [.. Engine.StadiumData.ListShops
            .FindAll(shop => shop.IsDecoration == areDecorations && shop.SizeRequired <= stadium.Size && !stadium.ListShops.Contains(shop.Id))
            .OrderByDescending(shop => areDecorations ? shop.SizeRequired : shop.Level)];

    /// <summary>The shops that stand there, the best first.</summary>
    public static List<StadiumShop> ListShops(Stadium stadium) =>
        [.. Engine.GetListStadiumShops(stadium).Where(shop => !shop.IsDecoration).OrderByDescending(shop => shop.Level)];

    public static double GetPrice(Stadium stadium, StadiumShop shop) =>
        shop.IsDecoration ? Engine.GetMonumentPrice(stadium) : Engine.GetShopPrice(stadium, shop);

    /// <summary>The key of the text that says why it can't be built now.</summary>
    public static string? GetRefusal(Stadium stadium, StadiumShop shop) =>
        stadium.IsBuilding ? "stadium_shop_already_building"
        : !shop.IsDecoration && BuiltShops.Of(stadium).Shops >= stadium.GetMaxShopsCount() ? "stadium_max_shops_error"
        : GetPrice(stadium, shop) > stadium.Money ? "stadium_new_shop_error_money"
        : null;

    /// <summary>Builds it, unless something speaks against it, and lets the fans talk about it.</summary>
    public static bool Build(Stadium stadium, StadiumShop shop)
    {
        double price = GetPrice(stadium, shop);
        if (GetRefusal(stadium, shop) is not null || !stadium.BuildShop(shop, price))
        {
            return false;
        }

        Engine.StadiumContainer.SaveListStadiumsSync();
        Career.Feed.AddArbitraryFanMessage(shop.PersonaText.PutName(Stadium.PARK_NAME_TOKEN, stadium.Name.EscapeTags()));
        ChallengesEngine.GetInstance().AccomplishStarterChallenge(StarterChallenge);
        Career.Analytics.OnStadiumMoneySpent((float)price);
        return true;
    }
}
