/*
 * Builds a switch with a title and an explanation as its content, and reports each later change of
 * its state to the callback it was given.
 */
using Avalonia.Controls;
using Avalonia.Media;

namespace Vexa.Desktop.Widgets;

/// <summary>A switch that says what it does.</summary>
public sealed class ExplainedSwitch : ToggleSwitch
{
    public ExplainedSwitch(string title, string details, bool isOn, Action<bool> changed)
    {
        (OnContent, OffContent, IsChecked) = (null, null, isOn);
        Content = new StackPanel
        {
            Children =
            {
                new TextBlock { Text = title, FontWeight = FontWeight.SemiBold, TextWrapping = TextWrapping.Wrap },
                new TextBlock { Text = details.WithoutWidow(), Classes = { "caption" }, TextWrapping = TextWrapping.Wrap },
            },
        };
        Avalonia.Automation.AutomationProperties.SetName(this, title);
        // Hooked up after IsChecked has its first value, so that setting up the switch does not
        // call back. An undetermined state is reported as off.
        IsCheckedChanged += (_, _) => changed(IsChecked == true);
    }

    protected override Type StyleKeyOverride => typeof(ToggleSwitch);
}
