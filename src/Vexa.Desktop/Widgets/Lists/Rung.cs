using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;

namespace Vexa.Desktop.Widgets;

/// <summary>What a table's rows lie on, and what goes on into the place around it: "lath", "bar" or "shelf". It is as wide as its place.</summary>
public sealed class Rung : Viewbox
{
    public static readonly AttachedProperty<string> KindProperty = AvaloniaProperty.RegisterAttached<Rung, Control, string>("Kind", "lath", inherits: true);

    /// <summary>Where the rows lie on their rungs: they begin behind the first post, and end where the place goes on.</summary>
    public static readonly AttachedProperty<Thickness> RowMarginProperty = AvaloniaProperty.RegisterAttached<Rung, Control, Thickness>("RowMargin", inherits: true);

    private readonly SceneView picture = new();

    static Rung() => KindProperty.Changed.AddClassHandler<Rung>((rung, _) => rung.Refresh());

    public Rung()
    {
        Stretch = Stretch.Fill;
        Child = picture;
        Refresh();
    }

    public static string GetKind(Control control) => control.GetValue(KindProperty);

    public static void SetKind(Control control, string value) => control.SetValue(KindProperty, value);

    public static Thickness GetRowMargin(Control control) => control.GetValue(RowMarginProperty);

    public static void SetRowMargin(Control control, Thickness value) => control.SetValue(RowMarginProperty, value);

    private void Refresh()
    {
        picture.Scene = $"rung.{GetKind(this)}";
        (picture.Width, picture.Height) = picture.Source!.Frame;
        Height = picture.Height;
    }
}
