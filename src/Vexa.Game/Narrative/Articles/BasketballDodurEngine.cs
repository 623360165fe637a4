namespace Vexa.Game.Narrative;

/// <summary>The articles of a basketball league.</summary>
[NotBuiltYet]
public partial class BasketballDodurEngine : BaseDodurEngine
{
    /// <summary>Tells how a game went; nothing when nobody has scored.</summary>
    public DodurArticle? CreateArticleFromGameScore(BasketballSeason season, BasketballGameScore gameScore) => null;

    /// <summary>Reports on the all-star game; answers the article's id.</summary>
    public string? CreateArticleAboutAllStarGame(
        BasketballGame game,
        PersonaCommentator commentator,
        IReadOnlyList<(SportsTeam Team, SportsPlayer Player)> listWestAllStarPlayers,
        IReadOnlyList<(SportsTeam Team, SportsPlayer Player)> listEastAllStarPlayers,
        string firstCoach,
        string secondCoach,
        bool isCollegeMode) => null;

    /// <summary>The captains of the two best college fives; answers the article's id.</summary>
    public string? CreateArticleAboutPreDraftGame(IReadOnlyList<SportsPlayer> listPlayers, PersonaCommentator commentator) => null;
}
