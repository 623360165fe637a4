namespace Vexa.Game.Narrative;

/// <summary>An article of the league's magazine.</summary>
[SavedRecord]
[SavedName("DodurArticle")]
public sealed class NewsArticle
{
    public string Id { get; set; } = "";

    public string AuthorId { get; set; } = "";

    public string Author { get; set; } = "";

    public string Title { get; set; } = "";

    /// <summary>With emphasis and links.</summary>
    public string Content { get; set; } = "";

    /// <summary>What the article is saved under.</summary>
    public string GameScoreId { get; set; } = "";
}
