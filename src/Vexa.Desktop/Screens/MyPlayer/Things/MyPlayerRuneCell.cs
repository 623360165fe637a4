/*
 * Builds a button from a rune's badge and name in its constructor and leaves the click to whoever
 * creates it; isCarried is fixed from then on, so a change needs a new cell.
 */
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Media;

namespace Vexa.Desktop.Screens.MyPlayer;

/// <summary>A rune that the franchise player has found. A click puts it into its niche, or back into the pouch.</summary>
public sealed class MyPlayerRuneCell : Button
{
    private const double Carried = 0.4;

    public MyPlayerRuneCell(MyPlayerRuneMetadata rune, bool isCarried)
    {
        string description = rune.GetDescription(TranslationService.Instance);
        Classes.Add("bare");
        (Width, Padding, VerticalContentAlignment) = (132, new(4), VerticalAlignment.Stretch);
        TextBlock name = new() { Text = rune.Name, Classes = { "small", "strong" }, TextAlignment = TextAlignment.Center, TextTrimming = TextTrimming.CharacterEllipsis };
        Grid.SetRow(name, 1);
        // Only the badge fades for a carried rune; the name keeps its full strength.
        Content = new Grid
        {
            RowDefinitions = new RowDefinitions("*,Auto"),
            RowSpacing = 4,
            Children = { new PictureView { Source = SkillBadge.Of(rune, CoachedTeam.Find()), Opacity = isCarried ? Carried : 1 }, name },
        };
        ToolTip.SetTip(this, description);
        AutomationProperties.SetName(this, $"{rune.Name}: {description}");
    }

    /// <summary>
    /// Control themes are looked up by type, so without this the cell wouldn't get the one for
    /// Button.
    /// </summary>
    protected override Type StyleKeyOverride => typeof(Button);
}
