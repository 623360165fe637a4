using Avalonia;
using Avalonia.Controls;
using Avalonia.Markup.Xaml.MarkupExtensions;
using Avalonia.Media;

namespace Vexa.Desktop.Screens.Universities;

/// <summary>A felt pennant in the colour of its university, with a darker tail.</summary>
public sealed class Pennant : Control
{
    public static readonly StyledProperty<IBrush?> FeltProperty = AvaloniaProperty.Register<Pennant, IBrush?>(nameof(Felt));

    private const double Notch = 22;
    private const double Band = 10;

    static Pennant()
    {
        AffectsRender<Pennant>(FeltProperty);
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
        context.DrawGeometry(Felt, null, new PolylineGeometry([new Point(0, 0), new Point(width, 0), new Point(width - Notch, height / 2), new Point(width, height), new Point(0, height)], true));
        double shade = width * 2 / 3;
        context.DrawGeometry(Facet.UnderWhite, null, new PolylineGeometry([new Point(shade + 10, 0), new Point(width, 0), new Point(width - Notch, height / 2), new Point(width, height), new Point(shade - 10, height)], true));
        context.DrawRectangle(new SolidColorBrush(Colors.White, 0.85), null, new Rect(0, 0, Band, height));
    }
}
