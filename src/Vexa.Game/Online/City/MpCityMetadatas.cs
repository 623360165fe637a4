namespace Vexa.Game.Online;

/// <summary>What the studio demands and pays in the street of the city clubs.</summary>
[SavedRecord]
public sealed class MpCityMetadatas
{
    public int StadiumInitialCost;

    /// <summary>For each level and day, like those of the other houses.</summary>
    public int StadiumRevenues;

    /// <summary>How much more the next level costs, like those of the other houses.</summary>
    public float StadiumCoefficient;

    public int FoodInitialCost;
    public int FoodRevenues;
    public float FoodCoefficient;
    public int TrainingFacilitiesInitialCost;
    public int TrainingRevenues;
    public float TrainingCoefficient;

    /// <summary>Seconds of work for each coin.</summary>
    public float RatioPriceTimeBuilding;

    /// <summary>Coins for each gem.</summary>
    public float RatioSoftAndHardCurrency;

    public float RatioHardAndTimeForSpeedBuilding;

    /// <summary>Packs that cost or bring something else than the catalog says.</summary>
    public List<MpCityStoreItem> ListStoreItems = [];

    public int GetStadiumCurrentRevenues(int level) => level * StadiumRevenues;

    public int GetFoodCurrentRevenues(int level) => level * FoodRevenues;

    public int GetTrainingCurrentRevenues(int level) => level * TrainingRevenues;

    public int GetStadiumUpgradeCost(int level) => GetCost(StadiumInitialCost, StadiumCoefficient, level);

    public int GetFoodUpgradeCost(int level) => GetCost(FoodInitialCost, FoodCoefficient, level);

    public int GetTrainingUpgradeCost(int level) => GetCost(TrainingFacilitiesInitialCost, TrainingCoefficient, level);

    /// <summary>In whole minutes.</summary>
    public int GetTimeUpgradingInSeconds(int price) => (int)(RatioPriceTimeBuilding * price) / 60 * 60;

    /// <summary>The same price in gems. Nothing is free.</summary>
    public int GetHardPrice(int price) => Math.Max(1, (int)(price / RatioSoftAndHardCurrency));

    public MpCityStoreItem? GetCityStoreItemById(int id) => ListStoreItems.Find(item => item.Id == id);

    private static int GetCost(int initial, double coefficient, int level) => (initial * Math.Pow(coefficient, level)).TruncateToInt();
}
