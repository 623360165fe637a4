/*
 * Checks texts with markup: links that the keyboard can follow, the card shown under the pointer,
 * and which tags count as markup. The first two need a whole run with a season, as their links
 * name players by id, and they lay the text out before any input. The last one only reads the
 * inlines that the markup became.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Controls.Documents;
using Avalonia.Headless;
using Avalonia.Headless.XUnit;
using Avalonia.Input;

namespace Vexa.Desktop.Tests.Widgets;

public class LinkableTextTests
{
    [AvaloniaFact]
    public async Task The_keyboard_follows_a_link_to_the_player()
    {
        using ScreenRun run = await ScreenRun.Begin();
        List<BasketballPlayer> players = BasketballDataContainer.Instance.GetSeason()!.GetAllListPlayers();
        LinkableText text = new() { Markup = $"<link=player/{players[0].Id}>One</link> met <link=player/{players[1].Id}>two</link>." };
        run.Open<SampleScreen>().Content = text;
        run.Settle();

        // The text needs the focus first: the arrow then picks a link in it and Enter follows that
        // link.
        text.Focus(NavigationMethod.Tab);
        run.PressKey(Key.Right);
        run.PressKey(Key.Enter);

        // Either player would do: it only matters that a link led away from here.
        Assert.IsNotType<SampleScreen>(ScreenManager.Instance.CurrentScreen);
    }

    [AvaloniaFact]
    public async Task A_name_under_the_pointer_shows_the_player()
    {
        using ScreenRun run = await ScreenRun.Begin();
        BasketballPlayer player = BasketballDataContainer.Instance.GetSeason()!.ListTeams[3].ListPlayers[0];
        LinkableText text = new() { Markup = $"<link=player/{player.Id}>{player.Name}</link> is in town.", Margin = new(40, 300) };
        run.Open<SampleScreen>().Content = text;
        run.Settle();

        // A point just inside the first letters, so the pointer meets the link and not the plain
        // words behind it. It is translated because the mouse works in the window's coordinates.
        Point name = text.TranslatePoint(new Point(10, 8), run.Window)!.Value;
        run.Window.MouseMove(name);
        run.Window.MouseMove(name + new Point(1, 0));
        // The tip doesn't open at once, so the test waits for it instead of looking right after
        // the move.
        await run.WaitUntil(() => ToolTip.GetIsOpen(text));
        Assert.IsType<PlayerMiniCard>(((ToolTip)ToolTip.GetTip(text)!).Content);
    }

    [AvaloniaFact]
    public void Only_the_games_own_tags_work()
    {
        using DesktopWorld world = new();
        // Three things that look alike: real tags, a lone "<" that stays, and an escaped link that
        // must be shown as typed.
        LinkableText text = new() { Markup = $"<b>Bold</b> 3 < 5<br/>{"<link=player/1>typed</link>".EscapeTags()} <i>end" };

        // Word joiners (U+2060) are invisible and would spoil the comparison.
        string shown = string.Concat(text.Inlines!.OfType<Run>().Select(run => run.Text)).Replace("\u2060", "");

        Assert.Equal("Bold 3 < 5\n<link=player/1>typed</link> end", shown);
        // The only link was escaped, so there is nothing for the keyboard to stop at.
        Assert.False(text.Focusable);
    }
}
