namespace Vexa.Game.LifeSim;

[NotBuiltYet]
public sealed class StadiumMeal
{
    public string Name { get; init; } = "";
}
