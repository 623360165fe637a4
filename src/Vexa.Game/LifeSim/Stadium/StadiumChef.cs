namespace Vexa.Game.LifeSim;

/// <summary>An arena's chef, who may also cook in the contest.</summary>
[SavedRecord]
public class StadiumChef : Npc
{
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
    public int ChefStars;
    public int LastChallengeGrade;
    public List<string> ListLearnedMeals = [];
    public int StarterSkill = RandomExtension.RollGaussianD100();
    public int MainDishSkill = RandomExtension.RollGaussianD100();
    public int DessertSkill = RandomExtension.RollGaussianD100();

    public override NpcType GetNpcType() => NpcType.Chef;
}
