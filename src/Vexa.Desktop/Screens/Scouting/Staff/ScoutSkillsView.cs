using Avalonia;
using Avalonia.Controls;

namespace Vexa.Desktop.Screens.Scouting;

/// <summary>What a scout is good at.</summary>
public sealed class ScoutSkillsView : StackPanel
{
    private const int Best = 100;

    public ScoutSkillsView() => Spacing = 8;

    /// <summary>Smaller on a press card.</summary>
    public double LabelSize { get; set; } = 12;

    public void Show(DraftScout scout)
    {
        Children.Clear();
        Add("scouts_leadership", scout.LeaderSkill);
        Add("scouts_guards", scout.GetTotalGuardsSkills());
        Add("scouts_forwards", scout.GetTotalForwardSkills());
    }

    private void Add(string key, int skill)
    {
        TextBlock figure = new() { Text = Figures.Whole(skill), Classes = { "small", "number" }, FontWeight = Avalonia.Media.FontWeight.Bold, Margin = new Thickness(4, 0, 0, 0) };
        DockPanel.SetDock(figure, Dock.Right);
        Children.Add(new StackPanel
        {
            Spacing = 4,
            Children =
            {
                new DockPanel { Children = { figure, new NameText { Text = TranslationService.Instance.GetString(key), FontSize = LabelSize, Classes = { "second" } } } },
                new RatioBar { Ratio = RatioBar.GetRatio(skill, 0, Best), IsAnimated = true },
            },
        });
    }
}
