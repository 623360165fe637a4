/*
 * Holds a chef's skills, tastes and record, for cooking at an arena as well as for the contest,
 * where judges are of this type, too. StadiumChefChallenge reads the tastes and ingredients to
 * grade a dish, writes the grade back, and reports dishes and titles through OnMealSelected and
 * HasWonChefChallenge. Skills set the price of hiring him.
 */
namespace Vexa.Game.LifeSim;

/// <summary>An arena's chef, who may also cook in the contest.</summary>
[SavedRecord]
public class StadiumChef : Npc
{
    private const int MostLearnedByTitle = 3;

    public int RetirementAge;
    public string RestaurantName = "";
    public List<StadiumFood.FoodCategory> ListSpecialties = [];
    public List<StadiumFood.FoodIngredient> ListSpecialtyIngredients = [];
    public List<StadiumFood.FoodIngredient> ListUnskilledIngredients = [];

    /// <summary>Six hexadecimal digits.</summary>
    public string SkinColor = "";

    public string HairColor = "";

    /// <summary>A judge adds it to every grade he gives.</summary>
    public int JudgeGradeFactor;

    public string ShowPositivePunchLine = "";
    public string ShowNegativePunchLine = "";
    public int DravenicChefTitles;
    /// <summary>
    /// From 3 on, they add one point to each of his contest grades.
    /// </summary>
    public int ChefStars;
    /// <summary>
    /// From 1 to 10. It ranks him while the current round has no grade for his team.
    /// </summary>
    public int LastChallengeGrade;
    /// <summary>
    /// Ids of dishes. The coach's chef loses a point for a dish that isn't among them.
    /// </summary>
    public List<string> ListLearnedMeals = [];
    public int StarterSkill = RandomExtension.RollGaussianD100();
    public int MainDishSkill = RandomExtension.RollGaussianD100();
    public int DessertSkill = RandomExtension.RollGaussianD100();

    public override NpcType GetNpcType() => NpcType.Chef;

    /// <summary>
    /// Skills of 50, 60 and 70 add 360 to the base price.
    /// </summary>
    public int GetPrice(int basePrice) => basePrice + (2 * (StarterSkill + MainDishSkill + DessertSkill));

    /// <summary>How well he cooks a course.</summary>
    public float GetFoodBonus(StadiumFood food) => food.SuperCategory switch
    {
        StadiumFood.FoodSuperCategory.Starter => StarterSkill,
        StadiumFood.FoodSuperCategory.MainDish => MainDishSkill,
        _ => DessertSkill,
    };

    public bool HasSpecialty(StadiumFood.FoodCategory category) => ListSpecialties.Contains(category);

    public bool HasBonusWithIngredient(StadiumFood.FoodIngredient ingredient) => ListSpecialtyIngredients.Contains(ingredient);

    public bool HasMalusWithIngredient(StadiumFood.FoodIngredient ingredient) => ListUnskilledIngredients.Contains(ingredient);

    /// <summary>What a judge thinks of a dish before he has tried it: 1 when he loves something in it, -1 when he hates something.</summary>
    public int GetTaste(StadiumMeal meal) =>
        meal.ListIngredients.Exists(HasBonusWithIngredient) ? 1 : meal.ListIngredients.Exists(HasMalusWithIngredient) ? -1 : 0;

    public bool KnowsMeal(StadiumMeal meal) => ListLearnedMeals.Contains(meal.Id);

    /// <summary>
    /// Called after the round is graded; earlier, a new dish would already count as known.
    /// </summary>
    public void OnMealSelected(StadiumMeal meal)
    {
        if (!KnowsMeal(meal))
        {
            ListLearnedMeals.Add(meal.Id);
        }
    }

    /// <summary>
    /// Each point gained here also raises GetPrice by 2.
    /// </summary>
    public void HasWonChefChallenge()
    {
        DravenicChefTitles++;
        StarterSkill += RandomExtension.NextInt(1, MostLearnedByTitle);
        MainDishSkill += RandomExtension.NextInt(1, MostLearnedByTitle);
        DessertSkill += RandomExtension.NextInt(1, MostLearnedByTitle);
    }

    public void OnBestFoodStadiumAwardWon() => ChefStars++;

    public bool ShouldRetire() => Age >= RetirementAge;
}
