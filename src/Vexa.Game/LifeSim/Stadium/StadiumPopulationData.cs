/*
 * Keeps a group's memory of shows and its taste in food. A show fills EventNeed to 100 and grants
 * some games of patience; OnGamePlayed uses up that patience first and only then lowers the need.
 * A new season resets both to fixed values and draws new tastes.
 */
namespace Vexa.Game.LifeSim;

/// <summary>How a group of visitors feels about one arena.</summary>
[SavedRecord]
public class StadiumPopulationData
{
    private const int FullNeed = 100;
    private const int NeedOfNewSeason = 50;
    private const int PatienceOfNewSeason = 7;

    public int PopulationMetaId { get; set; }
    public StadiumFood.FoodCategory TrendyFood { get; set; } = StadiumFood.FoodCategory.Fancy;
    public StadiumFood.FoodCategory UntrendyFood { get; set; } = StadiumFood.FoodCategory.Burger;

    /// <summary>How well it remembers the last show, in percent.</summary>
    public int EventNeed { get; set; } = NeedOfNewSeason;

    public int DaysBeforeEventNeedDecay { get; set; }

    /// <summary>
    /// Looked up at each use. For an unknown id it is null, and then the need neither fades nor
    /// fills.
    /// </summary>
    private StadiumPopulationMetadata? Metadata => GameAssets.Get<StadiumData>().GetPopulationMetaById(PopulationMetaId);

    public void OnGamePlayed()
    {
        // With a patience of 2 and a decrease of 10, two games leave the need at 100 and the third
        // lowers it to 90, never below 0.
        if (DaysBeforeEventNeedDecay >= 1)
        {
            DaysBeforeEventNeedDecay--;
        }
        else if (Metadata is { } metadata)
        {
            EventNeed = Math.Max(0, EventNeed - metadata.EventNeedDecreasePerDay);
        }
    }

    public void OnEventEnded()
    {
        if (Metadata is { } metadata)
        {
            EventNeed = FullNeed;
            DaysBeforeEventNeedDecay = metadata.DaysBeforeEventNeedLapses;
        }
    }

    public void OnSeasonEnded()
    {
        EventNeed = NeedOfNewSeason;
        DaysBeforeEventNeedDecay = PatienceOfNewSeason;
        TrendyFood = StadiumFood.DrawCategory();
        UntrendyFood = StadiumFood.DrawCategory();
    }
}
