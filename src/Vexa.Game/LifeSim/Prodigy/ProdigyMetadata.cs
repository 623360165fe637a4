namespace Vexa.Game.LifeSim;

/// <summary>How a prodigy grows up: prices, rewards, equipment, and what happens on the way.</summary>
public sealed class ProdigyMetadata
{
    public string HighSchoolName { get; init; } = "";

    /// <summary>In thousands of skill points, by level / 100.</summary>
    public Line SkillPricesCurve { get; init; } = new();

    /// <summary>A team's score in tens, by chance.</summary>
    public Line SimulationScoringCurve { get; init; } = new();

    // By game score / 100.

    public Line RewardProdigyPointsCurve { get; init; } = new();
    public Line RewardSkillsPointsCurve { get; init; } = new();

    /// <summary>In hours.</summary>
    public int TimeBetweenGames { get; init; } = 2;

    /// <summary>Games of a year.</summary>
    public int DaysInSeason { get; init; } = 82;

    public List<string> ListEndHighSchoolMessages { get; init; } = [];
    public List<string> ListEndUniversityYearMessages { get; init; } = [];
    public List<string> ListEndProdigyMessages { get; init; } = [];

    // How many of a hundred draws of the shop are at least this rare.

    public float DropRateLegendary { get; init; }
    public float DropRateEpic { get; init; }
    public float DropRateRare { get; init; }
    public float DropRateUncommon { get; init; }

    // In prodigy points.

    public int EquipmentCommonPrice { get; init; }
    public int EquipmentUncommonPrice { get; init; }
    public int EquipmentRarePrice { get; init; }
    public int EquipmentEpicPrice { get; init; }
    public int EquipmentLegendaryPrice { get; init; }
    public int PriceToRefreshShop { get; init; }

    /// <summary>In percent, for each game since the last one.</summary>
    public int ProbabilityForRandomEvent { get; init; }

    public int EquipmentHoursBetweenRefresh { get; init; }
    public List<ProdigyEquipment> ListEquipments { get; init; } = [];
    public List<ProdigyEventsMetadatas> ListEventsMetadata { get; init; } = [];

    /// <summary>Worn from the first day.</summary>
    public string InitialItemId { get; init; } = "";

    /// <summary>There is always this way to spend a summer.</summary>
    public ProdigyRandomEventChoice SummerWorkoutChoice { get; init; } = new();

    public List<ProdigyRandomEventChoice> ListSummerChoices { get; init; } = [];

    // Both lists together are the courses that he can take.

    public List<int> ListTrainingPrices { get; init; } = [];
    public List<int> ListTrainingSkillsPoints { get; init; } = [];

    public ProdigyEquipment? GetEquipmentById(string id) => ListEquipments.Find(item => item.Id == id);

    public int GetPrice(ProdigyEquipment.EquipmentRarity rarity) => rarity switch
    {
        ProdigyEquipment.EquipmentRarity.UNCOMMON => EquipmentUncommonPrice,
        ProdigyEquipment.EquipmentRarity.RARE => EquipmentRarePrice,
        ProdigyEquipment.EquipmentRarity.EPIC => EquipmentEpicPrice,
        ProdigyEquipment.EquipmentRarity.LEGENDARY => EquipmentLegendaryPrice,
        _ => EquipmentCommonPrice,
    };

    public ProdigyEquipment.EquipmentRarity DrawRarity()
    {
        int roll = RandomExtension.RollD100();
        return roll <= DropRateLegendary ? ProdigyEquipment.EquipmentRarity.LEGENDARY
            : roll <= DropRateEpic ? ProdigyEquipment.EquipmentRarity.EPIC
            : roll <= DropRateRare ? ProdigyEquipment.EquipmentRarity.RARE
            : roll <= DropRateUncommon ? ProdigyEquipment.EquipmentRarity.UNCOMMON
            : ProdigyEquipment.EquipmentRarity.COMMON;
    }

    /// <summary>A value that grows evenly.</summary>
    public sealed class Line
    {
        public double Start { get; init; }
        public double Slope { get; init; }

        public double At(double x) => Start + (Slope * x);
    }
}
