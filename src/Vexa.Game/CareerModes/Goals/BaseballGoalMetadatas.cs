/*
 * Holds the baseball goal templates; the list is empty unless an initializer fills it.
 */
namespace Vexa.Game.CareerModes;

public sealed class BaseballGoalMetadatas
{
    public List<BaseballPlayerGoalMetadata> ListGoalMetadatas { get; init; } = [];
}
