/*
 * Shows one ability of a player with its level, its price and a button to learn the next level.
 * The constructor reads everything once from the engine and the team, so a card must be replaced
 * after a purchase. It buys nothing itself: a click raises LearnWanted, and the owner does the
 * rest.
 */
using Avalonia.Controls;

namespace Vexa.Desktop.Screens.Skills;

/// <summary>An ability with its next level for sale. Its badge takes a nobler frame with each level.</summary>
public sealed partial class AbilityCard : UserControl
{
    public AbilityCard() => InitializeComponent();

    public AbilityCard(BasketballTeam team, BasketballPlayer player, EpicAbility ability)
        : this()
    {
        EpicEngine engine = EpicEngine.GetInstance();
        TranslationService texts = TranslationService.Instance;
        // Levels count from zero and a negative one means not learnt, hence the additions below:
        // at level 1 of a MaxLevel of 4 the bar shows 2 of 5, and the button offers level 3.
        int level = engine.GetAbilityLevel(player, ability);
        bool isComplete = level >= ability.MaxLevel;
        int price = engine.GetAbilityLevelUpPrice(player, ability);
        Badge.Source = SkillBadge.Of(ability, Math.Max(level, 0), isLocked: level < 0, team);
        AbilityName.Text = ability.Name;
        Level.Segments = ability.MaxLevel + 1;
        Level.Ratio = (level + 1.0) / (ability.MaxLevel + 1);
        Description.Text = level < 0 ? ability.GetDescription(texts) : ability.DescribeLevel(texts, level);
        LearnButton.Content = isComplete ? texts.GetString("ability_complete") : texts.GetString("epic_tiers_ability_unlock_hint", level + 2, Figures.Grouped(price));
        LearnButton.IsEnabled = !isComplete && team.SkillPoints >= price;
        // The tip names the missing points; null leaves the button without one.
        ToolTip.SetTip(LearnButton, isComplete || team.SkillPoints >= price ? null : texts.GetString("epic_tiers_skill_unlock_error_price", Figures.Grouped(price - team.SkillPoints)));
        LearnButton.Click += (_, _) => LearnWanted?.Invoke();
    }

    public event Action? LearnWanted;
}
