namespace Vexa.Game.Services;

/// <summary>The courts under balloons.</summary>
public static partial class StudioApi
{
    public static Task<MpArenaOpponentsResponse?> GetArenaOpponents(string? sessionId) => Studio.Get<MpArenaOpponentsResponse>("arena/opponents", sessionId);

    /// <summary>Costs one of the day's games.</summary>
    public static Task<MpArenaGameResponse?> OnArenaGamePlayed(string? sessionId, string? opponentGamerTag, int homeScore, int visitorScore, int multiplier) =>
        Studio.Post<MpArenaGameResponse>("arena/played", new()
        {
            ["sessionId"] = sessionId,
            ["opponent"] = opponentGamerTag,
            ["d"] = OnlineMatch.Write(homeScore),
            ["v"] = OnlineMatch.Write(visitorScore),
            ["r"] = Write(multiplier),
        });

    /// <summary>Opens the next chest of the day.</summary>
    public static Task<MpArenaGameResponse?> ClaimArenaReward(string? sessionId) => Studio.Post<MpArenaGameResponse>("arena/claim", new() { ["sessionId"] = sessionId });

    /// <summary>What is left of the arena money stands in the answer's points.</summary>
    /// <param name="sessionId">Who pays.</param>
    /// <param name="playerId">The event player's id.</param>
    /// <param name="requestId">The same one pays once only.</param>
    public static Task<MpApiResponse?> BuyEventPlayerForArena(string? sessionId, string playerId, string requestId) => Studio.Post<MpApiResponse>("arena/shop", new()
    {
        ["sessionId"] = sessionId,
        ["playerId"] = playerId,
        ["requestId"] = requestId,
    });
}
