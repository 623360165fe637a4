namespace Vexa.Game.Services;

/// <summary>The road trip and the regatta.</summary>
public static partial class StudioApi
{
    /// <summary>Begins a game of the road trip. How many are left today stands in the answer's points.</summary>
    public static Task<MpApiResponse?> PlaySagaGame(string? sessionId) => Studio.Post<MpApiResponse>("game/play/saga/play", new() { ["sessionId"] = sessionId });

    public static Task<JourneyLeagueInfo?> GetJourneyLeagueInfo(string? sessionId) => Studio.Get<JourneyLeagueInfo>("journey", sessionId);

    public static Task<JourneyTeamResponse?> GetJourneyTeamPlayers(string? sessionId, string teamId) =>
        Studio.Get<JourneyTeamResponse>("journey/" + StudioConnection.Escape(teamId), sessionId);

    /// <summary>One more point of a rating. What it costs stands in the answer's points.</summary>
    public static Task<MpApiResponse?> TrainJourneyPlayer(string? sessionId, string playerId, int trainingPoints, int ratingIndex, bool isUsingJourneyCurrency, string? requestId = null) =>
        Studio.Post<MpApiResponse>("journey/train", new()
        {
            ["sessionId"] = sessionId,
            ["playerId"] = playerId,
            ["trainingPoints"] = Write(trainingPoints),
            ["isUsingJourneyCurrency"] = isUsingJourneyCurrency ? "true" : "false",
            ["ratingIndex"] = Write(ratingIndex),
            ["requestId"] = requestId,
        });

    public static Task<MpApiResponse?> VoteForJourneyPlayerWeek(string? sessionId, string playerId, string? requestId = null) => Studio.Post<MpApiResponse>("journey/vote/week", new()
    {
        ["sessionId"] = sessionId,
        ["playerId"] = playerId,
        ["requestId"] = requestId,
    });
}
