using Avalonia;
using Avalonia.Controls;

namespace Vexa.Desktop.Widgets;

/// <summary>Large people beside each other, cut off by the lower edge of the scene, whatever its size.</summary>
public sealed class StagePanel : Panel
{
    /// <summary>Where the middle of somebody stands, from 0 at the left to 1 at the right.</summary>
    public static readonly AttachedProperty<double> PlaceProperty = AvaloniaProperty.RegisterAttached<StagePanel, Control, double>("Place", 0.5);

    /// <summary>How much of the scene's height he takes.</summary>
    public static readonly AttachedProperty<double> SizeProperty = AvaloniaProperty.RegisterAttached<StagePanel, Control, double>("Size", 1);

    static StagePanel()
    {
        AffectsParentMeasure<StagePanel>(SizeProperty);
        AffectsParentArrange<StagePanel>(PlaceProperty);
    }

    public static double GetPlace(Control control) => control.GetValue(PlaceProperty);

    public static void SetPlace(Control control, double value) => control.SetValue(PlaceProperty, value);

    public static double GetSize(Control control) => control.GetValue(SizeProperty);

    public static void SetSize(Control control, double value) => control.SetValue(SizeProperty, value);

    protected override Size MeasureOverride(Size availableSize)
    {
        foreach (Control person in Children)
        {
            double side = availableSize.Height * GetSize(person);
            person.Measure(new Size(side, side));
        }

        return default;
    }

    protected override Size ArrangeOverride(Size finalSize)
    {
        foreach (Control person in Children)
        {
            double side = finalSize.Height * GetSize(person);
            person.Arrange(new Rect(finalSize.Width * GetPlace(person) - side / 2, finalSize.Height - side, side, side));
        }

        return finalSize;
    }
}
