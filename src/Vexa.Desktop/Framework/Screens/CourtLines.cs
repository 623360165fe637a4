/*
 * Draws an upright line and two circles around one centre, placed anew from Bounds at each render
 * so that they keep to the right edge.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;

namespace Vexa.Desktop.Framework;

/// <summary>The faint lines of a court behind the right side of a header band.</summary>
public sealed class CourtLines : Control
{
    public static readonly StyledProperty<IBrush?> LineProperty = AvaloniaProperty.Register<CourtLines, IBrush?>(nameof(Line));

    private const double Radius = 62;
    private const double ArcRadius = 160;
    private const double FromRight = 190;

    static CourtLines()
    {
        // Without this, a new brush would not cause a redraw.
        AffectsRender<CourtLines>(LineProperty);
        IsHitTestVisibleProperty.OverrideDefaultValue<CourtLines>(false);
    }

    public IBrush? Line
    {
        get => GetValue(LineProperty);
        set => SetValue(LineProperty, value);
    }

    public override void Render(DrawingContext context)
    {
        Pen pen = new(Line, 2);
        // At 1000 by 80 the centre is (810, 40), and the outer circle spans 650 to 970 across,
        // beyond the height on both sides.
        Point center = new(Bounds.Width - FromRight, Bounds.Height / 2);
        context.DrawLine(pen, new Point(center.X, 0), new Point(center.X, Bounds.Height));
        context.DrawEllipse(null, pen, center, Radius, Radius);
        context.DrawEllipse(null, pen, center, ArcRadius, ArcRadius);
    }
}
