/*
 * Answers null to every article request below, without reading the arguments, storing an article
 * or sending a message. Callers therefore have to accept null as "no article" and must not use the
 * answer as an id unchecked. The methods don't call each other and share no state.
 */
namespace Vexa.Game.Narrative;

/// <summary>The articles that every sport has.</summary>
[NotBuiltYet]
public abstract partial class BaseDodurEngine : IDodurEngine
{
    /// <summary>
    /// The lower-case first letter is part of the name: C# tells case apart, so a call has to spell
    /// it this way.
    /// </summary>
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

    /// <summary>
    /// A team may come without a player here, as the nullable tuple element shows; the college
    /// summary below takes only pairs with a player.
    /// </summary>
    public string? CreateArticleForDraftSummary(
        IReadOnlyList<(SportsTeam Team, SportsPlayer? Player)> mapTeamAndPlayers, IPersonaEngine personaEngine, IPostmanEngine postmanEngine) => null;

    public string? CreateCollegeArticleForDraftSummary(
        IReadOnlyList<(SportsTeam Team, SportsPlayer Player)> mapTeamAndPlayers,
        string? coachTeamId,
        IPersonaEngine personaEngine,
        IPostmanEngine postmanEngine) => null;

    /// <summary>
    /// The coach's team id may be null, so a caller without a team can still ask.
    /// </summary>
    public string? createArticleAboutPowerRankings(
        PersonaCommentator commentator, IReadOnlyList<SportsTeam> listSortedTeams, string? coachTeamId) => null;

    public string? CreateArticleAboutDraftProjections(
        IStringProvider stringProvider,
        PersonaCommentator commentator,
        IReadOnlyList<SportsPlayer> listProspects,
        DraftClass draftClass,
        IReadOnlyList<SportsTeam> listSortedTeams) => null;

    public string? CreateArticleForDraftFirstProspect(PersonaCommentator commentator, IReadOnlyList<SportsPlayer> listProspects) => null;

    public string? createArticleAboutStadiumAwards(
        PersonaCommentator commentator,
        Stadium bestAttendanceStadium,
        Stadium bestFoodStadium,
        Stadium bestShoppingStadium,
        Stadium bestFamilyValueStadium,
        Stadium bestTouristsValueStadium,
        Stadium bestJerseySalesStadium,
        Stadium bestMuseumStadium) => null;

    /// <summary>
    /// This one is virtual, so a subclass can replace the null answer with an issue of its own.
    /// </summary>
    public virtual string? CreateArticleForMagazine(Season season, IPersonaEngine personaEngine, IPostmanEngine postmanEngine, int issue) => null;
}
