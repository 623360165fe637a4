/*
 * Asks for one dish out of a list, with the present one marked. Show rebuilds the rows and opens
 * the question, and a click on a row answers with its dish. The list scrolls once it outgrows its
 * greatest height.
 */
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Input;
using Avalonia.Layout;

namespace Vexa.Desktop.Screens.Stadiums;

/// <summary>Lets the coach choose one of the dishes that his shops can cook.</summary>
public sealed class DishPicker : QuestionPopup<StadiumFood?>
{
    private const double MostHeight = 480;

    private readonly StackPanel rows = new() { Spacing = 2 };

    public DishPicker()
        : base(null)
    {
        DialogWidth = 600;
        XYFocus.SetNavigationModes(rows, XYFocusNavigationModes.Keyboard);
        Content = new ScrollViewer { Content = rows, MaxHeight = MostHeight };
        AddButton(GetString("cancel"));
    }

    /// <summary>Answers the chosen dish, or nothing.</summary>
    public Task<StadiumFood?> Show(string title, Stadium stadium, IEnumerable<StadiumFood> dishes, int selected = -1)
    {
        Title = title;
        rows.Children.Clear();
        // A dish is marked when its id equals selected; the default of -1 is meant to match none.
        rows.Children.AddRange(dishes.Select(dish => CreateRow(dish, stadium, dish.Id == selected)));
        return Ask();
    }

    private Button CreateRow(StadiumFood dish, Stadium stadium, bool isSelected)
    {
        StadiumFoodCell cell = new() { Margin = new Avalonia.Thickness(0, 4) };
        cell.SetFoodItem(dish, stadium);
        // As the default button, the marked row also answers to the Enter key.
        Button row = new() { Content = cell, Classes = { "menu-item" }, HorizontalContentAlignment = HorizontalAlignment.Stretch, IsDefault = isSelected };
        Look.SetIsOwn(row, isSelected);
        // The row takes the focus, not the cell, so it borrows the cell's spoken name; read after
        // the cell has been filled.
        AutomationProperties.SetName(row, AutomationProperties.GetName(cell));
        row.Click += (_, _) => Answer(dish);
        return row;
    }
}
