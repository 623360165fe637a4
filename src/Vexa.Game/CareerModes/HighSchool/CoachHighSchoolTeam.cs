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
}
