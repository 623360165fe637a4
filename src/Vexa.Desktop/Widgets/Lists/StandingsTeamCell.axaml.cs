namespace Vexa.Desktop.Widgets;

/// <summary>Shows a <see cref="StandingsRow"/>.</summary>
public sealed partial class StandingsTeamCell : GameControl
{
    public StandingsTeamCell() => InitializeComponent();
}
