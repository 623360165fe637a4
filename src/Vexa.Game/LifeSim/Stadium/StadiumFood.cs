namespace Vexa.Game.LifeSim;

/// <summary>A dish that an arena can put on its menu.</summary>
public sealed class StadiumFood
{
    public const int MaxFoodOnMenu = 5;

    public int Id { get; init; }
    public string Name { get; init; } = "";

    /// <summary>Its drawn picture, where it doesn't look like others of its kind.</summary>
    public string? Picture { get; init; }

    public FoodSuperCategory SuperCategory { get; init; } = FoodSuperCategory.MainDish;
    public FoodCategory Category { get; init; }

    /// <summary>How much each group of visitors likes it.</summary>
    public int FansValue { get; init; }

    public int FamilyValue { get; init; }
    public int TouristValue { get; init; }

    public enum FoodSuperCategory
    {
        Starter = 0,
        MainDish = 1,
        Dessert = 2,
    }

    [SavedRecord]
    public enum FoodCategory
    {
        Burger = 0,
        HotDogs = 1,
        Candies = 2,
        IceCreams = 3,
        Tacos = 4,
        Sushis = 5,
        Cookies = 6,
        Sandwiches = 7,
        Pizzas = 8,
        Healthy = 9,
        Fancy = 10,
        Pastas = 11,
        Misc = 12,
    }

    [SavedRecord]
    public enum FoodIngredient
    {
        Meat = 0,
        Tofu = 1,
        Salmon = 2,
        Fish = 3,
        Lemon = 4,
        Fruit = 5,
        Salad = 6,
        Vegetables = 7,
        Tomato = 8,
        Bread = 9,
        Chocolate = 10,
        Rice = 11,
        Pastas = 12,
        Pastry = 13,
        Corn = 14,
        Turkey = 15,
        Ham = 16,
        Sausage = 17,
        Beef = 18,
        Egg = 19,
        Pretzel = 20,
        Pork = 21,
        Beans = 22,
        Pancakes = 23,
        Crab = 24,
        Caramel = 25,
        Quiche = 26,
        Bacon = 27,
        Potatoes = 28,
        Broccoli = 29,
        Cheese = 30,
        Chicken = 31,
        Dough = 32,
        Marshmallow = 33,
    }

    /// <summary>What may be in or out of fashion, or a chef's pride. Nobody feels strongly about pasta.</summary>
    public static FoodCategory DrawCategory() => (FoodCategory)RandomExtension.NextInt((int)FoodCategory.Burger, (int)FoodCategory.Fancy);

    public static FoodIngredient DrawIngredient() => (FoodIngredient)RandomExtension.NextInt(0, (int)FoodIngredient.Marshmallow);

    /// <summary>One to three stars.</summary>
    public int GetStars() => (Home: FansValue + FamilyValue, All: FansValue + FamilyValue + TouristValue) switch
    {
        ( > 5, _) or (_, > 8) => 3,
        ( > 3, _) or (_, > 5) => 2,
        _ => 1,
    };
}
