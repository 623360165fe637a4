namespace Vexa.Desktop.Framework;

/// <summary>A magazine article, or the one about a game.</summary>
public sealed class DodurArgs : INavigationArgs
{
    public DodurArgs(string articleId) => ArticleId = articleId;

    public DodurArgs(string gameDayId, string gameScoreId) => (GameDayId, GameScoreId) = (gameDayId, gameScoreId);

    public string? ArticleId { get; }

    public string? GameDayId { get; }

    public string? GameScoreId { get; }
}
