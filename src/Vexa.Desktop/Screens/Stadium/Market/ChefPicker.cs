/*
 * Asks which chef to hire by listing the candidates as wide buttons in a popup. Show fills the
 * list and opens the question; a click on a row answers with that row's chef and so completes the
 * task that Show returned. The rows are rebuilt at each call, so one popup can be shown again with
 * other chefs.
 */
using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Input;
using Avalonia.Layout;

namespace Vexa.Desktop.Screens.Stadiums;

/// <summary>Those who would cook for the arena: who they are, what they are known for, and what they cost.</summary>
public sealed class ChefPicker : QuestionPopup<StadiumChef?>
{
    private readonly StackPanel rows = new() { Spacing = 4 };

    public ChefPicker()
        : base(null)
    {
        DialogWidth = 700;
        // Lets the arrow keys move the focus from row to row.
        XYFocus.SetNavigationModes(rows, XYFocusNavigationModes.Keyboard);
        Content = rows;
        AddButton(GetString("cancel"));
    }

    /// <summary>Answers the chosen chef, or nothing.</summary>
    public Task<StadiumChef?> Show(IEnumerable<StadiumChef> chefs)
    {
        Title = GetString("chef_recruit_title");
        // Without this, the chefs of an earlier call would stay above the new ones.
        rows.Children.Clear();
        rows.Children.AddRange(chefs.Select(CreateRow));
        return Ask();
    }

    private Button CreateRow(StadiumChef chef)
    {
        StadiumChefPortrait portrait = new() { Width = 72, Height = 72, HasGround = true };
        portrait.SetChef(chef);
        StackPanel words = new()
        {
            VerticalAlignment = VerticalAlignment.Center,
            Children =
            {
                new NameText { Text = chef.GetCompleteName(), FontWeight = Avalonia.Media.FontWeight.Bold },
                new TextBlock { Text = ChefTexts.DescribePride(chef), Classes = { "small", "second" } },
                new TextBlock { Text = ChefTexts.DescribeHand(chef), Classes = { "small", "quiet" } },
            },
        };
        TextBlock points = new() { Text = GetString("market_chef_price", Figures.Grouped(KitchenStaff.GetPrice(chef))), Classes = { "strong" }, VerticalAlignment = VerticalAlignment.Center };
        // Takes the right edge. The words come last among the children below, and the last child
        // of a dock panel fills what is left.
        DockPanel.SetDock(points, Dock.Right);
        DockPanel line = new() { HorizontalSpacing = 14, Margin = new Thickness(0, 4), Children = { portrait, points, words } };
        Button row = new() { Content = line, Classes = { "menu-item" }, HorizontalContentAlignment = HorizontalAlignment.Stretch };
        // The row's content is a panel, not text, so a screen reader is given the name and the
        // price here.
        AutomationProperties.SetName(row, $"{chef.GetCompleteName()}, {points.Text}");
        row.Click += (_, _) => Answer(chef);
        return row;
    }
}
