using Avalonia.Controls;

namespace Vexa.Desktop.Screens.Match;

/// <summary>One way to rest players, with what it does.</summary>
public sealed partial class StrategyCell : Button
{
    public StrategyCell() => InitializeComponent();

    protected override Type StyleKeyOverride => typeof(Button);

    public void Show(string title, string text, bool isSelected)
    {
        (StrategyTitle.Text, StrategyDescription.Text) = (title, text);

        // The keyboard begins at what holds now, which also brings it into sight.
        IsDefault = SelectedMark.IsVisible = isSelected;
        PlaySound.SetSoundToPlay(this, FxManager.AvailableSounds.SOFT_CLICK);
    }
}
