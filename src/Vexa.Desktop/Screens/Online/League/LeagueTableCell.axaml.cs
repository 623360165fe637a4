namespace Vexa.Desktop.Screens.Online;

/// <summary>Shows a <see cref="LeagueTableRow"/>.</summary>
public sealed partial class LeagueTableCell : GameControl
{
    public LeagueTableCell() => InitializeComponent();
}
