using Avalonia.Automation;

namespace Vexa.Desktop.Widgets;

/// <summary>A badge of the skill tree with its name. One that isn't learnt yet is grey.</summary>
public sealed partial class EpicSkillCell : GameControl
{
    private const double RingWidth = 8;

    public EpicSkillCell()
    {
        InitializeComponent();
        CellButton.Click += (_, _) => Opened?.Invoke();
    }

    public event Action? Opened;

    /// <summary>Of the badge, without its name.</summary>
    public double BadgeSize
    {
        get => Badge.Width;
        set => (Badge.Width, Badge.Height) = (value, value);
    }

    /// <summary>How far below the cell's upper edge the middle of the badge lies.</summary>
    public double BadgeMiddle => BadgeSize / 2 + RingWidth;

    /// <summary>The badge that is spoken about stands in a ring.</summary>
    public bool IsChosen
    {
        get => Ring.Classes.Contains("chosen");
        set
        {
            Ring.Classes.Set("chosen", value);
            Plate.Classes.Set("chosen", value);
        }
    }

    public void SetSkill(BasketballSkill skill, bool isUnlocked) => SetAbility(skill, isUnlocked, (int)skill.Rarity);

    /// <summary>An ability grows through the rarities' frames and colours, level by level.</summary>
    public void SetAbility(BasketballSkill ability, bool isUnlocked, int level)
    {
        BadgeName.Text = ability.Name;
        AutomationProperties.SetName(CellButton, ability.Name);
        Badge.Source = SkillBadge.Of(ability, level, !isUnlocked, CoachedTeam.Find());
    }
}
