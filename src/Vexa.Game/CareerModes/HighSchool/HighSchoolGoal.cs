namespace Vexa.Game.CareerModes;

/// <summary>What the high school would like to see this year.</summary>
public sealed class HighSchoolGoal
{
    public string Id { get; init; } = "";
    public GoalType Type { get; init; }
    public string Name { get; init; } = "";
    public string Description { get; init; } = "";

    public enum GoalType
    {
        TenWins = 0,
        TwelveWins = 1,
        Champion = 2,
        PlayerSeventy = 3,
        PlayerEighty = 4,
    }

    /// <summary>Whether the school can hope for it.</summary>
    /// <param name="highestRating">The best average rating to which it could bring a player this year.</param>
    public bool IsInReach(int highestRating) => Type switch
    {
        GoalType.PlayerSeventy or GoalType.PlayerEighty => IsReached(0, false, highestRating),
        _ => true,
    };

    /// <param name="wins">Before the semifinals.</param>
    /// <param name="hasWonCup">Whether the final was won.</param>
    /// <param name="bestRating">The average rating of the best player.</param>
    public bool IsReached(int wins, bool hasWonCup, int bestRating) => Type switch
    {
        GoalType.TenWins => wins >= 10,
        GoalType.TwelveWins => wins >= 12,
        GoalType.Champion => hasWonCup,
        GoalType.PlayerSeventy => bestRating >= 70,
        _ => bestRating >= 80,
    };
}
