using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Media;

namespace Vexa.Desktop.Screens.More;

/// <summary>One of the player's colours, worn.</summary>
public sealed class ColorPickerCell : Button
{
    public ColorPickerCell(CustomColor color, Action open)
    {
        (Width, Padding, CornerRadius) = (188, new Thickness(16), new CornerRadius(10));
        this[!BackgroundProperty] = new Avalonia.Markup.Xaml.MarkupExtensions.DynamicResourceExtension("s1");
        AutomationProperties.SetName(this, color.Name);
        JerseyView jersey = new() { Width = 130, Height = 160 };
        jersey.DisplayTeamJersey(TeamUiUtils.ParseColor(color.ColorCode));
        Content = new StackPanel
        {
            Width = 156,
            Children =
            {
                jersey,
                new TextBlock { Text = color.Name, Classes = { "panel-title" }, TextAlignment = TextAlignment.Center, TextTrimming = TextTrimming.CharacterEllipsis, Margin = new Thickness(0, 12, 0, 0) },
                new TextBlock { Text = color.ColorCode, Classes = { "caption" }, TextAlignment = TextAlignment.Center },
            },
        };
        Click += (_, _) => open();
    }

    protected override Type StyleKeyOverride => typeof(Button);
}
