using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;
using Avalonia.Media.Immutable;

namespace Vexa.Desktop.Theme;

/// <summary>The shaded side of a lit area: its last third, cut off by one leaning edge. Stands over the area's ground.</summary>
public sealed class Facet : Control
{
    /// <summary>The shade on "deep" and on any other ground that only white stands on; "fill" has the resource "shade".</summary>
    public static readonly IBrush UnderWhite = new ImmutableSolidColorBrush(Colors.Black, 0.16);

    public static readonly StyledProperty<IBrush?> ShadeProperty = AvaloniaProperty.Register<Facet, IBrush?>(nameof(Shade), UnderWhite);

    /// <summary>Where the edge crosses the middle of the area, from 0 at the left to 1 at the right.</summary>
    public static readonly StyledProperty<double> EdgeProperty = AvaloniaProperty.Register<Facet, double>(nameof(Edge), 2 / 3.0);

    private static readonly double Lean = Math.Tan(15 * Math.PI / 180);

    static Facet()
    {
        AffectsRender<Facet>(ShadeProperty, EdgeProperty);
        IsHitTestVisibleProperty.OverrideDefaultValue<Facet>(false);
    }

    public IBrush? Shade
    {
        get => GetValue(ShadeProperty);
        set => SetValue(ShadeProperty, value);
    }

    public double Edge
    {
        get => GetValue(EdgeProperty);
        set => SetValue(EdgeProperty, value);
    }

    public override void Render(DrawingContext context)
    {
        (double width, double height) = Bounds.Size;
        double top = width * Edge + height / 2 * Lean;
        PolylineGeometry side = new([new Point(top, 0), new Point(width, 0), new Point(width, height), new Point(top - height * Lean, height)], true);
        context.DrawGeometry(Shade, null, side);
    }
}
