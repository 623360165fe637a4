/*
 * Loads the cell's markup; the class adds no logic of its own.
 */
namespace Vexa.Desktop.Screens.Roster;

/// <summary>Shows a <see cref="StrategyDashboardRow"/>.</summary>
public sealed partial class StrategyDashboardCell : GameControl
{
    public StrategyDashboardCell() => InitializeComponent();
}
