using Avalonia.Media;

namespace Vexa.Desktop.Screens.Start;

/// <summary>One city of the list, with its colour.</summary>
public sealed partial class CityCell : GameControl
{
    public CityCell() => InitializeComponent();

    public City? City { get; private set; }

    public void SetCity(City city)
    {
        City = city;
        CityName.Text = city.IsCustom() ? GetString("create_team_custom") : city.name;
        Overlay.Background = new SolidColorBrush(TeamUiUtils.ParseColor(city.color));
    }
}
