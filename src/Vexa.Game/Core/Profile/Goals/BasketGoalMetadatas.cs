/*
 * Wraps a list of basketball goal metadata that starts empty and can be replaced only during
 * initialization.
 */
namespace Vexa.Game.Core;

public sealed class BasketGoalMetadatas
{
    public List<BasketPlayerGoalMetadata> ListGoalMetadatas { get; init; } = [];
}
