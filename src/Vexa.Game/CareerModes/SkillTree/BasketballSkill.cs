namespace Vexa.Game.CareerModes;

/// <summary>A badge of the skill tree, which makes a player better at one thing.</summary>
public class BasketballSkill
{
    public string Name = "";
    public string Id = RandomExtension.GenerateShortId();
    public BadgeType Type;
    public BadgeRarity Rarity;

    /// <summary>Takes the place of the rarity's bonus when above 0.</summary>
    public int OverrideBonus;

    public string OverrideDescription = "";
    public string OverrideImage = "";

    /// <summary>The badge that can't be held together with this one.</summary>
    public string ExcludesAnotherBadge = "";

    public enum BadgeType
    {
        AllFg = 0,
        Fg2 = 1,
        Fg3 = 2,
        PaintBonus = 3,
        MidRangeBonus = 4,
        Rebounds = 5,
        Passing = 6,
        Defense = 7,
        Steals = 8,
        Blocks = 9,
        Energy = 10,
        Immortal = 11,
        Fastbreak = 12,
        DefenseGuards = 13,
        DefenseForwards = 14,
        DefenseCenters = 15,
        LosingFgPaint = 16,
        LosingFgMidrange = 17,
        LosingFg3 = 18,
        LosingAssists = 19,
        LosingDefense = 20,
        WinningFgPaint = 21,
        WinningFgMidrange = 22,
        WinningFg3 = 23,
        WinningAssists = 24,
        WinningDefense = 25,
    }

    public enum BadgeRarity
    {
        Common = 0,
        Uncommon = 1,
        Rare = 2,
        Epic = 3,
        Dravenic = 4,
    }

    [NotBuiltYet]
    public virtual string GetDescription(IStringProvider provider) => OverrideDescription;
}
