using Avalonia.Controls;
using Material.Icons;
using Skill = Vexa.Game.CareerModes.DraftScoutSkillMetadata.DraftScoutSkillType;

namespace Vexa.Desktop.Screens.Scouting;

/// <summary>One thing that a scout can learn, with its next level for sale.</summary>
public sealed partial class ScoutSkillCell : UserControl
{
    public ScoutSkillCell() => InitializeComponent();

    /// <param name="learnt">What the scout knows of it already.</param>
    public ScoutSkillCell(DraftScoutSkillMetadata skill, MinorCoachSkill? learnt)
        : this()
    {
        bool isComplete = learnt?.Level >= skill.MaxLevel;
        SkillIcon.Kind = GetIcon(skill.Type);
        SkillName.Text = skill.Name;
        Description.Text = skill.GetDescription(learnt);
        Stars.Level = learnt?.Level ?? 0;
        UpgradeButton.Content = isComplete
            ? TranslationService.Instance.GetString("scouts_knows_all")
            : string.Format(System.Globalization.CultureInfo.CurrentCulture, TranslationService.Instance.GetString("scouts_learn_for"), skill.GetPrice(learnt));
        UpgradeButton.IsEnabled = !isComplete;
        UpgradeButton.Click += (_, _) => UpgradeWanted?.Invoke();
    }

    public event Action? UpgradeWanted;

    private static MaterialIconKind GetIcon(Skill type) => type switch
    {
        Skill.Leadership => MaterialIconKind.AccountStarOutline,
        Skill.GuardsAccuracy => MaterialIconKind.EyeOutline,
        Skill.ForwardsAccuracy => MaterialIconKind.Binoculars,
        Skill.GuardsSpeed => MaterialIconKind.CarOutline,
        _ => MaterialIconKind.Train,
    };
}
