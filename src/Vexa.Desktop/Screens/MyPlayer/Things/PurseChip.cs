/*
 * Shows an icon, an owned amount and the purse's name in one row. The constructor builds the row
 * empty, and Show fills the same three controls, so it can be called again whenever the amount
 * changes.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Vexa.Desktop.Screens.MyPlayer;

/// <summary>How much of one kind of money there is, on the drawn ground of a page.</summary>
public sealed class PurseChip : Border
{
    private readonly Icon icon = new() { VerticalAlignment = VerticalAlignment.Center };
    private readonly TextBlock amount = new() { FontWeight = Avalonia.Media.FontWeight.Bold, VerticalAlignment = VerticalAlignment.Center };
    private readonly TextBlock name = new() { Classes = { "small", "second" }, VerticalAlignment = VerticalAlignment.Center };

    public PurseChip()
    {
        // Bound as a dynamic resource, so the ground follows when the theme swaps the colour.
        this[!BackgroundProperty] = new Avalonia.Markup.Xaml.MarkupExtensions.DynamicResourceExtension("s1-arena");
        CornerRadius = new CornerRadius(6);
        Padding = new Thickness(14, 0);
        Height = 40;
        Child = new StackPanel { Orientation = Orientation.Horizontal, Spacing = 8, Children = { icon, amount, name } };
    }

    public void Show(Purse purse, int owned) => (icon.Kind, amount.Text, name.Text) = (purse.Icon, Figures.Grouped(owned), purse.Name);
}
