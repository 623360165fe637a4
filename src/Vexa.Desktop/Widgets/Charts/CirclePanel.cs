using Avalonia;
using Avalonia.Controls;

namespace Vexa.Desktop.Widgets;

/// <summary>Lays its first child out as a circle and the others around it, the first of them at the top.</summary>
internal sealed class CirclePanel : Panel
{
    private const double Distance = 4;

    protected override Size MeasureOverride(Size availableSize)
    {
        Size labels = default;
        foreach (Control label in Children.Skip(1))
        {
            label.Measure(Size.Infinity);
            labels = new Size(Math.Max(labels.Width, label.DesiredSize.Width), Math.Max(labels.Height, label.DesiredSize.Height));
        }

        double diameter = Math.Max(0, Math.Min(availableSize.Width - 2 * labels.Width, availableSize.Height - 2 * labels.Height) - 2 * Distance);
        if (double.IsInfinity(diameter))
        {
            diameter = Children[0].MinWidth;
        }

        Children[0].Measure(new Size(diameter, diameter));
        return new Size(diameter + 2 * (labels.Width + Distance), diameter + 2 * (labels.Height + Distance));
    }

    protected override Size ArrangeOverride(Size finalSize)
    {
        double width = Children.Skip(1).Max(label => label.DesiredSize.Width);
        double height = Children.Skip(1).Max(label => label.DesiredSize.Height);
        double radius = Math.Max(0, Math.Min(finalSize.Width / 2 - width, finalSize.Height / 2 - height) - Distance);
        Point center = new(finalSize.Width / 2, finalSize.Height / 2);
        Children[0].Arrange(new Rect(center.X - radius, center.Y - radius, 2 * radius, 2 * radius));
        for (int i = 1; i < Children.Count; i++)
        {
            double angle = 2 * Math.PI * (i - 1) / (Children.Count - 1) - Math.PI / 2;
            Vector direction = new(Math.Cos(angle), Math.Sin(angle));
            Size size = Children[i].DesiredSize;
            double reach = radius + Distance + Math.Abs(direction.X) * size.Width / 2 + Math.Abs(direction.Y) * size.Height / 2;
            Point middle = center + direction * reach;
            Children[i].Arrange(new Rect(middle.X - size.Width / 2, middle.Y - size.Height / 2, size.Width, size.Height));
        }

        return finalSize;
    }
}
