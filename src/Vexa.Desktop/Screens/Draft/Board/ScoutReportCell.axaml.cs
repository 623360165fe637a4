/*
 * Connects the view that displays one scout's report to its markup.
 */
using Avalonia.Controls;

namespace Vexa.Desktop.Screens.Draft;

/// <summary>Shows a <see cref="ScoutReportRow"/>.</summary>
public sealed partial class ScoutReportCell : UserControl
{
    public ScoutReportCell() => InitializeComponent();
}
