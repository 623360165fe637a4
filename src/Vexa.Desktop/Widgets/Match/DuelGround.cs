using Avalonia;
using Avalonia.Controls;
using Avalonia.Controls.Shapes;
using Avalonia.Markup.Xaml.MarkupExtensions;
using Avalonia.Media;

namespace Vexa.Desktop.Widgets;

/// <summary>A ground that two teams share: each half in one's colour, with a leaning line between them.</summary>
public sealed class DuelGround : Panel
{
    /// <summary>How far the line leans, in heights of the ground.</summary>
    private const double Lean = 0.27;

    private readonly Border left = CreateSide();
    private readonly Border right = CreateSide();
    private readonly Line line = new() { Stroke = Brushes.White, StrokeThickness = 4 };

    public DuelGround()
    {
        (IsHitTestVisible, ClipToBounds) = (false, true);
        Children.AddRange([left, right, line]);
    }

    /// <summary>One team alone takes the whole ground.</summary>
    public void Show(Color home, Color? visitor)
    {
        Look.SetTeamColor(left, home);
        Look.SetTeamColor(right, visitor ?? home);
        right.IsVisible = line.IsVisible = visitor is not null;
    }

    protected override Size ArrangeOverride(Size finalSize)
    {
        (double width, double height) = finalSize;
        (Point top, Point bottom) = (new((width + height * Lean) / 2, 0), new((width - height * Lean) / 2, height));
        right.Clip = new PolylineGeometry([top, new Point(width, 0), new Point(width, height), bottom], true);
        (line.StartPoint, line.EndPoint) = (top, bottom);
        return base.ArrangeOverride(finalSize);
    }

    private static Border CreateSide()
    {
        Border side = new() { Child = new Facet() };
        side[!Border.BackgroundProperty] = new DynamicResourceExtension("ground");
        return side;
    }
}
