namespace Vexa.Desktop.Screens.Seasons;

/// <summary>Shows a <see cref="SeriesSide"/>.</summary>
public sealed partial class SeriesSideCell : GameControl
{
    public SeriesSideCell() => InitializeComponent();
}
