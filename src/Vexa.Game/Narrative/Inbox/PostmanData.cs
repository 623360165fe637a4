namespace Vexa.Game.Narrative;

/// <summary>
/// The templates of the inbox. Of a template, only the sender, the subject, the body and the replies count; each kind of message
/// says which names it puts into them.
/// </summary>
public sealed class PostmanData
{
    // Contracts, free agency and trades.
    public List<PostmanMessage> ListFreeAgencyOpening { get; init; } = [];
    public List<PostmanMessage> ListFreeAgencyTeam { get; init; } = [];
    public List<PostmanMessage> ListFreeAgencyFromWatchlistMessages { get; init; } = [];
    public List<PostmanMessage> ListBiggestFaSignedMessages { get; init; } = [];

    /// <summary>Universities offer scholarships.</summary>
    public List<PostmanMessage> ListCollegeBiggestSignedMessages { get; init; } = [];

    public List<PostmanMessage> ListFaContractReleaseMessages { get; init; } = [];
    public List<PostmanSigningMessage> ListAcceptanceMessagesForContractExtension { get; init; } = [];

    /// <summary>Of players who remember a season with the coach.</summary>
    public List<PostmanSigningMessage> ListAcceptanceMessagesFromOldHands { get; init; } = [];

    public List<PostmanSigningMessage> ListAcceptanceMessagesForFreeAgent { get; init; } = [];

    /// <summary>Of recruits, who have just finished high school.</summary>
    public List<PostmanSigningMessage> ListCollegeAcceptanceMessages { get; init; } = [];

    public List<PostmanRefusalMessage> ListRefusalMessagesForContractExtension { get; init; } = [];

    /// <summary>Holds templates for each combination of the two flags.</summary>
    public List<PostmanRefusalMessage> ListRefusalMessagesForFreeAgent { get; init; } = [];

    /// <summary>Of recruits; with the same combinations.</summary>
    public List<PostmanRefusalMessage> ListCollegeRefusalMessages { get; init; } = [];

    public List<PostmanMessage> ListContractExpiringMessages { get; init; } = [];
    public List<PostmanMessage> ListTradeOfferMessages { get; init; } = [];
    public List<PostmanMessage> ListSeveralTradeOffersMessages { get; init; } = [];
    public List<PostmanMessage> ListTradeDeadlineMessages { get; init; } = [];
    public List<PostmanMessage> ListTradePlayerReactions { get; init; } = [];

    // Players.
    public List<PostmanMessage> ListHappyPlayerMessages { get; init; } = [];
    public List<PostmanMessage> ListAngryPlayerMessages { get; init; } = [];
    public List<PostmanMessage> ListPlayerTrainingRequestMessages { get; init; } = [];
    public List<PostmanMessage> ListPlayerGoalAchievedMessages { get; init; } = [];
    public List<PostmanMessage> ListInjuryReportMessages { get; init; } = [];
    public List<PostmanMessage> ListNicknameMessages { get; init; } = [];

    /// <summary>To a franchise player, about himself.</summary>
    public List<PostmanMessage> ListMyPlayerNicknameMessages { get; init; } = [];

    public List<PostmanMessage> ListCoverMessages { get; init; } = [];

    /// <summary>To a franchise player, about himself.</summary>
    public List<PostmanMessage> ListMyPlayerCoverMessages { get; init; } = [];

    public List<PostmanMessage> ListSoonRetiringPlayerMessages { get; init; } = [];
    public List<PostmanMessage> ListRetiringPlayersMessages { get; init; } = [];
    public List<PostmanMessage> ListHofMessages { get; init; } = [];
    public List<PostmanMessage> ListHofPlayerRequestMessages { get; init; } = [];

    // The season and its titles.
    public List<PostmanMessage> ListTutorialMessages { get; init; } = [];
    public List<PostmanMessage> ListCollegeTutorialMessages { get; init; } = [];
    public List<PostmanMessage> ListRateAppMessages { get; init; } = [];
    public List<PostmanMessage> ListPreseasonBeginningMessages { get; init; } = [];
    public List<PostmanMessage> ListPreseasonEndMessages { get; init; } = [];
    public List<PostmanMessage> ListSummerLeagueMessages { get; init; } = [];
    public List<PostmanMessage> ListYearProjectionMessages { get; init; } = [];
    public List<PostmanMessage> ListPowerRankingsMessages { get; init; } = [];
    public List<PostmanMessage> ListPlayoffsMessages { get; init; } = [];
    public List<PostmanMessage> ListCupMvpMessages { get; init; } = [];

    /// <summary>A sender called PLAYER is the player whom the message speaks of.</summary>
    public List<PostmanMessage> ListCupParadeMessages { get; init; } = [];

    /// <summary>To a franchise player. PLAYER is one of his teammates.</summary>
    public List<PostmanMessage> ListMyPlayerCupParadeMessages { get; init; } = [];

    public List<PostmanMessage> ListWorldCupEndMessages { get; init; } = [];
    public List<PostmanMessage> ListTessarAwardMessages { get; init; } = [];
    public List<PostmanMessage> ListQuendalAwardMessages { get; init; } = [];

    // Awards and the all-star weekend.
    public List<PostmanMessage> ListMvpRaceMessages { get; init; } = [];
    public List<PostmanMessage> ListMvpAwardMessages { get; init; } = [];
    public List<PostmanMessage> ListCoachOfTheYearMessages { get; init; } = [];
    public List<PostmanMessage> ListPositionPlayersYearMessage { get; init; } = [];
    public List<PostmanMessage> ListDefendersYearMessage { get; init; } = [];
    public List<PostmanMessage> ListBestPlayersWorldRankingMessages { get; init; } = [];
    public List<PostmanMessage> ListAllStarPreviewMessages { get; init; } = [];
    public List<PostmanMessage> ListMpMessages { get; init; } = [];
    public List<PostmanMessage> ListLegendsContestCityMessages { get; init; } = [];
    public List<PostmanMessage> ListLegendsContestMessage { get; init; } = [];
    public List<PostmanMessage> ListCollegeLegendsContestMessage { get; init; } = [];
    public List<PostmanMessage> ListThreePointsChallengeMessages { get; init; } = [];

    /// <summary>What happened; put in the place of DESCRIPTION.</summary>
    public List<string> ListThreePointsChallengeDescriptions { get; init; } = [];

    public List<PostmanMessage> ListDunkContestMessages { get; init; } = [];

    /// <summary>Only the bodies count, as above.</summary>
    public List<PostmanMessage> ListDunkContestDescriptions { get; init; } = [];

    public List<PostmanMessage> ListUltimateDuelMessages { get; init; } = [];

    // The draft and where prospects come from.
    public List<PostmanMessage> ListDraftBeginningMessages { get; init; } = [];

    /// <summary>For a club that has nobody to send.</summary>
    public List<PostmanMessage> ListDraftBeginningWithoutScoutsMessages { get; init; } = [];

    public List<PostmanMessage> ListDraftProjectionMessages { get; init; } = [];
    public List<PostmanMessage> ListDraftFirstProspectMessages { get; init; } = [];
    public List<PostmanMessage> ListDraftPreGameMessages { get; init; } = [];
    public List<PostmanMessage> ListDraftHofChildMessages { get; init; } = [];

    /// <summary>Of children who have grown up since their parent's last game.</summary>
    public List<PostmanMessage> ListDraftHofGrownChildMessages { get; init; } = [];

    /// <summary>Each becomes an article too.</summary>
    public List<PostmanMessage> ListPostDraftRankingArticles { get; init; } = [];

    public List<PostmanMessage> ListPostDraftScoutingReportPositiveMessages { get; init; } = [];
    public List<PostmanMessage> ListPostDraftScoutingReportNegativeMessages { get; init; } = [];
    public List<PostmanMessage> ListCollegeCoachDraftedPlayersMessages { get; init; } = [];
    public List<PostmanMessage> ListCollegePreDraftMessages { get; init; } = [];
    public List<PostmanMessage> ListUniversityBestPlayerMessages { get; init; } = [];
    public List<PostmanMessage> ListUniversitiesRankingMessages { get; init; } = [];
    public List<PostmanMessage> ListUniversityBestFriendFiredMessages { get; init; } = [];
    public List<PostmanMessage> ListUniversityNudgeMessages { get; init; } = [];
    public List<PostmanMessage> ListMyUniversityReminderMessages { get; init; } = [];
    public List<PostmanMessage> ListMyUniversityHiringMessages { get; init; } = [];
    public List<PostmanMessage> ListHighSchoolGraduatingMessages { get; init; } = [];
    public List<PostmanMessage> ListHighSchoolSeasonEndMessages { get; init; } = [];
    public List<PostmanMessage> ListHighSchoolStartNudgeMessages { get; init; } = [];
    public List<PostmanMessage> ListProdigyNudgeMessages { get; init; } = [];

    // Coaches, scouts and the minor team.
    public List<PostmanMessage> ListChangedCoachTeamInCareerMode { get; init; } = [];
    public List<PostmanMessage> ListNewCoachWelcomeCareerMode { get; init; } = [];
    public List<PostmanMessage> ListFiredAiCoachMessages { get; init; } = [];
    public List<PostmanMessage> ListCoachRetiresMessages { get; init; } = [];
    public List<PostmanMessage> ListScoutLevelUpMessages { get; init; } = [];
    public List<PostmanMessage> ListScoutOfYearMessages { get; init; } = [];
    public List<PostmanMessage> ListScoutRetiringMessages { get; init; } = [];
    public List<PostmanMessage> ListMinorTeamReportMessages { get; init; } = [];
    public List<PostmanMessage> ListMinorTeamLevelUpMessages { get; init; } = [];
    public List<PostmanMessage> ListMinorCoachRetiresMessages { get; init; } = [];

    // The arena.
    public List<PostmanMessage> ListStadiumBeginningMessage { get; init; } = [];
    public List<PostmanMessage> ListStadiumExtensionsMessages { get; init; } = [];
    public List<PostmanMessage> ListStadiumAfterEventMessages { get; init; } = [];

    /// <summary>Only after what is sung, played or told: concerts and movies.</summary>
    public List<PostmanMessage> ListStadiumAfterShowMessages { get; init; } = [];

    public List<PostmanMessage> ListStadiumAwardsMessages { get; init; } = [];
    public List<PostmanMessage> ListStadiumSpecialGuestMessages { get; init; } = [];
    public List<PostmanMessage> ListStadiumRenewMenuMessages { get; init; } = [];
    public List<PostmanMessage> ListStadiumChefRetiringMessages { get; init; } = [];

    // The storyline's challenge.
    public List<PostmanMessage> ListRedezazavaWinMessages { get; init; } = [];
    public List<PostmanMessage> ListRedezazavaLossMessages { get; init; } = [];

    /// <summary>Senders who are no persons, or don't want to be known. Whoever has a word in small letters in his name is none either: "Seattle front office".</summary>
    public List<string> ListOffices { get; init; } = [];

    /// <summary>Of the coach's first club, of his second, and so on. One of them stands for all as the sender of their letters.</summary>
    public List<string> ListOwners { get; init; } = [];

    public List<PostmanReplies> ListInboxReplies { get; init; } = [];
}
