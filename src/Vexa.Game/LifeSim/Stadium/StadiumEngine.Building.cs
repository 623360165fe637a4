namespace Vexa.Game.LifeSim;

/// <summary>What there is to buy for an arena, and what the computer buys for those it runs.</summary>
public sealed partial class StadiumEngine
{
    private const int MenuChoice = 10;

    /// <summary>What stands at the arena, in the catalogue's order.</summary>
    public IReadOnlyList<StadiumShop> GetListStadiumShops(Stadium stadium) => BuiltShops.Of(stadium).All;

    /// <summary>What its shops can cook. A dish that two of them know is listed twice.</summary>
    public List<int> GetListAvailableFoodItems(Stadium stadium) => [.. GetListStadiumShops(stadium).SelectMany(shop => shop.ListUnlockedFoods)];

    /// <summary>Each shop makes the next one of its level dearer.</summary>
    public double GetShopPrice(Stadium stadium, StadiumShop shop) => GetShopPrice(BuiltShops.Of(stadium), shop.Level);

    public double GetMonumentPrice(Stadium stadium) => StadiumData.MonumentGenerator.GetNextLevelPrice(BuiltShops.Of(stadium).Decorations);

    /// <summary>What all of them cost when they are built one after another.</summary>
    public double GetPrice(Stadium stadium, IReadOnlyCollection<StadiumShop> shops)
    {
        BuiltShops built = BuiltShops.Of(stadium);
        double decorations = shops.Where(shop => shop.IsDecoration).Select((_, number) => StadiumData.MonumentGenerator.GetNextLevelPrice(built.Decorations + number)).Sum();
        return decorations + shops.Where(shop => !shop.IsDecoration).GroupBy(shop => shop.Level).Sum(level =>
            level.Select((_, number) => StadiumData.ListGenerators[level.Key].GetNextLevelPrice(built.CountOfLevel(level.Key) + number)).Sum());
    }

    /// <summary>Half of what the best shop costs that could still be built here.</summary>
    public int GetShopExtraSpotPrice(Stadium stadium)
    {
        int best = ListPlans(stadium, areDecorations: false).Select(shop => shop.Level).DefaultIfEmpty(Math.Min(stadium.Size, StadiumData.HighestShopLevel)).Max();
        return (GetShopPrice(BuiltShops.Of(stadium), best) / 2).TruncateToInt();
    }

    public bool CanBuyExtraSpot(Stadium stadium) =>
        stadium.UnlockedShopsSpots < Stadium.MaxUnlockableSpots && stadium.Money >= GetShopExtraSpotPrice(stadium);

    public bool BuyExtraSpot(Stadium stadium)
    {
        if (!CanBuyExtraSpot(stadium))
        {
            return false;
        }

        stadium.AddMoney(-GetShopExtraSpotPrice(stadium), false);
        stadium.UnlockExtraSpot();
        return true;
    }

    /// <summary>What fits to the arena's size and doesn't stand there yet, in the catalogue's order.</summary>
    public List<StadiumShop> ListPlans(Stadium stadium, bool areDecorations) => StadiumData.ListShops.FindAll(shop =>
        shop.IsDecoration == areDecorations && shop.SizeRequired <= stadium.Size && !stadium.ListShops.Contains(shop.Id));

    /// <summary>A shop that the budget allows, or more room when there is none left.</summary>
    public void AddNewShop(Stadium stadium, double budget)
    {
        BuiltShops built = BuiltShops.Of(stadium);
        double[] prices = [.. Enumerable.Range(0, StadiumData.ListGenerators.Count).Select(level => GetShopPrice(built, level))];
        if (ListPlans(stadium, areDecorations: false).FindAll(shop => prices[shop.Level] <= budget).Sample() is not { } shop)
        {
            return;
        }

        if (built.Shops < stadium.GetMaxShopsCount())
        {
            stadium.BuildShop(shop, prices[shop.Level]);
        }
        else if (stadium.UnlockedShopsSpots < Stadium.MaxUnlockableSpots)
        {
            BuyExtraSpot(stadium);
        }
        else
        {
            ExtendIfRich(stadium);
        }
    }

    public void AddNewDecoration(Stadium stadium, double budget)
    {
        double price = GetMonumentPrice(stadium);
        if (budget >= price && ListPlans(stadium, areDecorations: true).Sample() is { } decoration)
        {
            stadium.BuildShop(decoration, price);
        }
    }

    /// <summary>Five of the ten best dishes that the shops know.</summary>
    public void ReorganizeStadiumMenu(Stadium stadium)
    {
        List<int> best = [.. GetListAvailableFoodItems(stadium).OrderDescending().Take(MenuChoice)];
        best.Shuffle();
        stadium.ReorganizeMenu(best);
    }

    private static void ExtendIfRich(Stadium stadium)
    {
        if (stadium.CanBuildExtension() && stadium.Money >= stadium.GetExtensionPrice())
        {
            stadium.BuildExtension();
        }
    }

    private double GetShopPrice(BuiltShops built, int level) => StadiumData.ListGenerators[level].GetNextLevelPrice(built.CountOfLevel(level));

    private void BuildSomethingIfNeeded(Stadium stadium)
    {
        if (RandomExtension.RollD100() < (stadium.Strategy == Stadium.StadiumStrategy.BUILD_SHOPS ? 90 : 75))
        {
            AddNewShop(stadium, stadium.Money);
            ReorganizeStadiumMenu(stadium);
        }

        if (RandomExtension.RollD100() < (stadium.Strategy == Stadium.StadiumStrategy.BUILD_DECORATIONS ? 30 : 10))
        {
            AddNewDecoration(stadium, stadium.Money);
        }

        ExtendIfRich(stadium);
    }
}
