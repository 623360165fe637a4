namespace Vexa.Game.CareerModes;

public sealed class BasketPlayerGoalMetadata : PlayerGoalMetadata
{
    public enum GoalType
    {
        POINTS = 0,
        REBOUNDS = 1,
        ASSISTS = 2,
        BLOCKS = 3,
        STEALS = 4,
    }

    public GoalType Type { get; init; }

    /// <summary>The target grows from the point guard, who counts once, to the centre, who counts five times.</summary>
    public bool CanBeMultipliedByPosition { get; init; }

    public override int GetFactor(SportsPlayer player) => CanBeMultipliedByPosition ? ((BasketballPlayer)player).Position + 1 : 1;
}
