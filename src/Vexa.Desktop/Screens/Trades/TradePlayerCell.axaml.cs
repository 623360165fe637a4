using Avalonia.Interactivity;

namespace Vexa.Desktop.Screens.Trades;

/// <summary>A player on the table. It raises the same events as a <see cref="LineupCell"/>.</summary>
public sealed partial class TradePlayerCell : GameControl
{
    public TradePlayerCell()
    {
        InitializeComponent();
        OpenButton.Click += (_, _) => Raise(RowList.RowOpenedEvent);
        ClearButton.Click += (_, _) => Raise(LineupCell.ButtonPressedEvent);
    }

    private void Raise(RoutedEvent<RowOpenedEventArgs> what) => RaiseEvent(new RowOpenedEventArgs(what, DataContext!));
}
