using Avalonia;
using Avalonia.Controls;
using Avalonia.Controls.Presenters;
using Avalonia.Layout;
using Avalonia.Media;
using Avalonia.VisualTree;

namespace Vexa.Desktop.Framework;

/// <summary>
/// What a window shows where, seen by a bubble that wants to cover least of it: never what has to be pressed, if there is any room, then
/// rather a drawing than a text.
/// </summary>
internal sealed class FreePlace
{
    private const double Cell = 16;

    /// <summary>Kept free at the edges.</summary>
    private const double Edge = 20;

    private const double SizeOfTitles = 28;

    /// <summary>Below their faces, people may be covered.</summary>
    private const double FaceHeight = 0.7;

    /// <summary>A drawing that fills more of the window is the ground on which all else stands.</summary>
    private const double LargestThing = 0.9;

    // How much it weighs to cover a cell. Whatever the size of a drawing, the smallest text is worth more.

    private const int Ground = 1;
    private const int Thing = 8;
    private const int Text = 200;
    private const int Control = 400;
    private const int WhatToPress = 4000;

    /// <summary>Higher buttons are drawn things or doors, of which enough stays to be pressed.</summary>
    private const double HighestControl = 96;

    private readonly Control bubble;
    private readonly Visual parent;
    private readonly Visual? pointedAt;
    private readonly Size room;
    private readonly int[,] cells;

    private FreePlace(Control bubble, Visual parent, Visual window, Visual? pointedAt)
    {
        (this.bubble, this.parent, this.pointedAt, room) = (bubble, parent, pointedAt, parent.Bounds.Size);
        cells = new int[Cells(room.Width / Cell), Cells(room.Height / Cell)];
        Weigh(window, new Rect(room));
    }

    /// <param name="bubble">Something that stands at the top left of its parent.</param>
    /// <param name="window">What it may cover.</param>
    /// <param name="pointedAt">What the bubble speaks of.</param>
    /// <returns>Nothing before the first layout.</returns>
    public static FreePlace? Look(Control bubble, Visual window, Visual? pointedAt = null) =>
        bubble.GetVisualParent() is { Bounds: { Width: > 0, Height: > 0 } } parent ? new FreePlace(bubble, parent, window, pointedAt) : null;

    /// <summary>Whether everything stands where it stood.</summary>
    public bool IsLike(FreePlace? other) => other is not null && room == other.room && cells.Cast<int>().SequenceEqual(other.cells.Cast<int>());

    /// <summary>Whether the bubble covers nothing where it stands.</summary>
    public bool IsFree() => Sum(Sum(), bubble.Bounds.Position, bubble.Bounds.Size) == 0;

    /// <summary>Puts the bubble at its best place.</summary>
    /// <returns>How much it covers there.</returns>
    public int Take()
    {
        bubble.Margin = default;
        (bubble.HorizontalAlignment, bubble.VerticalAlignment) = (HorizontalAlignment.Left, VerticalAlignment.Top);
        // A part that has changed tells it to the next layout, not to the bubble.
        foreach (Layoutable part in bubble.GetSelfAndVisualDescendants().OfType<Layoutable>())
        {
            part.InvalidateMeasure();
        }

        bubble.Measure(Size.Infinity);
        Size size = bubble.DesiredSize;
        int[,] sums = Sum();

        // Of places that are equally free, the one nearest to what the bubble speaks of, or else to the usual corner.
        Point anchor = pointedAt?.TransformToVisual(parent) is { } transform
            ? new Rect(pointedAt.Bounds.Size).TransformToAABB(transform).Center
            : new Point(room.Width, room.Height);
        (Point Place, int Covered, double Weight) best = (default, int.MaxValue, double.MaxValue);
        for (double x = Math.Max(Edge, room.Width - size.Width - Edge); x >= Edge; x -= Cell)
        {
            for (double y = Math.Max(Edge, room.Height - size.Height - Edge); y >= Edge; y -= Cell)
            {
                int covered = Sum(sums, new Point(x, y), size);
                double distance = Math.Abs(x + (size.Width / 2) - anchor.X) + Math.Abs(y + (size.Height / 2) - anchor.Y);
                double weight = covered + (distance / (room.Width + room.Height));
                best = weight < best.Weight ? (new Point(x, y), covered, weight) : best;
            }
        }

        bubble.Margin = new Thickness(best.Place.X, best.Place.Y, 0, 0);
        return best.Covered;
    }

    private void Weigh(Visual visual, Rect seen)
    {
        // A screen that has just opened is still fading in.
        if (!visual.IsVisible || (visual.Opacity == 0 && visual is not AbstractScreen) || visual == bubble || visual.TransformToVisual(parent) is not { } place)
        {
            return;
        }

        if (visual.ClipToBounds)
        {
            seen = seen.Intersect(new Rect(visual.Bounds.Size).TransformToAABB(place));
        }

        if (visual is Control control && GetWeight(control) is > 0 and int weight)
        {
            Cover(new Rect(GetShownSize(control)).TransformToAABB(place).Intersect(seen), weight);
        }

        foreach (Visual child in visual.GetVisualChildren())
        {
            Weigh(child, seen);
        }
    }

    private int GetWeight(Control control) => control switch
    {
        _ when control == pointedAt || control.Classes.Contains("primary") => WhatToPress,
        Button or { Cursor: not null } or TextBox or ComboBox or ListBoxItem or TabItem or SpeechBubble => control.Bounds.Height > HighestControl ? Thing : Control,
        SideBarView => Ground,
        TextBlock text => text.FontSize >= SizeOfTitles ? Control : Text,
        PictureView when IsDrawing(control) => Thing,
        _ => IsDrawing(control) ? Text : 0,
    };

    /// <summary>Faces and things, of which a bubble often speaks, and charts, which have figures.</summary>
    private bool IsDrawing(Control control) =>
        control is not (Panel or Decorator or ContentPresenter or Facet or CourtLines or PictureView { Covers: true })
        && !control.GetVisualChildren().Any()
        && control.Bounds.Width * control.Bounds.Height < LargestThing * room.Width * room.Height;

    /// <summary>A text may have more room than it fills.</summary>
    private static Size GetShownSize(Control control) => control switch
    {
        PictureView picture => picture.Bounds.Size.WithHeight(picture.Bounds.Height * FaceHeight),
        TextBlock { TextAlignment: TextAlignment.Start or TextAlignment.Left } text => text.Bounds.Size.WithWidth(Math.Min(text.Bounds.Width, text.TextLayout.WidthIncludingTrailingWhitespace)),
        _ => control.Bounds.Size,
    };

    private void Cover(Rect place, int weight)
    {
        if (place.Width <= 0 || place.Height <= 0)
        {
            return;
        }

        for (int column = (place.X / Cell).TruncateToInt(); column < Math.Min(cells.GetLength(0), Cells(place.Right / Cell)); column++)
        {
            for (int row = (place.Y / Cell).TruncateToInt(); row < Math.Min(cells.GetLength(1), Cells(place.Bottom / Cell)); row++)
            {
                cells[column, row] = Math.Max(cells[column, row], weight);
            }
        }
    }

    private static int Cells(double count) => Math.Ceiling(count).TruncateToInt();

    /// <summary>At each corner of the cells, the weight of all that lies above and left of it.</summary>
    private int[,] Sum()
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

    private static int Sum(int[,] sums, Point corner, Size size)
    {
        (int left, int top) = (Limit(corner.X / Cell, 0), Limit(corner.Y / Cell, 1));
        (int right, int bottom) = (Limit(Math.Ceiling((corner.X + size.Width) / Cell), 0), Limit(Math.Ceiling((corner.Y + size.Height) / Cell), 1));
        return sums[right, bottom] - sums[left, bottom] - sums[right, top] + sums[left, top];

        int Limit(double cell, int side) => Math.Clamp(cell.TruncateToInt(), 0, sums.GetLength(side) - 1);
    }
}
