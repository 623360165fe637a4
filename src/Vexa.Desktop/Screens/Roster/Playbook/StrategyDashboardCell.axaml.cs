namespace Vexa.Desktop.Screens.Roster;

/// <summary>Shows a <see cref="StrategyDashboardRow"/>.</summary>
public sealed partial class StrategyDashboardCell : CalvornComponent
{
    public StrategyDashboardCell() => InitializeComponent();
}
