namespace Vexa.Game.LifeSim;

/// <summary>How a group of visitors feels about one arena.</summary>
[SavedRecord]
public class StadiumPopulationData
{
    public int PopulationMetaId { get; set; }
    public StadiumFood.FoodCategory TrendyFood { get; set; } = StadiumFood.FoodCategory.Fancy;
    public StadiumFood.FoodCategory UntrendyFood { get; set; } = StadiumFood.FoodCategory.Burger;
    public int EventNeed { get; set; } = 50;
    public int DaysBeforeEventNeedDecay { get; set; }
}
