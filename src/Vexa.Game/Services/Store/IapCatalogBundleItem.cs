namespace Vexa.Game.Services;

/// <summary>One thing that a product brings: its kind, and the amount or name that belongs to the kind.</summary>
public sealed class IapCatalogBundleItem
{
    public enum BundleItemType
    {
        LEGEND = 0,
        ALL_STAR_PLAYER = 1,
        TRAINING_POINTS = 2,
        STADIUM_MONEY = 3,
        TEAM_MONEY = 4,
        CITY_HARD_CURRENCY = 5,
        SPECIFIC_LEGEND = 6,
        MY_PLAYER_TP = 7,
        MY_PLAYER_ITEM = 8,
        EVENT_PLAYER = 9,
        SKILL_POINTS = 11,
        MP_DUNGEON = 13,
        MINOR_TEAM_MAX = 15,
        PERSONNEL_MINOR_COACH = 16,
        PERSONNEL_FRONT_OFFICE = 17,
        PERSONNEL_SCOUTS = 18,
        MY_PLAYER_CAR = 19,
        HIGHSCHOOL_TP = 20,
        FP_TRAINING = 21,
        PRODIGY_POINTS = 23,
        FP_SHOE_CURRENCY = 24,
        FP_SPECIFIC_ITEM = 25,
        RANKED_GAMES = 26,
    }

    public BundleItemType Type { get; init; }
    public int TrainingPoints { get; init; }
    public int StadiumMoney { get; init; }

    /// <summary>What the club can pay its players more each year, in the unit of budgets.</summary>
    public int TeamMoney { get; init; }

    public int CityModeHardCurrency { get; init; }
    public string LegendId { get; init; } = "";
    public int MyPlayerUpStats { get; init; }
    public int SkillPoints { get; init; }
    public string MyPlayerCarId { get; init; } = "";
    public int HighSchoolTrainingPoints { get; init; }
    public int ProdigyPoints { get; init; }
    public int FpShoeCurrency { get; init; }
    public string FpItemId { get; init; } = "";

    /// <summary>For the club below the arena.</summary>
    public int DungeonCoins { get; init; }

    /// <summary>More of them today.</summary>
    public int RankedGames { get; init; }
}
