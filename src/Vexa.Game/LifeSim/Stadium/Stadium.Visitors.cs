namespace Vexa.Game.LifeSim;

/// <summary>Who comes to an arena, what they miss there and what they buy.</summary>
public partial class Stadium
{
    private const int NeedsCount = 4;
    private const int MostGuestChances = 2;

    /// <summary>What the tourists think of this arena.</summary>
    public StadiumPopulationData Tourists => GetPopulationDataById(StadiumPopulationMetadata.PopulationTouristId);

    /// <summary>Somebody well known may still come this season.</summary>
    public bool IsOpenToGuest => StadiumGuestId is null && GuestChances < MostGuestChances;

    private StadiumGuest? Guest => StadiumGuestId is null ? null : GameAssets.Get<StadiumData>().GetGuestById(StadiumGuestId);

    public StadiumPopulationData GetPopulationDataById(int id)
    {
        StadiumPopulationData? population = ListPopulations.Find(known => known.PopulationMetaId == id);
        if (population is null)
        {
            population = new StadiumPopulationData { PopulationMetaId = id };
            ListPopulations.Add(population);
        }

        return population;
    }

    public int GetFoodRating() => FoodFansPoints;

    public int GetShoppingRating() => BuiltShops.Of(this).All.Where(shop => shop.Type == StadiumShop.ShopType.TYPE_MEMORABILIA).Sum(shop => shop.Level);

    public int GetFamilyValue() => FoodFamilyPoints;

    public int GetOverallTouristsValue() => TouristsValuePoints;

    /// <summary>The coach's museum shows what his expeditions brought home. What the others have changes every time one asks.</summary>
    public int GetMuseumValue(bool isCoachTeam)
    {
        const int mostForSize = 5;
        return isCoachTeam ? ExpeditionEngine.GetInstance().GetMuseumAttractiveness() : RandomExtension.NextInt(1, mostForSize) * (Size + 1);
    }

    public void AddFoodFanPoints(int points) => FoodFansPoints += points;

    public void AddFoodFamilyPoints(int points) => FoodFamilyPoints += points;

    public void AddTouristDailyValue(StadiumPopulationMetadata tourists) => TouristsValuePoints += GetTouristAverageNeed(tourists);

    /// <summary>How far the arena gives the tourists what they came for, in percent; more than 100 when it offers more than they want.</summary>
    public int GetTouristAverageNeed(StadiumPopulationMetadata tourists) =>
        (tourists.GetFoodNeedLevel(this) + tourists.GetShopNeedLevel(this) + tourists.GetMonumentsNeedLevel(this) + Tourists.EventNeed) / NeedsCount;

    /// <summary>In percent. Where nobody came the first time, half as many think of coming.</summary>
    public int GetProbabilityToHaveGuest(StadiumPopulationMetadata tourists)
    {
        const int needForOnePercent = 10;
        int probability = Size == 0 ? 0 : Size + GetTouristAverageNeed(tourists) / needForOnePercent;
        return GuestChances == 0 ? probability : probability / 2;
    }

    /// <summary>Somebody well known may come and stay until the season's end: at the first home game from each of the season's guest days on.</summary>
    /// <param name="potentialGuests">Who may come.</param>
    /// <param name="guestDays">How many of those days have come.</param>
    /// <param name="isAiTeam">Whether the computer runs this arena.</param>
    /// <param name="tourists">Who spreads the word.</param>
    public void ManageSpecialGuests(List<StadiumGuest> potentialGuests, int guestDays, bool isAiTeam, StadiumPopulationMetadata tourists)
    {
        if (!IsOpenToGuest || GuestChances >= guestDays)
        {
            return;
        }

        int probability = GetProbabilityToHaveGuest(tourists);
        GuestChances = guestDays;
        if (RandomExtension.RollD100() > probability || potentialGuests.Sample() is not { } guest)
        {
            return;
        }

        StadiumGuestId = guest.Id;
        if (!isAiTeam)
        {
            Career.Inbox.SendSpecialGuestMessage(this, guest);
        }
    }

    /// <summary>How much better the food tastes to a group of visitors because of the season's guest.</summary>
    public float GetGuestFoodBonus(int populationId) => Guest is { } guest
        && (guest.BonusType == StadiumGuest.StadiumGuestBonusType.FOOD_OVERALL_BONUS
            || (guest.BonusType == StadiumGuest.StadiumGuestBonusType.FOOD_TOURISTS_BONUS
                && populationId == StadiumPopulationMetadata.PopulationTouristId))
            ? guest.BonusValue
            : 0;

    /// <summary>The share by which the season's guest makes a show draw more people.</summary>
    public float GetGuestEventPercentageBonus() =>
        Guest is { BonusType: StadiumGuest.StadiumGuestBonusType.EVENT_BONUS } guest ? guest.BonusValue : 0;

    public void AddGenericJerseySales(int count) => JerseySalesGeneric += count;

    public void AddPlayerJerseySales(string playerId, int count) =>
        MapPlayerIdAndJerseySales[playerId] = MapPlayerIdAndJerseySales.GetValueOrDefault(playerId) + count;

    /// <summary>Those with the name of a player who has left the club count, too.</summary>
    public int GetTotalJerseySales() => JerseySalesGeneric + MapPlayerIdAndJerseySales.Values.Sum();

    /// <summary>What the jerseys of the club's players sold, the best seller first.</summary>
    public List<KeyValuePair<BasketballPlayer, int>> GetSpecialPlayerJerseySalesMap(BasketballTeam team) =>
        [.. from sales in MapPlayerIdAndJerseySales
            orderby sales.Value descending
            let player = team.ListPlayers.Find(player => player.Id == sales.Key)
            where player is not null
            select KeyValuePair.Create(player, sales.Value)];
}
