namespace Vexa.Game.Narrative;

/// <summary>The articles that every sport has.</summary>
[NotBuiltYet]
public abstract class BaseDodurEngine : IDodurEngine
{
    public DodurArticle? GetArticleById(string? articleId) => null;

    public string? createArticleAboutPositionPlayersOfYear(
        PersonaCommentator commentator,
        IReadOnlyList<(SportsTeam Team, SportsPlayer Player)> listPlayersAndTeams,
        string[] listPositionsAcronyms,
        string[] listPositions) => null;

    public string? CreateArticleAboutDefendersOfYear(
        PersonaCommentator commentator,
        IReadOnlyList<(SportsTeam Team, SportsPlayer Player)> listPlayersAndTeams,
        string[] listPositionsAcronyms,
        string[] listPositions) => null;

    public string? CreateArticleAboutDraftRankings(PersonaCommentator commentator, string title, string article) => null;

    public string? CreateArticleForDraftSummary(
        IReadOnlyList<(SportsTeam Team, SportsPlayer? Player)> mapTeamAndPlayers, IPersonaEngine personaEngine, IPostmanEngine postmanEngine) => null;

    public string? CreateCollegeArticleForDraftSummary(
        IReadOnlyList<(SportsTeam Team, SportsPlayer Player)> mapTeamAndPlayers,
        string? coachTeamId,
        IPersonaEngine personaEngine,
        IPostmanEngine postmanEngine) => null;
}
