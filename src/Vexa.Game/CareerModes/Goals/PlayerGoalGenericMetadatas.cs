namespace Vexa.Game.CareerModes;

/// <summary>Prices and levels of favourite players, in every sport. Prices are in training points.</summary>
public sealed class PlayerGoalGenericMetadatas
{
    /// <summary>By the level that the player leaves.</summary>
    public int[] TrainingPointsRequiredForLevelUp { get; init; } = [];

    public int MaxLevel { get; init; }
    public int ResetGoalPrice { get; init; }
}
