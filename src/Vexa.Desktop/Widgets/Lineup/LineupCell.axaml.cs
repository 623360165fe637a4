using Avalonia.Interactivity;

namespace Vexa.Desktop.Widgets;

/// <summary>
/// Shows a <see cref="LineupRow"/>. The row raises <see cref="RowList.RowOpenedEvent"/>, the button at its end <see cref="ButtonPressedEvent"/>.
/// </summary>
public sealed partial class LineupCell : GameControl
{
    public static readonly RoutedEvent<RowOpenedEventArgs> ButtonPressedEvent =
        RoutedEvent.Register<LineupCell, RowOpenedEventArgs>("ButtonPressed", RoutingStrategies.Bubble);

    public LineupCell()
    {
        InitializeComponent();
        OpenButton.Click += (_, _) => Raise(RowList.RowOpenedEvent);
        SwapButton.Click += (_, _) => Raise(ButtonPressedEvent);
        ClearButton.Click += (_, _) => Raise(ButtonPressedEvent);
    }

    private void Raise(RoutedEvent<RowOpenedEventArgs> what) => RaiseEvent(new RowOpenedEventArgs(what, DataContext!));
}
