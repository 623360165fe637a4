/*
 * Draws one badge as a button whose click shows its description in a toast. The constructor builds
 * the layout once, and SetBadge fills it and may be called again for another badge.
 */
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Markup.Xaml.MarkupExtensions;
using Avalonia.Media;

namespace Vexa.Desktop.Screens.MyPlayer;

/// <summary>A badge and its name; grey until it is earned. A click tells what it asks for.</summary>
public sealed class MyPlayerBadgeCell : Button
{
    private readonly PictureView picture = new();
    private readonly TextBlock name = new() { Classes = { "caption" }, TextAlignment = TextAlignment.Center, TextWrapping = TextWrapping.Wrap, MaxLines = 2, TextTrimming = TextTrimming.CharacterEllipsis, MinHeight = 32 };
    /// <summary>
    /// Kept in a field because the click handler is attached before any badge is known; it reads
    /// the text at the time of the click.
    /// </summary>
    private string description = "";

    public MyPlayerBadgeCell()
    {
        Classes.Add("bare");
        (Padding, HorizontalContentAlignment, VerticalContentAlignment) = (new(2, 4), Avalonia.Layout.HorizontalAlignment.Stretch, Avalonia.Layout.VerticalAlignment.Stretch);
        Grid.SetRow(name, 1);
        Click += (_, _) => ToastService.Instance.Toast(description);
        Content = new Grid { RowDefinitions = new RowDefinitions("*,Auto"), RowSpacing = 3, Children = { picture, name } };
    }

    /// <summary>
    /// Avalonia looks up styles by the control's type. Without this, styles written for Button
    /// wouldn't reach this subclass.
    /// </summary>
    protected override Type StyleKeyOverride => typeof(Button);

    public void SetBadge(MyPlayerBadge badge, bool isUnlocked)
    {
        // The second argument asks whether the badge is locked, hence the negation.
        picture.Source = SkillBadge.Of(badge, !isUnlocked, CoachedTeam.Find());
        name.Text = badge.Name;
        name[!TextBlock.ForegroundProperty] = new DynamicResourceExtension(isUnlocked ? "t1" : "t2");
        description = badge.GetCompleteDescription();
        ToolTip.SetTip(this, description);
        AutomationProperties.SetName(this, $"{badge.Name}: {description}");
    }
}
