/*
 * Reads the current event and one user's data in it, and reports a match played for one of its
 * tasks. The event is asked for without a session, while the other two calls pass the session id
 * along.
 */
namespace Vexa.Game.Services;

/// <summary>The week's tasks.</summary>
public static partial class ZarnApi
{
    public static Task<MpVezoredApiResponse?> GetVezoredData() => Studio.Get<MpVezoredApiResponse>("vezored/current", "");

    public static Task<MpVezoredUserData?> GetVezoredUserData(string? sessionId) => Studio.Get<MpVezoredUserData>("vezored/logged/user", sessionId);

    /// <summary>
    /// Both sums run over the home team's lines only: two players with 4 and 7 rebounds send 11 as
    /// mp2.
    /// </summary>
    public static Task<MpVezoredApiGameResponse?> OnVezoredGamePlayed(string? sessionId, int taskId, OnlineMatch match, int vezoredId) => Studio.Post<MpVezoredApiGameResponse>("vezored/logged/play", new()
    {
        ["sessionId"] = sessionId,
        ["taskId"] = Write(taskId),
        ["d"] = OnlineMatch.Write(match.HomeScore),
        ["v"] = OnlineMatch.Write(match.VisitorScore),
        ["mp2"] = Write(match.Score.HomeTeamStats.Values.Sum(line => line.ReboundsMade)),
        ["mp3"] = Write(match.Score.HomeTeamStats.Values.Sum(line => line.assists)),
        ["vezoredId"] = Write(vezoredId),
    });
}
