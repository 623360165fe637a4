namespace Vexa.Game.Football;

/// <summary>The playbook that all clubs share.</summary>
public sealed class FootballGameStrategies
{
    public List<FootballGameStrategy> ListOffenseStrategies { get; init; } = [];
    public List<FootballGameStrategy> ListDefenseStrategies { get; init; } = [];
}
