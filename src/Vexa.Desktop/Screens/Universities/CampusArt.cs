/*
 * Turns the state of the coach's university into pictures and into texts about prices and gains.
 * The drawing methods go by the engine's list of buildings and pick out those whose ids are among
 * the built ones. The describing methods choose a text by type and let the DescribeGain overloads
 * word the gain, which all end in the one that takes points and a purpose.
 */
using BonusType = Vexa.Game.CareerModes.MyUniversityBuilding.BonusType;
using PolicyType = Vexa.Game.CareerModes.MyUniversityPolicy.PolicyType;

namespace Vexa.Desktop.Screens.Universities;

/// <summary>How the coach's campus looks, and what its plans cost and bring.</summary>
internal static class CampusArt
{
    private static TranslationService Texts => TranslationService.Instance;

    /// <summary>
    /// A letter stands for a building's index in the full list, not for the order of building. If
    /// the first and third stand, the letters for 0 and 2 are joined. Reordering the list changes
    /// which letter a building gets.
    /// </summary>
    public static CampusPicture Draw(MyUniversityData mine, UniversityData university) => new(
        string.Concat(UniversityEngine.GetInstance().UniversityMetadatas.ListBuildings.Index()
            .Where(entry => mine.ListBuiltFacilities.Contains(entry.Item.Id))
            .Select(entry => CampusPicture.GetLetter(entry.Index))),
        university.GetColor());

    /// <summary>What a plan would bring to the campus.</summary>
    public static Picture DrawHouse(MyUniversityBuilding building, UniversityData university) =>
        ScenePicture.Of($"hill.{GetName(building)}", CoachedTeam.Find(), isDay: true) with { First = university.GetColor() };

    /// <summary>The same campus from nearby, by day or in the evening. Who walks there wears the second colour of the coach's club.</summary>
    public static Func<bool, Picture> DrawHill(MyUniversityData mine, UniversityData university)
    {
        List<MyUniversityBuilding> houses = UniversityEngine.GetInstance().UniversityMetadatas.ListBuildings;
        // The function is called anew for each light, and reads the built facilities at that time.
        // The picture gets two lists of names, all houses and those that stand, parted by spaces,
        // so no name may contain one.
        return isDay => new HillPicture(
            ScenePicture.Of("hill.ground", CoachedTeam.Find(), isDay) with { First = AccentColors.Of(university.GetColor(), isDark: true).Fill, IsOutdoors = true },
            string.Join(' ', houses.Select(GetName)),
            string.Join(' ', houses.Where(house => mine.ListBuiltFacilities.Contains(house.Id)).Select(GetName)));
    }

    /// <summary>A plan: a good name is won once, everything else comes every year.</summary>
    public static string DescribePlan(MyUniversityBuilding building) => Texts.GetString(
        building.Type == BonusType.Reputation ? "university_my_stats_policies_pricing" : "university_my_building_pricing",
        building.Price,
        building.ProbabilityToGenerateBonus,
        DescribeGain(building));

    /// <summary>What stands already.</summary>
    public static string DescribeUse(MyUniversityBuilding building) => building.Type == BonusType.Reputation
        ? Texts.GetString("university_my_building_looks")
        : Texts.GetString("university_my_building_yearly", building.ProbabilityToGenerateBonus, DescribeGain(building));

    /// <summary>
    /// Firing the coach brings no points, so its text takes the price alone. This also keeps that
    /// type out of DescribeGain, where it would pass for marketing.
    /// </summary>
    public static string DescribePlan(MyUniversityPolicy policy) => policy.Type == PolicyType.FireCoach
        ? Texts.GetString("university_my_stats_policies_pricing_fire", policy.Price)
        : Texts.GetString("university_my_stats_policies_pricing", policy.Price, policy.ProbabilityToWork, DescribeGain(policy));

    /// <summary>Of its drawing.</summary>
    private static string GetName(MyUniversityBuilding building) => building.Id.Replace("b_", "", StringComparison.Ordinal);

    /// <summary>
    /// The purpose becomes part of a text key below, so each word must have its
    /// "university_my_budget_" text. Types not named here count as marketing.
    /// </summary>
    private static string DescribeGain(MyUniversityPolicy policy) => DescribeGain(policy.RewardValue, policy.Type switch
    {
        PolicyType.BetHiring => "hiring",
        PolicyType.BetTraining => "training",
        PolicyType.BetFacilities => "facilities",
        PolicyType.CoachReputation => "reputation",
        _ => "marketing",
    });

    private static string DescribeGain(MyUniversityBuilding building) => DescribeGain(building.Bonus, building.Type switch
    {
        BonusType.Hiring => "hiring",
        BonusType.Training => "training",
        BonusType.Facilities => "facilities",
        BonusType.Reputation => "reputation",
        _ => "marketing",
    });

    /// <summary>
    /// 5 points for "hiring" give "+5 " and the text of "university_my_budget_hiring". The plus is
    /// fixed, so the points are meant to be positive.
    /// </summary>
    private static string DescribeGain(int points, string purpose) => $"+{points} {Texts.GetString($"university_my_budget_{purpose}")}";
}
