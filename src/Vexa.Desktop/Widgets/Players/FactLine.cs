using Avalonia.Controls;

namespace Vexa.Desktop.Widgets;

/// <summary>A fact: its name at the left, its value at the right, a line below.</summary>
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
        Child = new DockPanel
        {
            Children = { right, new TextBlock { Text = title, Classes = { "small", "second" }, VerticalAlignment = Avalonia.Layout.VerticalAlignment.Center } },
        };
    }
}
