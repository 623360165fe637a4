using Material.Icons;
using static Vexa.Game.CareerModes.StaffSkillMetadata;

namespace Vexa.Desktop.Widgets;

/// <summary>One thing that a coach or a scout can learn, with its next level for sale.</summary>
public sealed partial class MinorCoachSkillCell : CalvornComponent
{
    private StaffSkillMetadata? metadata;
    private MinorCoachSkill? known;

    public MinorCoachSkillCell()
    {
        InitializeComponent();
        UpgradeButton.Click += (_, _) => UpgradeWanted?.Invoke();
    }

    public event Action? UpgradeWanted;

    /// <param name="skillMetadata">The skill.</param>
    /// <param name="skill">What is known of it already.</param>
    public void SetSkill(StaffSkillMetadata skillMetadata, MinorCoachSkill? skill)
    {
        (metadata, known) = (skillMetadata, skill);
        bool isComplete = skill?.Level >= skillMetadata.MaxLevel;
        SkillIcon.Kind = Enum.Parse<MaterialIconKind>(skillMetadata.Icon);
        SkillName.Text = skillMetadata.Name;
        SkillDescription.Text = skillMetadata.GetDescription(skill);
        SkillLevel.Level = skill?.Level ?? 0;
        UpgradeButton.Content = isComplete ? GetString("scouts_knows_all") : GetString("scouts_learn_for", skillMetadata.GetPrice(skill));
        UpgradeButton.IsEnabled = !isComplete;
    }

    /// <summary>Asks whether the next level shall be learned, or says why it can't be.</summary>
    /// <param name="name">Who would learn it.</param>
    /// <param name="refusal">What stands against it.</param>
    public async Task<bool> Confirm(string name, Refusal refusal)
    {
        if (metadata is not { } skill || refusal == Refusal.KnowsItAll)
        {
            return false;
        }

        if (refusal != Refusal.None)
        {
            Toast(refusal switch
            {
                Refusal.NeedsHigherLevel => GetString("scouts_skill_level", name),
                Refusal.NeedsExperience => GetString("scouts_skill_level_min", name, skill.MinCoachLevel),
                _ => GetString("scouts_skill_error"),
            });
            return false;
        }

        int price = skill.GetPrice(known);
        return await new ConfirmPopup(skill.Name, GetString("scouts_skill_confirm", name, price), GetString("cancel"), GetString("scouts_learn_for", price)).Show();
    }
}
