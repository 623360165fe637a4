/*
 * A row with a task's name, a hint and its points, with buttons to take one away or add one. A
 * click changes AllocatedBudget and then calls the given action. The row does not know the total,
 * so its owner must answer by calling Show with the points left, which writes the number and sets
 * which buttons work.
 */
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Media;
using Material.Icons;

namespace Vexa.Desktop.Screens.Universities;

/// <summary>How many of the year's points one task gets.</summary>
internal sealed class BudgetRow : DockPanel
{
    private readonly TextBlock value = new() { Classes = { "figure" }, Width = 44, TextAlignment = TextAlignment.Center, VerticalAlignment = VerticalAlignment.Center };
    private readonly Button less;
    private readonly Button more;
    /// <summary>
    /// The row never steps below this, and the minus button goes dead on reaching it.
    /// </summary>
    private readonly int minimum;

    public BudgetRow(string label, string hint, int amount, int minimum, bool isDecided, Action changed)
    {
        (AllocatedBudget, this.minimum) = (amount, minimum);
        TranslationService texts = TranslationService.Instance;
        less = CreateStep(MaterialIconKind.Minus, texts.GetString("university_my_budget_less", label), -1, changed);
        // The buttons bear only icons, so the label goes into the name that a screen reader says.
        more = CreateStep(MaterialIconKind.Plus, texts.GetString("university_my_budget_more", label), 1, changed);
        (less.IsVisible, more.IsVisible) = (!isDecided, !isDecided);
        StackPanel steps = new() { Orientation = Orientation.Horizontal, Children = { less, value, more } };
        // Docked and added first, so that the words, as the last child, fill the rest.
        SetDock(steps, Dock.Right);
        Children.AddRange(
        [
            steps,
            new StackPanel
            {
                VerticalAlignment = VerticalAlignment.Center,
                Children =
                {
                    new TextBlock { Text = label, FontWeight = FontWeight.SemiBold },
                    new TextBlock { Text = hint, Classes = { "caption", "second" }, TextWrapping = TextWrapping.Wrap },
                },
            },
        ]);
    }

    public int AllocatedBudget { get; private set; }

    /// <summary>Nobody can give what he hasn't got.</summary>
    public void Show(int pointsLeft)
    {
        // The constructor leaves the number blank, so Show is needed once before the row is seen,
        // and again after each change.
        value.Text = Figures.Whole(AllocatedBudget);
        less.IsEnabled = AllocatedBudget > minimum;
        // The upper limit lies only here: the step itself checks the minimum alone. With 0 or
        // fewer points left nothing can be added, but points can still be taken back.
        more.IsEnabled = pointsLeft > 0;
    }

    private Button CreateStep(MaterialIconKind icon, string name, int step, Action changed)
    {
        Button button = new() { Classes = { "square", "small" }, VerticalAlignment = VerticalAlignment.Center };
        Look.SetIcon(button, icon);
        Avalonia.Automation.AutomationProperties.SetName(button, name);
        button.Click += (_, _) =>
        {
            // The amount must change before the action runs, since whoever listens will want the
            // new one. At minimum 1, a step down from 1 stays at 1.
            AllocatedBudget = Math.Max(minimum, AllocatedBudget + step);
            changed();
        };
        return button;
    }
}
