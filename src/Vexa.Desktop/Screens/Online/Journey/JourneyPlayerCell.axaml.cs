/*
 * Builds the cell from its markup; the constructor does nothing else.
 */
namespace Vexa.Desktop.Screens.Online;

/// <summary>Shows a <see cref="JourneyPlayerRow"/>.</summary>
public sealed partial class JourneyPlayerCell : GameControl
{
    public JourneyPlayerCell() => InitializeComponent();
}
