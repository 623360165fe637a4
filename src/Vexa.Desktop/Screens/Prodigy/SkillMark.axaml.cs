using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Interactivity;

namespace Vexa.Desktop.Screens.Prodigy;

/// <summary>One of the prodigy's four skills beside the door frame, and what its next level costs.</summary>
public sealed partial class SkillMark : GameControl
{
    private readonly Action<SkillMark> improve = _ => { };

    public SkillMark() => InitializeComponent();

    private SkillMark(int skill, string name, Action<SkillMark> improve)
        : this()
    {
        (Skill, this.improve) = (skill, improve);
        SkillName.Text = name;
        AutomationProperties.SetName(ImproveButton, GetString("prodigy_improve", name));
        ToolTip.SetTip(ImproveButton, GetString("prodigy_improve_hint"));
    }

    /// <summary>From 0 to 3.</summary>
    public int Skill { get; }

    /// <summary>Where its mark lies.</summary>
    public int Level { get; private set; }

    public static SkillMark[] CreateAll(Action<SkillMark> improve) =>
        [.. TranslationService.Instance.GetStringsArray("prodigy_skills").Select((name, skill) => new SkillMark(skill, name, improve))];

    /// <param name="level">Where its mark lies.</param>
    /// <param name="bonus">What he wears adds to it.</param>
    /// <param name="price">Of the next level; nothing when he can't learn more now.</param>
    /// <param name="canPay">He has as much.</param>
    public void Show(int level, int bonus, int? price, bool canPay)
    {
        Level = level;
        LevelText.Text = Figures.Whole(level);
        Bonus.Text = GetString("prodigy_with_gear", bonus);
        Bonus.IsVisible = bonus > 0;
        ImproveButton.Content = price is { } points ? Figures.Whole(points) : null;
        ImproveButton.IsVisible = price is not null;
        ImproveButton.IsEnabled = canPay;
    }

    private void OnImproveClick(object? sender, RoutedEventArgs e) => improve(this);
}
