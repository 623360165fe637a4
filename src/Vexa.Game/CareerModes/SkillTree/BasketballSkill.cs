namespace Vexa.Game.CareerModes;

/// <summary>A badge of the skill tree, which makes a player better at one thing.</summary>
public class BasketballSkill
{
    private const int DefenseFactor = 10;

    public string Name = "";
    public string Id = RandomExtension.GenerateShortId();
    public BadgeType Type;
    public BadgeRarity Rarity;

    /// <summary>Takes the place of the rarity's bonus when above 0.</summary>
    public int OverrideBonus;

    public string OverrideDescription = "";

    /// <summary>The sign that it shows in place of its type's.</summary>
    public string OverrideImage = "";

    /// <summary>A remark about it, which changes nothing.</summary>
    public string Note = "";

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

    /// <summary>What stands behind the badge in the match's sums, mostly in percentage points.</summary>
    public int GetBonus()
    {
        int bonus = OverrideBonus > 0 ? OverrideBonus : (int)Rarity + 1;
        return Type is BadgeType.Defense or BadgeType.DefenseGuards or BadgeType.DefenseForwards or BadgeType.DefenseCenters or BadgeType.LosingDefense
            ? bonus * DefenseFactor
            : bonus;
    }

    /// <summary>What the badge does on the floor, in figures.</summary>
    public virtual string GetDescription(IStringProvider provider) => Describe(provider, 1);

    /// <param name="times">How often the bonus counts.</param>
    protected string Describe(IStringProvider provider, int times) =>
        OverrideDescription.Length > 0 ? OverrideDescription : provider.GetString(GetDescriptionKey(), GetEffect(times * GetBonus()));

    /// <summary>Half of a pass's worth goes to the shot.</summary>
    private int GetEffect(int bonus) => Type is BadgeType.Passing or BadgeType.LosingAssists or BadgeType.WinningAssists ? bonus / 2 : bonus;

    private string GetDescriptionKey() => "epic_tiers_skill_desc_" + Type switch
    {
        BadgeType.Fg2 => "fg2",
        BadgeType.Fg3 => "fg3",
        BadgeType.PaintBonus => "fg_paint",
        BadgeType.MidRangeBonus => "fg_midrange",
        BadgeType.Rebounds => "rebounds",
        BadgeType.Passing => "assists",
        BadgeType.Defense => "defense",
        BadgeType.Steals => "steals",
        BadgeType.Blocks => "blocks",
        BadgeType.Energy => "energy",
        BadgeType.Fastbreak => "fastbreak",
        BadgeType.DefenseGuards => "defense_guards",
        BadgeType.DefenseForwards => "defense_forwards",
        BadgeType.DefenseCenters => "defense_centers",
        BadgeType.LosingFgPaint => "losing_fg_paint",
        BadgeType.LosingFgMidrange => "losing_fg_midrange",
        BadgeType.LosingFg3 => "losing_fg3",
        BadgeType.LosingAssists => "losing_assists",
        BadgeType.LosingDefense => "losing_defense",
        BadgeType.WinningFgPaint => "winning_fg_paint",
        BadgeType.WinningFgMidrange => "winning_fg_midrange",
        BadgeType.WinningFg3 => "winning_fg3",
        BadgeType.WinningAssists => "winning_assists",
        BadgeType.WinningDefense => "winning_defense",
        _ => "fg",
    };
}
