/*
 * Builds one clickable row for a friend's message: his face on the left, and beside it a bubble
 * with name, date and the first two lines of text. A dot on the bubble marks a new message. All of
 * it is fixed in the constructor, so a message that has been read needs a new row to lose its dot.
 */
using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Controls.Shapes;
using Avalonia.Layout;
using Avalonia.Markup.Xaml.MarkupExtensions;
using Avalonia.Media;

namespace Vexa.Desktop.Screens.MyPlayer;

/// <summary>The last thing that a friend has written, on the player's phone.</summary>
internal sealed class MessageLine : Button
{
    /// <summary>
    /// Immutable, so that all rows can share one brush.
    /// </summary>
    private static readonly IBrush Bubble = new SolidColorBrush(Color.Parse("#2A3342")).ToImmutable();

    public MessageLine(MyPlayerFriend friend, PostmanMessage message, string date, bool isNew, Action open)
    {
        Classes.Add("bare");
        HorizontalAlignment = HorizontalAlignment.Stretch;
        HorizontalContentAlignment = HorizontalAlignment.Stretch;
        Padding = new Thickness(0);
        MinHeight = 0;
        AutomationProperties.SetName(this, friend.Name);

        Ellipse mark = new() { Width = 11, Height = 11, IsVisible = isNew, HorizontalAlignment = HorizontalAlignment.Right, VerticalAlignment = VerticalAlignment.Top };
        // Bound to the theme's resource instead of a fixed colour, so the dot follows a change of
        // theme.
        mark[!Shape.FillProperty] = new DynamicResourceExtension("text");
        TextBlock when = new() { Text = date, Classes = { "caption" }, VerticalAlignment = VerticalAlignment.Center };
        // The date is docked first and the name, as last child, fills the rest. A long name
        // therefore cannot push the date out.
        DockPanel.SetDock(when, Dock.Right);
        StackPanel words = new()
        {
            Children =
            {
                new DockPanel { HorizontalSpacing = 8, Children = { when, new NameText { Text = friend.Name, FontSize = 13, FontWeight = FontWeight.Bold } } },
                new TextBlock
                {
                    Text = RichText.GetWords(message.Body), FontSize = 13, LineHeight = 17, FontWeight = FontWeight.Medium,
                    TextWrapping = TextWrapping.Wrap, TextTrimming = TextTrimming.CharacterEllipsis, MaxLines = 2,
                },
            },
        };

        PictureView face = new() { Source = FriendCell.GetFace(friend), Width = 44, Height = 44, CornerRadius = new CornerRadius(4), VerticalAlignment = VerticalAlignment.Top, Margin = new Thickness(0, 9, 0, 0) };
        // The dot comes after the bubble and so lies on top of it. The bubble keeps 3 units free
        // above and to the right, and the dot, 11 wide, juts out over its corner by that much.
        Panel letter = new() { Children = { new Border { Background = Bubble, CornerRadius = new CornerRadius(9), Padding = new Thickness(11, 6), Margin = new Thickness(0, 3, 3, 0), Child = words }, mark } };
        Grid.SetColumn(letter, 1);
        Content = new Grid { ColumnDefinitions = new ColumnDefinitions("Auto,*"), ColumnSpacing = 8, Children = { face, letter } };
        Click += (_, _) => open();
    }

    /// <summary>
    /// Lets the row take the styles and template of Button, which are looked up by type.
    /// </summary>
    protected override Type StyleKeyOverride => typeof(Button);
}
