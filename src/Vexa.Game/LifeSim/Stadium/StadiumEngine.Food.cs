namespace Vexa.Game.LifeSim;

/// <summary>How the menu of an arena tastes to its visitors.</summary>
public sealed partial class StadiumEngine
{
    /// <summary>Fans and families eat alike; other groups of visitors have an id.</summary>
    public const int HomeCrowd = -1;

    private const float TrendyFactor = 1.25f;
    private const float UntrendyFactor = 0.75f;
    private const float Boredom = 0.1f;
    private const float SpecialtyBonus = 0.1f;
    private const float ChefsPride = 0.05f;
    private const int SkillOfFullBonus = 1000;

    // Most dishes are worth a few points: what a specialty, a chef or a guest adds to an evening is less than one.

    public float GetFanPoints(Stadium stadium) => CountFoodPoints(stadium, HomeCrowd, food => food.FansValue);

    public float GetFamilyPoints(Stadium stadium) => CountFoodPoints(stadium, HomeCrowd, food => food.FamilyValue);

    public float GetTouristFoodPoints(Stadium stadium) =>
        CountFoodPoints(stadium, StadiumPopulationMetadata.PopulationTouristId, food => food.TouristValue);

    /// <summary>How much a group of visitors likes a dish here: 1 is neither more nor less than elsewhere.</summary>
    public float GetFoodFactor(Stadium stadium, StadiumFood food, int populationMetadataId)
    {
        StadiumPopulationMetadata? visitors = StadiumData.GetPopulationMetaById(populationMetadataId);
        if (visitors is { RequireAChef: true } && stadium.Chef is null)
        {
            return 0;
        }

        float factor = GetFashion(stadium, food, visitors);
        if (stadium.ListLassitudeFoodItems.Contains(food.Id))
        {
            factor -= visitors?.FoodLassitudeFactor ?? Boredom;
        }
        else if (stadium.SpecialtyFoodItem == food.Id)
        {
            factor += SpecialtyBonus;
        }

        if (stadium.Chef is { } chef)
        {
            factor += chef.HasSpecialty(food.Category) ? ChefsPride : 0;
            factor += chef.GetFoodBonus(food) / SkillOfFullBonus;
            factor += chef.DravenicChefTitles >= 1 ? ChefsPride : 0;
        }

        return Math.Max(factor + stadium.GetGuestFoodBonus(populationMetadataId), 0);
    }

    private static float GetFashion(Stadium stadium, StadiumFood food, StadiumPopulationMetadata? visitors)
    {
        float usual = visitors?.DefaultFoodFactor ?? 1;
        if (visitors is { CanHaveTheirOwnFoodTrend: true })
        {
            StadiumPopulationData taste = stadium.GetPopulationDataById(visitors.Id);
            return taste.TrendyFood == food.Category ? visitors.FoodTrendTrendyFactor
                : taste.UntrendyFood == food.Category ? visitors.FoodTrendUntrendyFactor
                : usual;
        }

        return stadium.TrendyFood == food.Category ? TrendyFactor : stadium.UntrendyFood == food.Category ? UntrendyFactor : usual;
    }

    /// <summary>A dish counts once, however often it stands on the menu.</summary>
    private float CountFoodPoints(Stadium stadium, int populationMetadataId, Func<StadiumFood, int> getValue) =>
        stadium.ListFoodItems.Distinct().Sum(id => StadiumData.GetFoodById(id) is { } food
            ? getValue(food) * GetFoodFactor(stadium, food, populationMetadataId)
            : 0);
}
