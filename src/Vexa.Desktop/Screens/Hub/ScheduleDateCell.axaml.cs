/*
 * Code-behind that only loads the cell's markup when it is created.
 */
namespace Vexa.Desktop.Screens.Hub;

/// <summary>Shows a <see cref="ScheduleDateRow"/>.</summary>
public sealed partial class ScheduleDateCell : CalvornComponent
{
    public ScheduleDateCell() => InitializeComponent();
}
