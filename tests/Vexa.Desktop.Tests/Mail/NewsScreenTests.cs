/*
 * Opens articles from the news screen and checks where they lead. One test goes from the all-star
 * report to the score screen; the other takes a magazine from the rack, changes between its two
 * stories and then asks for an article that doesn't exist.
 */
using Avalonia.Controls;
using Avalonia.Headless.XUnit;
using Avalonia.VisualTree;

namespace Vexa.Desktop.Tests.Mail;

public sealed class NewsScreenTests
{
    [AvaloniaFact]
    public async Task The_report_of_the_all_star_game_leads_to_its_figures()
    {
        using ScreenRun run = await ScreenRun.Begin();
        SampleSeason.Reach();
        ScreenManager.Instance.SwitchTo<InboxNewsScreen>();
        ScreenManager.Instance.LoadScreen<ArticleScreen>(true, new ArticleArgs(BasketballArticlesEngine.AllStarGameId));

        await run.Press("AllStarGameButton");

        Assert.IsType<GameScoreScreen>(ScreenManager.Instance.CurrentScreen);
    }

    [AvaloniaFact]
    public async Task A_magazine_is_taken_from_the_rack_and_read_story_by_story()
    {
        using ScreenRun run = await ScreenRun.Begin();
        BasketballSeason season = BasketballDataContainer.Instance.GetSeason()!;
        BasketballPlayer star = season.ListTeams[4].ListPlayers[0];
        // A story is a bold title line with its text below, and a blank line parts it from the
        // next. The second one is expected to lie open first, though it comes last in the text.
        NewsArticle article = Career.BasketballArticles.CreateArticle(
            "j1", "Iris Holm", MagazineIssue.MakeTitle(3, "Ice and Onions"), $"<b>The Bus</b>\nIt was late.\nSo were we.\n\n<b>The Star</b>\n{Career.Texts.MakePlayerLink(star, true)} waved.", "issue", false);
        Career.Inbox.SendGenericArticleMessage(article.Title, "Out now.", "Iris Holm", "issue");
        ScreenManager.Instance.SwitchTo<InboxNewsScreen>();
        run.Settle();
        // Opening the screen is enough to mark the news as read, before a magazine is taken.
        Assert.False(Career.Inbox.HasUnreadMessages(true));

        await run.Click(Find<Button>(button => button.Content is Viewbox));
        await run.WaitFor<ArticleScreen>();
        Assert.Equal("The Star", Find<TextBlock>(text => text.Name == "StoryTitle").Text);
        // The headline shows the title without the issue number and may hold non-breaking spaces,
        // which are replaced before comparing.
        Assert.Equal("Ice and Onions", Find<TextBlock>(text => text.Name == "Headline").Text!.Replace('\u00A0', ' '));

        // Single demands that exactly one story is on offer beside the open one.
        await run.Click(Find<Button>(button => button.FindAncestorOfType<MagazineView>() is not null && button.Content is Grid));
        Assert.Equal("The Bus", Find<TextBlock>(text => text.Name == "StoryTitle").Text);

        // Magazines are pulped when the next season starts: a letter may still point at one.
        ScreenManager.Instance.GoBack(true);
        ScreenManager.Instance.LoadScreen<ArticleScreen>(true, new ArticleArgs("gone"));
        Assert.IsType<InboxNewsScreen>(ScreenManager.Instance.CurrentScreen);

        static T Find<T>(Func<T, bool> isWanted) where T : Control =>
            ScreenManager.Instance.CurrentScreen!.GetVisualDescendants().OfType<T>().Single(isWanted);
    }
}
