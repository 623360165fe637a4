namespace Vexa.Desktop.Screens.Online;

/// <summary>Shows a <see cref="CoachRow"/>.</summary>
public sealed partial class CoachRowCell : CalvornComponent
{
    public CoachRowCell() => InitializeComponent();
}
