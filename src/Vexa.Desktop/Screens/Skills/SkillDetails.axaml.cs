/*
 * Describes a chosen badge and offers to unlock it. Show fills the panel from the engine and picks
 * the hint: DescribePrice for a badge that can be learnt now, DescribeWait for the others. The
 * panel keeps no state and buys nothing; a click raises UnlockWanted, and the owner unlocks and
 * calls Show again.
 */
using Avalonia.Controls;
using Avalonia.Interactivity;
using Avalonia.Markup.Xaml.MarkupExtensions;
using Avalonia.Media;

namespace Vexa.Desktop.Screens.Skills;

/// <summary>One badge: what it does on the floor, and what it costs or is waiting for.</summary>
public sealed partial class SkillDetails : UserControl
{
    public SkillDetails() => InitializeComponent();

    public event Action? UnlockWanted;

    private static TranslationService Texts => TranslationService.Instance;

    public void Show(BasketballTeam team, BasketballPlayer player, SkillTree kind, BasketballSkill skill)
    {
        EpicEngine engine = EpicEngine.GetInstance();
        List<BasketballSkill> tree = engine.GetTree(player, kind);
        // One number picks the colour, the word and the resource key, so the texts in
        // skill_rarities must follow the order of the enum.
        int rarity = (int)skill.Rarity;
        Ground.Background = new SolidColorBrush(Tones.Mix(SkillBadge.GetColor(rarity), Colors.Black, 0.55));
        Badge.Source = SkillBadge.Of(skill, rarity, isLocked: false, team);
        SkillName.Text = skill.Name;
        RarityName.Text = Texts.GetStringArray("skill_rarities")[rarity];
        RarityName[!TextBlock.ForegroundProperty] = new DynamicResourceExtension($"rarity-{rarity}");
        Description.Text = skill.GetDescription(Texts);
        Note.Text = skill.Note;
        Note.IsVisible = skill.Note.Length > 0;

        int price = engine.GetLevelUpPrice(player, skill);
        // Decides between button and waiting text. A badge that can be learnt but not paid for
        // keeps its button, switched off.
        bool canLearn = engine.GetNextSkills(player, kind).Contains(skill);
        UnlockButton.IsVisible = canLearn;
        UnlockButton.IsEnabled = team.SkillPoints >= price;
        UnlockButton.Content = Texts.GetString("epic_tiers_skill_unlock_hint", Figures.Grouped(price));
        Hint.Text = canLearn ? DescribePrice(team, tree, skill, price) : DescribeWait(engine, player, kind, tree, skill);
        // Both helpers return an empty text when there is nothing to say, and the line then
        // disappears.
        Hint.IsVisible = Hint.Text.Length > 0;
    }

    /// <summary>
    /// Up to two lines: the missing points, 20 for a price of 50 with 30 in hand, and the partner
    /// that this badge excludes.
    /// </summary>
    private static string DescribePrice(BasketballTeam team, List<BasketballSkill> tree, BasketballSkill skill, int price)
    {
        List<string> hints = [];
        if (team.SkillPoints < price)
        {
            hints.Add(Texts.GetString("epic_tiers_skill_unlock_error_price", Figures.Grouped(price - team.SkillPoints)));
        }

        if (tree.Find(other => other.Id == skill.ExcludesAnotherBadge) is { } partner)
        {
            hints.Add(Texts.GetString("epic_tiers_skill_unlock_hint_exclude", partner.Name));
        }

        return string.Join("\n", hints);
    }

    /// <summary>
    /// The first reason that fits wins: already learnt, then given up for its partner, then waiting
    /// behind another badge.
    /// </summary>
    private static string DescribeWait(EpicEngine engine, BasketballPlayer player, SkillTree kind, List<BasketballSkill> tree, BasketballSkill skill)
    {
        if (engine.HasPlayerUnlockedSkill(player, skill))
        {
            return Texts.GetString("skill_learnt", player.Name);
        }

        // A partner alone is no reason; it must have been learnt.
        if (tree.Find(other => other.Id == skill.ExcludesAnotherBadge) is { } partner && engine.HasPlayerUnlockedSkill(player, partner))
        {
            return Texts.GetString("skill_given_up", partner.Name);
        }

        // Names the first badge that can be learnt now, which need not lead straight to this one.
        // With none left the text is empty.
        return engine.GetNextSkills(player, kind) is [var next, ..] ? Texts.GetString("skill_later", next.Name) : "";
    }

    private void OnUnlockClick(object? sender, RoutedEventArgs e) => UnlockWanted?.Invoke();
}
