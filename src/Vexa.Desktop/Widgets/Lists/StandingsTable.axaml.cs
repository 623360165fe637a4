/*
 * Holds the title, the figure's heading and the rows as styled properties, so that markup can bind
 * or set them. New rows pass through the property system, where the table decides which optional
 * columns have anything to show.
 */
using Avalonia;

namespace Vexa.Desktop.Widgets;

/// <summary>A table of teams in a panel. A row that is opened raises <see cref="RowList.RowOpenedEvent"/>.</summary>
public sealed partial class StandingsTable : GameControl
{
    public static readonly StyledProperty<string?> TitleProperty = AvaloniaProperty.Register<StandingsTable, string?>(nameof(Title));
    public static readonly StyledProperty<string?> FigureHeaderProperty = AvaloniaProperty.Register<StandingsTable, string?>(nameof(FigureHeader));
    public static readonly StyledProperty<IReadOnlyList<StandingsRow>?> RowsProperty =
        AvaloniaProperty.Register<StandingsTable, IReadOnlyList<StandingsRow>?>(nameof(Rows));

    public StandingsTable()
    {
        InitializeComponent();
        // A usual heading for tables ranked by the share of won games; whoever ranks by another
        // figure sets it afterwards.
        FigureHeader = GetString("standings_percentage");
    }

    public string? Title
    {
        get => GetValue(TitleProperty);
        set => SetValue(TitleProperty, value);
    }

    /// <summary>What the teams are ranked by.</summary>
    public string? FigureHeader
    {
        get => GetValue(FigureHeaderProperty);
        set => SetValue(FigureHeaderProperty, value);
    }

    public IReadOnlyList<StandingsRow>? Rows
    {
        get => GetValue(RowsProperty);
        set => SetValue(RowsProperty, value);
    }

    protected override void OnPropertyChanged(AvaloniaPropertyChangedEventArgs change)
    {
        base.OnPropertyChanged(change);
        if (change.Property == RowsProperty)
        {
            // The two tests treat missing rows differently: without a list the record stays
            // visible and the streak is hidden. An empty list hides both, and one row with a
            // record or streak is enough to show its column.
            Record.IsVisible = Rows?.Any(row => row.HasRecord) != false;
            Streak.IsVisible = Rows?.Any(row => row.HasStreak) == true;
        }
    }
}
