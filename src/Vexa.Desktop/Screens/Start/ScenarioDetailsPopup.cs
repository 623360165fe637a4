using Avalonia.Controls;
using Material.Icons;

namespace Vexa.Desktop.Screens.Start;

/// <summary>Tells a scenario's story and what it takes to win it.</summary>
public sealed class ScenarioDetailsPopup : GamePopup
{
    public ScenarioDetailsPopup(Scenario scenario, IEnumerable<string> goals, Action select)
    {
        DialogWidth = 540;
        Title = scenario.Name;
        StackPanel story = new() { Spacing = 10, Children = { new TextBlock { Text = scenario.Description.FromHtml(), Classes = { "body", "second" } } } };
        story.Children.AddRange(goals.Select(CreateGoal));
        Content = story;
        AddButton(GetString("scenarios_back"));
        AddButton(GetString("scenarios_pick"), Hide + select, isMain: true);
    }

    private static DockPanel CreateGoal(string text)
    {
        Icon flag = new() { Kind = MaterialIconKind.FlagOutline, Size = 18, Margin = new Avalonia.Thickness(0, 1, 10, 0), VerticalAlignment = Avalonia.Layout.VerticalAlignment.Top };
        return new DockPanel { Children = { flag, new TextBlock { Text = text, Classes = { "body", "strong" } } } };
    }
}
