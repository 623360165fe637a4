namespace Vexa.Game.Baseball;

/// <summary>A goal for the coach's favourite baseball player.</summary>
public class BaseballPlayerGoalMetadata : PlayerGoalMetadata
{
    public GoalType Type { get; init; }

    /// <summary>For pitchers otherwise.</summary>
    public bool IsForBatters { get; init; }

    public enum GoalType
    {
        HR = 0,
        HITS = 1,
        MVP = 2,
        STEALS = 3,
        K = 4,
        INNINGS = 5,
        WINS = 6,
    }
}
