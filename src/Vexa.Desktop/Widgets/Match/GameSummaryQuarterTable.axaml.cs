/*
 * Builds the table of a game's points anew at each call: first the two teams' names in a
 * stretching column, then a narrow column for each period, and the total last. Columns are
 * appended one after another, and each takes its index from the number already there, so the order
 * of the calls is the order on screen. The markup's grid needs three rows: headings, visitor and
 * home.
 */
using Avalonia.Controls;
using Avalonia.Layout;

namespace Vexa.Desktop.Widgets;

/// <summary>The score by periods, the visitor above the home team. Overtime has one column, which shows the first one.</summary>
public sealed partial class GameSummaryQuarterTable : GameControl
{
    /// <summary>
    /// Four numbered periods and one for overtime.
    /// </summary>
    private const int MostPeriods = 5;
    private const double ColumnWidth = 38;
    private const int VisitorRow = 1;
    private const int HomeRow = 2;

    public GameSummaryQuarterTable() => InitializeComponent();

    public void SetGameScore(BasketballGameScore gameScore, SportsTeam homeTeam, SportsTeam visitorTeam)
    {
        Table.Children.Clear();
        // Drops the columns of an earlier game along with its cells; the new ones would otherwise
        // be appended behind them.
        Table.ColumnDefinitions = new ColumnDefinitions("*");
        AddTeam(visitorTeam, VisitorRow);
        AddTeam(homeTeam, HomeRow);
        // The home list sets the number of periods, so the visitor's must be at least as long.
        // With no periods yet, only the total is shown.
        int periods = Math.Min(MostPeriods, gameScore.ListQuarterHomeScores.Count);
        for (int i = 0; i < periods; i++)
        {
            // The index 3 gives "4", and 4 gives the heading for overtime.
            string header = i + 1 < MostPeriods ? Figures.Whole(i + 1) : GetString("box_score_overtime");
            AddColumn(header, gameScore.ListQuarterVisitorScores[i], gameScore.ListQuarterHomeScores[i], isTotal: false);
        }

        AddColumn(GetString("box_score_total"), gameScore.finalVisitorTeamScore, gameScore.finalHomeTeamScore, isTotal: true);
    }

    private void AddTeam(SportsTeam team, int row)
    {
        StackPanel name = new() { Orientation = Orientation.Horizontal, Spacing = 10 };
        name.Children.Add(new PictureView { Source = TeamUiUtils.GetTeamLogo(team), Width = 22, Height = 22 });
        name.Children.Add(new TextBlock { Text = Nations.GetName(team), VerticalAlignment = VerticalAlignment.Center, Classes = { "strong" } });
        Place(name, row, 0);
    }

    private void AddColumn(string header, int visitorPoints, int homePoints, bool isTotal)
    {
        // Taken before the column is added: with only the names there it is 1, the index of the
        // new column.
        int column = Table.ColumnDefinitions.Count;
        Table.ColumnDefinitions.Add(new ColumnDefinition(isTotal ? ColumnWidth + 22 : ColumnWidth, GridUnitType.Pixel));
        Place(new TextBlock { Text = header, Classes = { "head", "number" } }, 0, column);
        // Both comparisons are strict, so equal points mark neither team as higher.
        Place(Figure(visitorPoints, visitorPoints > homePoints, isTotal), VisitorRow, column);
        Place(Figure(homePoints, homePoints > visitorPoints, isTotal), HomeRow, column);
    }

    private static TextBlock Figure(int points, bool isHigher, bool isTotal)
    {
        TextBlock figure = new() { Text = Figures.Whole(points), Classes = { "number", "period" }, VerticalAlignment = VerticalAlignment.Center };
        figure.Classes.Set("higher", isHigher);
        figure.Classes.Set("total", isTotal);
        return figure;
    }

    private void Place(Control control, int row, int column)
    {
        Grid.SetRow(control, row);
        Grid.SetColumn(control, column);
        Table.Children.Add(control);
    }
}
