/*
 * Plain data that checks nothing itself: a new dish starts with a short id of its own, Regular
 * difficulty and no ingredients.
 */
namespace Vexa.Game.LifeSim;

/// <summary>A dish of the chefs' contest.</summary>
[SavedRecord]
public class StadiumMeal
{
    public string Id = RandomExtension.GenerateShortId();
    public string Name = "";
    public StadiumFood.FoodCategory Category;
    public MealDifficulty Difficulty = MealDifficulty.Regular;
    public List<StadiumFood.FoodIngredient> ListIngredients = [];

    [SavedRecord]
    public enum MealDifficulty
    {
        Easy = 0,
        Regular = 1,
        Hard = 2,
    }
}
