/*
 * Shows one friend as a row with his face, his name and a line of text. The constructor sets the
 * look for read or unread, and ShowAsRead later switches the same row over without rebuilding it.
 * GetFace is shared with the popup for games between friends, so that a friend looks the same in
 * both.
 */
using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Controls.Shapes;
using Avalonia.Layout;
using Avalonia.Markup.Xaml.MarkupExtensions;
using Avalonia.Media;

namespace Vexa.Desktop.Screens.MyPlayer;

/// <summary>A friend in the list, with his last words and a dot while they are unread.</summary>
internal sealed class FriendCell : Button
{
    /// <summary>
    /// Kept in a field, like the name, because ShowAsRead changes both later.
    /// </summary>
    private readonly Ellipse mark = new() { Width = 9, Height = 9, VerticalAlignment = VerticalAlignment.Center };
    private readonly NameText name;

    public FriendCell(MyPlayerFriend friend, string? lastWords, bool hasUnreadMessage)
    {
        Classes.Add("bare");
        (HorizontalAlignment, HorizontalContentAlignment) = (HorizontalAlignment.Stretch, HorizontalAlignment.Stretch);
        (Padding, MinHeight) = (new Thickness(8), 64);
        AutomationProperties.SetName(this, friend.Name);
        name = new NameText { Text = friend.Name, FontWeight = hasUnreadMessage ? FontWeight.ExtraBold : FontWeight.SemiBold };
        mark.IsVisible = hasUnreadMessage;
        // Bound to the resource and not copied from it, so the dot follows a change of theme.
        mark[!Shape.FillProperty] = new DynamicResourceExtension("mark");
        PictureView face = new() { Source = GetFace(friend), Width = 44, Height = 44, CornerRadius = new CornerRadius(8) };
        DockPanel.SetDock(mark, Dock.Right);
        // The order of the children matters: the face docks to the left by default, the dot to the
        // right, and the last child fills the rest. Without any last words the friend's subtitle
        // stands under his name.
        Content = new DockPanel
        {
            HorizontalSpacing = 12,
            Children =
            {
                face,
                mark,
                new StackPanel
                {
                    VerticalAlignment = VerticalAlignment.Center,
                    Children = { name, new NameText { Text = lastWords is null ? friend.Subtitle : RichText.GetWords(lastWords), Classes = { "caption", "second" } } },
                },
            },
        };
    }

    protected override Type StyleKeyOverride => typeof(Button);

    /// <summary>Colleagues look as they do in the league, all others by their names.</summary>
    public static Picture GetFace(MyPlayerFriend friend)
    {
        BasketballSeason? season = BasketballDataContainer.Instance.GetSeason();
        // Needs a player id, a loaded season and a player with that id in it. If one of them is
        // missing, the portrait is made from the friend's name, in the setting of the coached
        // team.
        return friend.PlayerId is { } id && season?.GetPlayerById(id) is { } colleague
            ? TeamUiUtils.GetPortrait(colleague, season.GetPlayerTeamById(id))
            : TeamUiUtils.GetPortrait(PersonaAuthor.Cast(friend.Name, Role.Fan), CoachedTeam.Find(), hasGround: true);
    }

    /// <summary>
    /// Changes only how the row looks; the message itself isn't marked here.
    /// </summary>
    public void ShowAsRead() => (mark.IsVisible, name.FontWeight) = (false, FontWeight.SemiBold);
}
