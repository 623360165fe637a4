/*
 * Shows one article, either a stored one or one written on the spot for a game. OnNavigateTo picks
 * the source by whether the arguments hold an article id, and leaves the screen when nothing is
 * found. UpdateUi then shows either the magazine or the paper, whichever suits the article. The
 * paper can also ask for the all-star game, which opens as a score screen of its own.
 */
using Avalonia.Interactivity;

namespace Vexa.Desktop.Screens.Mail;

/// <summary>An article: an issue of the magazine with its cover, or a page of the paper. Of a game that has no article yet one is written.</summary>
public sealed partial class ArticleScreen : AbstractPlayerScreen
{
    public ArticleScreen()
    {
        InitializeComponent();
        Paper.AllStarGameAsked += OnAllStarGameDetailsClick;
    }

    public override string GetScreenNameForAnalytics() => "SCREEN_DODUR";

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        if (fromBack)
        {
            return;
        }

        if (args is not ArticleArgs asked || Season is not { } current)
        {
            Finish(true);
            return;
        }

        BasketballGameScore? game = null;
        NewsArticle? article;
        if (string.IsNullOrEmpty(asked.ArticleId))
        {
            // A missing day or a missing score both end as a null game, then as a null article,
            // and so in the message below that the article is gone.
            game = current.GetGameDayById(asked.GameDayId ?? "")?.GetGameScoreById(asked.GameScoreId);
            article = game is null ? null : Career.BasketballArticles.CreateArticleFromGameScore(current, game);
            SendEvent("EVENT_DODUR_POSTGAME");
        }
        else
        {
            article = Career.Articles.GetArticleById(asked.ArticleId);
        }

        if (article is null)
        {
            Logger.Log($"The article doesn't exist anymore: {asked.ArticleId ?? asked.GameScoreId}");
            ToastWithTranslation("mail_article_gone");
            Finish(true);
            return;
        }

        BackButton.IsVisible = ScreenManager.CanGoBack();
        UpdateUi(article, game, current);
    }

    private void UpdateUi(NewsArticle article, BasketballGameScore? game, BasketballSeason current)
    {
        // Only the paper is given the game, and that is null for a stored article, because only
        // the branch that writes an article looks one up.
        if (MagazineIssue.Of(article) is { } issue)
        {
            Magazine.IsVisible = true;
            Magazine.Show(issue, article.Author, current);
        }
        else
        {
            Paper.IsVisible = true;
            Paper.Show(article, game, current);
        }
    }

    private void OnAllStarGameDetailsClick()
    {
        if (DataContainer.Instance.GetLegendsContestGame() is { } game)
        {
            // The score screen takes a score, not a game, so one is made from the game just for
            // this visit.
            BasketballGameScore score = new();
            score.InitFromGame(game);
            NavigateToScreen<GameScoreScreen>(new GameScoreArgs(score, game.HomeTeam, game.VisitorTeam, "") { IsAllStarGame = true });
        }
    }

    private void OnBackClick(object? sender, RoutedEventArgs e) => OnBackPressed();
}
