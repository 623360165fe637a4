/*
 * Shows a scenario's description followed by its goals. The goals come from static methods, so the
 * scenarios screen can list the same lines without opening the popup: CreateGoals asks
 * DescribeVictory for the text and adds the time limit as a line of its own.
 */
using System.Globalization;
using Avalonia.Controls;
using Material.Icons;

namespace Vexa.Desktop.Screens.Start;

/// <summary>Tells a scenario's story and what it takes to win it.</summary>
public sealed class ScenarioDetailsPopup : GamePopup
{
    /// <summary>
    /// The description stands first in the panel, and the goals are added below it.
    /// </summary>
    public ScenarioDetailsPopup(Scenario scenario)
    {
        DialogWidth = 540;
        Title = scenario.Name;
        StackPanel story = new() { Spacing = 10, Children = { new TextBlock { Text = scenario.Description.FromHtml(), Classes = { "body", "second" } } } };
        story.Children.AddRange(CreateGoals(scenario));
        Content = story;
    }

    /// <summary>What has to be reached, and by when, a line each.</summary>
    public static IEnumerable<Control> CreateGoals(Scenario scenario)
    {
        // Both lines are optional, so a scenario with neither conditions nor a time limit yields
        // an empty sequence.
        if (DescribeVictory(scenario) is { } victory)
        {
            yield return CreateGoal(MaterialIconKind.FlagOutline, victory);
        }

        if (scenario.SeasonConfig.IsTimeLimited)
        {
            yield return CreateGoal(MaterialIconKind.CalendarBlankOutline, TranslationService.Instance.GetString("scenarios_time_limited", scenario.SeasonConfig.MaxSeasons));
        }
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
        // The condition type's number is the index into the translated array, so the array must
        // keep the order of the enum. Each pattern can use {0} for the number, {1} for the text
        // and {2} for what Figures.Till makes of the number. Several conditions are joined by
        // commas into one sentence.
        return texts.GetString("scenarios_time_victory_conditions", string.Join(", ", scenario.ListVictoryConditions
            .Select(condition => string.Format(
                CultureInfo.CurrentCulture, conditions[(int)condition.Type], condition.ConditionIntValue, condition.ConditionStringValue, Figures.Till(condition.ConditionIntValue)))));
    }

    private static DockPanel CreateGoal(MaterialIconKind kind, string text)
    {
        Icon sign = new() { Kind = kind, Size = 20, Margin = new Avalonia.Thickness(0, 0, 10, 0), VerticalAlignment = Avalonia.Layout.VerticalAlignment.Top };
        // Bound as a dynamic resource, so the sign's colour follows a change of theme.
        sign[!Icon.ForegroundProperty] = new Avalonia.Markup.Xaml.MarkupExtensions.DynamicResourceExtension("text");
        return new DockPanel { Children = { sign, new TextBlock { Text = text, Classes = { "body", "strong" }, TextWrapping = Avalonia.Media.TextWrapping.Wrap } } };
    }
}
