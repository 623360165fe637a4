/*
 * Shows one city with its name on its own colour, and a mark when it is the chosen one.
 */
using Avalonia.Media;

namespace Vexa.Desktop.Screens.Start;

/// <summary>One city of the list, with its colour.</summary>
public sealed partial class CityCell : GameControl
{
    public CityCell() => InitializeComponent();

    public void SetCity(City city, bool isChosen)
    {
        CityName.Text = city.Name;
        Overlay.Background = new SolidColorBrush(TeamUiUtils.ParseColor(city.Color));
        Chosen.IsVisible = isChosen;
    }
}
