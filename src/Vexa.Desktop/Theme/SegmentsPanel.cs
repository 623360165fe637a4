/*
 * Keeps its children in a single row of equal cells and tells keyboard navigation which child
 * comes before or after the current one, with null past either end.
 */
using Avalonia.Controls;
using Avalonia.Controls.Primitives;
using Avalonia.Input;

namespace Vexa.Desktop.Theme;

/// <summary>Equally wide places in one row. The arrow keys choose the next one.</summary>
public sealed class SegmentsPanel : UniformGrid, INavigableContainer
{
    public SegmentsPanel() => Rows = 1;

    public IInputElement? GetControl(NavigationDirection direction, IInputElement? from, bool wrap)
    {
        // An element that isn't a direct child gives -1, so Next leads to 0, the first child, and
        // Previous to -2, which is no child.
        int index = from is Control control ? Children.IndexOf(control) : -1;
        int next = direction switch
        {
            NavigationDirection.First => 0,
            NavigationDirection.Last => Children.Count - 1,
            NavigationDirection.Left or NavigationDirection.Previous => index - 1,
            NavigationDirection.Right or NavigationDirection.Next => index + 1,
            _ => -1,
        };
        return next >= 0 && next < Children.Count ? Children[next] : null;
    }
}
