namespace Vexa.Desktop.Screens.Online;

/// <summary>Shows a <see cref="HistoryRow"/>.</summary>
public sealed partial class HistoryRowCell : GameControl
{
    public HistoryRowCell() => InitializeComponent();
}
