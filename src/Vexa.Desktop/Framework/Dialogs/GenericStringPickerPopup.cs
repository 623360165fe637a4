using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Input;
using Avalonia.Layout;
using Material.Icons;

namespace Vexa.Desktop.Framework;

/// <summary>Lets the player pick one of several texts.</summary>
public class GenericStringPickerPopup : GamePopup
{
    private const double MostHeight = 480;

    private readonly StackPanel content = new();
    private TaskCompletionSource<int> answer = new();

    public GenericStringPickerPopup()
    {
        XYFocus.SetNavigationModes(content, XYFocusNavigationModes.Keyboard);
        Content = new ScrollViewer { Content = content, MaxHeight = MostHeight };
        Button none = new() { Content = GetString("cancel") };
        none.Click += (_, _) => OnNothingSelected();
        Buttons.Add(none);
    }

    /// <summary>Answers the picked text's index, or -1 when the player picks none. A negative selection marks no row.</summary>
    public Task<int> Show(string title, IReadOnlyList<string> items, int selection = -1)
    {
        Title = title;
        answer = new TaskCompletionSource<int>();
        content.Children.Clear();
        content.Children.AddRange([.. items.Select((item, index) => CreateRow(item, index, index == selection))]);
        base.Show();
        return answer.Task;
    }

    public void OnNothingSelected()
    {
        answer.TrySetResult(-1);
        Hide();
    }

    public override void OnBackPressed() => OnNothingSelected();

    private void OnItemSelected(int index)
    {
        answer.TrySetResult(index);
        Hide();
    }

    private Button CreateRow(string item, int index, bool isSelected)
    {
        DockPanel line = new() { Children = { new Icon { Kind = MaterialIconKind.Check, IsVisible = isSelected }, new TextBlock { Text = item } } };
        DockPanel.SetDock(line.Children[0], Dock.Right);
        Button row = new() { Content = line, Classes = { "menu-item" }, HorizontalContentAlignment = HorizontalAlignment.Stretch };
        AutomationProperties.SetName(row, item);
        row.Click += (_, _) => OnItemSelected(index);
        return row;
    }
}
