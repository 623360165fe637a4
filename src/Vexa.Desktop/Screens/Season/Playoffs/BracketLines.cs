using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Media;

namespace Vexa.Desktop.Screens.Seasons;

/// <summary>Leads from two series of a round to the one in which their winners meet, through the gap left of its column.</summary>
public sealed class BracketLines : Control
{
    private static readonly StyledProperty<IBrush?> LineProperty = AvaloniaProperty.Register<BracketLines, IBrush?>("Line");

    private const double Thickness = 2;

    private readonly int count;

    static BracketLines() => AffectsRender<BracketLines>(LineProperty);

    /// <param name="count">How many series the column has, all equally high.</param>
    public BracketLines(int count)
    {
        this.count = count;
        HorizontalAlignment = HorizontalAlignment.Left;
        Bind(WidthProperty, this.GetResourceObservable("gap"));
        Bind(LineProperty, this.GetResourceObservable("line"));
    }

    public override void Render(DrawingContext context)
    {
        Pen pen = new(GetValue(LineProperty), Thickness);
        double left = -Bounds.Width;
        double bend = left / 2;
        double height = Bounds.Height / count;
        for (int i = 0; i < count; i++)
        {
            double above = Math.Round((i + 0.25) * height);
            double middle = Math.Round((i + 0.5) * height);
            double below = Math.Round((i + 0.75) * height);
            PolylineGeometry pair = new([new Point(left, above), new Point(bend, above), new Point(bend, below), new Point(left, below)], false);
            context.DrawGeometry(null, pen, pair);
            context.DrawLine(pen, new Point(bend, middle), new Point(0, middle));
        }
    }
}
