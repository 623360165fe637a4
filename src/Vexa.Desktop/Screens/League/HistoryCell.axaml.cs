namespace Vexa.Desktop.Screens.League;

/// <summary>Shows a <see cref="HistoryRow"/>.</summary>
public sealed partial class HistoryCell : GameControl
{
    public HistoryCell() => InitializeComponent();
}
