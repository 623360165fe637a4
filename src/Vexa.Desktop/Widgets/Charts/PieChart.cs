/*
 * Lays out a SectorPlot with five caption buttons and turns raw figures into sector lengths. A
 * subclass calls SetColors once per player and a scale method once per index; the scale method
 * sends the share to the plot and the wording to the caption through SetText. Pressing a caption
 * comes back to the subclass through OnStatClick with the sector's number, 0 to 4.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Controls.Documents;
using Avalonia.Layout;
using Avalonia.Media;

namespace Vexa.Desktop.Widgets;

/// <summary>Five statistics as five sectors. A second player shares the sectors. The captions around them are buttons.</summary>
public abstract class PieChart : GameControl
{
    private const int Sectors = 5;

    private readonly SectorPlot plot = new(Sectors) { MinWidth = 220 };
    private readonly Label[] labels;

    protected PieChart()
    {
        CirclePanel panel = new() { Children = { plot } };
        labels = [.. Enumerable.Range(0, Sectors).Select(CreateLabel)];
        panel.Children.AddRange(labels.Select(label => label.Button));
        Content = panel;
    }

    /// <summary>A caption was pressed.</summary>
    protected abstract void OnStatClick(int index);

    /// <summary>The team of the first or the second player; without one his sectors are grey.</summary>
    protected void SetColors(Color? team, bool isSecond)
    {
        // The bindings stay live, so the sectors and the figures of this player change together
        // when the theme does.
        plot.Bind(isSecond ? SectorPlot.SecondProperty : SectorPlot.FirstProperty, GetBrush(team, "mark"));
        foreach (Label label in labels)
        {
            (isSecond ? label.Second : label.First).Bind(TextElement.ForegroundProperty, GetBrush(team, "text"));
        }
    }

    /// <summary>Sectors 0 to 4 are the first player's, 5 to 9 the second one's.</summary>
    protected void SetScaleAtIndex(int index, double currentValue, double maxValue, string label, string value)
    {
        // A maximum of zero gives an empty sector instead of a division by zero. 15 of 30 fills
        // half; more than the maximum is cut to a full sector by the plot.
        plot.SetShare(index, maxValue == 0 ? 0 : currentValue / maxValue);
        SetText(index, label, value);
    }

    /// <summary>For statistics where less is better.</summary>
    protected void SetInverseScaleAtIndex(int index, double currentValue, double maxValue, string label, string value)
    {
        // The fraction is turned round: with a best value of 2, a figure of 4 fills half the
        // sector. Zero would divide by zero and leaves the sector empty.
        plot.SetShare(index, currentValue == 0 ? 0 : maxValue / currentValue);
        SetText(index, label, value);
    }

    private void SetText(int index, string label, string value)
    {
        // Both players share one caption: index 7 is the second player's figure in place 2. The
        // label text passed for him is ignored, since the first player's call writes it.
        Label place = labels[index % Sectors];
        if (index < Sectors)
        {
            place.Caption.Text = label;
            place.First.Text = value;
        }
        else
        {
            place.Second.Text = "  " + value;
        }
    }

    private IObservable<object?> GetBrush(Color? team, string token)
    {
        if (team is not { } color)
        {
            return this.GetResourceObservable("t3");
        }

        // The accent is built from the team's colour once, and the brush is looked up in it again
        // for each theme variant.
        AccentResources accent = new(color);
        return this.GetObservable(ThemeVariantScope.ActualThemeVariantProperty, mode => accent.TryGetResource(token, mode, out object? brush) ? brush : null);
    }

    private Label CreateLabel(int index)
    {
        Label label = new(new TextBlock { Classes = { "caption" }, HorizontalAlignment = HorizontalAlignment.Center }, new Run(), new Run(), new Button { Classes = { "bare", "chart-label" } });
        TextBlock values = new() { Inlines = [label.First, label.Second], FontSize = 16, FontWeight = FontWeight.Bold, HorizontalAlignment = HorizontalAlignment.Center };
        label.Button.Content = new StackPanel { Children = { label.Caption, values } };
        label.Button.Click += (_, _) => OnStatClick(index);
        return label;
    }

    /// <summary>
    /// The controls of one caption, kept so that texts and colours can change later. Inside this
    /// class the name hides Avalonia's own Label.
    /// </summary>
    private sealed record Label(TextBlock Caption, Run First, Run Second, Button Button);
}
