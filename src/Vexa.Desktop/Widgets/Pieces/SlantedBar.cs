/*
 * Draws a row of parallelograms across the control's width, the first ones in the foreground
 * brush, the rest in the background brush with an outline. Its inputs are styled properties, and a
 * change to one has Avalonia call Render again, which works out the layout from the current bounds
 * and keeps nothing between calls.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;

namespace Vexa.Desktop.Widgets;

/// <summary>How far something has come, in slanted segments.</summary>
public sealed class SlantedBar : Control
{
    public static readonly StyledProperty<double> RatioProperty = AvaloniaProperty.Register<SlantedBar, double>(nameof(Ratio));
    public static readonly StyledProperty<int> SegmentsProperty = AvaloniaProperty.Register<SlantedBar, int>(nameof(Segments), 20);
    public static readonly StyledProperty<IBrush?> ForegroundProperty = AvaloniaProperty.Register<SlantedBar, IBrush?>(nameof(Foreground));
    public static readonly StyledProperty<IBrush?> BackgroundProperty = AvaloniaProperty.Register<SlantedBar, IBrush?>(nameof(Background));

    /// <summary>Around what is still empty.</summary>
    private static readonly StyledProperty<IBrush?> OutlineProperty = AvaloniaProperty.Register<SlantedBar, IBrush?>("Outline");

    private const double Gap = 4;
    /// <summary>
    /// Sideways shift for each unit of height, about 0.27.
    /// </summary>
    private static readonly double Lean = Math.Tan(15 * Math.PI / 180);

    /// <summary>
    /// The outline is listed too because its brush arrives through a binding and may change later.
    /// </summary>
    static SlantedBar() => AffectsRender<SlantedBar>(RatioProperty, SegmentsProperty, ForegroundProperty, BackgroundProperty, OutlineProperty);

    public SlantedBar() => Bind(OutlineProperty, this.GetResourceObservable("segment-edge"));

    /// <summary>From 0 to 1. The last segment stays empty until nothing is missing.</summary>
    public double Ratio
    {
        get => GetValue(RatioProperty);
        set => SetValue(RatioProperty, value);
    }

    public int Segments
    {
        get => GetValue(SegmentsProperty);
        set => SetValue(SegmentsProperty, value);
    }

    public IBrush? Foreground
    {
        get => GetValue(ForegroundProperty);
        set => SetValue(ForegroundProperty, value);
    }

    public IBrush? Background
    {
        get => GetValue(BackgroundProperty);
        set => SetValue(BackgroundProperty, value);
    }

    public override void Render(DrawingContext context)
    {
        (double width, double height) = Bounds.Size;
        double lean = height * Lean;
        // The last segment's top must end at the right edge, so the lean comes off the width; no
        // gap follows it, so one is added back. At height 20 the lean is about 5.4: a width of
        // 201.4 in 20 segments gives steps of 10, 6 of bar and 4 of gap.
        double step = (width - lean + Gap) / Segments;
        // The cast drops the fraction: 0.97 of 20 segments is 19.4 and fills 19.
        int filled = (int)(Ratio * Segments);
        Pen outline = new(GetValue(OutlineProperty));
        for (int i = 0; i < Segments; i++)
        {
            double left = i * step;
            double right = left + step - Gap;
            PolylineGeometry segment = new([new Point(left + lean, 0), new Point(right + lean, 0), new Point(right, height), new Point(left, height)], true);
            context.DrawGeometry(i < filled ? Foreground : Background, i < filled ? null : outline, segment);
        }
    }
}
