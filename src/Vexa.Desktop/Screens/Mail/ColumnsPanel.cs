/*
 * Lays its children out in up to three columns, in their order, one column after the other.
 * MeasureOverride settles the number and width of the columns and raises the height step by step
 * until TryFill finds room for all parts. The last TryFill leaves each part's column in a shared
 * array, from which ArrangeOverride places them, so arranging relies on the measuring before it.
 */
using Avalonia;
using Avalonia.Controls;

namespace Vexa.Desktop.Screens.Mail;

/// <summary>Sets its parts in the columns of a paper, as evenly as they can be parted.</summary>
internal sealed class ColumnsPanel : Panel
{
    private const double ColumnGap = 36;
    private const double PartGap = 12;
    private const double NarrowestColumn = 270;
    private const int MostColumns = 3;
    private const double Step = 6;

    private int[] columns = [];
    private int count = 1;
    private double columnWidth;

    protected override Size MeasureOverride(Size availableSize)
    {
        // The gap is added once because n columns have only n - 1 gaps. A width of 600 gives 636 /
        // 306, so 2 columns, each 636 / 2 - 36 = 282 wide.
        count = Math.Clamp((int)((availableSize.Width + ColumnGap) / (NarrowestColumn + ColumnGap)), 1, MostColumns);
        columnWidth = (availableSize.Width + ColumnGap) / count - ColumnGap;
        foreach (Control part in Children)
        {
            part.Measure(new Size(columnWidth, double.PositiveInfinity));
        }

        // A tall picture at the top of the page has its column for itself.
        double height = Children.Skip(1).Select(part => part.DesiredSize.Height).DefaultIfEmpty().Max();
        while (!TryFill(height))
        {
            height += Step;
        }

        // The first part was left out of the starting height and may stand taller than the
        // columns, so the panel grows to it.
        return new Size(availableSize.Width, Math.Max(height, Children.FirstOrDefault()?.DesiredSize.Height ?? 0));
    }

    protected override Size ArrangeOverride(Size finalSize)
    {
        double[] ends = new double[count];
        for (int i = 0; i < Children.Count; i++)
        {
            int column = columns[i];
            double height = Children[i].DesiredSize.Height;
            Children[i].Arrange(new Rect(column * (columnWidth + ColumnGap), ends[column], columnWidth, height));
            ends[column] += height + PartGap;
        }

        return finalSize;
    }

    /// <summary>Whether all parts find room in columns of this height.</summary>
    private bool TryFill(double height)
    {
        columns = new int[Children.Count];
        int column = 0;
        double end = 0;
        for (int i = 0; i < columns.Length; i++)
        {
            double part = Children[i].DesiredSize.Height;
            // An empty column takes any part, however tall, or the search could fail on the first
            // one. The end already includes the gap: at height 100, parts of 60 and 30 need 72 +
            // 30 = 102 and are separated.
            if (end > 0 && end + part > height)
            {
                column++;
                end = 0;
            }

            if (column == count)
            {
                return false;
            }

            columns[i] = column;
            end += part + PartGap;
        }

        return true;
    }
}
