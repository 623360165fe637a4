/*
 * Accepts requests for many kinds of message and does nothing with them: each body is empty, so a
 * call returns without drawing a template, filling a letter or touching the stored inbox. The
 * methods share no state and need no order of calls. As they return void, a caller gets no sign
 * that nothing was sent. C# names are case-sensitive, so sendTutorialMessage here and
 * SendTutorialMessage elsewhere in the class are two methods, and the spelling at the call decides
 * which one runs.
 */
namespace Vexa.Game.Narrative;

/// <summary>The kinds of message. None is sent before its texts exist.</summary>
[NotBuiltYet]
public abstract partial class BasePostmanEngine
{
    /// <summary>
    /// Neither the team nor the names are read, so an empty list makes no difference.
    /// SendTutorialMessage, with a capital, is the one that writes the welcome letter.
    /// </summary>
    public void sendTutorialMessage(SportsTeam team, IReadOnlyList<string> listNames)
    {
    }

    public void sendContractExpiringMessage(SportsTeam playerTeam, SportsPlayer player)
    {
    }

    /// <summary>
    /// The contract is neither changed nor stored here; accepting an offer must take effect
    /// elsewhere.
    /// </summary>
    public void sendContractOfferAcceptation(SportsPlayer player, string? teamId, SportsTeam playerTeam, SportsContract contract)
    {
    }

    /// <summary>
    /// The types allow the best offer and its team to be null, and a body added here would have to
    /// handle that before reading either.
    /// </summary>
    public void sendContractOfferRefusal(
        SportsPlayer player,
        string? teamId,
        SportsTeam playerTeam,
        SportsContract offer,
        SportsContract? bestOffer,
        SportsTeam? bestOfferTeam,
        bool isNegociating)
    {
    }

    /// <summary>
    /// The sequence is not enumerated, so a deferred query passed in is never run by this call.
    /// </summary>
    public void sendFreeAgencyOpeningMessage(IEnumerable<SportsPlayer> players)
    {
    }

    public void sendNewFreeAgentsMessage(SportsTeam team, IEnumerable<SportsPlayer> players)
    {
    }

    public void SendFreeAgentsFromWatchlistMessage(SportsTeam team, IEnumerable<SportsPlayer> players)
    {
    }

    public void SendFaContractReleaseMessage(SportsTeam team)
    {
    }

    public void SendInjuryReport(SportsTeam team, SportsPlayer player)
    {
    }

    public void SendFavoritePlayerLevelUpMessage(SportsTeam coachTeam, SportsPlayer player)
    {
    }

    public void sendRetiringPlayersMessage(SportsTeam team, IEnumerable<SportsPlayer> players)
    {
    }

    public void sendHofMessage(SportsTeam team, SportsPlayer newHofPlayer)
    {
    }

    public void SendDraftHofChildMessage(SportsPlayer hofer, SportsPlayer child)
    {
    }

    /// <summary>
    /// Differs from SendPostDraftRankingMessage in spelling and in the two engines it takes first.
    /// This one creates no article and sends no letter.
    /// </summary>
    public void sendPostDraftRankingMessage(
        IPersonaEngine personaEngine,
        IDodurEngine dodurEngine,
        IReadOnlyDictionary<string, List<SportsPlayer>> mapTeamIdAndPlayers,
        IReadOnlyList<SportsTeam> listRankedTeams,
        IReadOnlyList<int> listTeamPoints,
        string? playerTeamId)
    {
    }

    public void SendHighSchoolGraduatingMessage(IEnumerable<SportsPlayer> listDraftPlayers)
    {
    }

    public void SendUniversitiesNudgeMessage()
    {
    }

    public void SendUniversityBestPlayerMessage(UniversityData university, UniversityMetadata? universityMetadata, SportsPlayer bestPlayer)
    {
    }

    public void SendCollegeCoachTeamDraftedPlayersMessage(
        SportsTeam coachTeam, IEnumerable<SportsPlayer> listAllDraftedPlayers, IEnumerable<SportsPlayer> listCoachDraftees)
    {
    }

    /// <summary>
    /// Has no effect on the season or the inbox. SendPreseasonBeginningMessage is a separate
    /// operation that does send news.
    /// </summary>
    public void sendSpringTrainingBeginningMessage()
    {
    }

    public void sendSpringTrainingEndMessage()
    {
    }

    public void sendLegendsContestCityMessage(string city)
    {
    }

    public void AddCupMvpMessage(SportsTeam team, SportsPlayer player)
    {
    }

    public void AddCupParadeMessage(SportsTeam team, string ringId)
    {
    }

    /// <summary>
    /// SendTessarAwardMessage, with a capital, sends the award letter; this spelling sends none.
    /// The same holds for the Quendal pair.
    /// </summary>
    public void sendTessarAwardMessage(SportsTeam team)
    {
    }

    public void sendQuendalAwardMessage(SportsTeam team)
    {
    }

    public void SendFiredAiCoachMessage(SportsTeam team)
    {
    }

    public void SendCoachChangedTeamCareerModeMessage(SportsTeam formerTeam, SportsTeam newTeam)
    {
    }

    public void SendNewCoachTeamWelcomeCareerModeMessage(SportsTeam formerTeam, SportsTeam newTeam)
    {
    }

    public void SendMinorTeamReportMessage(SportsTeam playerTeam, MinorTeam minorTeam)
    {
    }

    public void SendMinorCoachLevelUpMessage(SportsTeam playerTeam, MinorTeam minorTeam)
    {
    }

    public void SendMinorCoachRetireMessage(MinorTeam minorTeam, MinorCoach coach)
    {
    }

    public void SendCoachRetireMessage(MinorCoach coach)
    {
    }

    public void SendScoutLevelUpMessage(Scout scout)
    {
    }

    public void SendScoutRetiringMessage(string name, int age)
    {
    }

    public void SendScoutOfYearMessage(SportsTeam coachTeam, Scout scout)
    {
    }

    public void SendPostDraftScoutingReport(SportsTeam coachTeam, string author, bool isPositive, int averageRating, int averageReportRating)
    {
    }

    public void AddWorldCupChampionMessage(SportsTeam team)
    {
    }

    public void sendStadiumBeginningMessage(SportsTeam team, Stadium stadium)
    {
    }

    public void sendStadiumExtensionsMessage(Stadium stadium)
    {
    }

    public void SendRenewStadiumMenuMessage(SportsTeam team, Stadium stadium, StadiumChef chef)
    {
    }
}
