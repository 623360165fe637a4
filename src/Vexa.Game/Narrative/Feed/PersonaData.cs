/*
 * Holds the feed's authors and, grouped by occasion, the templates of what they post. It is plain
 * data without logic: a collection that the source leaves out stays empty rather than null, and a
 * number stays 0, so readers must cope with an empty list. The init setters keep a list from being
 * exchanged later, though its contents can still change. Samples about games carry tags that
 * PersonaSample.Fits compares with those of the game, while the plain strings have no condition of
 * their own.
 */
namespace Vexa.Game.Narrative;

/// <summary>Who writes in the feed, and the templates of what they write.</summary>
public sealed class PersonaData
{
    /// <summary>
    /// PersonaMessage stores its author as text, which may be the number of one of these people, so
    /// a number changed here no longer matches the posts already saved.
    /// </summary>
    public List<PersonaCommentator> ListJournalists { get; init; } = [];
    public List<PersonaCommentator> ListCommentators { get; init; } = [];

    /// <summary>The names that fans go by.</summary>
    public List<string> ListFans { get; init; } = [];

    /// <summary>The first names above that are women's: they decide on the face.</summary>
    public List<string> ListWomensNames { get; init; } = [];

    /// <summary>
    /// Matched by the personality in the category's Id; category 0 suits any player.
    /// </summary>
    public List<PersonaNicknameCategory> ListNicknameCategories { get; init; } = [];

    // The coach's games.
    public List<PersonaInterviewSample> ListMessagesFan { get; init; } = [];
    /// <summary>
    /// The winner fills {0} and the loser {1}. An untagged sample fits an ordinary game, but a game
    /// tagged Title takes just those samples that carry Title themselves.
    /// </summary>
    public List<PersonaSummarySample> ListMessagesEndSummary { get; init; } = [];
    public List<PersonaSummarySample> ListMessagesPlayoffsEndSummary { get; init; } = [];
    /// <summary>
    /// An entry that gives no Type counts as one for a win, since TypeWin is 0.
    /// </summary>
    public List<PersonaTeamSample> ListTeamMessages { get; init; } = [];
    /// <summary>
    /// Energy runs from 0, rested, to 2, exhausted. Morale is -1 when good and 1 when low, so an
    /// entry that leaves it out has 0, which is neither.
    /// </summary>
    public List<PersonaTimeoutMessage> ListTimeoutMessages { get; init; } = [];
    public List<string> ListMediaProjectionMessages { get; init; } = [];
    public List<string> ListMyPlayerOpponentMessages { get; init; } = [];
    public int ProbabilityToPostOpponentMessage { get; init; }
    public List<string> ListMpFriendVisitingMessages { get; init; } = [];

    // Awards and contests.
    public List<string> ListPlayersWeekMessages { get; init; } = [];
    public List<string> ListPlayersMonthMessages { get; init; } = [];
    public List<string> ListMvpMessages { get; init; } = [];
    public List<string> ListDpoyMessages { get; init; } = [];
    public List<string> ListSixthPlayerYearMessages { get; init; } = [];
    public List<string> ListCollegeFreshmanYearMessages { get; init; } = [];
    public List<string> ListRookiePlayerYearMessages { get; init; } = [];
    public List<string> ListMipMessages { get; init; } = [];

    /// <summary>How the coach hears of an award by mail, by the key of the award's title.</summary>
    public Dictionary<string, List<string>> AwardLetters { get; init; } = [];

    public List<string> ListThreePointsChallengeMessages { get; init; } = [];
    public List<string> ListDunkContestMessages { get; init; } = [];

    // Who comes and who goes.
    public List<string> ListTradeMessages { get; init; } = [];
    public List<string> ListTradeAiCanceledMessages { get; init; } = [];
    public List<string> ListTradeRumorMessages { get; init; } = [];
    public List<string> ListScoutingRumors { get; init; } = [];
    public List<string> ListPlayerSentToMinorsMessages { get; init; } = [];
    public List<string> ListCoachHiredMessages { get; init; } = [];
    public List<string> ListMinorCoachHiredMessages { get; init; } = [];
    public List<string> ListRetiringPlayerMessages { get; init; } = [];
    public List<string> ListHofMessages { get; init; } = [];

    // The calendar.
    public List<string> ListBeginningNewsMessages { get; init; } = [];
    public List<string> ListRookieArrivalMessages { get; init; } = [];
    /// <summary>
    /// Set apart from the length of the template lists; 0 when the data names no number.
    /// </summary>
    public int NumberOfBeginningMessagesToPost { get; init; }
    public List<string> ListEndSeasonMessages { get; init; } = [];
    public List<string> ListReigningChampionMessages { get; init; } = [];
    public List<string> ListOffseasonMessages { get; init; } = [];
    public List<string> ListEndOffseasonMessages { get; init; } = [];
    public List<string> ListAlumniCupMessages { get; init; } = [];
    public List<string> ListWorldCupEndMessages { get; init; } = [];
}
