/*
 * Draws a Material icon from its path data, scaled to the control's bounds. A change of Kind
 * measures and draws the control anew and updates the ":empty" pseudo-class, by which styles can
 * tell that there is no icon.
 */
using System.Collections.Concurrent;
using Avalonia;
using Avalonia.Controls;
using Avalonia.Controls.Documents;
using Avalonia.Media;
using Material.Icons;

namespace Vexa.Desktop.Theme;

/// <summary>An icon in the colour of the text around it. Without a kind it takes no room.</summary>
public sealed class Icon : Control
{
    public static readonly StyledProperty<MaterialIconKind?> KindProperty = AvaloniaProperty.Register<Icon, MaterialIconKind?>(nameof(Kind));
    public static readonly StyledProperty<double> SizeProperty = AvaloniaProperty.Register<Icon, double>(nameof(Size), 20);
    /// <summary>
    /// Shares the property of the text elements, whose value is inherited, so the icon follows the
    /// surrounding text unless it is given its own brush.
    /// </summary>
    public static readonly StyledProperty<IBrush?> ForegroundProperty = TextElement.ForegroundProperty.AddOwner<Icon>();

    /// <summary>
    /// The side of the square in which the icons' paths are laid out.
    /// </summary>
    private const double GridSize = 24;

    /// <summary>
    /// Shared by all icons, so that a kind shown in many rows need not be parsed for each.
    /// </summary>
    private static readonly ConcurrentDictionary<MaterialIconKind, Geometry> Shapes = new();

    static Icon()
    {
        // Size is missing here because it acts through the measure, while two kinds of equal size
        // differ only in the drawing.
        AffectsRender<Icon>(KindProperty, ForegroundProperty);
        AffectsMeasure<Icon>(KindProperty, SizeProperty);
        IsHitTestVisibleProperty.OverrideDefaultValue<Icon>(false);
    }

    /// <summary>
    /// Kind starts as null, and a default value raises no change, so OnPropertyChanged would not
    /// set this.
    /// </summary>
    public Icon() => PseudoClasses.Set(":empty", true);

    public MaterialIconKind? Kind
    {
        get => GetValue(KindProperty);
        set => SetValue(KindProperty, value);
    }

    public double Size
    {
        get => GetValue(SizeProperty);
        set => SetValue(SizeProperty, value);
    }

    public IBrush? Foreground
    {
        get => GetValue(ForegroundProperty);
        set => SetValue(ForegroundProperty, value);
    }

    public override void Render(DrawingContext context)
    {
        if (Kind is not { } kind)
        {
            return;
        }

        // At a size of 20 the scale is 20 / 24, about 0.83. The shorter side decides, so the shape
        // is neither stretched nor larger than its bounds.
        double scale = Math.Min(Bounds.Width, Bounds.Height) / GridSize;
        Geometry shape = Shapes.GetOrAdd(kind, static key => Geometry.Parse(MaterialIconDataProvider.GetData(key)));
        using (context.PushTransform(Matrix.CreateScale(scale, scale)))
        {
            context.DrawGeometry(Foreground, null, shape);
        }
    }

    protected override Size MeasureOverride(Size availableSize) => Kind is null ? default : new Size(Size, Size);

    protected override void OnPropertyChanged(AvaloniaPropertyChangedEventArgs change)
    {
        base.OnPropertyChanged(change);
        if (change.Property == KindProperty)
        {
            PseudoClasses.Set(":empty", Kind is null);
        }
    }
}
