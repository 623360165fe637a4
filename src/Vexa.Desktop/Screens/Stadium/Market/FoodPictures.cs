/*
 * Finds the name of the scene that depicts a dish: its own picture if it has one, otherwise the
 * one for its category.
 */
using FoodCategory = Vexa.Game.LifeSim.StadiumFood.FoodCategory;

namespace Vexa.Desktop.Screens.Stadiums;

/// <summary>The drawn food of the arena's kitchens.</summary>
internal static class FoodPictures
{
    /// <summary>
    /// Only null falls back to the category; an empty picture name would be returned as it is.
    /// </summary>
    public static string Find(StadiumFood food) => food.Picture ?? Find(food.Category);

    /// <summary>
    /// A category without an arm of its own gets the mixed picture, so a new one works before it
    /// has a drawing.
    /// </summary>
    public static string Find(FoodCategory category) => category switch
    {
        FoodCategory.Burger => "food.burger",
        FoodCategory.HotDogs => "food.hotdog",
        FoodCategory.Candies => "food.candy",
        FoodCategory.IceCreams => "food.ice",
        FoodCategory.Tacos => "food.taco",
        FoodCategory.Sushis => "food.sushi",
        FoodCategory.Cookies => "food.cookie",
        FoodCategory.Sandwiches => "food.sandwich",
        FoodCategory.Pizzas => "food.pizza",
        FoodCategory.Healthy => "food.healthy",
        FoodCategory.Fancy => "food.fancy",
        FoodCategory.Pastas => "food.pasta",
        _ => "food.misc",
    };
}
