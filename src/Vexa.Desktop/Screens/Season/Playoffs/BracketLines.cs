using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Media;

namespace Vexa.Desktop.Screens.Seasons;

/// <summary>
/// Leads from two series of a round to the one in which their winners meet, through the gap left of its column. Before the draw, dashes say
/// that any two may meet there.
/// </summary>
public sealed class BracketLines : Control
{
    private static readonly StyledProperty<IBrush?> LineProperty = AvaloniaProperty.Register<BracketLines, IBrush?>("Line");

    private const double Thickness = 2;

    private const double ExpectedOpacity = 0.6;

    private static readonly DashStyle Dashes = new([2, 2], 0);

    private readonly int count;
    private readonly bool isDrawn;

    static BracketLines() => AffectsRender<BracketLines>(LineProperty);

    /// <param name="count">How many series the column has, all equally high.</param>
    /// <param name="isDrawn">Whether it is known who meets whom.</param>
    public BracketLines(int count, bool isDrawn)
    {
        (this.count, this.isDrawn) = (count, isDrawn);
        Opacity = isDrawn ? 1 : ExpectedOpacity;
        HorizontalAlignment = HorizontalAlignment.Left;
        Bind(WidthProperty, this.GetResourceObservable("gap"));
        Bind(LineProperty, this.GetResourceObservable("t3"));
    }

    public override void Render(DrawingContext context)
    {
        Pen pen = new(GetValue(LineProperty), Thickness, isDrawn ? null : Dashes);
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
