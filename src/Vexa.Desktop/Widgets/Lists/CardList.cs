using Avalonia;
using Avalonia.Controls;
using Avalonia.Input;
using Avalonia.VisualTree;

namespace Vexa.Desktop.Widgets;

/// <summary>
/// A list, however long, of rows that have buttons of their own: Tab goes from one to the next, the arrows to the same one of the next row.
/// The class striped colours every second one.
/// </summary>
public sealed class CardList : ItemsControl
{
    private double height;

    /// <summary>Where it is set, the rows are as much higher as it takes for the last one that is seen to end with the place.</summary>
    public double RowHeight { get; set; }

    protected override void OnKeyDown(KeyEventArgs e)
    {
        int step = e.Key switch { Key.Up => -1, Key.Down => 1, _ => 0 };
        e.Handled = e.Handled || (step != 0 && e.Source is Control from && Walk(from, step));
        base.OnKeyDown(e);
    }

    protected override Size MeasureOverride(Size availableSize)
    {
        if (RowHeight > 0)
        {
            height = WholeRows.Share(availableSize.Height, RowHeight, int.MaxValue);
            foreach (Control container in GetRealizedContainers())
            {
                container.Height = height;
            }
        }

        return base.MeasureOverride(availableSize);
    }

    protected override Size ArrangeOverride(Size finalSize)
    {
        base.ArrangeOverride(WholeRows.Fit(this, finalSize));
        return finalSize;
    }

    protected override void PrepareContainerForItemOverride(Control container, object? item, int index)
    {
        base.PrepareContainerForItemOverride(container, item, index);
        if (RowHeight > 0)
        {
            container.Height = height;
        }
    }

    private bool Walk(Control from, int step)
    {
        if (GetRealizedContainers().FirstOrDefault(row => row.IsVisualAncestorOf(from)) is not { } left)
        {
            return false;
        }

        int next = IndexFromContainer(left) + step;
        if (next >= 0 && next < ItemCount)
        {
            int place = ListStops(left).IndexOf(from);
            ScrollIntoView(next);
            List<Control> stops = ContainerFromIndex(next) is { } row ? ListStops(row) : [];
            (stops.ElementAtOrDefault(place) ?? stops.FirstOrDefault())?.Focus(NavigationMethod.Directional);
        }

        return true;
    }

    private static List<Control> ListStops(Control row) =>
        [.. row.GetVisualDescendants().OfType<Control>().Where(control => control is { Focusable: true, IsEffectivelyVisible: true, IsEffectivelyEnabled: true })];
}
