using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Media;

namespace Vexa.Desktop.Widgets;

/// <summary>The heading line over lists of players. Statistics can be exchanged for others by a click on their heading.</summary>
public sealed partial class LineupTableHeaderCell : GameControl
{
    private const double ColumnWidth = 44;

    public LineupTableHeaderCell() => InitializeComponent();

    /// <summary>The heading of a statistic was clicked.</summary>
    public event Action<int>? ColumnClicked;

    /// <param name="hasRating">The rows beneath show the rating.</param>
    public void UpdateUi(StatsDisplay statsDisplay, GlobalPlayerProfile globalPlayerProfile, bool hasRating = false)
    {
        RatingHead.IsVisible = hasRating;
        string[] titles = LineupColumns.GetTitles(statsDisplay, globalPlayerProfile);
        Columns.Children.Clear();
        for (int i = 0; i < titles.Length; i++)
        {
            Columns.Children.Add(statsDisplay == StatsDisplay.Grades || ColumnClicked is null ? CreateTitle(titles[i]) : CreateButton(titles[i], i));
        }
    }

    private static TextBlock CreateTitle(string title) => new()
    {
        Text = title,
        Width = ColumnWidth,
        Margin = default,
        TextAlignment = TextAlignment.Center,
        VerticalAlignment = VerticalAlignment.Center,
        Classes = { "head" },
    };

    private Button CreateButton(string title, int column)
    {
        Button button = new() { Content = CreateTitle(title), Width = ColumnWidth, MinHeight = 28, Padding = default, Classes = { "bare" } };
        ToolTip.SetTip(button, GetString("lineup_choose_column"));
        button.Click += (_, _) => ColumnClicked?.Invoke(column);
        return button;
    }
}
