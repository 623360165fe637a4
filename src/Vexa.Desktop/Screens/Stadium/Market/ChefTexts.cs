namespace Vexa.Desktop.Screens.Stadiums;

/// <summary>What a chef can do, in plain words.</summary>
internal static class ChefTexts
{
    /// <summary>A skill of 100 makes a course a tenth better.</summary>
    private const int SkillOfOnePercent = 10;

    private static TranslationService Texts => TranslationService.Instance;

    /// <summary>"Known for burgers".</summary>
    public static string DescribePride(StadiumChef chef) =>
        Texts.GetString("market_known_for", string.Join(", ", chef.ListSpecialties.Select(NameKind)));

    /// <summary>"Starters +6%, mains +4%, desserts +7%".</summary>
    public static string DescribeHand(StadiumChef chef) =>
        Texts.GetString("market_hand", chef.StarterSkill / SkillOfOnePercent, chef.MainDishSkill / SkillOfOnePercent, chef.DessertSkill / SkillOfOnePercent);

    public static string NameKind(StadiumFood.FoodCategory category) => Texts.GetStringArray("market_kinds")[(int)category];
}
