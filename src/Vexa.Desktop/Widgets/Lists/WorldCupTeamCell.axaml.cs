namespace Vexa.Desktop.Widgets;

/// <summary>Shows a <see cref="WorldCupTeamRow"/>.</summary>
public sealed partial class WorldCupTeamCell : CalvornComponent
{
    public WorldCupTeamCell() => InitializeComponent();
}
