using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Input;
using Avalonia.Layout;
using Material.Icons;

namespace Vexa.Desktop.Framework;

/// <summary>Lets the player pick one of several texts.</summary>
public class GenericStringPickerPopup : QuestionPopup<int>
{
    private const double MostHeight = 480;

    private readonly StackPanel content = new();

    public GenericStringPickerPopup()
        : base(-1)
    {
        XYFocus.SetNavigationModes(content, XYFocusNavigationModes.Keyboard);
        Content = new ScrollViewer { Content = content, MaxHeight = MostHeight };
        AddButton(GetString("cancel"), OnNothingSelected);
    }

    /// <summary>Answers the picked text's index, or -1 when the player picks none. A negative selection marks no row.</summary>
    public Task<int> Show(string title, IReadOnlyList<string> items, int selection = -1)
    {
        Title = title;
        content.Children.Clear();
        content.Children.AddRange([.. items.Select((item, index) => CreateRow(item, index, index == selection))]);
        return Ask();
    }

    public void OnNothingSelected() => Hide();

    private Button CreateRow(string item, int index, bool isSelected)
    {
        DockPanel line = new() { Children = { new Icon { Kind = MaterialIconKind.Check, IsVisible = isSelected }, new TextBlock { Text = item, VerticalAlignment = VerticalAlignment.Center } } };
        DockPanel.SetDock(line.Children[0], Dock.Right);

        // The keyboard begins at what holds now, which also brings it into sight.
        Button row = new() { Content = line, Classes = { "menu-item" }, HorizontalContentAlignment = HorizontalAlignment.Stretch, IsDefault = isSelected };
        AutomationProperties.SetName(row, item);
        row.Click += (_, _) => Answer(index);
        return row;
    }
}
