using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Vexa.Desktop.Widgets;

/// <summary>A player's position in two letters, on the team's colour.</summary>
public sealed class PositionBadge : Border
{
    public static readonly StyledProperty<int> PositionProperty = AvaloniaProperty.Register<PositionBadge, int>(nameof(Position), -1);

    private readonly TextBlock label = new() { HorizontalAlignment = HorizontalAlignment.Center, VerticalAlignment = VerticalAlignment.Center };

    public PositionBadge() => Child = label;

    /// <summary>0 for a point guard to 4 for a centre.</summary>
    public int Position
    {
        get => GetValue(PositionProperty);
        set => SetValue(PositionProperty, value);
    }

    protected override void OnPropertyChanged(AvaloniaPropertyChangedEventArgs change)
    {
        base.OnPropertyChanged(change);
        if (change.Property == PositionProperty)
        {
            string[] names = TranslationService.Instance.GetStringsArray("player_positions_acronyms");
            label.Text = Position >= 0 && Position < names.Length ? names[Position] : null;
        }
    }
}
