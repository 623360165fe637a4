/*
 * Wraps a list of baseball goal metadata that starts empty and can be replaced only during
 * initialization.
 */
namespace Vexa.Game.Core;

public sealed class BaseballGoalMetadatas
{
    public List<BaseballPlayerGoalMetadata> ListGoalMetadatas { get; init; } = [];
}
