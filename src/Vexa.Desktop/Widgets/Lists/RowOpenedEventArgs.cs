using Avalonia.Interactivity;

namespace Vexa.Desktop.Widgets;

public sealed class RowOpenedEventArgs(RoutedEvent routedEvent, object item) : RoutedEventArgs(routedEvent)
{
    /// <summary>The record of the row.</summary>
    public object Item => item;
}
