using Avalonia.Controls;
using Avalonia.Input;

namespace Vexa.Desktop.Screens.Match;

/// <summary>The base of the dialogs in which the coach picks how his team shall play.</summary>
public abstract class CoachingPicker : GamePopup
{
    private const double Wide = 560;
    private const double MostHeight = 480;

    private readonly StackPanel content = new();

    protected CoachingPicker()
    {
        DialogWidth = Wide;
        XYFocus.SetNavigationModes(content, XYFocusNavigationModes.Keyboard);
        Content = new ScrollViewer { Content = content, MaxHeight = MostHeight };
        AddButton(GetString("close"));
    }

    protected void Clear() => content.Children.Clear();

    protected void Add(StrategyCell cell, bool isSelected, Action select)
    {
        cell.SetSelected(isSelected);

        // The keyboard begins at what holds now, which also brings it into sight.
        cell.IsDefault = isSelected;
        PlaySound.SetSoundToPlay(cell, FxManager.AvailableSounds.SOFT_CLICK);
        cell.Click += (_, _) => select();
        content.Children.Add(cell);
    }
}
