using Avalonia;
using Avalonia.Controls;

namespace Vexa.Desktop.Widgets;

/// <summary>Puts its children where they belong in a drawing, however large that is shown. What is left of a high room stays free above it.
/// A picture that reaches beyond both sides is a ground, and goes on to the edges of the room.</summary>
public class PlanPanel : Panel
{
    public static readonly StyledProperty<Size> PlanProperty = AvaloniaProperty.Register<PlanPanel, Size>(nameof(Plan));

    /// <summary>The child's place in units of the drawing; it may reach beyond its edges.</summary>
    public static readonly AttachedProperty<Rect> PlaceProperty = AvaloniaProperty.RegisterAttached<PlanPanel, Control, Rect>("Place");

    public static readonly StyledProperty<bool> CoversProperty = AvaloniaProperty.Register<PlanPanel, bool>(nameof(Covers));

    public static readonly StyledProperty<bool> IsCenteredProperty = AvaloniaProperty.Register<PlanPanel, bool>(nameof(IsCentered));

    static PlanPanel()
    {
        AffectsMeasure<PlanPanel>(PlanProperty, CoversProperty, IsCenteredProperty);
        AffectsParentArrange<PlanPanel>(PlaceProperty);
    }

    /// <summary>The size of the whole drawing.</summary>
    public Size Plan
    {
        get => GetValue(PlanProperty);
        set => SetValue(PlanProperty, value);
    }

    /// <summary>The drawing fills the whole room, and loses its sides or its top.</summary>
    public bool Covers
    {
        get => GetValue(CoversProperty);
        set => SetValue(CoversProperty, value);
    }

    /// <summary>What is too high loses as much at the bottom as at the top.</summary>
    public bool IsCentered
    {
        get => GetValue(IsCenteredProperty);
        set => SetValue(IsCenteredProperty, value);
    }

    public static Rect GetPlace(Control control) => control.GetValue(PlaceProperty);

    public static void SetPlace(Control control, Rect value) => control.SetValue(PlaceProperty, value);

    /// <summary>Where a place of the drawing is shown now, in the panel.</summary>
    public Rect Find(Rect place) => Find(place, Bounds.Size);

    /// <summary>Puts something more at its place.</summary>
    public void Add(Control control, Rect place)
    {
        SetPlace(control, place);
        Children.Add(control);
    }

    protected override Size MeasureOverride(Size availableSize)
    {
        double scale = GetScale(availableSize);
        foreach (Control child in Children)
        {
            child.Measure(GetPlace(child).Size * scale);
        }

        return Plan * scale;
    }

    protected override Size ArrangeOverride(Size finalSize)
    {
        foreach (Control child in Children)
        {
            Rect place = GetPlace(child), shown = Find(place, finalSize);
            if (child is PictureView ground && place.X < 0 && place.Right > Plan.Width)
            {
                ground.Beyond = new Size(Math.Max(0, shown.X), place.Y > 0 ? 0 : Math.Max(0, shown.Y));
            }

            child.Arrange(shown);
        }

        return finalSize;
    }

    private Rect Find(Rect place, Size room)
    {
        double scale = GetScale(room);
        Vector corner = new((room.Width - Plan.Width * scale) / 2, (room.Height - Plan.Height * scale) / (IsCentered ? 2 : 1));
        return new Rect(place.Position * scale + corner, place.Size * scale);
    }

    private double GetScale(Size room)
    {
        (double width, double height) = (room.Width / Plan.Width, room.Height / Plan.Height);
        double scale = Covers ? Math.Max(width, height) : Math.Min(width, height);
        return double.IsInfinity(scale) ? 1 : scale;
    }
}
