/*
 * Shows the translated abbreviation for a position number, looked up anew whenever Position
 * changes.
 */
using Avalonia;
using Avalonia.Controls;

namespace Vexa.Desktop.Widgets;

/// <summary>A position in two letters, as a word among others.</summary>
public sealed class PositionName : TextBlock
{
    /// <summary>
    /// With -1 as the default, setting position 0 is a change and brings up its text.
    /// </summary>
    public static readonly StyledProperty<int> PositionProperty = AvaloniaProperty.Register<PositionName, int>(nameof(Position), -1);

    public int Position
    {
        get => GetValue(PositionProperty);
        set => SetValue(PositionProperty, value);
    }

    protected override Type StyleKeyOverride => typeof(TextBlock);

    protected override void OnPropertyChanged(AvaloniaPropertyChangedEventArgs change)
    {
        base.OnPropertyChanged(change);
        if (change.Property == PositionProperty)
        {
            // A number outside the array, such as -1, gives null and so an empty text, not an
            // exception.
            Text = TranslationService.Instance.GetStringArray("player_positions_acronyms").ElementAtOrDefault(Position);
        }
    }
}
