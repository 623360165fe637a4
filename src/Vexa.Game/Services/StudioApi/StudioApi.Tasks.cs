/*
 * Fetches the week's tasks and the player's progress, and reports a played game with the ids of
 * its task and week.
 */
namespace Vexa.Game.Services;

/// <summary>The week's tasks.</summary>
public static partial class StudioApi
{
    public static Task<MpTaskWeekResponse?> GetTasks() => Studio.Get<MpTaskWeekResponse>("vezored/current", "");

    public static Task<MpTaskProgress?> GetTaskProgress(string? sessionId) => Studio.Get<MpTaskProgress>("vezored/logged/user", sessionId);

    /// <summary>
    /// Rebounds and assists are summed over the home team's lines alone: 4, 6 and 0 rebounds send
    /// "10", and no lines send "0".
    /// </summary>
    public static Task<MpTaskGameResponse?> OnTaskGamePlayed(string? sessionId, int taskId, OnlineMatch match, int weekId) => Studio.Post<MpTaskGameResponse>("vezored/logged/play", new()
    {
        ["sessionId"] = sessionId,
        ["taskId"] = Write(taskId),
        ["d"] = OnlineMatch.Write(match.HomeScore),
        ["v"] = OnlineMatch.Write(match.VisitorScore),
        ["mp2"] = Write(match.Score.HomeTeamStats.Values.Sum(line => line.ReboundsMade)),
        ["mp3"] = Write(match.Score.HomeTeamStats.Values.Sum(line => line.Assists)),
        ["vezoredId"] = Write(weekId),
    });
}
