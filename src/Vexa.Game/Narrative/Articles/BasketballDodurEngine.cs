namespace Vexa.Game.Narrative;

/// <summary>The articles of a basketball league.</summary>
[NotBuiltYet]
public class BasketballDodurEngine : BaseDodurEngine
{
    /// <summary>Tells how a game went; nothing when nobody has scored.</summary>
    public DodurArticle? CreateArticleFromGameScore(BasketballSeason season, BasketballGameScore gameScore) => null;
}
