namespace Vexa.Game.Narrative;

/// <summary>The league's journalists at length.</summary>
public interface IArticlesEngine
{
    /// <summary>Nothing when it was never written, or is deleted.</summary>
    NewsArticle? GetArticleById(string? articleId);

    /// <summary>Puts another author's name under an article, and under the posts that announce it.</summary>
    void SignArticle(string? articleId, string author);

    /// <summary>The best player at each position, on offence and defence; answers the article's id.</summary>
    string? CreateArticleAboutPositionPlayersOfYear(PersonaCommentator commentator, IReadOnlyList<(SportsTeam Team, SportsPlayer Player)> listPlayersAndTeams);

    /// <summary>The best defender at each position; answers the article's id.</summary>
    string? CreateArticleAboutDefendersOfYear(PersonaCommentator commentator, IReadOnlyList<(SportsTeam Team, SportsPlayer Player)> listPlayersAndTeams);

    /// <summary>Publishes a text about who drafted best; answers the article's id.</summary>
    string? CreateArticleAboutDraftRankings(PersonaCommentator commentator, string title, string article);

    /// <summary>Sums up the draft, pick by pick; a team that passed has no player. Answers the article's id.</summary>
    string? CreateArticleForDraftSummary(IReadOnlyList<(SportsTeam Team, SportsPlayer? Player)> mapTeamAndPlayers);

    /// <summary>Sums up a college draft, pick by pick; answers the article's id.</summary>
    string? CreateCollegeArticleForDraftSummary(IReadOnlyList<(SportsTeam Team, SportsPlayer Player)> mapTeamAndPlayers, string? coachTeamId);

    /// <summary>The teams come from first to last; answers the article's id.</summary>
    string? CreateArticleAboutPowerRankings(PersonaCommentator commentator, IReadOnlyList<SportsTeam> listSortedTeams, string? coachTeamId);

    /// <summary>Guesses the first picks; the teams come in the order in which they pick. Answers the article's id.</summary>
    string? CreateArticleAboutDraftProjections(
        PersonaCommentator commentator,
        IReadOnlyList<SportsPlayer> listProspects,
        DraftClass draftClass,
        IReadOnlyList<SportsTeam> listSortedTeams);

    /// <summary>Talks to one of the best prospects; answers the article's id.</summary>
    string? CreateArticleForDraftFirstProspect(PersonaCommentator commentator, IReadOnlyList<SportsPlayer> listProspects);

    /// <summary>An award without a winner isn't spoken of.</summary>
    string? CreateArticleAboutStadiumAwards(
        PersonaCommentator commentator,
        Stadium? bestAttendanceStadium,
        Stadium? bestFoodStadium,
        Stadium? bestShoppingStadium,
        Stadium? bestFamilyValueStadium,
        Stadium? bestTouristsValueStadium,
        Stadium? bestJerseySalesStadium,
        Stadium? bestMuseumStadium);

    /// <summary>Publishes an issue of the magazine; answers its id, or nothing when there is nothing to tell.</summary>
    string? CreateArticleForMagazine(Season season, int issue);
}
