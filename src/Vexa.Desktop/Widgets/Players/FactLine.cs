using Avalonia.Controls;

namespace Vexa.Desktop.Widgets;

/// <summary>A fact: its name at the left, its value at the right, a line below. A long name takes a second line.</summary>
public sealed class FactLine : Border
{
    public FactLine(string title, string value)
        : this(title, new TextBlock { Text = value, Classes = { "small", "strong" } })
    {
    }

    public FactLine(string title, Control right)
    {
        right.VerticalAlignment = Avalonia.Layout.VerticalAlignment.Center;
        DockPanel.SetDock(right, Dock.Right);
        TextBlock name = new()
        {
            Text = title,
            Classes = { "small", "second" },
            TextWrapping = Avalonia.Media.TextWrapping.Wrap,
            VerticalAlignment = Avalonia.Layout.VerticalAlignment.Center,
            Margin = new(0, 0, 8, 0),
        };
        Child = new DockPanel { Children = { right, name } };
    }
}
