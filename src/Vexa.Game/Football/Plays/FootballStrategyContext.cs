using System.Text.Json.Serialization;

namespace Vexa.Game.Football;

/// <summary>How a play went, as it is remembered after the game.</summary>
[SavedRecord]
public sealed class FootballStrategyContext(int strategyId, bool isSuccess, FootballSituation situation)
{
    /// <summary>What is added to the number of a defence, to tell it from an offence.</summary>
    public const int DefenseIds = 100;

    public int StrategyId { get; private set; } = strategyId;
    public bool IsSuccess { get; private set; } = isSuccess;
    public int DistanceToGoal { get; private set; } = situation.DistanceToGoal;
    public int CurrentDriveNumber { get; private set; } = situation.CurrentDriveNumber;
    public int DistanceToTenYards { get; private set; } = situation.DistanceToTenYards;

    [JsonIgnore]
    public FootballSituation Situation => new(DistanceToGoal, CurrentDriveNumber, DistanceToTenYards);
}
