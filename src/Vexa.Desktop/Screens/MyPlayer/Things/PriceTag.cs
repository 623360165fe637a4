/*
 * Shows an amount with its purse's icon on a small rounded label, built once in the constructor
 * from a Price, so another price needs a new tag. Whether the price is affordable picks the pair
 * of background and text colours.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Media;
using Avalonia.Media.Immutable;

namespace Vexa.Desktop.Screens.MyPlayer;

/// <summary>A price on paper; pale when it is too much.</summary>
public sealed class PriceTag : Border
{
    private const double Pale = 0.25;

    private static readonly ImmutableSolidColorBrush Paper = new(Tones.Paper);
    private static readonly ImmutableSolidColorBrush PalePaper = new(Tones.Paper, Pale);

    public PriceTag(Price price)
    {
        Background = price.IsAffordable ? Paper : PalePaper;
        CornerRadius = new CornerRadius(4);
        Padding = new Thickness(6, 1);
        ToolTip.SetTip(this, price.Purse.Describe(price.Amount));
        // Inherited by what lies inside, so it is set once here; on pale paper the letters take
        // the paper's own full colour instead of black.
        Avalonia.Controls.Documents.TextElement.SetForeground(this, price.IsAffordable ? Brushes.Black : Paper);
        Child = new StackPanel
        {
            Orientation = Orientation.Horizontal,
            Spacing = 4,
            Children =
            {
                new Icon { Kind = price.Purse.Icon, Size = 14, VerticalAlignment = VerticalAlignment.Center },
                new TextBlock { Text = Figures.Grouped(price.Amount), FontWeight = FontWeight.ExtraBold, Classes = { "small" } },
            },
        };
    }
}
