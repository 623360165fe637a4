/*
 * Lays out a fixed row of letter chips and copies two styled properties onto them. The chips are
 * made once and reused; a change of Columns or HasFigures arrives in OnPropertyChanged, which
 * rewrites text and style class of every chip, so the two may be set in either order.
 */
using Avalonia;
using Avalonia.Controls;

namespace Vexa.Desktop.Widgets;

/// <summary>The five columns of a player side by side: grades, or figures.</summary>
public sealed class LineupGrades : StackPanel
{
    public static readonly StyledProperty<string[]?> ColumnsProperty = AvaloniaProperty.Register<LineupGrades, string[]?>(nameof(Columns));
    public static readonly StyledProperty<bool> HasFiguresProperty = AvaloniaProperty.Register<LineupGrades, bool>(nameof(HasFigures));

    private readonly LetterChip[] chips = [.. Enumerable.Range(0, LineupColumns.Count).Select(_ => new LetterChip())];

    public LineupGrades()
    {
        Orientation = Avalonia.Layout.Orientation.Horizontal;
        Children.AddRange(chips);
    }

    public string[]? Columns
    {
        get => GetValue(ColumnsProperty);
        set => SetValue(ColumnsProperty, value);
    }

    public bool HasFigures
    {
        get => GetValue(HasFiguresProperty);
        set => SetValue(HasFiguresProperty, value);
    }

    protected override void OnPropertyChanged(AvaloniaPropertyChangedEventArgs change)
    {
        base.OnPropertyChanged(change);
        if (change.Property != ColumnsProperty && change.Property != HasFiguresProperty)
        {
            return;
        }

        for (int i = 0; i < chips.Length; i++)
        {
            // Null Columns clears the grades. Otherwise the array needs an entry for each chip, as
            // the loop counts chips and a shorter one would throw.
            chips[i].Grade = Columns?[i];
            chips[i].Classes.Set("figure", HasFigures);
        }
    }
}
