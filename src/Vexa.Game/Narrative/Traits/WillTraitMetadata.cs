namespace Vexa.Game.Narrative;

/// <summary>A trait that a player may take on: a habit, a feud, a friendship.</summary>
public sealed class WillTraitMetadata
{
    /// <summary>Whom the label names besides the player.</summary>
    public enum OtherPlayerCondition
    {
        NONE = 0,
        PLAYER = 1,
        BATTER = 2,
        PITCHER = 3,
        COACH = 4,
    }

    public string Id { get; init; } = "";

    /// <summary>The label; {0} stands for the other person's name.</summary>
    public string Name { get; init; } = "";

    public string RewardLabel { get; init; } = "";
    public bool NeedsOtherPlayer { get; init; }
    public OtherPlayerCondition Condition { get; init; }
    public string Description { get; init; } = "";
}
