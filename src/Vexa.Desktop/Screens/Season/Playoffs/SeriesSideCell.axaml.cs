namespace Vexa.Desktop.Screens.Seasons;

/// <summary>Shows a <see cref="SeriesSide"/>.</summary>
public sealed partial class SeriesSideCell : CalvornComponent
{
    public SeriesSideCell() => InitializeComponent();
}
