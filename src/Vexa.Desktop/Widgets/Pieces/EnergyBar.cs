/*
 * Shows an energy value as a number with a small bar in front of it. Setting Energy is all a
 * caller does: the change handler then rewrites the figure, the filled share and the tone
 * together, so that the three agree.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Vexa.Desktop.Widgets;

/// <summary>How fresh a player is: a short bar and the figure. In a small window the figure stands alone.</summary>
public sealed class EnergyBar : StackPanel
{
    /// <summary>
    /// The default of -1 lies outside the range, so a first value of 0 still counts as a change and
    /// fills in the figure.
    /// </summary>
    public static readonly StyledProperty<int> EnergyProperty = AvaloniaProperty.Register<EnergyBar, int>(nameof(Energy), -1);

    private const int Full = 100;

    private readonly RatioBar bar = new() { Width = 38, VerticalAlignment = VerticalAlignment.Center };
    private readonly TextBlock figure = new() { Width = 28, Classes = { "number" }, VerticalAlignment = VerticalAlignment.Center };

    public EnergyBar()
    {
        Orientation = Orientation.Horizontal;
        Spacing = 8;
        Look.SetIsWideOnly(bar, true);
        Children.AddRange([bar, figure]);
    }

    /// <summary>0 to 100.</summary>
    public int Energy
    {
        get => GetValue(EnergyProperty);
        set => SetValue(EnergyProperty, value);
    }

    protected override void OnPropertyChanged(AvaloniaPropertyChangedEventArgs change)
    {
        base.OnPropertyChanged(change);
        if (change.Property == EnergyProperty)
        {
            figure.Text = Figures.Whole(Energy);
            // An energy of 45 gives 0.45.
            bar.Ratio = RatioBar.GetRatio(Energy, 0, Full);
            ToneExtensions.OfEnergy(Energy).Mark(bar);
        }
    }
}
