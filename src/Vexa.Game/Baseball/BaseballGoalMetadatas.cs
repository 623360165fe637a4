/*
 * Holds the baseball goals that BaseballSport reads from the game assets; the list is empty when
 * nothing fills it.
 */
namespace Vexa.Game.Baseball;

public sealed class BaseballGoalMetadatas
{
    public List<BaseballPlayerGoalMetadata> ListGoalMetadatas { get; init; } = [];
}
