namespace Vexa.Desktop.Framework;

/// <summary>One leaderboard.</summary>
public sealed record LeaderboardsArgs(string LeaderboardId) : INavigationArgs;
