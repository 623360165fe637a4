namespace Vexa.Game.LifeSim;

/// <summary>What an arena buys: extensions, shops, decorations and shows.</summary>
public partial class Stadium
{
    public const int MaxUnlockableSpots = 5;

    /// <summary>For <see cref="BuiltShops"/>.</summary>
    [NotStored]
    internal BuiltShops? LastCount;

    private const int SmallestCapacity = 20_000;
    public const int CapacityPerExtension = 10_000;
    public const int ShopsPerSize = 10;

    public int GetMaxAttendance() => Math.Min(Size, MaxSize) * CapacityPerExtension + SmallestCapacity;

    /// <summary>Only in a sold-out arena, as large as it was then, are there so many people to a head.</summary>
    private static bool IsFullHouse(int people) => people >= SmallestCapacity && people % CapacityPerExtension == 0;

    /// <summary>The room for shops; decorations don't need any.</summary>
    public int GetMaxShopsCount() => ShopsPerSize * (1 + Size) + UnlockedShopsSpots;

    public bool CanBuildExtension() => Size < MaxSize;

    public int GetExtensionPrice() => Size switch
    {
        0 => 700,
        1 => 10_000,
        2 => 300_000,
        3 => 1_000_000,
        _ => 3_000_000,
    };

    /// <summary>Builds in a higher ring. All shops are torn down for it, and with them goes the menu; decorations stay.</summary>
    public bool BuildExtension()
    {
        int price = GetExtensionPrice();
        if (Money < price || !CanBuildExtension())
        {
            return false;
        }

        StadiumData data = GameAssets.Get<StadiumData>();
        ListShops.RemoveAll(id => data.GetShopById(id) is { IsDecoration: false });
        Size++;
        Money -= price;
        UnlockedShopsSpots = 0;
        IsBuilding = false;
        SpecialtyFoodItem = NoFood;
        ListFoodItems.Clear();
        return true;
    }

    public bool BuildShop(StadiumShop shop, double price) => BuildShops([shop], price);

    /// <param name="shops">They open together.</param>
    /// <param name="price">For all of them.</param>
    public bool BuildShops(IReadOnlyCollection<StadiumShop> shops, double price)
    {
        if (price > Money)
        {
            return false;
        }

        ListShops.AddRange(shops.Select(shop => shop.Id));
        IsBuilding = true;
        OthersOnSite = shops.Count - 1;
        Money -= price;
        return true;
    }

    /// <summary>The shops and decorations that were begun last, on one site.</summary>
    public IEnumerable<int> ListLatestWorks() => ListShops.TakeLast(1 + OthersOnSite);

    public void UnlockExtraSpot() => UnlockedShopsSpots++;

    /// <summary>A show that was booked before gives way, and its price is lost.</summary>
    public bool OrganizeEvent(StadiumEvent show)
    {
        if (Money < show.Price)
        {
            return false;
        }

        UpcomingEvent = show;
        Money -= show.Price;
        return true;
    }

    public void OnEventEnded()
    {
        LastEvent = UpcomingEvent;
        FoodFansPoints += UpcomingEvent?.FansPoints ?? 0;
        FoodFamilyPoints += UpcomingEvent?.FamilyPoints ?? 0;
        UpcomingEvent = null;
        Tourists.OnEventEnded();
    }

    /// <summary>Puts the first of these dishes on the menu, as many as it holds.</summary>
    public void ReorganizeMenu(IEnumerable<int> foods)
    {
        ListFoodItems.Clear();
        ListFoodItems.AddRange(foods.Take(StadiumFood.MaxFoodOnMenu));
    }

    public void SetNewSpecialty(int food) => SpecialtyFoodItem = food;

    public void RecruitChef(StadiumChef chef) => (Chef, ListChefCandidates) = (chef, []);

    public void RetireChef() => Chef = null;
}
