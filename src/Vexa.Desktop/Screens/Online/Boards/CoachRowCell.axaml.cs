namespace Vexa.Desktop.Screens.Online;

/// <summary>Shows a <see cref="CoachRow"/>.</summary>
public sealed partial class CoachRowCell : GameControl
{
    public CoachRowCell() => InitializeComponent();
}
