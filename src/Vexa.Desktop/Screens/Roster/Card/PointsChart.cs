/*
 * Draws a line chart by hand in Render: first the grid with its labels, then the dotted average,
 * the line through the games, and the points on top of it. All heights go through the local
 * function Y, so they share one scale that follows from the highest score. Brushes are looked up
 * by name at each drawing, which is why a change of theme has to ask for a new one.
 */
using System.Globalization;
using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;

namespace Vexa.Desktop.Screens.Roster;

/// <summary>A player's points from game to game, with his average as a dotted line.</summary>
public sealed class PointsChart : Control
{
    public static readonly StyledProperty<IReadOnlyList<int>> PointsProperty = AvaloniaProperty.Register<PointsChart, IReadOnlyList<int>>(nameof(Points), []);

    private const int GridStep = 10;
    private const double LabelsWidth = 30;
    private const double Edge = 10;
    private const double TextSize = 12;

    /// <summary>
    /// Setting another list redraws the chart. Changing the same list in place raises no property
    /// change and so draws nothing new.
    /// </summary>
    static PointsChart() => AffectsRender<PointsChart>(PointsProperty);

    public PointsChart() => ActualThemeVariantChanged += (_, _) => InvalidateVisual();

    /// <summary>The latest last.</summary>
    public IReadOnlyList<int> Points
    {
        get => GetValue(PointsProperty);
        set => SetValue(PointsProperty, value);
    }

    public override void Render(DrawingContext context)
    {
        if (Points.Count == 0)
        {
            return;
        }

        // The scale ends at the next ten above the highest score, and at 20 or more: 7 gives 20,
        // 30 gives 40, 34 gives 40. So the highest point stays below the upper edge.
        int top = Math.Max(2, Points.Max() / GridStep + 1) * GridStep;
        Rect area = new(LabelsWidth, Edge, Math.Max(1, Bounds.Width - LabelsWidth - Edge), Math.Max(1, Bounds.Height - 2 * Edge));
        // A scale beyond 40 gets a line at every 20 to keep the labels apart: with 50 they stand
        // at 0, 20 and 40.
        int step = top > 4 * GridStep ? 2 * GridStep : GridStep;
        for (int value = 0; value <= top; value += step)
        {
            context.DrawLine(new Pen(Find("line")), new Point(area.Left, Y(value)), new Point(area.Right, Y(value)));
            FormattedText label = Write(value, FontWeight.Normal, "t3");
            context.DrawText(label, new Point(area.Left - 8 - label.Width, Y(value) - label.Height / 2));
        }

        double average = Y(Points.Average());
        context.DrawLine(new Pen(Find("t3"), 1.5, new DashStyle([2, 3], 0)), new Point(area.Left, average), new Point(area.Right, average));

        // The games are spread evenly, three of them at 0, 0.5 and 1 of the width. A single game
        // goes to the right end, which also avoids dividing by zero.
        Point[] places = [.. Points.Select((points, index) => new Point(area.Left + Edge + (area.Width - 2 * Edge) * (Points.Count == 1 ? 1 : index / (Points.Count - 1.0)), Y(points)))];
        context.DrawGeometry(null, new Pen(Find("mark"), 2, lineJoin: PenLineJoin.Round), new PolylineGeometry(places, false));
        foreach (Point place in places[..^1])
        {
            context.DrawEllipse(Find("mark"), new Pen(Find("s1"), 2), place, 4.5, 4.5);
        }

        context.DrawEllipse(Find("t1"), null, places[^1], 6, 6);
        FormattedText last = Write(Points[^1], FontWeight.Bold, "t1");
        // Y grows downwards, so a smaller Y means more points. After 20 and then 12 the line comes
        // from above, and the label goes below the point to keep clear of it.
        bool hasFallen = places.Length > 1 && places[^2].Y < places[^1].Y;
        context.DrawText(last, new Point(places[^1].X - last.Width / 2, hasFallen ? places[^1].Y + 9 : places[^1].Y - 9 - last.Height));

        double Y(double value) => area.Bottom - area.Height * value / top;
    }

    private FormattedText Write(int value, FontWeight weight, string color) => new(
        value.ToString(CultureInfo.CurrentCulture),
        CultureInfo.CurrentCulture,
        FlowDirection.LeftToRight,
        new Typeface(GetValue(TextBlock.FontFamilyProperty), weight: weight),
        TextSize,
        Find(color));

    /// <summary>
    /// A name that is missing or isn't a brush gives null instead of an exception.
    /// </summary>
    private IBrush? Find(string name) => this.TryFindResource(name, ActualThemeVariant, out object? brush) ? brush as IBrush : null;
}
