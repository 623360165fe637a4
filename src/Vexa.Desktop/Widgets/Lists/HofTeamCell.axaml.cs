namespace Vexa.Desktop.Widgets;

/// <summary>Shows a <see cref="HofTeamRow"/>. A player who is chosen raises <see cref="RowList.RowOpenedEvent"/> with his record.</summary>
public sealed partial class HofTeamCell : GameControl
{
    public HofTeamCell() => InitializeComponent();
}
