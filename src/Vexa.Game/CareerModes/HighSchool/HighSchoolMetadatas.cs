namespace Vexa.Game.CareerModes;

/// <summary>The high schools' league: its cities, its pace, its prices and its newspaper.</summary>
public sealed class HighSchoolMetadatas
{
    public string CoachTeamCity { get; init; } = "";
    public string TrophyName { get; init; } = "";
    public List<string> ListCities { get; init; } = [];

    /// <summary>An even number.</summary>
    public int LeagueSize { get; init; } = 8;

    /// <summary>Days before the semifinals.</summary>
    public int SeasonLength { get; init; }

    /// <summary>The day of the professional season on which it begins; from then on no coach can join.</summary>
    public int RealSeasonStartingDate { get; init; }

    public int EndHighSchoolAge { get; init; }
    public int SeasonDayNudgeMessage { get; init; }

    /// <summary>Of all schools, each year.</summary>
    public int CountPlayersGoingToUniversity { get; init; }

    /// <summary>In percent: one of the coach's goes, too, when none was good enough.</summary>
    public int ProbabilityForceAddCoachPlayerToUniversity { get; init; }

    public int FreeAgentsPlayersCount { get; init; }
    public int FreeAgentsCountPerYearForAi { get; init; }
    public int TrainingPointsPerBudgetPoint { get; init; }
    public int TrainingPointsPerGame { get; init; }

    /// <summary>For each budget point that went into coaching: better coaches see more in a game.</summary>
    public int TrainingPointsPerGameAndCoaching { get; init; }

    public int TrainingPointsPerWinBonus { get; init; }
    public int StartingTrainingPoints { get; init; }
    public int BaseUpgradePrice { get; init; }
    public double UpgradePriceCoefficient { get; init; }

    public string NewspaperTitle { get; init; } = "";
    public string NewspaperIssueFormatter { get; init; } = "";
    public List<string> NewspaperListChampionTitles { get; init; } = [];
    public List<string> NewspaperListPlayoffsTitles { get; init; } = [];
    public List<string> NewspaperListRegularTitles { get; init; } = [];
    public List<string> NewspaperListMiscNewsTitles { get; init; } = [];
    public List<string> NewspaperListChampionTexts { get; init; } = [];
    public List<string> NewspaperListPlayoffsTexts { get; init; } = [];
    public List<string> NewspaperListRegularTexts { get; init; } = [];
    public List<string> NewspaperListMiscNewsTexts { get; init; } = [];
    public List<HighSchoolGoal> ListSeasonGoals { get; init; } = [];

    public HighSchoolGoal? GetSeasonGoalById(string? id) => ListSeasonGoals.Find(goal => goal.Id == id);
}
