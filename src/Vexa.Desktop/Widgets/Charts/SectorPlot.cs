/*
 * Draws the sectors from two rows of shares and lets them grow one after another when the control
 * appears. SetShare fills the rows; Render turns each share into a radius and reads the hidden
 * Elapsed property to see how far each sector has grown. Attaching to the visual tree starts that
 * clock, which a transition moves from 0 to its end, redrawing on the way. Angles are in degrees,
 * clockwise from the right, as y grows downwards.
 */
using Avalonia;
using Avalonia.Animation;
using Avalonia.Animation.Easings;
using Avalonia.Controls;
using Avalonia.Media;
using Avalonia.Threading;

namespace Vexa.Desktop.Widgets;

/// <summary>
/// Sectors around a common middle, each as long as its share. A second row of values halves every sector, so that both can be read beside each
/// other. Light falls from the left: one side of a whole sector lies in the shade.
/// </summary>
public sealed class SectorPlot : Control
{
    public static readonly StyledProperty<IBrush?> GridProperty = AvaloniaProperty.Register<SectorPlot, IBrush?>(nameof(Grid));
    public static readonly StyledProperty<IBrush?> GroundProperty = AvaloniaProperty.Register<SectorPlot, IBrush?>(nameof(Ground));
    public static readonly StyledProperty<IBrush?> FirstProperty = AvaloniaProperty.Register<SectorPlot, IBrush?>(nameof(First));
    public static readonly StyledProperty<IBrush?> SecondProperty = AvaloniaProperty.Register<SectorPlot, IBrush?>(nameof(Second));

    /// <summary>Seconds since the sectors began to grow.</summary>
    private static readonly StyledProperty<double> ElapsedProperty = AvaloniaProperty.Register<SectorPlot, double>("Elapsed");

    private const double FullCircle = 360;
    private const double Top = -90;
    private const double Gap = 2;
    private const int Rings = 4;
    /// <summary>
    /// These three are seconds. With five sectors the last one starts at 0.35 + 4 * 0.1 = 0.75 and
    /// is full at 1.0.
    /// </summary>
    private const double FirstDelay = 0.35;
    private const double NextDelay = 0.1;
    private const double GrowTime = 0.25;

    /// <summary>
    /// Runs past 1 before it settles there, so a growing sector is for a moment longer than its
    /// share.
    /// </summary>
    private static readonly BackEaseOut Overshoot = new();

    private readonly double[] first;
    /// <summary>
    /// Null until the first share of a second row arrives; Render takes that as the sign to draw
    /// whole sectors instead of halves.
    /// </summary>
    private double[]? second;

    /// <summary>
    /// Elapsed belongs in this list: without it the transition would change the value and nothing
    /// would be redrawn.
    /// </summary>
    static SectorPlot() => AffectsRender<SectorPlot>(GridProperty, GroundProperty, FirstProperty, SecondProperty, ElapsedProperty);

    public SectorPlot(int sectors) => first = new double[sectors];

    public IBrush? Grid
    {
        get => GetValue(GridProperty);
        set => SetValue(GridProperty, value);
    }

    public IBrush? Ground
    {
        get => GetValue(GroundProperty);
        set => SetValue(GroundProperty, value);
    }

    public IBrush? First
    {
        get => GetValue(FirstProperty);
        set => SetValue(FirstProperty, value);
    }

    public IBrush? Second
    {
        get => GetValue(SecondProperty);
        set => SetValue(SecondProperty, value);
    }

    /// <summary>The share of a sector, from 0 to 1. Numbers past the last sector are the second row.</summary>
    public void SetShare(int index, double share)
    {
        // With five sectors, index 7 is entry 2 of the second row, which is created here when
        // first needed.
        double[] row = index < first.Length ? first : second ??= new double[first.Length];
        row[index % first.Length] = Math.Clamp(share, 0, 1);
        // The rows are plain arrays, so no property change asks for a new picture.
        InvalidateVisual();
    }

    public override void Render(DrawingContext context)
    {
        Point center = new(Bounds.Width / 2, Bounds.Height / 2);
        double radius = Math.Min(Bounds.Width, Bounds.Height) / 2;
        context.DrawEllipse(Ground, null, center, radius, radius);
        for (int ring = 1; ring <= Rings; ring++)
        {
            // Rings lie at quarters of the radius, so a share of 0.5 ends on the second one.
            context.DrawEllipse(null, new Pen(Grid), center, radius * ring / Rings, radius * ring / Rings);
        }

        double step = FullCircle / first.Length;
        for (int i = 0; i < first.Length; i++)
        {
            // Half a step back centres the first sector at the top: with five sectors a step is 72
            // degrees, and sector 0 runs from -126 to -54.
            double start = Top + (i - 0.5) * step;
            // Each sector has its own clock, behind the one before it. At 0.65 seconds sector 2
            // has been growing for 0.1, which is 0.4 of its time; the clamp holds it at the start
            // before and at the end after.
            double elapsed = GetValue(ElapsedProperty) - FirstDelay - i * NextDelay;
            double grown = Overshoot.Ease(Math.Clamp(elapsed / GrowTime, 0, 1));
            if (second is null)
            {
                DrawSector(context, First, center, radius * first[i] * grown, start, step);
                // The shade covers the clockwise half of the sector just drawn, so it must come
                // second.
                DrawSector(context, Facet.UnderWhite, center, radius * first[i] * grown, start + step / 2, step / 2);
            }
            else
            {
                DrawSector(context, First, center, radius * first[i] * grown, start, step / 2);
                DrawSector(context, Second, center, radius * second[i] * grown, start + step / 2, step / 2);
            }
        }
    }

    protected override void OnAttachedToVisualTree(VisualTreeAttachmentEventArgs e)
    {
        base.OnAttachedToVisualTree(e);
        // The moment at which the last sector is full. It serves as both target and duration, so
        // that Elapsed counts real seconds.
        double end = FirstDelay + (first.Length - 1) * NextDelay + GrowTime;
        Transitions = Motion.Instance.IsFull
            ? [new DoubleTransition { Property = ElapsedProperty, Duration = TimeSpan.FromSeconds(end) }]
            : null;
        // The transition must be in place before the value changes. Without full motion there is
        // none, and the value jumps to the end, where the sectors are full grown. Attaching the
        // same control again sets the same value, so nothing grows twice.
        Dispatcher.UIThread.Post(() => SetValue(ElapsedProperty, end), DispatcherPriority.Loaded);
    }

    private void DrawSector(DrawingContext context, IBrush? brush, Point center, double radius, double start, double width)
    {
        if (radius > 0)
        {
            // The outline has the colour of the ground and reads as a gap between sectors. The
            // shade goes without, or a line would split the sector it lies on.
            context.DrawGeometry(brush, brush == Facet.UnderWhite ? null : new Pen(Ground, Gap), Sector(center, radius, start, width));
        }
    }

    private static StreamGeometry Sector(Point center, double radius, double start, double width)
    {
        StreamGeometry shape = new();
        using StreamGeometryContext path = shape.Open();
        path.BeginFigure(center, true);
        path.LineTo(At(center, radius, start));
        // The small arc is asked for, which is right while a sector spans no more than half the
        // circle.
        path.ArcTo(At(center, radius, start + width), new Size(radius, radius), 0, false, SweepDirection.Clockwise);
        path.EndFigure(true);
        return shape;
    }

    private static Point At(Point center, double radius, double degrees)
    {
        double angle = degrees * Math.PI / 180;
        return center + new Point(Math.Cos(angle), Math.Sin(angle)) * radius;
    }
}
