/*
 * Draws a whole number as a row of five pieces and relights them whenever the value property
 * changes.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Controls.Primitives;

namespace Vexa.Desktop.Screens.Roster;

/// <summary>A value from 0 to 100 in five pieces.</summary>
public sealed class GaugeBar : UniformGrid
{
    /// <summary>
    /// Starting at -1 makes a first value of 0 a real change, so the pieces get lit.
    /// </summary>
    public static readonly StyledProperty<int> ValueProperty = AvaloniaProperty.Register<GaugeBar, int>(nameof(Value), -1);

    private const int Pieces = 5;
    private const int Piece = 100 / Pieces;

    public GaugeBar()
    {
        (Rows, Columns, ColumnSpacing) = (1, Pieces, 3);
        Children.AddRange(Enumerable.Range(0, Pieces).Select(_ => new Border { Classes = { "gauge-piece" } }));
    }

    public int Value
    {
        get => GetValue(ValueProperty);
        set => SetValue(ValueProperty, value);
    }

    protected override void OnPropertyChanged(AvaloniaPropertyChangedEventArgs change)
    {
        base.OnPropertyChanged(change);
        if (change.Property == ValueProperty)
        {
            // Index of the last lit piece: 0 gives 0 and lights one, 45 gives 2 and lights three,
            // 100 counts as 99 and lights all five.
            int level = Math.Min(99, Value) / Piece;
            for (int i = 0; i < Pieces; i++)
            {
                Children[i].Classes.Set("full", i <= level);
            }
        }
    }
}
