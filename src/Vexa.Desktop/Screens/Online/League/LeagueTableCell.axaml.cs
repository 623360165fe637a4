namespace Vexa.Desktop.Screens.Online;

/// <summary>Shows a <see cref="LeagueTableRow"/>.</summary>
public sealed partial class LeagueTableCell : CalvornComponent
{
    public LeagueTableCell() => InitializeComponent();
}
