namespace Vexa.Game.Narrative;

/// <summary>Where articles are kept, each under a key of its own, until the next season starts.</summary>
public abstract partial class BaseArticlesEngine
{
    private const string KeyPrefix = "dodur_";
    private const int AnnouncementPriority = 10;

    public NewsArticle? GetArticleById(string? articleId) =>
        string.IsNullOrEmpty(articleId) ? null : DataContainer.Instance.DataSaver.Load<NewsArticle>(KeyPrefix + articleId, true);

    public void SignArticle(string? articleId, string author)
    {
        if (GetArticleById(articleId) is { } article)
        {
            article.Author = author;
            article.AuthorId = "";
            Keep(article);
            Career.Feed.SignAnnouncements(article);
        }
    }

    /// <summary>
    /// The common end of every saved article: expands its text and stores it; its author may point to it in the feed. Answers the stored article.
    /// </summary>
    public NewsArticle CreateArticle(
        string authorId, string author, string articleTitle, string content, string gameScoreId, bool addPersonaMessage)
    {
        NewsArticle article = new()
        {
            Id = RandomExtension.GenerateId(),
            AuthorId = authorId,
            Author = author,
            Title = articleTitle,
            Content = Career.Texts.ReplaceAllProceduralText(content, '|'),
            GameScoreId = gameScoreId,
        };
        Keep(article);
        if (addPersonaMessage)
        {
            PersonaCommentator reporter = Career.Feed.GetJournalistById(authorId.TrimStart('j')) ?? Career.Feed.GetRandomReporter();
            Career.Feed.AddGenericMessage(reporter, articleTitle, false, AnnouncementPriority, gameScoreId);
        }

        return article;
    }

    private protected static void Keep(NewsArticle article) => DataContainer.Instance.DataSaver.Save(KeyPrefix + article.GameScoreId, article, true);
}
