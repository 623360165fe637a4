/*
 * Lays out a greenhouse in which some children stand on a bench and what is marked IsInFront takes
 * the strip below. The front is measured first, since its height decides how much is left for the
 * bench. The background drawing is then scaled and shifted so that its bench line meets the real
 * one, and GetScale serves both passes so that they agree on its size.
 */
using Avalonia;
using Avalonia.Controls;

namespace Vexa.Desktop.Screens.Minors;

/// <summary>
/// The greenhouse. Its children stand on the bench, which lies as high as the one in front of it needs, in a window of any size.
/// </summary>
public sealed class Greenhouse : Panel
{
    public static readonly AttachedProperty<bool> IsInFrontProperty = AvaloniaProperty.RegisterAttached<Greenhouse, Control, bool>("IsInFront");

    /// <summary>How far down what stands on the bench is labelled.</summary>
    public static readonly StyledProperty<double> OverhangProperty = AvaloniaProperty.Register<Greenhouse, double>(nameof(Overhang));

    private const double BenchLine = 640;

    private static readonly Size Drawing = new(1232, 900);

    private readonly SceneView room = new() { Scene = "room.glass" };

    static Greenhouse() => AffectsMeasure<Greenhouse>(OverhangProperty);

    public Greenhouse()
    {
        // The drawing is usually larger than the window on some side, and the excess must not show
        // outside.
        ClipToBounds = true;
        // Added first, the room is painted behind the children that follow.
        Children.Add(room);
    }

    public double Overhang
    {
        get => GetValue(OverhangProperty);
        set => SetValue(OverhangProperty, value);
    }

    public static bool GetIsInFront(Control control) => control.GetValue(IsInFrontProperty);

    public static void SetIsInFront(Control control, bool value) => control.SetValue(IsInFrontProperty, value);

    protected override Size MeasureOverride(Size availableSize)
    {
        double front = 0;
        foreach (Control child in Children.Where(GetIsInFront))
        {
            child.Measure(availableSize);
            front = child.DesiredSize.Height;
        }

        foreach (Control child in Children.Where(child => child != room && !GetIsInFront(child)))
        {
            child.Measure(new Size(availableSize.Width, Math.Max(0, availableSize.Height - front)));
        }

        room.Measure(Drawing * GetScale(availableSize, front));
        // The panel takes all it is offered, so it needs a parent that offers a finite size.
        return availableSize;
    }

    protected override Size ArrangeOverride(Size finalSize)
    {
        double front = Children.Where(GetIsInFront).Sum(child => child.DesiredSize.Height);
        // A front taller than the window leaves a bench of height zero instead of a negative one.
        Rect bench = new(0, 0, finalSize.Width, Math.Max(0, finalSize.Height - front));
        foreach (Control child in Children.Where(child => child != room))
        {
            child.Arrange(GetIsInFront(child) ? new Rect(0, bench.Bottom, finalSize.Width, front) : bench);
        }

        Size size = Drawing * GetScale(finalSize, front);
        // The bench line lies Overhang above the front, so that the labels hang below it.
        double line = bench.Bottom - Overhang;
        room.Arrange(new Rect(new Point((finalSize.Width - size.Width) / 2, line - size.Height * BenchLine / Drawing.Height), size));
        return finalSize;
    }

    /// <summary>The drawing covers the room above the bench and the room below.</summary>
    private double GetScale(Size room, double front)
    {
        double below = front + Overhang;
        // The largest of three needs wins: full width, the part above the line, the part below it.
        // For 1000 by 800 with a front of 200 and an Overhang of 60 they are 0.81, 540 / 640 =
        // 0.84 and 260 / 260 = 1. At scale 1 the drawing runs from -100 to 800, with its line at
        // 540.
        return Math.Max(room.Width / Drawing.Width, Math.Max((room.Height - below) / BenchLine, below / (Drawing.Height - BenchLine)));
    }
}
