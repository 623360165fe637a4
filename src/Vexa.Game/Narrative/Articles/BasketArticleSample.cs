namespace Vexa.Game.Narrative;

/// <summary>A part of a game's recap, and after which games it is true.</summary>
public sealed class BasketArticleSample
{
    public enum ArticleTag
    {
        ONESIDED = 0,
        CLOSEGAME = 1,
        PLAYOFFS = 2,
    }

    public string Text { get; init; } = "";

    /// <summary>Half of all games end with much the same score, so what they have in common is written in several ways.</summary>
    public List<string> ListOtherTexts { get; init; } = [];

    /// <summary>One of them has to hold; without any, the sample fits every game.</summary>
    public List<ArticleTag> ListTags { get; init; } = [];

    public IEnumerable<string> GetTexts() => ListOtherTexts.Prepend(Text);
}
