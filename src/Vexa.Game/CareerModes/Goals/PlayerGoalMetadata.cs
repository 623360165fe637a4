namespace Vexa.Game.CareerModes;

/// <summary>What the goals of favourite players are made from.</summary>
public class PlayerGoalMetadata
{
    public string Id { get; init; } = RandomExtension.GenerateShortId();
    public string Name { get; init; } = "";

    /// <summary>The target takes the place of {0}.</summary>
    public string Description { get; init; } = "";

    public string SuccessText { get; init; } = "";
    public int MinRange { get; init; }
    public int MaxRange { get; init; }

    /// <summary>The target grows with the player's level as a favourite.</summary>
    public bool CanRangeBeMultipliedByLevel { get; init; } = true;

    /// <summary>Whether this player could reach it at all.</summary>
    public virtual bool Suits(SportsPlayer player) => true;

    /// <summary>The target is so many times the drawn number.</summary>
    public virtual int GetFactor(SportsPlayer player) => 1;
}
