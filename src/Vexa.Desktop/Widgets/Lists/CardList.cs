using Avalonia;
using Avalonia.Controls;

namespace Vexa.Desktop.Widgets;

/// <summary>A list, however long, of rows that have buttons of their own: Tab goes from one to the next. The class striped colours every second one.</summary>
public sealed class CardList : ItemsControl
{
    protected override Size ArrangeOverride(Size finalSize)
    {
        base.ArrangeOverride(WholeRows.Fit(this, finalSize));
        return finalSize;
    }
}
