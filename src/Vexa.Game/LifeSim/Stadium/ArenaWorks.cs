namespace Vexa.Game.LifeSim;

/// <summary>What the coach has built at his arena. A refusal is the key of a text.</summary>
public static class ArenaWorks
{
    private const string TooDear = "stadium_new_shop_error_money";
    private const string GameInProgress = "stadium_error_game_progress";
    private const string SiteIsTaken = "stadium_shop_already_building";

    private static StadiumEngine Engine => StadiumEngine.GetInstance();

    /// <summary>What could still be built, the best first.</summary>
    public static List<StadiumShop> ListPlans(Stadium stadium, bool areDecorations) =>
        [.. Engine.ListPlans(stadium, areDecorations).OrderByDescending(shop => areDecorations ? shop.SizeRequired : shop.Level)];

    /// <summary>The shops that stand there, the best first.</summary>
    public static List<StadiumShop> ListShops(Stadium stadium) =>
        [.. Engine.GetListStadiumShops(stadium).Where(shop => !shop.IsDecoration).OrderByDescending(shop => shop.Level)];

    public static double GetPrice(Stadium stadium, StadiumShop shop) =>
        shop.IsDecoration ? Engine.GetMonumentPrice(stadium) : Engine.GetShopPrice(stadium, shop);

    /// <summary>What all of them cost together: each shop makes the next one of its level dearer, and each decoration the next one.</summary>
    public static double GetPrice(Stadium stadium, IReadOnlyCollection<StadiumShop> shops) => Engine.GetPrice(stadium, shops);

    /// <summary>Builds a shop or a decoration, unless something speaks against it. It opens at the next home game.</summary>
    public static bool Build(Stadium stadium, StadiumShop shop) => Build(stadium, [shop]);

    /// <summary>Builds all of them on one site and pays for them at once, unless something speaks against it.</summary>
    public static bool Build(Stadium stadium, IReadOnlyCollection<StadiumShop> shops) => CareerStep.Do(() =>
    {
        double price = GetPrice(stadium, shops);
        if (Refuse(stadium, shops) is not null || !stadium.BuildShops(shops, price))
        {
            return false;
        }

        Engine.StadiumContainer.SaveListStadiumsSync();
        ChallengesEngine.GetInstance().AccomplishStarterChallenge(StarterChallenge.ChooseShop);
        Career.Analytics.OnStadiumMoneySpent((float)price);
        return true;
    });

    public static string? Refuse(Stadium stadium, StadiumShop shop) => Refuse(stadium, [shop]);

    /// <summary>Whether all of them can be built together.</summary>
    public static string? Refuse(Stadium stadium, IReadOnlyCollection<StadiumShop> shops) =>
        RefuseDecoration(stadium)
        ?? RefuseSpots(stadium, shops.Count(shop => !shop.IsDecoration))
        ?? (GetPrice(stadium, shops) > stadium.Money ? TooDear : null);

    /// <summary>One site at a time, and a spot for each shop.</summary>
    public static string? RefuseShop(Stadium stadium) => RefuseDecoration(stadium) ?? RefuseSpots(stadium, 1);

    public static string? RefuseDecoration(Stadium stadium) =>
        RefuseChange() ?? (stadium.IsBuilding ? SiteIsTaken : null);

    private static string? RefuseSpots(Stadium stadium, int wanted) =>
        wanted == 0 || BuiltShops.Of(stadium).Shops + wanted <= stadium.GetMaxShopsCount() ? null
        : stadium.UnlockedShopsSpots < Stadium.MaxUnlockableSpots ? "stadium_max_shops_error"
        : "stadium_max_spots_error";

    /// <summary>While a match is on, prices, shows and works have to wait.</summary>
    public static string? RefuseChange() => BasketballDataContainer.Instance.GetCurrentGame() is null ? null : GameInProgress;

    /// <summary>There is a free spot, and something to put there.</summary>
    public static bool IsShopOffered(Stadium stadium) =>
        BuiltShops.Of(stadium).Shops < stadium.GetMaxShopsCount() && ListPlans(stadium, areDecorations: false).Count > 0;

    /// <summary>Another spot is for sale once all are taken.</summary>
    public static bool IsSpotOffered(Stadium stadium) =>
        stadium.UnlockedShopsSpots < Stadium.MaxUnlockableSpots && BuiltShops.Of(stadium).Shops >= stadium.GetMaxShopsCount();

    /// <summary>Builds the next level, of which the fans talk.</summary>
    public static bool Extend(Stadium stadium)
    {
        if (!stadium.BuildExtension())
        {
            return false;
        }

        Tell(stadium, GameAssets.Get<StadiumData>().ListExtensionPosts);
        return true;
    }

    /// <summary>A fan has tried one of the shops that were finished for this home game.</summary>
    internal static void TellOfOpening(Stadium stadium)
    {
        List<StadiumShop> opened = [.. stadium.ListLatestWorks().Select(GameAssets.Get<StadiumData>().GetShopById).OfType<StadiumShop>()];
        if (stadium.IsBuilding && opened.Count > 0)
        {
            Tell(stadium, opened.ConvertAll(shop => shop.PersonaText));
        }
    }

    /// <summary>A fan posts about the arena.</summary>
    internal static void Tell(Stadium stadium, IReadOnlyList<string> posts) =>
        Career.Feed.AddArbitraryFanMessage(ToldTexts.GetInstance().Draw(posts).PutName(Stadium.ParkNameToken, stadium.Name.EscapeTags()));
}
