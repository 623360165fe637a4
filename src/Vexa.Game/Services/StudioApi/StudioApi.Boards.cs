namespace Vexa.Game.Services;

/// <summary>The online leaderboards.</summary>
public static partial class StudioApi
{
    /// <summary>The best, and those around the player, each with his place and what counts there.</summary>
    public static Task<List<StudioUser>?> GetLeaderboardData(string? sessionId, string leaderboard) =>
        Studio.Get<List<StudioUser>>($"users/leaderboards?sessionId={StudioConnection.Escape(sessionId)}&leaderboard={StudioConnection.Escape(leaderboard)}", sessionId);

    /// <summary>All coaches by their ratings.</summary>
    public static Task<List<StudioUser>?> GetWorldRankingsLeaderboardData(string? sessionId) => Studio.Get<List<StudioUser>>("users/leaderboards/world", sessionId);
}
