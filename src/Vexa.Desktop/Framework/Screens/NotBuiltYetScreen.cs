/*
 * Shows a centred, translated notice under the name it is given; the constructor sets up
 * everything, so OnNavigateTo has nothing to fill.
 */
using Avalonia.Controls;
using Avalonia.Layout;

namespace Vexa.Desktop.Framework;

/// <summary>Stands in for a screen that does not exist yet, and says so.</summary>
[NotBuiltYet]
public sealed class NotBuiltYetScreen : AbstractScreen
{
    public NotBuiltYetScreen(string screenName)
    {
        Title = screenName;
        // GetSideBarEntry answers with this while the screen is on top, unless MyPlayer is in the
        // stack.
        SideBarEntry = Framework.SideBarEntry.NextGame;
        Content = new TextBlock
        {
            Text = TextExtension.Translated("not_built_yet"),
            Classes = { "body", "second" },
            HorizontalAlignment = HorizontalAlignment.Center,
            VerticalAlignment = VerticalAlignment.Center,
        };
    }

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
    }

    public override string GetScreenNameForAnalytics() => "SCREEN_NOT_BUILT_YET";
}
