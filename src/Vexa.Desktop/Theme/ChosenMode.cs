using Avalonia;
using Avalonia.Controls;

namespace Vexa.Desktop.Theme;

/// <summary>What stands in it is dark or light as the player has chosen, also on a ground that is always dark.</summary>
public sealed class ChosenMode : ThemeVariantScope
{
    protected override void OnAttachedToVisualTree(VisualTreeAttachmentEventArgs e)
    {
        base.OnAttachedToVisualTree(e);
        Application.Current?.ActualThemeVariantChanged += Follow;
        Follow(null, EventArgs.Empty);
    }

    protected override void OnDetachedFromVisualTree(VisualTreeAttachmentEventArgs e)
    {
        base.OnDetachedFromVisualTree(e);
        Application.Current?.ActualThemeVariantChanged -= Follow;
    }

    private void Follow(object? sender, EventArgs e) => RequestedThemeVariant = Application.Current?.ActualThemeVariant;
}
