namespace Vexa.Desktop.Screens.League;

/// <summary>Shows a <see cref="RecordRow"/>.</summary>
public sealed partial class RecordCell : CalvornComponent
{
    public RecordCell() => InitializeComponent();
}
