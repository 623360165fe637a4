namespace Vexa.Game.Football;

/// <summary>The playbook that all clubs share.</summary>
public sealed class FootballGameStrategies
{
    public List<FootballGameStrategy> listOffenseStrategies { get; init; } = [];
    public List<FootballGameStrategy> listDefenseStrategies { get; init; } = [];
}
