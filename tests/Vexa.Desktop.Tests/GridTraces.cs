using Avalonia;
using Avalonia.Controls;

namespace Vexa.Desktop.Tests;

/// <summary>
/// All grids of Avalonia reckon in one array, where the rows and columns of a closed page stay until another page needs their places. Nothing else holds
/// it then. This one has more columns than any page and writes over all of it at once.
/// </summary>
internal sealed class GridTraces
{
    private const int Columns = 64;

    private readonly Grid grid = new() { Children = { new Control() } };

    public GridTraces()
    {
        // The array has two places for each column, and only one with a smallest and a largest width takes both.
        grid.ColumnDefinitions.AddRange(Enumerable.Range(0, Columns).Select(_ => new ColumnDefinition(GridLength.Star) { MinWidth = 1, MaxWidth = 1 }));
        Cover();
    }

    public void Cover()
    {
        grid.InvalidateMeasure();
        grid.Measure(new Size(Columns, 1));
    }
}
