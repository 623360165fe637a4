using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Media;
using Material.Icons;

namespace Vexa.Desktop.Widgets;

/// <summary>How many of a year's points one task gets, in slanted steps.</summary>
public sealed class BudgetRow : DockPanel
{
    /// <summary>No task can use more points.</summary>
    private const int Most = 5;

    private const double BarWidth = 135;
    private const double ShortBarWidth = 80;

    private readonly SlantedBar bar;
    private readonly Button less;
    private readonly Button more;
    private readonly int least;

    /// <param name="label">The task.</param>
    /// <param name="hint">What the points do for it.</param>
    /// <param name="points">What it has now.</param>
    /// <param name="least">What it gets in any case.</param>
    /// <param name="isDecided">A budget that has been decided is only shown.</param>
    /// <param name="isHintShown">Else the hint comes up under the mouse.</param>
    public BudgetRow(string label, string hint, int points, int least, bool isDecided, bool isHintShown = false)
    {
        (this.least, Points) = (least, points);
        TranslationService texts = TranslationService.Instance;
        bar = new SlantedBar { Segments = Most, Width = isHintShown ? ShortBarWidth : BarWidth, Height = 10, VerticalAlignment = VerticalAlignment.Center };
        bar.Bind(SlantedBar.ForegroundProperty, bar.GetResourceObservable("mark"));
        bar.Bind(SlantedBar.BackgroundProperty, bar.GetResourceObservable("s3"));
        less = CreateStep(MaterialIconKind.Minus, texts.GetString("budget_less", label), -1);
        more = CreateStep(MaterialIconKind.Plus, texts.GetString("budget_more", label), 1);
        // Ideas and buildings may have brought more than the bar can show.
        TextBlock result = new() { Text = Figures.Whole(points), IsVisible = isDecided, FontWeight = FontWeight.Bold, MinWidth = 20, TextAlignment = TextAlignment.Right, VerticalAlignment = VerticalAlignment.Center };
        StackPanel steps = new() { Orientation = Orientation.Horizontal, Spacing = 6, Children = { less, bar, more, result } };
        SetDock(steps, Dock.Right);
        if (isHintShown)
        {
            TextBlock explanation = new() { Text = hint, Classes = { "caption", "second" }, TextWrapping = TextWrapping.Wrap };
            SetDock(explanation, Dock.Bottom);
            Children.Add(explanation);
        }
        else
        {
            // Everywhere on the row, not only on the letters.
            Background = Brushes.Transparent;
            ToolTip.SetTip(this, hint);
        }

        Children.AddRange([steps, new TextBlock { Text = label, VerticalAlignment = VerticalAlignment.Center }]);
        less.IsVisible = more.IsVisible = !isDecided;
        Show(0);
    }

    public event Action? Changed;

    public int Points { get; private set; }

    /// <param name="pointsLeft">For all tasks together: nobody can give what he hasn't got.</param>
    public void Show(int pointsLeft)
    {
        bar.Ratio = (double)Points / Most;
        less.IsEnabled = Points > least;
        more.IsEnabled = Points < Most && pointsLeft > 0;
        AutomationProperties.SetName(bar, $"{Points}/{Most}");
    }

    private Button CreateStep(MaterialIconKind icon, string name, int step)
    {
        Button button = new() { Classes = { "square", "small" }, VerticalAlignment = VerticalAlignment.Center };
        Look.SetIcon(button, icon);
        AutomationProperties.SetName(button, name);
        button.Click += (_, _) =>
        {
            Points = Math.Clamp(Points + step, least, Most);
            Changed?.Invoke();
        };
        return button;
    }
}
