namespace Vexa.Game.CareerModes;

/// <summary>The coach's high-school team: its budget, its goal and what is known of its players.</summary>
[SavedRecord]
public class CoachHighSchoolTeam
{
    public string TeamId = "";

    /// <summary>Every player it ever had.</summary>
    public List<HighSchoolPlayer> ListPlayers = [];

    /// <summary>1 to 5.</summary>
    public int Level = 1;

    public int TrainingPoints;
    public int BudgetCoaching;
    public int BudgetTraining;
    public int BudgetHiring;
    public int BudgetScouting;
    public bool HasDecidedTheBudget;
    public int YearBudget = 1;
    public int RemainingHirableFreeAgents;
    public string? SeasonGoalId;
    public bool HasAchievedSeasonGoal;

    /// <summary>What can be shared out this year.</summary>
    public int BudgetPoints => YearBudget + HighSchoolBudget.BasePoints;

    /// <summary>Better coaches teach harder plays.</summary>
    public BasketballGameStrategy.DifficultyLevel HardestStrategy =>
        (BasketballGameStrategy.DifficultyLevel)Math.Clamp(BudgetCoaching - 1, 0, (int)BasketballGameStrategy.DifficultyLevel.HARD);

    public void AddTrainingPoints(int points) => TrainingPoints = Math.Max(0, TrainingPoints + points);

    /// <summary>Nothing for a player who never was here.</summary>
    public HighSchoolPlayer? GetPlayerByPlayerId(string id) => ListPlayers.Find(player => player.PlayerId == id);

    public void SetBudget(HighSchoolBudget budget, string? seasonGoalId)
    {
        (BudgetCoaching, BudgetTraining, BudgetHiring, BudgetScouting) = (budget.Coaching, budget.Training, budget.Hiring, budget.Scouting);
        HasDecidedTheBudget = true;
        RemainingHirableFreeAgents = budget.Hiring;
        HasAchievedSeasonGoal = false;
        SeasonGoalId = seasonGoalId;
    }

    /// <summary>A good year makes the school think bigger.</summary>
    /// <param name="hasMadePlayoffs">Whether it was among the last four.</param>
    /// <param name="hasWonCup">Whether it won the final.</param>
    /// <param name="cupsWon">How often it has, this time included.</param>
    /// <param name="isGoalReached">Whether the year's goal was reached.</param>
    public void RestartSeason(bool hasMadePlayoffs, bool hasWonCup, int cupsWon, bool isGoalReached)
    {
        const int titlesForLevelFour = 3;
        const int titlesForLevelFive = 5;
        if (Level == 1 && hasMadePlayoffs)
        {
            Level = 2;
        }

        Level = Level switch
        {
            2 when hasWonCup => 3,
            3 when hasWonCup && cupsWon >= titlesForLevelFour => 4,
            4 when hasWonCup && cupsWon >= titlesForLevelFive => 5,
            _ => Level,
        };
        (BudgetCoaching, BudgetTraining, BudgetHiring, BudgetScouting) = (0, 0, 0, 0);
        HasDecidedTheBudget = false;
        SeasonGoalId = null;
        HasAchievedSeasonGoal = isGoalReached;
        YearBudget = Level + (isGoalReached ? 1 : 0);
    }
}
