/*
 * Offers a list of cities as a scrolling grid of skyline pictures and answers with the index of
 * the one clicked. Show fills the grid and then waits in Ask; a click on a cell ends the wait
 * through Answer. The index counts in the list given to Show, so the caller must look it up in
 * that same list.
 */
using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Input;

namespace Vexa.Desktop.Screens.Settings;

/// <summary>Lets the player choose the city whose roofs stand behind a club.</summary>
public sealed class TeamBackgroundPicker : QuestionPopup<int>
{
    private const double MostHeight = 520;
    /// <summary>
    /// Three cells and two gaps take 3 * 224 + 2 * 10 = 692 of the dialog's 760; a fourth would
    /// need 926.
    /// </summary>
    private const double CellWidth = 224;
    private const double CellHeight = 84;

    private readonly WrapPanel content = new() { ItemSpacing = 10, LineSpacing = 10 };

    public TeamBackgroundPicker()
        : base(-1)
    {
        DialogWidth = 760;
        Title = GetString("edit_team_background");
        // Lets the arrow keys move between the cells of the grid.
        XYFocus.SetNavigationModes(content, XYFocusNavigationModes.Keyboard);
        Content = new ScrollViewer { Content = content, MaxHeight = MostHeight };
        AddButton(GetString("cancel"));
    }

    /// <summary>Answers the chosen city's place in the list, or -1.</summary>
    public Task<int> Show(IReadOnlyList<City> listCities)
    {
        // Cells of an earlier call would answer with places in an earlier list.
        content.Children.Clear();
        content.Children.AddRange(listCities.Select(CreateCell));
        return Ask();
    }

    private Button CreateCell(City city, int index)
    {
        // The name is white, so the cell's content keeps the dark variant even when the game is
        // light.
        ThemeVariantScope scope = new()
        {
            RequestedThemeVariant = Avalonia.Styling.ThemeVariant.Dark,
            Child = new Panel
            {
                Height = CellHeight,
                Children =
                {
                    new PictureView { Source = new SkylinePicture(city.Name), Width = CellWidth, VerticalAlignment = Avalonia.Layout.VerticalAlignment.Bottom },
                    new TextBlock { Text = city.Name, Foreground = Avalonia.Media.Brushes.White, Classes = { "strong" }, Margin = new Thickness(12, 8) },
                },
            },
        };
        Button cell = new() { Content = scope, Width = CellWidth, Height = CellHeight, Padding = default };
        cell[!BackgroundProperty] = new Avalonia.Markup.Xaml.MarkupExtensions.DynamicResourceExtension("deep");
        // The content is a picture with text inside, so a screen reader gets the name from here.
        AutomationProperties.SetName(cell, city.Name);
        cell.Click += (_, _) => Answer(index);
        return cell;
    }
}
