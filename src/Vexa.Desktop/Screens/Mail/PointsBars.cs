/*
 * Draws one bar for each number in Points, with grid lines behind them. Render keeps nothing
 * between draws: it works out scale, widths and colours anew from Points and the current size, so
 * whatever changes the picture only has to invalidate the control.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;

namespace Vexa.Desktop.Screens.Mail;

/// <summary>A player's points in his last games, the latest at the right and lit.</summary>
public sealed class PointsBars : Control
{
    public static readonly StyledProperty<IReadOnlyList<int>?> PointsProperty = AvaloniaProperty.Register<PointsBars, IReadOnlyList<int>?>(nameof(Points));

    private const int LowestTop = 10;
    private const double Gap = 4;
    private const double WidestBar = 22;
    private const double LeastHeight = 3;

    static PointsBars() => AffectsRender<PointsBars>(PointsProperty);

    public PointsBars()
    {
        // The brushes are looked up while drawing, so a new theme or new resources show only after
        // a redraw.
        ActualThemeVariantChanged += (_, _) => InvalidateVisual();
        ResourcesChanged += (_, _) => InvalidateVisual();
    }

    public IReadOnlyList<int>? Points
    {
        get => GetValue(PointsProperty);
        set => SetValue(PointsProperty, value);
    }

    public override void Render(DrawingContext context)
    {
        if (Points is not { Count: > 0 } points)
        {
            return;
        }

        (double width, double height) = Bounds.Size;
        Pen grid = new(Look.FindBrush(this, "line"));
        foreach (double y in new[] { 0.5, Math.Round(height / 2) + 0.5, height - 0.5 })
        {
            context.DrawLine(grid, new Point(0, y), new Point(width, y));
        }

        // Weak games stay low: with a best of 4 the highest bar takes 4/10 of the room. It also
        // keeps the divisor above zero.
        double top = Math.Max(LowestTop, points.Max());
        // The last bar needs no gap after it, hence width + Gap: 5 bars in 100 give steps of 20.8,
        // and the last ends at 100.
        double step = Math.Min(WidestBar + Gap, (width + Gap) / points.Count);
        for (int i = 0; i < points.Count; i++)
        {
            double bar = Math.Max(LeastHeight, points[i] / top * (height - 4));
            IBrush? color = Look.FindBrush(this, i == points.Count - 1 ? "t1" : "mark");
            context.DrawRectangle(color, null, new RoundedRect(new Rect(i * step, height - bar, step - Gap, bar), new CornerRadius(3, 3, 0, 0)));
        }
    }
}
