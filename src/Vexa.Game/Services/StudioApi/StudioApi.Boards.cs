namespace Vexa.Game.Services;

/// <summary>The online leaderboards.</summary>
public static partial class StudioApi
{
    /// <summary>The best, and those around the player, each with his place and what counts there.</summary>
    public static Task<List<ZarnUser>?> GetLeaderboardData(string? sessionId, string leaderboard) =>
        Studio.Get<List<ZarnUser>>($"users/leaderboards?sessionId={StudioConnection.Escape(sessionId)}&leaderboard={StudioConnection.Escape(leaderboard)}", sessionId);

    /// <summary>All coaches by their ratings.</summary>
    public static Task<List<ZarnUser>?> GetWorldRankingsLeaderboardData(string? sessionId) => Studio.Get<List<ZarnUser>>("users/leaderboards/world", sessionId);
}
