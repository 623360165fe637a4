/*
 * Holds the basketball goal templates, whose targets can also scale with the player's position.
 */
namespace Vexa.Game.CareerModes;

public sealed class BasketGoalMetadatas
{
    public List<BasketPlayerGoalMetadata> ListGoalMetadatas { get; init; } = [];
}
