namespace Vexa.Desktop.Screens.Universities;

/// <summary>How the coach's campus looks, and what its houses are good for.</summary>
internal static class CampusArt
{
    private static TranslationService Texts => TranslationService.Instance;

    public static CampusPicture Draw(MyUniversityData mine, UniversityData university) => new(
        string.Concat(UniversityEngine.GetInstance().UniversityMetadatas.ListBuildings.Index()
            .Where(entry => mine.ListBuiltFacilities.Contains(entry.Item.Id))
            .Select(entry => CampusPicture.GetLetter(entry.Index))),
        university.GetColor());

    public static string Describe(MyUniversityBuilding building) => Texts.GetString(
        building.Type == MyUniversityBuilding.BonusType.Reputation ? "university_my_building_pricing_once" : "university_my_building_pricing",
        building.Price,
        building.ProbabilityToGenerateBonus,
        $"+{building.Bonus} {GetBudgetLabel(building.Type)}");

    public static string GetBudgetLabel(MyUniversityPolicy.PolicyType type) => Texts.GetString(type switch
    {
        MyUniversityPolicy.PolicyType.BetHiring => "university_my_budget_hiring",
        MyUniversityPolicy.PolicyType.BetTraining => "university_my_budget_training",
        MyUniversityPolicy.PolicyType.BetFacilities => "university_my_budget_facilities",
        MyUniversityPolicy.PolicyType.CoachReputation => "university_my_budget_reputation",
        _ => "university_my_budget_marketing",
    });

    private static string GetBudgetLabel(MyUniversityBuilding.BonusType type) => Texts.GetString(type switch
    {
        MyUniversityBuilding.BonusType.Hiring => "university_my_budget_hiring",
        MyUniversityBuilding.BonusType.Training => "university_my_budget_training",
        MyUniversityBuilding.BonusType.Facilities => "university_my_budget_facilities",
        MyUniversityBuilding.BonusType.Reputation => "university_my_budget_reputation",
        _ => "university_my_budget_marketing",
    });
}
