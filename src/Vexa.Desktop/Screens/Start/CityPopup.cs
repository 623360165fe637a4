/*
 * Asks for a city by showing them all as buttons in a grid, and answers with the one that is
 * clicked. Each button wraps a CityCell, which does the drawing.
 */
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Controls.Primitives;
using Avalonia.Input;
using Avalonia.Layout;

namespace Vexa.Desktop.Screens.Start;

/// <summary>All cities of the league, each with its colour.</summary>
public sealed class CityPopup : QuestionPopup<City?>
{
    private const int Columns = 4;

    public CityPopup(IEnumerable<City> cities, City current)
        : base(null)
    {
        DialogWidth = 820;
        Title = GetString("create_team_city");
        UniformGrid places = new() { Columns = Columns, ColumnSpacing = 4, RowSpacing = 2, Margin = new Avalonia.Thickness(4) };
        // Lets the arrow keys move between the cities in both directions of the grid.
        XYFocus.SetNavigationModes(places, XYFocusNavigationModes.Keyboard);
        // The present city is recognised by its name, so another object with the same name counts
        // as the same city.
        places.Children.AddRange(cities.Select(city => CreatePlace(city, city.Name == current.Name)));
        Content = places;
        AddButton(GetString("cancel"));
    }

    public new Task<City?> Ask() => base.Ask();

    private Button CreatePlace(City city, bool isCurrent)
    {
        CityCell cell = new();
        cell.SetCity(city, isCurrent);
        // Enter keeps the present city, as its button is the default one.
        Button place = new() { Classes = { "menu-item" }, Content = cell, HorizontalContentAlignment = HorizontalAlignment.Stretch, IsDefault = isCurrent };
        AutomationProperties.SetName(place, city.Name);
        place.Click += (_, _) => Answer(city);
        return place;
    }
}
