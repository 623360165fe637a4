namespace Vexa.Desktop.Framework;

/// <summary>A magazine article, or the one about a game.</summary>
public sealed class ArticleArgs : INavigationArgs
{
    public ArticleArgs(string articleId) => ArticleId = articleId;

    public ArticleArgs(string gameDayId, string gameScoreId) => (GameDayId, GameScoreId) = (gameDayId, gameScoreId);

    public string? ArticleId { get; }

    public string? GameDayId { get; }

    public string? GameScoreId { get; }
}
