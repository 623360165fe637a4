using System.Globalization;
using Avalonia.Controls;
using Material.Icons;

namespace Vexa.Desktop.Screens.Start;

/// <summary>Tells a scenario's story and what it takes to win it.</summary>
public sealed class ScenarioDetailsPopup : GamePopup
{
    public ScenarioDetailsPopup(Scenario scenario)
    {
        DialogWidth = 540;
        Title = scenario.Name;
        StackPanel story = new() { Spacing = 10, Children = { new TextBlock { Text = scenario.Description.FromHtml(), Classes = { "body", "second" } } } };
        story.Children.AddRange(DescribeGoals(scenario).Select(CreateGoal));
        Content = story;
    }

    /// <summary>Before the career: take this one, or look at another.</summary>
    public void OfferToPick(Action select)
    {
        AddButton(GetString("scenarios_back"));
        AddButton(GetString("scenarios_pick"), Hide + select, isMain: true);
    }

    /// <summary>What has to be reached; nothing when the career only has to be survived.</summary>
    public static string? DescribeVictory(Scenario scenario)
    {
        if (!scenario.HasVictoryConditions)
        {
            return null;
        }

        TranslationService texts = TranslationService.Instance;
        string[] conditions = texts.GetStringArray("scenario_victory_conditions");
        return texts.GetString("scenarios_time_victory_conditions", string.Join(", ", scenario.ListVictoryConditions
            .Select(condition => string.Format(CultureInfo.CurrentCulture, conditions[(int)condition.Type], condition.ConditionIntValue, condition.ConditionStringValue))));
    }

    private static IEnumerable<string> DescribeGoals(Scenario scenario)
    {
        TranslationService texts = TranslationService.Instance;
        if (scenario.SeasonConfig.IsTimeLimited)
        {
            yield return texts.GetString("scenarios_time_limited", scenario.SeasonConfig.MaxSeasons);
        }

        if (DescribeVictory(scenario) is { } victory)
        {
            yield return victory;
        }
    }

    private static DockPanel CreateGoal(string text)
    {
        Icon flag = new() { Kind = MaterialIconKind.FlagOutline, Size = 18, Margin = new Avalonia.Thickness(0, 1, 10, 0), VerticalAlignment = Avalonia.Layout.VerticalAlignment.Top };
        return new DockPanel { Children = { flag, new TextBlock { Text = text, Classes = { "body", "strong" } } } };
    }
}
