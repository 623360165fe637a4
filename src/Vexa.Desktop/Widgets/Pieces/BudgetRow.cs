using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Layout;
using Material.Icons;

namespace Vexa.Desktop.Widgets;

/// <summary>How many of a year's points one task gets, in slanted steps.</summary>
public sealed class BudgetRow : DockPanel
{
    private const double StepWidth = 27;

    private readonly SlantedBar bar;
    private readonly Button less;
    private readonly Button more;
    private readonly int least;
    private readonly int most;

    /// <param name="label">The task.</param>
    /// <param name="hint">What the points do for it.</param>
    /// <param name="points">What it has now.</param>
    /// <param name="least">What it gets in any case.</param>
    /// <param name="most">What it can use.</param>
    public BudgetRow(string label, string hint, int points, int least, int most)
    {
        (this.least, this.most, Points) = (least, most, points);
        TranslationService texts = TranslationService.Instance;
        bar = new SlantedBar { Segments = most, Width = most * StepWidth, Height = 10, VerticalAlignment = VerticalAlignment.Center };
        bar.Bind(SlantedBar.ForegroundProperty, bar.GetResourceObservable("mark"));
        bar.Bind(SlantedBar.BackgroundProperty, bar.GetResourceObservable("s3"));
        less = CreateStep(MaterialIconKind.Minus, texts.GetString("budget_less", label), -1);
        more = CreateStep(MaterialIconKind.Plus, texts.GetString("budget_more", label), 1);
        StackPanel steps = new() { Orientation = Orientation.Horizontal, Spacing = 8, Children = { less, bar, more } };
        SetDock(steps, Dock.Right);
        Children.AddRange([steps, new TextBlock { Text = label, VerticalAlignment = VerticalAlignment.Center }]);
        Background = Avalonia.Media.Brushes.Transparent;
        ToolTip.SetTip(this, hint);
        Show(0);
    }

    public event Action? Changed;

    public int Points { get; private set; }

    /// <summary>A budget that has been decided is only shown.</summary>
    public bool IsDecided
    {
        init => less.IsVisible = more.IsVisible = !value;
    }

    /// <param name="pointsLeft">For all tasks together: nobody can give what he hasn't got.</param>
    public void Show(int pointsLeft)
    {
        bar.Ratio = (double)Points / most;
        less.IsEnabled = Points > least;
        more.IsEnabled = Points < most && pointsLeft > 0;
        AutomationProperties.SetName(bar, $"{Points}/{most}");
    }

    private Button CreateStep(MaterialIconKind icon, string name, int step)
    {
        Button button = new() { Classes = { "square", "small" }, VerticalAlignment = VerticalAlignment.Center };
        Look.SetIcon(button, icon);
        AutomationProperties.SetName(button, name);
        button.Click += (_, _) =>
        {
            Points = Math.Clamp(Points + step, least, most);
            Changed?.Invoke();
        };
        return button;
    }
}
