using Avalonia;
using Avalonia.Controls;
using Material.Icons;

namespace Vexa.Desktop.Widgets;

/// <summary>Stands where there is nothing yet: an icon or a drawn thing, what will appear here, and as its content the button that leads there.</summary>
public sealed class EmptyState : ContentControl
{
    public static readonly StyledProperty<MaterialIconKind?> IconProperty = AvaloniaProperty.Register<EmptyState, MaterialIconKind?>(nameof(Icon));

    /// <summary>For a whole page or panel: a scene that takes the icon's place.</summary>
    public static readonly StyledProperty<string?> SceneProperty = AvaloniaProperty.Register<EmptyState, string?>(nameof(Scene));
    public static readonly StyledProperty<string?> TextProperty = AvaloniaProperty.Register<EmptyState, string?>(nameof(Text), coerce: (_, text) => text?.WithoutWidow());

    public MaterialIconKind? Icon
    {
        get => GetValue(IconProperty);
        set => SetValue(IconProperty, value);
    }

    public string? Scene
    {
        get => GetValue(SceneProperty);
        set => SetValue(SceneProperty, value);
    }

    public string? Text
    {
        get => GetValue(TextProperty);
        set => SetValue(TextProperty, value);
    }
}
