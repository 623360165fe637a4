using Avalonia;
using Avalonia.Controls;

namespace Vexa.Desktop.Widgets;

/// <summary>
/// A table of teams whose rows go on into the place around it. They share its height, and something may grow or hang beside them where the
/// player's own team stands.
/// </summary>
public sealed partial class RungTable : GameControl
{
    public static readonly StyledProperty<string?> TitleProperty = AvaloniaProperty.Register<RungTable, string?>(nameof(Title));

    public RungTable() => InitializeComponent();

    public string? Title
    {
        get => GetValue(TitleProperty);
        set => SetValue(TitleProperty, value);
    }

    /// <param name="rows">All teams.</param>
    /// <param name="beside">What belongs to the row of the player's own team. It begins in that row, and reaches down to the last one.</param>
    /// <param name="isBelow">It begins below the row instead.</param>
    public void Show(IReadOnlyList<StandingsRow> rows, Control? beside, bool isBelow = false)
    {
        Streak.IsVisible = rows.Any(row => row.HasStreak);
        List.ItemsSource = rows.Select(row => new RungRow(row) { IsOwn = row.IsOwn, IsCut = row.IsCut }).ToList();
        Beside.Children.Clear();
        Beside.RowDefinitions = [.. rows.Select(_ => new RowDefinition(GridLength.Star)), new RowDefinition(new GridLength(0))];
        Beside.Width = Rung.GetRowMargin(this).Right;
        if (beside is not null)
        {
            int first = Math.Max(0, rows.ToList().FindIndex(row => row.IsOwn)) + (isBelow ? 1 : 0);
            Grid.SetRow(beside, first);
            Grid.SetRowSpan(beside, rows.Count + 1 - first);
            Beside.Children.Add(beside);
        }
    }
}
