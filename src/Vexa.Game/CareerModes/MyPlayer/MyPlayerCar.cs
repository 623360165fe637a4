namespace Vexa.Game.CareerModes;

/// <summary>A car for the franchise player, and what people say of it.</summary>
public sealed class MyPlayerCar
{
    public string Id { get; init; } = "";
    public string Name { get; init; } = "";
    public string Description { get; init; } = "";

    /// <summary>The car as it is drawn.</summary>
    public string Sprite { get; init; } = "";

    // Each is a way to pay for it; 0 means that it isn't sold for that.

    public int FranchisePointsPrice { get; init; }
    public int SkillsPointsPrice { get; init; }
    public int FollowersBonus { get; init; }
    public string PersonaText { get; init; } = "";
}
