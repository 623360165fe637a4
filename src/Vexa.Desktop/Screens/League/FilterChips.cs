using Avalonia.Controls;
using Avalonia.Controls.Primitives;
using Avalonia.Input;

namespace Vexa.Desktop.Screens.League;

/// <summary>Filters that a click switches on and off. Without one, everything passes.</summary>
public sealed class FilterChips : WrapPanel
{
    private readonly List<int> chosen = [];

    private bool isSwitching;

    public FilterChips()
    {
        ItemSpacing = LineSpacing = 6;
        XYFocus.SetNavigationModes(this, XYFocusNavigationModes.Keyboard);
        KeyboardNavigation.SetTabNavigation(this, KeyboardNavigationMode.Once);
    }

    public event Action? Changed;

    /// <summary>Switching one on switches the others off.</summary>
    public bool IsSingle { get; set; }

    /// <summary>The filters that are on, by their place, in the order in which they were switched on.</summary>
    public IReadOnlyList<int> Chosen => chosen;

    public void SetLabels(IEnumerable<string> labels)
    {
        Children.Clear();
        Children.AddRange(labels.Select(Create));
    }

    public void Clear() => Switch(() => Chips.ForEach(chip => chip.IsChecked = false));

    private List<ToggleButton> Chips => [.. Children.OfType<ToggleButton>()];

    private ToggleButton Create(string label, int index)
    {
        ToggleButton chip = new() { Content = label, Classes = { "small", "filter" } };
        chip.IsCheckedChanged += (_, _) => OnSwitched(chip, index);
        return chip;
    }

    private void OnSwitched(ToggleButton chip, int index)
    {
        chosen.Remove(index);
        if (chip.IsChecked == true)
        {
            if (IsSingle)
            {
                Switch(() => Chips.ForEach(other => other.IsChecked = other == chip));
            }

            chosen.Add(index);
        }

        if (!isSwitching)
        {
            Changed?.Invoke();
        }
    }

    /// <summary>Several at once are one change.</summary>
    private void Switch(Action change)
    {
        bool wasSwitching = isSwitching;
        isSwitching = true;
        change();
        isSwitching = wasSwitching;
    }
}
