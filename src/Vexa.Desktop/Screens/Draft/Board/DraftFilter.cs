/*
 * Builds a row of toggle chips from the translated positions and raises Changed when one is
 * switched, so that a listener can ask Shows again. A position is an index into that array of
 * translations.
 */
using Avalonia.Controls;
using Avalonia.Controls.Primitives;

namespace Vexa.Desktop.Screens.Draft;

/// <summary>One chip for each position. With none of them pressed, everyone is shown.</summary>
public sealed class DraftFilter : StackPanel
{
    private readonly List<ToggleButton> chips;

    public DraftFilter()
    {
        Orientation = Avalonia.Layout.Orientation.Horizontal;
        Spacing = 6;
        chips = [.. TranslationService.Instance.GetStringArray("player_positions_acronyms").Select(CreateChip)];
        Children.AddRange(chips);
    }

    public event Action? Changed;

    /// <summary>
    /// Lets the styles written for StackPanel apply to this subclass as well.
    /// </summary>
    protected override Type StyleKeyOverride => typeof(StackPanel);

    /// <summary>
    /// With only chip 2 pressed, position 2 is shown and position 0 is not.
    /// </summary>
    public bool Shows(int position) => !chips.Exists(chip => chip.IsChecked == true) || chips[position].IsChecked == true;

    /// <summary>
    /// Changed is raised once for each chip that was pressed, so twice for two.
    /// </summary>
    public void Clear() => chips.ForEach(chip => chip.IsChecked = false);

    private ToggleButton CreateChip(string position, int index)
    {
        ToggleButton chip = new() { Content = position, Classes = { "small", "position" } };
        ToolTip.SetTip(chip, TranslationService.Instance.GetStringArray("player_positions")[index]);
        chip.IsCheckedChanged += (_, _) => Changed?.Invoke();
        return chip;
    }
}
