using Avalonia.Controls;
using Avalonia.Layout;
using Material.Icons;

namespace Vexa.Desktop.Widgets;

/// <summary>One point of a short list: its icon, and a few words that may wrap.</summary>
public sealed class IconLine : DockPanel
{
    public IconLine(MaterialIconKind icon, string text)
    {
        HorizontalSpacing = 10;
        Children.Add(new Icon { Kind = icon, Size = 20, VerticalAlignment = VerticalAlignment.Top });
        Children.Add(new TextBlock { Text = text, Classes = { "body", "strong" }, TextWrapping = Avalonia.Media.TextWrapping.Wrap });
    }
}
