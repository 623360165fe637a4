namespace Vexa.Game.LifeSim;

/// <summary>The chefs' contest and its dishes.</summary>
[NotBuiltYet]
public sealed class StadiumChefData
{
    public List<StadiumMeal> ListMeals { get; init; } = [];
}
