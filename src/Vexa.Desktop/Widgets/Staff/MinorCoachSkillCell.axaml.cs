using Avalonia.Automation;

namespace Vexa.Desktop.Widgets;

/// <summary>One thing that a coach or a scout can learn, with its next level for sale.</summary>
public sealed partial class MinorCoachSkillCell : GameControl
{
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
        bool isComplete = skill?.Level >= skillMetadata.MaxLevel;
        SkillName.Text = skillMetadata.Name;
        SkillDescription.Text = skillMetadata.GetDescription(skill).WithoutWidow();
        SkillLevel.Level = skill?.Level ?? 0;
        UpgradeButton.Content = isComplete ? GetString("scouts_knows_all") : GetString("scouts_learn_for", skillMetadata.GetPrice(skill));
        AutomationProperties.SetName(UpgradeButton, GetString("label_and_text", skillMetadata.Name, UpgradeButton.Content));
        UpgradeButton.IsEnabled = !isComplete;
    }
}
