/*
 * Loads the markup that lays out one team leader's row.
 */
namespace Vexa.Desktop.Widgets;

/// <summary>Shows a <see cref="TeamSummaryPlayerRow"/>.</summary>
public sealed partial class TeamSummaryPlayerCell : GameControl
{
    public TeamSummaryPlayerCell() => InitializeComponent();
}
