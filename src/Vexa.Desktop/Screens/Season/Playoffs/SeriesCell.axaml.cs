namespace Vexa.Desktop.Screens.Seasons;

/// <summary>A playoff series: who has the home court stands above.</summary>
public sealed partial class SeriesCell : GameControl
{
    public SeriesCell() => InitializeComponent();

    public SeriesCell(SeriesSide home, SeriesSide visitor)
        : this() => (Home.DataContext, Visitor.DataContext) = (home, visitor);
}
