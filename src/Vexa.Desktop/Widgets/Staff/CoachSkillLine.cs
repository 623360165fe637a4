/*
 * Builds the rows that show a coach's skills, each a grid of label, bar and figure. ListAll reads
 * the bonuses from the coach and makes one row for each, in a fixed order; the caller puts them
 * into its own panel. The rows keep no link to the coach, so a change in his skills needs a new
 * list.
 */
using Avalonia.Controls;

namespace Vexa.Desktop.Widgets;

/// <summary>One of a coach's four skills: its name, a bar and the figure.</summary>
public sealed class CoachSkillLine : Grid
{
    /// <summary>
    /// Brings leadership to the scale of the bars: a CoachingBonus of 7 becomes 70, which fills 0.7
    /// of the bar.
    /// </summary>
    private const int PointsOfLeadership = 10;

    public CoachSkillLine(string title, int value)
    {
        ColumnDefinitions = new ColumnDefinitions("8*,5*,24");
        ColumnSpacing = 6;
        MinHeight = 18;
        NameText label = new() { Text = title, Classes = { "skill-name" }, FontSize = 12, VerticalAlignment = Avalonia.Layout.VerticalAlignment.Center };
        // The divisor must stay a double: 45 / 100.0 gives 0.45, while whole numbers would give 0.
        RatioBar bar = new() { Ratio = value / 100.0, VerticalAlignment = Avalonia.Layout.VerticalAlignment.Center };
        TextBlock figure = new() { Text = Figures.Whole(value), Classes = { "number" }, FontSize = 12, FontWeight = Avalonia.Media.FontWeight.Bold, VerticalAlignment = Avalonia.Layout.VerticalAlignment.Center };
        SetColumn(bar, 1);
        SetColumn(figure, 2);
        Children.AddRange([label, bar, figure]);
    }

    /// <summary>Leadership counts to ten; it is shown like the others.</summary>
    public static IEnumerable<CoachSkillLine> ListAll(MinorCoach coach)
    {
        TranslationService texts = TranslationService.Instance;
        return
        [
            new(texts.GetString("coaches_skill_leadership"), coach.CoachingBonus * PointsOfLeadership),
            new(texts.GetString("coaches_skill_guards"), coach.GuardsBonus),
            new(texts.GetString("coaches_skill_forwards"), coach.ForwardsBonus),
            new(texts.GetString("coaches_skill_defense"), coach.DefenseBonus),
        ];
    }
}
