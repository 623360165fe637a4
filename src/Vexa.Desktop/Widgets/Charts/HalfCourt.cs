/*
 * Draws the markings of half a basketball court in fixed coordinates, with the baseline at y = 0
 * and y growing away from it. Render goes from the filled key to the lines above it, with one pen
 * for all. It doesn't look at the control's bounds, so showing the court at another scale is up to
 * a transform around it.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;

namespace Vexa.Desktop.Widgets;

/// <summary>The lines of half a court, the basket at the top. One foot is one unit of its size.</summary>
public sealed class HalfCourt : Control
{
    public const double CourtWidth = CourtPlan.Width;

    /// <summary>As far as shots are taken.</summary>
    public const double CourtDepth = 35;

    public const double ArcRadius = 23.75;
    public const double CornerDistance = 22;
    public const double KeyWidth = 16;
    public const double KeyDepth = 19;

    /// <summary>Where the ball falls through the net.</summary>
    public static readonly Point Basket = new(CourtWidth / 2, 5.25);

    public static readonly StyledProperty<IBrush?> LineProperty = AvaloniaProperty.Register<HalfCourt, IBrush?>(nameof(Line));
    public static readonly StyledProperty<IBrush?> KeyProperty = AvaloniaProperty.Register<HalfCourt, IBrush?>(nameof(Key));

    private const double LineWidth = 0.18;
    /// <summary>
    /// Half the line's width, 0.09, by which the outer lines move inwards so that their full stroke
    /// lies inside the court's edge.
    /// </summary>
    private const double Edge = LineWidth / 2;
    private const double FreeThrowRadius = 6;
    private const double RestrictedRadius = 4;
    private const double BoardDepth = 4;
    private const double HalfBoard = 3;
    private const double RimRadius = 0.75;

    /// <summary>
    /// Parsed once for all instances. Render takes the line from this path alone and doesn't read
    /// ArcRadius or CornerDistance, so a change to those must be matched in the path.
    /// </summary>
    private static readonly Geometry ThreePointLine = Geometry.Parse(CourtPlan.ThreePointLine);

    /// <summary>
    /// A new brush causes a redraw, and the default size makes room for exactly the coordinates
    /// that Render uses.
    /// </summary>
    static HalfCourt()
    {
        AffectsRender<HalfCourt>(LineProperty, KeyProperty);
        WidthProperty.OverrideDefaultValue<HalfCourt>(CourtWidth);
        HeightProperty.OverrideDefaultValue<HalfCourt>(CourtDepth);
    }

    public IBrush? Line
    {
        get => GetValue(LineProperty);
        set => SetValue(LineProperty, value);
    }

    /// <summary>The colour of the area under the basket.</summary>
    public IBrush? Key
    {
        get => GetValue(KeyProperty);
        set => SetValue(KeyProperty, value);
    }

    public override void Render(DrawingContext context)
    {
        Pen pen = new(Line, LineWidth);
        double left = Basket.X - KeyWidth / 2;
        // The key is the only filled shape, so it comes first and can't cover the lines drawn
        // after it.
        context.DrawRectangle(Key, pen, new Rect(left, 0, KeyWidth, KeyDepth));
        context.DrawGeometry(null, pen, Outline());
        context.DrawGeometry(null, pen, ThreePointLine);
        context.DrawGeometry(null, pen, HalfCircle(new Point(Basket.X, KeyDepth), FreeThrowRadius));
        context.DrawGeometry(null, pen, HalfCircle(Basket, RestrictedRadius));
        // The board lies at a depth of 4. The rim reaches from 5.25 - 0.75 = 4.5 to 6, so half a
        // foot stays free between them.
        context.DrawLine(pen, new Point(Basket.X - HalfBoard, BoardDepth), new Point(Basket.X + HalfBoard, BoardDepth));
        context.DrawEllipse(null, pen, Basket, RimRadius, RimRadius);
    }

    /// <summary>
    /// Left open at the far end, since the court goes on there: only the two sidelines and the
    /// baseline are drawn.
    /// </summary>
    private static PolylineGeometry Outline() =>
        new([new Point(Edge, CourtDepth), new Point(Edge, Edge), new Point(CourtWidth - Edge, Edge), new Point(CourtWidth - Edge, CourtDepth)], false);

    /// <summary>The half away from the baseline.</summary>
    private static StreamGeometry HalfCircle(Point center, double radius)
    {
        StreamGeometry line = new();
        using StreamGeometryContext path = line.Open();
        path.BeginFigure(center - new Point(radius, 0), false);
        // With y growing downwards, counter-clockwise from the left point to the right one passes
        // below the centre, which is away from the basket. The other direction would bend the arc
        // towards the baseline.
        path.ArcTo(center + new Point(radius, 0), new Size(radius, radius), 0, false, SweepDirection.CounterClockwise);
        path.EndFigure(false);
        // Leaving the method disposes the context, which completes the geometry before the caller
        // draws it.
        return line;
    }
}
