using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Media;
using Avalonia.VisualTree;

namespace Vexa.Desktop.Framework;

/// <summary>
/// Puts a bubble where it covers least of the window: never what has to be pressed, if there is any room, then rather nothing than a text.
/// </summary>
internal static class FreePlace
{
    private const double Cell = 16;

    /// <summary>Kept free at the edges.</summary>
    private const double Edge = 20;

    private const double SizeOfTitles = 28;

    /// <summary>Below their faces, people may be covered.</summary>
    private const double FaceHeight = 0.7;

    // How much it weighs to cover a cell.

    private const int Text = 1;
    private const int Control = 8;
    private const int WhatToPress = 400;

    /// <param name="bubble">Something that stands at the top left of its parent.</param>
    /// <param name="window">What it may cover.</param>
    /// <param name="pointedAt">What the bubble speaks of.</param>
    public static void Find(Control bubble, Visual window, Visual? pointedAt = null)
    {
        if (bubble.GetVisualParent() is not { Bounds: { Width: > 0, Height: > 0 } room } parent)
        {
            return;
        }

        bubble.Margin = default;
        (bubble.HorizontalAlignment, bubble.VerticalAlignment) = (HorizontalAlignment.Left, VerticalAlignment.Top);
        bubble.Measure(Size.Infinity);
        Size size = bubble.DesiredSize;
        int[,] sums = Sum(Weigh(bubble, window, parent, room.Size, pointedAt));
        int width = Math.Min(sums.GetLength(0) - 1, Cells(size.Width / Cell) + 1);
        int height = Math.Min(sums.GetLength(1) - 1, Cells(size.Height / Cell) + 1);

        // Of places that are equally free, the one nearest to what the bubble speaks of, or else to the usual corner.
        Point anchor = pointedAt?.TransformToVisual(parent) is { } transform
            ? new Rect(pointedAt.Bounds.Size).TransformToAABB(transform).Center
            : new Point(room.Width, room.Height);
        (Point Place, double Weight) best = (default, double.MaxValue);
        for (double x = Math.Max(Edge, room.Width - size.Width - Edge); x >= Edge; x -= Cell)
        {
            for (double y = Math.Max(Edge, room.Height - size.Height - Edge); y >= Edge; y -= Cell)
            {
                int column = Math.Min(sums.GetLength(0) - 1 - width, (x / Cell).TruncateToInt());
                int row = Math.Min(sums.GetLength(1) - 1 - height, (y / Cell).TruncateToInt());
                int covered = sums[column + width, row + height] - sums[column, row + height] - sums[column + width, row] + sums[column, row];

                double distance = Math.Abs(x + (size.Width / 2) - anchor.X) + Math.Abs(y + (size.Height / 2) - anchor.Y);
                double weight = covered + (distance / (room.Width + room.Height));
                best = weight < best.Weight ? (new Point(x, y), weight) : best;
            }
        }

        bubble.Margin = new Thickness(best.Place.X, best.Place.Y, 0, 0);
    }

    private static int[,] Weigh(Visual bubble, Visual window, Visual parent, Size room, Visual? pointedAt)
    {
        int[,] cells = new int[Cells(room.Width / Cell), Cells(room.Height / Cell)];
        foreach (Control control in window.GetVisualDescendants().OfType<Control>())
        {
            int weight = control == pointedAt || control.Classes.Contains("primary") ? WhatToPress
                : control is Button or TextBox or ComboBox or ListBoxItem or TabItem || IsDrawing(control) ? Control
                : control is SideBarView ? Text
                : control is TextBlock text ? text.FontSize >= SizeOfTitles ? Control : Text
                : 0;
            if (weight > 0 && control.IsEffectivelyVisible && !bubble.IsVisualAncestorOf(control) && control.TransformToVisual(parent) is { } place)
            {
                Cover(cells, new Rect(GetShownSize(control)).TransformToAABB(place), weight);
            }
        }

        return cells;
    }

    /// <summary>Faces, things and charts: a bubble often speaks of what they show.</summary>
    private static bool IsDrawing(Control control) => control is PictureView { Covers: false } or HalfCourt or Widgets.LeadChart or LineChart or SectorPlot or PieChart;

    /// <summary>A text may have more room than it fills.</summary>
    private static Size GetShownSize(Control control) => control switch
    {
        PictureView picture => picture.Bounds.Size.WithHeight(picture.Bounds.Height * FaceHeight),
        TextBlock { TextAlignment: TextAlignment.Start or TextAlignment.Left } text => text.Bounds.Size.WithWidth(Math.Min(text.Bounds.Width, text.TextLayout.WidthIncludingTrailingWhitespace)),
        _ => control.Bounds.Size,
    };

    private static void Cover(int[,] cells, Rect place, int weight)
    {
        int right = Math.Min(cells.GetLength(0), Cells(place.Right / Cell));
        int bottom = Math.Min(cells.GetLength(1), Cells(place.Bottom / Cell));
        for (int column = Math.Max(0, (place.X / Cell).TruncateToInt()); column < right; column++)
        {
            for (int row = Math.Max(0, (place.Y / Cell).TruncateToInt()); row < bottom; row++)
            {
                cells[column, row] = Math.Max(cells[column, row], weight);
            }
        }
    }

    private static int Cells(double count) => Math.Ceiling(count).TruncateToInt();

    /// <summary>At each corner of the cells, the weight of all that lies above and left of it.</summary>
    private static int[,] Sum(int[,] cells)
    {
        int[,] sums = new int[cells.GetLength(0) + 1, cells.GetLength(1) + 1];
        for (int column = 0; column < cells.GetLength(0); column++)
        {
            for (int row = 0; row < cells.GetLength(1); row++)
            {
                sums[column + 1, row + 1] = cells[column, row] + sums[column, row + 1] + sums[column + 1, row] - sums[column, row];
            }
        }

        return sums;
    }
}
