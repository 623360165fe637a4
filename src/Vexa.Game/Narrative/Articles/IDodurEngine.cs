namespace Vexa.Game.Narrative;

/// <summary>The league's journalists at length.</summary>
public interface IDodurEngine
{
    /// <summary>Nothing when it was never written, or is deleted.</summary>
    DodurArticle? GetArticleById(string? articleId);

    /// <summary>The best player at each position, on offence and defence; answers the article's id.</summary>
    string? createArticleAboutPositionPlayersOfYear(
        PersonaCommentator commentator,
        IReadOnlyList<(SportsTeam Team, SportsPlayer Player)> listPlayersAndTeams,
        string[] listPositionsAcronyms,
        string[] listPositions);

    /// <summary>The best defender at each position; answers the article's id.</summary>
    string? CreateArticleAboutDefendersOfYear(
        PersonaCommentator commentator,
        IReadOnlyList<(SportsTeam Team, SportsPlayer Player)> listPlayersAndTeams,
        string[] listPositionsAcronyms,
        string[] listPositions);

    /// <summary>Publishes a text about who drafted best; answers the article's id.</summary>
    string? CreateArticleAboutDraftRankings(PersonaCommentator commentator, string title, string article);

    /// <summary>Sums up the draft, pick by pick; a team that passed has no player. Answers the article's id.</summary>
    string? CreateArticleForDraftSummary(
        IReadOnlyList<(SportsTeam Team, SportsPlayer? Player)> mapTeamAndPlayers, IPersonaEngine personaEngine, IPostmanEngine postmanEngine);

    /// <summary>Sums up a college draft, pick by pick; answers the article's id.</summary>
    string? CreateCollegeArticleForDraftSummary(
        IReadOnlyList<(SportsTeam Team, SportsPlayer Player)> mapTeamAndPlayers,
        string? coachTeamId,
        IPersonaEngine personaEngine,
        IPostmanEngine postmanEngine);
}
