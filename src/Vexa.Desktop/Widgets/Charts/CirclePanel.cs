/*
 * Arranges a circle with labels around it, where child 0 is the circle and must exist. Measuring
 * sizes the labels first, derives the radius from them and reports the room that the labels take
 * up. Arranging finds the radius again for the final size and places everything around its centre.
 * Both passes share FindDirection and FindMiddle, so they agree on where a label belongs.
 */
using Avalonia;
using Avalonia.Controls;

namespace Vexa.Desktop.Widgets;

/// <summary>Lays its first child out as a circle and the others around it, the first of them at the top.</summary>
internal sealed class CirclePanel : Panel
{
    private const double Distance = 4;

    protected override Size MeasureOverride(Size availableSize)
    {
        // FindRadius and FindMiddle read the labels' DesiredSize, so these must be measured before
        // either is called.
        foreach (Control label in Children.Skip(1))
        {
            label.Measure(Size.Infinity);
        }

        // Where it may become as high as it likes, the circle doesn't outgrow its usual size.
        double radius = FindRadius(availableSize);
        // With a width of 400 and a MinWidth of 150, the usual diameter is 200, so the radius
        // stays at 100 or less.
        if (double.IsInfinity(availableSize.Height))
        {
            double usual = double.IsInfinity(availableSize.Width) ? 0 : availableSize.Width / 2;
            radius = Math.Min(radius, Math.Max(Children[0].MinWidth, usual) / 2);
        }

        Children[0].Measure(new Size(2 * radius, 2 * radius));
        Size half = default;
        for (int i = 1; i < Children.Count; i++)
        {
            (Vector middle, Size size) = (FindMiddle(i, radius), Children[i].DesiredSize);
            // Keeps the farthest label edge from the centre on each axis. Doubling it leaves the
            // centre in the middle, where ArrangeOverride puts it.
            half = new Size(Math.Max(half.Width, Math.Abs(middle.X) + size.Width / 2), Math.Max(half.Height, Math.Abs(middle.Y) + size.Height / 2));
        }

        return half * 2;
    }

    protected override Size ArrangeOverride(Size finalSize)
    {
        // The final size may differ from the one offered while measuring, so the radius isn't
        // carried over.
        double radius = FindRadius(finalSize);
        Point center = new(finalSize.Width / 2, finalSize.Height / 2);
        Children[0].Arrange(new Rect(center.X - radius, center.Y - radius, 2 * radius, 2 * radius));
        for (int i = 1; i < Children.Count; i++)
        {
            (Point middle, Size size) = (center + FindMiddle(i, radius), Children[i].DesiredSize);
            Children[i].Arrange(new Rect(middle.X - size.Width / 2, middle.Y - size.Height / 2, size.Width, size.Height));
        }

        return finalSize;
    }

    /// <summary>The largest circle whose labels all stay inside.</summary>
    private double FindRadius(Size room)
    {
        // Infinity is the neutral start, since each label can only lower it.
        double radius = double.PositiveInfinity;
        for (int i = 1; i < Children.Count; i++)
        {
            (Vector direction, Vector middle, Size size) = (FindDirection(i), FindMiddle(i, 0), Children[i].DesiredSize);
            radius = Math.Min(radius, Math.Min(
                FindReach(room.Width - size.Width, middle.X, direction.X),
                FindReach(room.Height - size.Height, middle.Y, direction.Y)));
        }

        return Math.Max(0, radius);

        // Solves for the radius at which a label touches the border. In a height of 200, a top
        // label 20 high has a room of 180 and starts at 14, so the reach is 90 - 14 = 76. A label
        // that doesn't move along an axis sets no limit there.
        static double FindReach(double room, double start, double step) =>
            Math.Abs(step) < 0.01 ? double.PositiveInfinity : (room / 2 - Math.Abs(start)) / Math.Abs(step);
    }

    /// <summary>
    /// The angle starts a quarter turn back and y grows downwards, so four labels stand at the top,
    /// right, bottom and left.
    /// </summary>
    private Vector FindDirection(int label)
    {
        (double y, double x) = Math.SinCos(2 * Math.PI * (label - 1) / (Children.Count - 1) - Math.PI / 2);
        return new Vector(x, y);
    }

    /// <summary>Where a label's middle is, seen from that of the circle.</summary>
    private Vector FindMiddle(int label, double radius)
    {
        (Vector direction, Size size) = (FindDirection(label), Children[label].DesiredSize);
        // The two products add up to how far the label's box reaches back towards the circle, so
        // the gap holds for slanted directions too.
        return direction * (radius + Distance + Math.Abs(direction.X) * size.Width / 2 + Math.Abs(direction.Y) * size.Height / 2);
    }
}
