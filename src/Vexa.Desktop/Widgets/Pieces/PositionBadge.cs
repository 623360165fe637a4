using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Vexa.Desktop.Widgets;

/// <summary>A player's position in two letters, on the team's colour.</summary>
public sealed class PositionBadge : Border
{
    public static readonly StyledProperty<int> PositionProperty = AvaloniaProperty.Register<PositionBadge, int>(nameof(Position), -1);

    private readonly PositionName name = new() { HorizontalAlignment = HorizontalAlignment.Center, VerticalAlignment = VerticalAlignment.Center };

    public PositionBadge() => Child = name;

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
            name.Position = Position;
        }
    }
}
