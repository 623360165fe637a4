namespace Vexa.Game.Narrative;

/// <summary>Who writes in the feed, and the templates of what they write.</summary>
public sealed class PersonaData
{
    public List<PersonaCommentator> listJournalists { get; init; } = [];
    public List<PersonaCommentator> listCommentators { get; init; } = [];

    /// <summary>The names that fans go by.</summary>
    public List<string> listFans { get; init; } = [];

    /// <summary>The first names above that are women's: they decide on the face.</summary>
    public List<string> listWomensNames { get; init; } = [];

    public List<PersonaNicknameCategory> listNicknameCategories { get; init; } = [];

    // The coach's games.
    public List<PersonaInterviewSample> listMessagesFan { get; init; } = [];
    public List<PersonaSummarySample> listMessagesEndSummary { get; init; } = [];
    public List<PersonaSummarySample> listMessagesPlayoffsEndSummary { get; init; } = [];
    public List<PersonaTeamSample> listTeamMessages { get; init; } = [];
    public List<PersonaTimeoutMessage> listTimeoutMessages { get; init; } = [];
    public List<string> ListMediaProjectionMessages { get; init; } = [];
    public List<string> ListMyPlayerOpponentMessages { get; init; } = [];
    public int ProbabilityToPostOpponentMessage { get; init; }
    public List<string> ListMpFriendVisitingMessages { get; init; } = [];

    // Awards and contests.
    public List<string> listPlayersWeekMessages { get; init; } = [];
    public List<string> listPlayersMonthMessages { get; init; } = [];
    public List<string> listMvpMessages { get; init; } = [];
    public List<string> listDpoyMessages { get; init; } = [];
    public List<string> ListSixthPlayerYearMessages { get; init; } = [];
    public List<string> ListCollegeFreshmanYearMessages { get; init; } = [];
    public List<string> listRookiePlayerYearMessages { get; init; } = [];
    public List<string> listMipMessages { get; init; } = [];

    /// <summary>How the coach hears of an award by mail, by the key of the award's title.</summary>
    public Dictionary<string, List<string>> AwardLetters { get; init; } = [];

    public List<string> ListThreePointsChallengeMessages { get; init; } = [];
    public List<string> ListDunkContestMessages { get; init; } = [];

    // Who comes and who goes.
    public List<string> listTradeMessages { get; init; } = [];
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
    public int NumberOfBeginningMessagesToPost { get; init; }
    public List<string> listEndSeasonMessages { get; init; } = [];
    public List<string> listOffseasonMessages { get; init; } = [];
    public List<string> listEndOffseasonMessages { get; init; } = [];
    public List<string> ListAlumniCupMessages { get; init; } = [];
    public List<string> ListWorldCupEndMessages { get; init; } = [];
}
