using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Media;
using Material.Icons;

namespace Vexa.Desktop.Screens.MyPlayer;

/// <summary>Something of the player's on his shelf. A click leads to all of its kind.</summary>
internal sealed class ShelfThing : Button
{
    private const double Missing = 0.45;

    /// <param name="thing">Nothing while he has none.</param>
    /// <param name="icon">Stands there instead.</param>
    /// <param name="title">Its name.</param>
    /// <param name="hint">What kind of thing it is, and how many there are.</param>
    /// <param name="height">Of all that fits on the shelf.</param>
    /// <param name="open">What a click does.</param>
    public ShelfThing(Picture? thing, MaterialIconKind icon, string title, string hint, double height, Action open)
    {
        Classes.Add("drawn");
        AutomationProperties.SetName(this, title);
        ToolTip.SetTip(this, $"{title}\n{hint}");
        Control picture = thing is null
            ? new Icon { Kind = icon, Size = 48, Opacity = Missing, VerticalAlignment = VerticalAlignment.Bottom, HorizontalAlignment = HorizontalAlignment.Center, Margin = new Thickness(0, 0, 0, 6) }
            : new StagePanel { Children = { Stand(thing, height) } };
        StackPanel words = new()
        {
            VerticalAlignment = VerticalAlignment.Center,
            Children =
            {
                // On two lines it would push the other words off the page.
                new Viewbox { StretchDirection = StretchDirection.DownOnly, Child = new TextBlock { Text = title, Classes = { "body" }, FontWeight = FontWeight.Bold } },
                new NameText { Text = hint, FontSize = 12, Opacity = 0.85, FontWeight = FontWeight.Medium, TextAlignment = TextAlignment.Center },
            },
        };
        Grid.SetRow(words, 1);
        Content = new Grid { RowDefinitions = new RowDefinitions("136*,53*"), Children = { picture, words } };
        Click += (_, _) => open();
    }

    protected override Type StyleKeyOverride => typeof(Button);

    /// <summary>Wide things are as high as the others.</summary>
    private static PictureView Stand(Picture thing, double height)
    {
        PictureView view = new() { Source = thing, VerticalAlignment = VerticalAlignment.Bottom };
        StagePanel.SetSize(view, height * Math.Max(1, thing.Frame.Width / thing.Frame.Height));
        return view;
    }
}
