using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Controls.Shapes;
using Avalonia.Layout;
using Avalonia.Markup.Xaml.MarkupExtensions;

namespace Vexa.Desktop.Screens.MyPlayer;

/// <summary>The last thing that a friend has written.</summary>
internal sealed class MessageLine : Button
{
    public MessageLine(MyPlayerFriend friend, PostmanMessage message, string date, bool isNew, Action open)
    {
        Classes.Add("bare");
        HorizontalAlignment = HorizontalAlignment.Stretch;
        HorizontalContentAlignment = HorizontalAlignment.Stretch;
        Padding = new Thickness(0);
        MinHeight = 62;
        AutomationProperties.SetName(this, friend.Name);

        Ellipse mark = new() { Width = 8, Height = 8, IsVisible = isNew, VerticalAlignment = VerticalAlignment.Center };
        mark[!Shape.FillProperty] = new DynamicResourceExtension("mark");
        DockPanel head = new() { HorizontalSpacing = 8 };
        TextBlock when = new() { Text = date, Classes = { "caption" }, VerticalAlignment = VerticalAlignment.Center };
        DockPanel.SetDock(when, Dock.Right);
        head.Children.Add(when);
        head.Children.Add(new NameText { Text = friend.Name, Classes = { "body", "strong" } });
        StackPanel words = new()
        {
            VerticalAlignment = VerticalAlignment.Center,
            Children = { head, new NameText { Text = RichText.GetWords(message.body), Classes = { "small" }, FontWeight = Avalonia.Media.FontWeight.Normal } },
        };

        PictureView face = new() { Source = FriendCell.GetFace(friend), Width = 42, Height = 42, CornerRadius = new CornerRadius(6) };
        Grid line = new() { ColumnDefinitions = new ColumnDefinitions("Auto,*,Auto"), ColumnSpacing = 12, Children = { face, words, mark } };
        Grid.SetColumn(words, 1);
        Grid.SetColumn(mark, 2);
        Content = line;
        Click += (_, _) => open();
    }

    protected override Type StyleKeyOverride => typeof(Button);
}
