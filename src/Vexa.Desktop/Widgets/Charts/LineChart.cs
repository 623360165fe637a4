/*
 * Draws the lines of a LineChartData with a grid, an optional marker and value labels. Each Render
 * builds a new Scale from the data and the control's size, and all drawing steps place their
 * points through it, which keeps grid, lines and labels aligned. The order is grid, lines, marker,
 * values, so later parts lie over earlier ones. Apart from Data nothing is kept between renders,
 * and brushes are looked up anew each time.
 */
using System.Globalization;
using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;

namespace Vexa.Desktop.Widgets;

/// <summary>Values over time as lines, on a grid of round numbers.</summary>
public class LineChart : Control
{
    public static readonly StyledProperty<LineChartData?> DataProperty = AvaloniaProperty.Register<LineChart, LineChartData?>(nameof(Data));

    private const double LabelsWidth = 30;
    private const double Edge = 10;
    private const double LegendHeight = 18;
    private const double TextSize = 12;
    private const double AreaOpacity = 0.12;
    /// <summary>
    /// Bounds the range, not the finished grid: values from 1 to 11 give a step of 2, and rounding
    /// outwards to 0 and 12 makes six steps.
    /// </summary>
    private const int MostGridSteps = 5;

    /// <summary>What the labels can still tell apart.</summary>
    private const double LeastStep = 0.01;

    /// <summary>With more points the dots would hide the line.</summary>
    private const int MostDots = 24;

    /// <summary>
    /// The 10 must stay, because a rough step of 7 times the power of ten finds no other match and
    /// First would throw.
    /// </summary>
    private static readonly double[] RoundSteps = [1, 2, 5, 10];

    /// <summary>
    /// Reacts to a new value of Data. Points changed inside the present one don't cause a redraw by
    /// this.
    /// </summary>
    static LineChart() => AffectsRender<LineChart>(DataProperty);

    public LineChart()
    {
        ActualThemeVariantChanged += (_, _) => InvalidateVisual();
        ResourcesChanged += (_, _) => InvalidateVisual();
    }

    public LineChartData? Data
    {
        get => GetValue(DataProperty);
        set => SetValue(DataProperty, value);
    }

    public override void Render(DrawingContext context)
    {
        // Scale takes the minimum and maximum of all points, which would throw if there were none.
        if (Data is not { } data || !data.AllPoints.Any())
        {
            return;
        }

        Scale scale = new(data, Bounds.Size);
        DrawGrid(context, data, scale);
        // Drawn from last to first, so that the first line lies on top.
        foreach (ChartLine line in data.Lines.Reverse())
        {
            DrawLine(context, line, scale, hasArea: data.Lines.Count == 1);
        }

        if (data.Marker is { } marker)
        {
            context.DrawEllipse(Find("t1"), new Pen(Find("s1"), 2), scale.Place(marker), 6, 6);
        }

        DrawValues(context, data, scale);
    }

    private void DrawGrid(DrawingContext context, LineChartData data, Scale scale)
    {
        // Adding steps such as 0.1 drifts, with three of them giving slightly more than 0.3. The
        // half step of tolerance keeps the topmost line from being lost.
        for (double value = scale.Bottom; value <= scale.Top + scale.Step / 2; value += scale.Step)
        {
            double y = scale.Y(value);
            context.DrawLine(new Pen(Find("line")), new Point(scale.Area.Left, y), new Point(scale.Area.Right, y));
            FormattedText label = Write(value.ToString("0.##", CultureInfo.CurrentCulture), "t3");
            context.DrawText(label, new Point(scale.Area.Left - 8 - label.Width, y - label.Height / 2));
        }

        Pen dots = new(Find("t3"), 1.5, new DashStyle([2, 3], 0));
        foreach (double y in data.Levels.Select(scale.Y))
        {
            context.DrawLine(dots, new Point(scale.Area.Left, y), new Point(scale.Area.Right, y));
        }

        foreach (double x in data.Moments.Select(scale.X))
        {
            context.DrawLine(new Pen(Find("t3")), new Point(x, scale.Area.Top), new Point(x, scale.Area.Bottom));
        }

        for (int i = 0; i < data.Legend.Count; i++)
        {
            FormattedText label = Write(data.Legend[i], "t3");
            // Three captions stand at 0, 0.5 and 1 of the width. A single one goes to the middle,
            // which also avoids dividing zero by zero.
            double share = data.Legend.Count == 1 ? 0.5 : i / (data.Legend.Count - 1.0);
            double x = scale.Left + scale.Width * share - label.Width / 2;
            // Outer captions are pushed back inside the control. The inner Max is needed because
            // Clamp throws when its upper limit is below the lower one.
            context.DrawText(label, new Point(Math.Clamp(x, 0, Math.Max(0, Bounds.Width - label.Width)), Bounds.Height - label.Height));
        }
    }

    private void DrawLine(DrawingContext context, ChartLine line, Scale scale, bool hasArea)
    {
        IBrush? color = line.TeamColor is { } team ? new SolidColorBrush(AccentColors.Of(team, ActualThemeVariant == Avalonia.Styling.ThemeVariant.Dark).Mark) : Find("mark");
        IBrush? past = Find("t3");
        Point[] places = [.. line.Points.Select(scale.Place)];
        // The index of the first point that isn't past, limited to the number of points.
        int bend = Math.Clamp(line.PastPoints, 0, places.Length);
        if (hasArea && places.Length > 1)
        {
            using (context.PushOpacity(AreaOpacity))
            {
                // Goes down to the bottom of the area at both ends, so that the closed shape fills
                // the space beneath the line.
                context.DrawGeometry(color, null, new PolylineGeometry([places[0].WithY(scale.Area.Bottom), .. places, places[^1].WithY(scale.Area.Bottom)], true));
            }
        }

        DashStyle? dashes = line.IsDotted ? new DashStyle([2, 3], 0) : null;
        // The past takes one point more than it counts, so that the parts join. With five points
        // and two past, grey runs through 0, 1, 2 and the colour through 2, 3, 4.
        context.DrawGeometry(null, new Pen(past, 2, dashes, lineJoin: PenLineJoin.Round), new PolylineGeometry(places.Take(bend + 1), false));
        context.DrawGeometry(null, new Pen(color, 2, dashes, lineJoin: PenLineJoin.Round), new PolylineGeometry(places.Skip(bend), false));
        if (places.Length <= MostDots && !line.IsDotted)
        {
            for (int i = 0; i < places.Length; i++)
            {
                context.DrawEllipse(i < bend ? past : color, new Pen(Find("s1"), 2), places[i], 4.5, 4.5);
            }
        }
    }

    private void DrawValues(DrawingContext context, LineChartData data, Scale scale)
    {
        // Only the first line gets value labels and a mark on its last point.
        IReadOnlyList<Point> points = data.Lines[0].Points;
        if (data.MarksLast && points.Count > 0)
        {
            context.DrawEllipse(Find("t1"), null, scale.Place(points[^1]), 6, 6);
        }

        // Starts at the last point unless all are to be labelled, and doesn't run at all when
        // neither ShowLabels nor MarksLast is set.
        for (int i = data.ShowLabels ? 0 : points.Count - 1; i < points.Count && (data.ShowLabels || data.MarksLast); i++)
        {
            // The start is -1 when the first line is empty while another has points.
            if (i < 0)
            {
                continue;
            }

            Point place = scale.Place(points[i]);
            FormattedText label = Write(data.IsFloatData ? points[i].Y.ToSimplePercentageString() : Figures.Whole(points[i].Y.TruncateToInt()), "t1", FontWeight.Bold);

            // Below the point when the line comes down to it.
            bool isBelow = i > 0 && points[i - 1].Y > points[i].Y && place.Y + 9 + label.Height < scale.Area.Bottom;
            // Centred on the point and 9 units away from it, but moved left where it would pass
            // the control's right edge.
            Point corner = new(Math.Min(place.X - label.Width / 2, Bounds.Width - label.Width), isBelow ? place.Y + 9 : place.Y - 9 - label.Height);
            if (data.Moments.Contains(points[i].X))
            {
                if (isBelow)
                {
                    // Beside the line that marks the moment.
                    corner = corner.WithX(place.X + 7);
                }
                else
                {
                    // Above the point the label stays centred on the moment's line, so a filled
                    // background hides the line behind the text.
                    context.FillRectangle(Find("s1")!, new Rect(corner, new Size(label.Width, label.Height)));
                }
            }

            context.DrawText(label, corner);
        }
    }

    /// <summary>The distance between two lines of the grid. What is counted has none between one and two.</summary>
    internal static double GetStep(double range, bool isFloatData)
    {
        // The lower limit also keeps the logarithm defined for a range of zero, which gives
        // counted values a step of 1.
        double rough = Math.Max(range / MostGridSteps, isFloatData ? LeastStep : 1);
        double power = Math.Pow(10, Math.Floor(Math.Log10(rough)));
        // Takes the first round step that is large enough. A counted range of 37 gives a rough 7.4
        // and so 10, while a float range of 0.3 gives 0.06 and so 0.1. The factor stops a tiny
        // rounding error from choosing the next larger step.
        return power * RoundSteps.First(step => step * power >= rough * 0.9999);
    }

    private FormattedText Write(string text, string color, FontWeight weight = FontWeight.Normal) => new(
        text,
        CultureInfo.CurrentCulture,
        FlowDirection.LeftToRight,
        new Typeface(GetValue(TextBlock.FontFamilyProperty), weight: weight),
        TextSize,
        Find(color));

    private IBrush? Find(string name) => Look.FindBrush(this, name);

    /// <summary>Where values lie on the chart.</summary>
    private sealed class Scale
    {
        private readonly double first;
        private readonly double span;

        public Scale(LineChartData data, Size size)
        {
            first = data.AllPoints.Min(point => point.X);
            span = data.AllPoints.Max(point => point.X) - first;
            // Top has to cover the highest point, the marker and the wished MaxY. A missing marker
            // counts as MinY, so it doesn't raise the maximum over that floor.
            double highest = Math.Max(data.MaxY, Math.Max(data.AllPoints.Max(point => point.Y), data.Marker?.Y ?? data.MinY));
            Step = GetStep(highest - data.MinY, data.IsFloatData);
            Bottom = Math.Floor(data.MinY / Step) * Step;
            // At least one step above Bottom, since Y divides by the difference. Data that is zero
            // throughout gets a scale from 0 to 1.
            Top = Math.Max(Bottom + Step, Math.Ceiling(highest / Step) * Step);
            double below = Edge + (data.Legend.Count > 0 ? LegendHeight : 0);
            // A size of at least 1 keeps the rectangle valid when the control is smaller than its
            // margins.
            Area = new Rect(LabelsWidth, Edge, Math.Max(1, size.Width - LabelsWidth - Edge), Math.Max(1, size.Height - Edge - below));
        }

        public double Step { get; }

        public double Bottom { get; }

        public double Top { get; }

        public Rect Area { get; }

        /// <summary>
        /// Points start 10 units inside the area, while the grid lines span all of it, so the first
        /// dot keeps clear of the labels.
        /// </summary>
        public double Left => Area.Left + Edge;

        public double Width => Math.Max(1, Area.Width - 2 * Edge);

        /// <summary>
        /// Subtracts from the bottom because y grows downwards: on a scale from 0 to 20, a 5 lies a
        /// quarter of the height up. Values outside the scale stay at its edge.
        /// </summary>
        public double Y(double value) => Area.Bottom - Area.Height * Math.Clamp((value - Bottom) / (Top - Bottom), 0, 1);

        /// <summary>A single point stands at the right.</summary>
        public double X(double value) => Left + Width * (span > 0 ? (value - first) / span : 1);

        public Point Place(Point point) => new(X(point.X), Y(point.Y));
    }
}
