namespace Vexa.Game.Narrative;

/// <summary>The coach's inbox. Whoever has something to tell him has a kind of message here.</summary>
public interface IPostmanEngine
{
    // The messages kept.

    List<PostmanMessage> GetListAllMessages();

    void SaveMessages();

    List<PostmanMessage> GetListMessagesForInbox(bool isNews);

    bool HasUnreadMessages(bool isNews);

    void MarkAsRead(PostmanMessage message, bool shouldSave);

    void MarkNewsAsRead();

    /// <summary>Answers where the message lay, for <see cref="PutBackMessage"/>.</summary>
    int DeleteMessage(PostmanMessage message);

    void PutBackMessage(PostmanMessage message, int place);

    void DeleteMessages(List<PostmanMessage> messages);

    void DeleteAllMessages();

    /// <summary>Deletes the mail that means nothing to a franchise player.</summary>
    void CleanInboxForMyPlayerMode(bool doesNotWantToManageStadium);

    void SendGenericMessage(string sender, string subject, string message, string? tag, bool isNews, string? tagId = null);

    void SendGenericArticleMessage(string title, string text, string sender, string articleId);

    PostmanReplies? GetRepliesById(string? id);

    /// <summary>Whether a sender is an office or a paper, which has no face.</summary>
    bool IsOffice(string sender);

    /// <summary>Writes the coach's answer below the message, which can be answered once.</summary>
    void SendReply(PostmanMessage message, PostmanReply reply, SportsTeam coachTeam);

    // Contracts, free agency and trades.

    /// <param name="player">Who signs.</param>
    /// <param name="playerTeam">The club that he signs with.</param>
    /// <param name="contract">What he signs.</param>
    void SendContractOfferAcceptance(SportsPlayer player, SportsTeam playerTeam, SportsContract contract);

    /// <param name="player">Who refuses.</param>
    /// <param name="playerTeam">The club that he refuses.</param>
    /// <param name="offer">What he refuses.</param>
    /// <param name="bestOffer">The offer that he likes better, if any.</param>
    /// <param name="bestOfferTeam">Who made it.</param>
    /// <param name="isNegotiating">He lets the clubs raise before he decides.</param>
    void SendContractOfferRefusal(
        SportsPlayer player, SportsTeam playerTeam, SportsContract offer, SportsContract? bestOffer, SportsTeam? bestOfferTeam, bool isNegotiating);

    void SendContractExpiringMessage(SportsTeam playerTeam, SportsPlayer player);

    void SendFreeAgencyOpeningMessage(IEnumerable<SportsPlayer> listGreatFreeAgents);

    void SendNewFreeAgentsMessage(SportsTeam team, IEnumerable<SportsPlayer> listNewFreeAgents);

    void SendFreeAgentsFromWatchlistMessage(SportsTeam team, IEnumerable<SportsPlayer> listNewFreeAgents);

    void SendBiggestFaSignedMessage(IEnumerable<(SportsTeam Team, SportsPlayer Player)> listTeamAndPlayers);

    /// <summary>Who was signed as a free agent may be traded from today.</summary>
    void SendFaContractReleaseMessage(SportsTeam coachTeam);

    void SendTradeOffersMessage(SportsTeam team, int count);

    void SendTradeDeadlineMessages(SportsTeam team);

    /// <summary>The player has heard that the coach would trade him.</summary>
    void AddTradeRumorPlayerReactionMessage(SportsPlayer player, SportsTeam team, SportsTeam secondTeam);

    // Players.

    void SendHappyPlayerMessage(SportsTeam team);

    void SendAngryPlayerMessage(SportsTeam team);

    void SendPlayerTrainingRequestMessage(SportsTeam coachTeam, SportsPlayer player);

    /// <summary>The favorite player has reached his goal and can be trained further.</summary>
    void SendFavoritePlayerLevelUpMessage(SportsTeam coachTeam, SportsPlayer player);

    void SendInjuryReport(SportsTeam randomTeam, SportsPlayer player);

    void SendNicknameMessage(SportsPlayer player, (PersonaNickname Nickname, PersonaNicknameCategory Category) nicknameResult);

    void SendCoverMessage(SportsPlayer player, SportsTeam team);

    void SendSoonRetiringPlayerMessage(SportsTeam team, SportsPlayer newHofPlayer);

    void SendRetiringPlayersMessage(SportsTeam team, IEnumerable<SportsPlayer> listPlayers);

    void SendHofMessage(SportsTeam team, SportsPlayer newHofPlayer);

    /// <summary>A former player asks for his number to hang under the roof, if there is one whose does not.</summary>
    void SendHofPlayerRequestMessage(SportsTeam coachTeam, IReadOnlyList<RetiredPlayer>? listRetiredPlayers);

    // The draft, universities and high schools.

    void SendDraftBeginningMessage(SportsTeam playerTeam);

    void SendDraftProjectionsMessage(string? articleId);

    void SendDraftFirstProspectMessage(string? articleId);

    void SendDraftPreGameMessage(string? articleId);

    void SendDraftSummaryMessage(string author, string title, string text, string? articleId);

    void SendDraftHofChildMessage(SportsPlayer hofer, SportsPlayer child);

    void SendPostDraftRankingMessage(
        IReadOnlyDictionary<string,
        List<SportsPlayer>> mapTeamIdAndPlayers,
        IReadOnlyList<SportsTeam> listRankedTeams,
        IReadOnlyList<int> listTeamPoints,
        string? playerTeamId);

    /// <param name="coachTeam">The coach's team.</param>
    /// <param name="author">The head scout.</param>
    /// <param name="isPositive">The scouts were close to the truth.</param>
    /// <param name="averageRating">How good the drafted players are.</param>
    /// <param name="averageReportRating">How good the scouts said that they were.</param>
    void SendPostDraftScoutingReport(SportsTeam coachTeam, string author, bool isPositive, int averageRating, int averageReportRating);

    void SendCollegeCoachTeamDraftedPlayersMessage(
        SportsTeam coachTeam, IEnumerable<SportsPlayer> listAllDraftedPlayers, IEnumerable<SportsPlayer> listCoachDraftees);

    void SendCollegePreDraftMessage(SportsTeam coachTeam, IEnumerable<(SportsTeam Team, SportsPlayer Player)> listAllDraftedPlayers);

    void SendUniversityBestPlayerMessage(UniversityData university, UniversityMetadata universityMetadata, SportsPlayer bestPlayer);

    /// <summary>The university year's end: the two leagues, best first, before clubs go up and down.</summary>
    void SendUniversityRankingMessages(
        UniversityMetadatas listMetadatas,
        IReadOnlyList<UniversityData> listFirstLeagueUniversities,
        IReadOnlyList<UniversityData> listSecondLeagueUniversities);

    void SendUniversityBestFriendFiredMessage(SportsTeam coachTeam, UniversityData bestFriendUniversity, UniversityMetadata metadata);

    void SendUniversitiesNudgeMessage();

    /// <summary>The coach's own university still waits for its budget.</summary>
    void SendMyUniversityReminderMessage(SportsTeam coachTeam, UniversityData universityData, UniversityMetadata metadata);

    void SendMyUniversityHiringMessage(SportsTeam coachTeam, UniversityData hiringUniversity, UniversityMetadata metadata);

    void SendHighSchoolGraduatingMessage(IEnumerable<SportsPlayer> listDraftPlayers);

    void SendSchoolReunionMessage(string author, string title, string text, string articleId);

    void SendHighSchoolSeasonEndMessage(SportsTeam coachTeam, int wins, int loses, int countPlayersGoingToUni);

    void SendHighSchoolNudgeMessage(SportsTeam coachTeam);

    void SendProdigyNudgeMessage(SportsTeam coachTeam);

    // The season, its titles and its awards.

    /// <summary>The assistant's letter to a new coach.</summary>
    void SendTutorialMessage(SportsTeam team, IReadOnlyList<string> listNames);

    void SendRateTheAppMessage(SportsTeam team);

    void SendPreseasonBeginningMessage();

    void SendPreseasonEndMessage();

    void SendYearProjectionsMessage(IEnumerable<SportsTeam> listSortedTeams, string? coachTeamId);

    void SendPowerRankingsMessage(IReadOnlyList<SportsTeam> listTeams, string? articleId);

    void SendPlayoffsMessage();

    void AddCupMvpMessage(SportsTeam team, SportsPlayer player);

    /// <summary>One of the champions speaks of the parade, or is spoken of.</summary>
    void AddCupParadeMessage(SportsTeam coachTeam, string ringId);

    void AddWorldCupChampionMessage(SportsTeam team);

    /// <summary>For the second league title.</summary>
    void SendTessarAwardMessage(SportsTeam team);

    /// <summary>For the third league title.</summary>
    void SendQuendalAwardMessage(SportsTeam team);

    void SendCoachOfTheYearAwardMessage(SportsTeam team);

    void SendPositionPlayersOfYearMessage(string? articleId);

    void SendDefendersOfYearMessage(string? articleId);

    void SendLegendsContestCityMessage(string city);

    void SendLegendsContestMessage(string? articleId);

    void AddThreePointsChallengeMessage(IEnumerable<SportsPlayer> listCandidates, SportsPlayer winner, SportsTeam winnerTeam);

    void AddDunkContestMessage(IEnumerable<SportsPlayer> listCandidates, SportsPlayer winner, SportsTeam winnerTeam);

    void AddUltimateDuelMessage(IEnumerable<SportsPlayer> listCandidates, SportsPlayer winner, SportsTeam winnerTeam, SportsPlayer loserPlayer);

    /// <summary>Baseball's all-star weekend: a few of those who were chosen.</summary>
    void SendAllStarPreview(
        List<(SportsTeam Team, BaseballPlayer Player)> listAllStarBatters, List<(SportsTeam Team, BaseballPlayer Player)> listAllStarPitchers);

    // Coaches, scouts, the minor team, the arena and the storyline's challenge.

    void SendCoachChangedTeamCareerModeMessage(SportsTeam formerTeam, SportsTeam newTeam);

    void SendNewCoachTeamWelcomeCareerModeMessage(SportsTeam formerTeam, SportsTeam newTeam);

    /// <summary>A club has let its coach go, who may be the career's.</summary>
    void SendFiredAiCoachMessage(SportsTeam coachTeam);

    /// <summary>One of the coach's assistants stops.</summary>
    void SendCoachRetireMessage(MinorCoach coach);

    void SendScoutLevelUpMessage(Scout scout);

    void SendScoutRetiringMessage(string name, int age);

    void SendScoutOfYearMessage(SportsTeam coachTeam, Scout scout);

    void SendMinorTeamReportMessage(SportsTeam playerTeam, MinorTeam minorTeam);

    void SendMinorCoachLevelUpMessage(SportsTeam playerTeam, MinorTeam minorTeam);

    void SendMinorCoachRetireMessage(MinorTeam minorTeam, MinorCoach minorCoach);

    void SendStadiumBeginningMessage(SportsTeam team, Stadium stadium);

    void SendStadiumExtensionsMessage(Stadium stadium);

    void SendStadiumAfterEventMessage(Stadium stadium, StadiumEvent stadiumEvent, int attendance);

    void SendStadiumAwardsMessage(string? articleId);

    void SendSpecialGuestMessage(Stadium stadium, INpc guest);

    /// <summary>A new season: the chef asks for a new menu.</summary>
    void SendRenewStadiumMenuMessage(SportsTeam coachTeam, Stadium stadium, StadiumChef chef);

    void SendChefRetiringMessage(StadiumChef chef);

    void SendRedezazavaWinMessage(SportsTeam coachTeam);

    void SendRedezazavaLossMessage(SportsTeam coachTeam);
}
