namespace Vexa.Game.Narrative;

/// <summary>The coach's inbox. Whoever has something to tell him has a kind of message here.</summary>
public interface IPostmanEngine
{
    /// <summary>The stored list itself, oldest first.</summary>
    List<PostmanMessage> GetListAllMessages();

    void SaveMessages();

    void SendGenericMessage(string sender, string subject, string message, string? tag, bool isNews);

    void sendTutorialMessage(SportsTeam team, IReadOnlyList<string> listNames);

    // Contracts and free agency.

    void sendContractExpiringMessage(SportsTeam playerTeam, SportsPlayer player);

    void sendContractOfferAcceptation(SportsPlayer player, string? teamId, SportsTeam playerTeam, SportsContract contract);

    void sendContractOfferRefusal(
        SportsPlayer player,
        string? teamId,
        SportsTeam playerTeam,
        SportsContract offer,
        SportsContract? bestOffer,
        SportsTeam? bestOfferTeam,
        bool isNegociating);

    void sendFreeAgencyOpeningMessage(IEnumerable<SportsPlayer> players);

    void sendNewFreeAgentsMessage(SportsTeam team, IEnumerable<SportsPlayer> players);

    void SendFreeAgentsFromWatchlistMessage(SportsTeam team, IEnumerable<SportsPlayer> players);

    void SendFaContractReleaseMessage(SportsTeam team);

    // Players.

    void SendInjuryReport(SportsTeam team, SportsPlayer player);

    void SendFavoritePlayerLevelUpMessage(SportsTeam coachTeam, SportsPlayer player);

    void sendRetiringPlayersMessage(SportsTeam team, IEnumerable<SportsPlayer> players);

    void sendHofMessage(SportsTeam team, SportsPlayer newHofPlayer);

    // Draft, universities and high school.

    void SendDraftHofChildMessage(SportsPlayer hofer, SportsPlayer child);

    /// <summary>Ranks the teams by what they drafted; the points belong to the teams in the same order.</summary>
    void sendPostDraftRankingMessage(
        IPersonaEngine personaEngine,
        IDodurEngine dodurEngine,
        IReadOnlyDictionary<string, List<SportsPlayer>> mapTeamIdAndPlayers,
        IReadOnlyList<SportsTeam> listRankedTeams,
        IReadOnlyList<int> listTeamPoints,
        string? playerTeamId);

    void SendHighSchoolGraduatingMessage(IEnumerable<SportsPlayer> listDraftPlayers);

    void SendUniversitiesNudgeMessage();

    void SendUniversityBestPlayerMessage(UniversityData university, UniversityMetadata? universityMetadata, SportsPlayer bestPlayer);

    void SendCollegeCoachTeamDraftedPlayersMessage(
        SportsTeam coachTeam, IEnumerable<SportsPlayer> listAllDraftedPlayers, IEnumerable<SportsPlayer> listCoachDraftees);

    // The season and its titles.

    void sendSpringTrainingBeginningMessage();

    void sendSpringTrainingEndMessage();

    void sendLegendsContestCityMessage(string city);

    void AddCupMvpMessage(SportsTeam team, SportsPlayer player);

    void AddCupParadeMessage(SportsTeam team, string ringId);

    void AddWorldCupChampionMessage(SportsTeam team);

    void sendTessarAwardMessage(SportsTeam team);

    void sendQuendalAwardMessage(SportsTeam team);

    // Coaches, the minor team and the stadium.

    void SendFiredAiCoachMessage(SportsTeam team);

    void SendCoachChangedTeamCareerModeMessage(SportsTeam formerTeam, SportsTeam newTeam);

    void SendNewCoachTeamWelcomeCareerModeMessage(SportsTeam formerTeam, SportsTeam newTeam);

    void SendMinorTeamReportMessage(SportsTeam playerTeam, MinorTeam minorTeam);

    void SendMinorCoachLevelUpMessage(SportsTeam playerTeam, MinorTeam minorTeam);

    void SendMinorCoachRetireMessage(MinorTeam minorTeam, MinorCoach coach);

    void SendCoachRetireMessage(MinorCoach coach);

    void SendScoutLevelUpMessage(Scout scout);

    void SendScoutRetiringMessage(string name, int age);

    void SendScoutOfYearMessage(SportsTeam coachTeam, Scout scout);

    void SendPostDraftScoutingReport(SportsTeam coachTeam, string author, bool isPositive, int averageRating, int averageReportRating);

    void sendStadiumBeginningMessage(SportsTeam team, Stadium stadium);

    void sendStadiumExtensionsMessage(Stadium stadium);

    void SendRenewStadiumMenuMessage(SportsTeam team, Stadium stadium, StadiumChef chef);
}
