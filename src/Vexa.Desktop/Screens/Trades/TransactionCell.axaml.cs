namespace Vexa.Desktop.Screens.Trades;

/// <summary>Shows a <see cref="TransactionRow"/>.</summary>
public sealed partial class TransactionCell : GameControl
{
    public TransactionCell() => InitializeComponent();
}
