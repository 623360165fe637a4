/*
 * Shows a team's skill points as a bold number beside an icon and a translated label. The
 * constructor builds the row once, and Show then changes only the number's run, so nothing stands
 * there until it is first called.
 */
using Avalonia.Controls;
using Avalonia.Controls.Documents;
using Avalonia.Layout;
using Avalonia.Media;
using Material.Icons;

namespace Vexa.Desktop.Screens.Skills;

/// <summary>What the coach's team can spend on badges and abilities.</summary>
public sealed class SkillPointsIndicator : Border
{
    private readonly Run figure = new() { FontWeight = FontWeight.Bold };

    public SkillPointsIndicator() => Child = new StackPanel
    {
        Orientation = Orientation.Horizontal,
        Spacing = 10,
        VerticalAlignment = VerticalAlignment.Center,
        Children =
        {
            new Icon { Kind = MaterialIconKind.StarFourPoints },
            new TextBlock { Inlines = [figure, new Run("  " + TranslationService.Instance.GetString("skill_points"))], VerticalAlignment = VerticalAlignment.Center },
        },
    };

    /// <summary>
    /// Needed again after each change of the points, as nothing here listens to the team.
    /// </summary>
    public void Show(BasketballTeam team) => figure.Text = Figures.Grouped(team.SkillPoints);
}
