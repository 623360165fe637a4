/*
 * Shows a text with a round colour sample before it; each change of Text updates both through
 * OnPropertyChanged.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Controls.Shapes;
using Avalonia.Layout;
using Avalonia.Media;

namespace Vexa.Desktop.Widgets;

/// <summary>A colour of the team editor by name, with a sample of it. A name that isn't a colour stands alone.</summary>
public sealed class ColoredDropdownLabel : StackPanel
{
    public static readonly StyledProperty<string?> TextProperty = AvaloniaProperty.Register<ColoredDropdownLabel, string?>(nameof(Text));

    /// <summary>
    /// Hidden until Text names a known colour.
    /// </summary>
    private readonly Ellipse sample = new() { Width = 16, Height = 16, IsVisible = false };
    private readonly TextBlock label = new() { VerticalAlignment = VerticalAlignment.Center };

    public ColoredDropdownLabel()
    {
        Orientation = Orientation.Horizontal;
        Spacing = 10;
        Children.AddRange([sample, label]);
    }

    public string? Text
    {
        get => GetValue(TextProperty);
        set => SetValue(TextProperty, value);
    }

    protected override void OnPropertyChanged(AvaloniaPropertyChangedEventArgs change)
    {
        base.OnPropertyChanged(change);
        if (change.Property == TextProperty)
        {
            label.Text = Text;
            // The lookup goes by the name as it is shown. Null, or a name the team data doesn't
            // know, gives no code, which hides the sample while the label keeps its text.
            string? code = Text is null ? null : DataContainer.Instance.GetTeamData().GetColorByName(Text)?.Code;
            sample.IsVisible = code is not null;
            sample.Fill = new SolidColorBrush(TeamUiUtils.ParseColor(code));
        }
    }
}
