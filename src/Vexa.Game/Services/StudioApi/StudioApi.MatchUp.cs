/*
 * Asks for the matchup event and the player's profile in it, picks a side and reports games. A
 * game takes two calls, PlayDailyMatchup as it begins and OnDailyMatchupPlayed with its score.
 * Both answer with the profile, which isn't stored here.
 */
namespace Vexa.Game.Services;

/// <summary>The tug of war between two sides.</summary>
public static partial class StudioApi
{
    public static Task<MpDailyMatchupEventResponse?> GetDailyMatchupEvent(string? sessionId) => Studio.Get<MpDailyMatchupEventResponse>("dailyMatchup/event", sessionId);

    public static Task<MpDailyMatchupUserProfile?> GetDailyMatchupProfile(string? sessionId) => Studio.Get<MpDailyMatchupUserProfile>("dailyMatchup/profile", sessionId);

    public static Task<MpDailyMatchupEventResponse?> PickDailyMatchupSide(int side, string? sessionId) => Studio.Post<MpDailyMatchupEventResponse>("dailyMatchup/side", new()
    {
        ["sessionId"] = sessionId,
        ["side"] = Write(side),
    });

    /// <summary>Begins one of the day's games; it counts when it is reported.</summary>
    public static Task<MpDailyMatchupUserProfile?> PlayDailyMatchup(string? sessionId) => Studio.Post<MpDailyMatchupUserProfile>("dailyMatchup/play", new() { ["sessionId"] = sessionId });

    /// <summary>
    /// The home score goes out as "d", the visitors' as "v". The mode is read from Career at the
    /// moment of this call, not from the match, so report before the career changes.
    /// </summary>
    public static Task<MpDailyMatchupUserProfile?> OnDailyMatchupPlayed(string? sessionId, OnlineMatch match) => Studio.Post<MpDailyMatchupUserProfile>("dailyMatchup/game", new()
    {
        ["sessionId"] = sessionId,
        ["d"] = OnlineMatch.Write(match.HomeScore),
        ["v"] = OnlineMatch.Write(match.VisitorScore),
        ["isOnePlayer"] = Career.Mode.FollowsOnePlayer ? "true" : "false",
    });
}
