using System.Globalization;

namespace Vexa.Game.Services;

/// <summary>Leagues that coaches found for themselves.</summary>
public static partial class StudioApi
{
    public static Task<MpCustomLeaguesApiResponse?> GetMyLeagues(string? sessionId) => Studio.Get<MpCustomLeaguesApiResponse>("customLeague/me", sessionId);

    /// <param name="sessionId">The founder.</param>
    /// <param name="leagueName">At least 3 letters.</param>
    /// <param name="participantsCount">One of <see cref="MpCustomLeague.Sizes"/>.</param>
    /// <param name="seasonLength">Days; one of the same.</param>
    /// <param name="shouldForceSave">Everybody brings his latest lineup.</param>
    /// <param name="modifierIndex">The code of a house rule, or -1.</param>
    public static Task<MpApiResponse?> CreateCustomLeague(string? sessionId, string leagueName, int participantsCount, int seasonLength, bool shouldForceSave, int modifierIndex) =>
        Studio.Post<MpApiResponse>("customLeague/create", new()
        {
            ["sessionId"] = sessionId,
            ["leagueName"] = leagueName,
            ["participantsCount"] = Write(participantsCount),
            ["seasonLength"] = Write(seasonLength),
            ["shouldForceSave"] = shouldForceSave ? "true" : "false",
            ["modifier"] = Write(modifierIndex),
        });

    public static Task<MpApiResponse?> JoinCustomLeague(string? sessionId, string leagueId) => PostToLeague("customLeague/join", sessionId, leagueId);

    public static Task<MpCustomLeagueDetailsApiResponse?> GetLeagueDetails(string? sessionId, string leagueId) =>
        Studio.Get<MpCustomLeagueDetailsApiResponse>("customLeague/details?leagueId=" + StudioConnection.Escape(leagueId), sessionId);

    /// <summary>Clubs of the computer take all places that are free.</summary>
    public static Task<MpApiResponse?> FillWithAiParticipants(string? sessionId, string leagueId) => PostToLeague("customLeague/fillAi", sessionId, leagueId);

    /// <summary>Nobody can join any more. The first day opens with <see cref="AdminAdvanceLeague"/>.</summary>
    public static Task<MpApiResponse?> StartLeague(string? sessionId, string leagueId) => PostToLeague("customLeague/start", sessionId, leagueId);

    /// <summary>Plays what is still open today, and opens the next day.</summary>
    public static Task<MpApiResponse?> AdminAdvanceLeague(string? sessionId, string leagueId) => PostToLeague("customLeague/games/simulate", sessionId, leagueId);

    /// <summary>Games between clubs of the computer wait for any coach's computer.</summary>
    public static Task<MpCustomLeagueGamescoresResponse?> GetCustomLeagueAiGamesToPlay(string? sessionId, string leagueId) =>
        Studio.Get<MpCustomLeagueGamescoresResponse>("customLeague/games/ai?leagueId=" + StudioConnection.Escape(leagueId), sessionId);

    /// <param name="sessionId">On whose computer it was played.</param>
    /// <param name="leagueId">The league.</param>
    /// <param name="participantTag">The visitor.</param>
    /// <param name="match">Scores travel as they are.</param>
    /// <param name="isAiGame">Both are clubs of the computer.</param>
    public static Task<MpApiResponse?> OnCustomLeagueGamePlayed(string? sessionId, string leagueId, string participantTag, OnlineMatch match, bool isAiGame)
    {
        OrderedDictionary<string, string?> form = new()
        {
            ["sessionId"] = sessionId,
            ["leagueId"] = leagueId,
            ["d"] = Write(match.HomeScore),
            ["v"] = Write(match.VisitorScore),
            ["gamescore"] = JsonConverter.ToJson(match.Score),
        };
        if (isAiGame)
        {
            form["aiTeamId"] = participantTag;
        }
        else
        {
            // The lineup that was sent last may be another one: without the team that has played, nobody could read its box score later.
            form["homeTeam"] = JsonConverter.ToJson(match.Home);
        }

        return Studio.Post<MpApiResponse>("customLeague/games/played", form);
    }

    public static Task<MpCustomLeaguesGamescoreDetailsResponse?> GetCustomLeagueGameScoreDetails(string? sessionId, string leagueId, int day, string homeTeamTag) =>
        Studio.Get<MpCustomLeaguesGamescoreDetailsResponse>(
            string.Create(CultureInfo.InvariantCulture, $"customLeague/gamescore?leagueId={StudioConnection.Escape(leagueId)}&dayId={day}&homeTeamId={StudioConnection.Escape(homeTeamTag)}"),
            sessionId);

    private static Task<MpApiResponse?> PostToLeague(string path, string? sessionId, string leagueId) => Studio.Post<MpApiResponse>(path, new()
    {
        ["sessionId"] = sessionId,
        ["leagueId"] = leagueId,
    });
}
