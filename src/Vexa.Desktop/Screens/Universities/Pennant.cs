/*
 * Draws a swallow-tailed flag as one wavy outline, then uses that outline as a clip for three
 * plain fills: the felt, a slanted shade towards the tail and a white band at the pole. Felt
 * follows the "fill" resource, and a change of it redraws the control.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Markup.Xaml.MarkupExtensions;
using Avalonia.Media;

namespace Vexa.Desktop.Screens.Universities;

/// <summary>A felt pennant in the colour of its university, with a darker tail, in the wind.</summary>
public sealed class Pennant : Control
{
    public static readonly StyledProperty<IBrush?> FeltProperty = AvaloniaProperty.Register<Pennant, IBrush?>(nameof(Felt));

    private const double Notch = 22;
    private const double Band = 10;

    /// <summary>How far the wind lifts it.</summary>
    private const double Wave = 9;

    static Pennant()
    {
        AffectsRender<Pennant>(FeltProperty);
        // Pointer input passes through to whatever holds the flag, such as the button of a list
        // entry.
        IsHitTestVisibleProperty.OverrideDefaultValue<Pennant>(false);
    }

    public Pennant() => this[!FeltProperty] = new DynamicResourceExtension("fill");

    public IBrush? Felt
    {
        get => GetValue(FeltProperty);
        set => SetValue(FeltProperty, value);
    }

    public override void Render(DrawingContext context)
    {
        (double width, double height) = Bounds.Size;
        StreamGeometry felt = new();
        using (StreamGeometryContext edge = felt.Open())
        {
            edge.BeginFigure(default, isFilled: true);
            // Wave offsets the control points, not the edge itself: with 9 the curve leaves the
            // straight line by about 2.6 at most.
            edge.CubicBezierTo(new Point(width / 3, Wave), new Point(width * 2 / 3, -Wave), new Point(width, 0));
            edge.LineTo(new Point(width - Notch, height / 2));
            edge.LineTo(new Point(width, height));
            // Runs from right to left with the control points swapped, so the lower edge keeps
            // parallel to the upper one.
            edge.CubicBezierTo(new Point(width * 2 / 3, height - Wave), new Point(width / 3, height + Wave), new Point(0, height));
            edge.EndFigure(isClosed: true);
        }

        using (context.PushGeometryClip(felt))
        {
            // Larger than the bounds by Wave, so the fills also cover where the edge bulges out.
            Rect all = new Rect(Bounds.Size).Inflate(Wave);
            double shade = width * 2 / 3;
            context.DrawRectangle(Felt, null, all);
            context.DrawGeometry(Facet.UnderWhite, null, new PolylineGeometry([new Point(shade + 10, -Wave), all.TopRight, all.BottomRight, new Point(shade - 10, height + Wave)], true));
            // Starts at -Wave, so of its 19 units only the 10 of Band lie inside.
            context.DrawRectangle(new SolidColorBrush(Colors.White, 0.85), null, all.WithWidth(Band + Wave));
        }
    }
}
