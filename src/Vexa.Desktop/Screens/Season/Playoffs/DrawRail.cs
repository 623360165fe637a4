using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Media;
using Material.Icons;

namespace Vexa.Desktop.Screens.Seasons;

/// <summary>
/// Stands in the gap left of a round: all winners of the round before run into one rail, and the draw on it sends them to their next series.
/// It is dashed until they are drawn.
/// </summary>
public sealed class DrawRail : Decorator
{
    private static readonly StyledProperty<IBrush?> LineProperty = AvaloniaProperty.Register<DrawRail, IBrush?>("Line");

    private const double Thickness = 2;
    private const double IconSize = 20;
    private const double ExpectedOpacity = 0.6;

    private static readonly DashStyle Dashes = new([2, 2], 0);

    private readonly int count;
    private readonly bool isDrawn;

    static DrawRail() => AffectsRender<DrawRail>(LineProperty);

    /// <param name="count">How many series the round has; the one before has twice as many, equally high in sum.</param>
    /// <param name="isDrawn">Whether it is known who meets whom.</param>
    public DrawRail(int count, bool isDrawn)
    {
        (this.count, this.isDrawn) = (count, isDrawn);
        HorizontalAlignment = HorizontalAlignment.Left;
        Width = PlayoffsView.RoundsGap;
        Margin = new Thickness(-PlayoffsView.RoundsGap, 0, 0, 0);
        Bind(LineProperty, this.GetResourceObservable("t3"));
        if (count == 1)
        {
            // The last two have nobody else to meet.
            return;
        }

        Border sign = new()
        {
            Child = new Icon { Kind = MaterialIconKind.ShuffleVariant, Size = IconSize },
            HorizontalAlignment = HorizontalAlignment.Center,
            VerticalAlignment = VerticalAlignment.Center,
            Padding = new Thickness(0, 4),
        };
        sign.Bind(Border.BackgroundProperty, this.GetResourceObservable("s1"));
        Child = sign;
    }

    public override void Render(DrawingContext context)
    {
        using DrawingContext.PushedState faint = context.PushOpacity(isDrawn ? 1 : ExpectedOpacity);
        Pen pen = new(GetValue(LineProperty), Thickness, isDrawn ? null : Dashes);
        double middle = Bounds.Width / 2;
        double height = Bounds.Height / count;
        context.DrawLine(pen, new Point(middle, height / 4), new Point(middle, Bounds.Height - height / 4));
        for (int i = 0; i < count; i++)
        {
            double place = Math.Round((i + 0.5) * height);
            context.DrawLine(pen, new Point(0, Math.Round((i + 0.25) * height)), new Point(middle, Math.Round((i + 0.25) * height)));
            context.DrawLine(pen, new Point(0, Math.Round((i + 0.75) * height)), new Point(middle, Math.Round((i + 0.75) * height)));
            context.DrawLine(pen, new Point(middle, place), new Point(Bounds.Width, place));
        }
    }
}
