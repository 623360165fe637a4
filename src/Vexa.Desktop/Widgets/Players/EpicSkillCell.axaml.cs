using Material.Icons;

namespace Vexa.Desktop.Widgets;

/// <summary>A badge of the skill tree, in the colour of its rarity; a locked one is dim.</summary>
public sealed partial class EpicSkillCell : CalvornComponent
{
    public EpicSkillCell()
    {
        InitializeComponent();
        CellButton.Click += (_, _) => Opened?.Invoke();
    }

    public event Action? Opened;

    public void SetSkill(BasketballSkill skill, bool isUnlocked) => SetAbility(skill, isUnlocked, (int)skill.Rarity);

    /// <summary>An ability grows through the rarities' colours, level by level.</summary>
    public void SetAbility(BasketballSkill ability, bool isUnlocked, int level)
    {
        BadgeName.Text = ability.Name;
        BadgeIcon.Kind = GetBadgeIcon(ability.Type);
        foreach (BasketballSkill.BadgeRarity rarity in Enum.GetValues<BasketballSkill.BadgeRarity>())
        {
            BadgeBorder.Classes.Set(rarity.ToString().ToLowerInvariant(), (int)rarity == level);
        }

        BadgeBorder.Classes.Set("locked", !isUnlocked);
    }

    private static MaterialIconKind GetBadgeIcon(BasketballSkill.BadgeType type) => type switch
    {
        BasketballSkill.BadgeType.Defense or BasketballSkill.BadgeType.Steals or BasketballSkill.BadgeType.Blocks
            or BasketballSkill.BadgeType.DefenseGuards or BasketballSkill.BadgeType.DefenseForwards or BasketballSkill.BadgeType.DefenseCenters
            or BasketballSkill.BadgeType.LosingDefense or BasketballSkill.BadgeType.WinningDefense => MaterialIconKind.Shield,
        BasketballSkill.BadgeType.PaintBonus or BasketballSkill.BadgeType.LosingFgPaint or BasketballSkill.BadgeType.WinningFgPaint => MaterialIconKind.BasketballHoop,
        BasketballSkill.BadgeType.Passing or BasketballSkill.BadgeType.LosingAssists or BasketballSkill.BadgeType.WinningAssists => MaterialIconKind.HandshakeOutline,
        _ => MaterialIconKind.Basketball,
    };
}
