namespace Vexa.Desktop.Framework;

/// <summary>One leaderboard of the hosted backend.</summary>
public sealed record MpLeaderboardArgs(string LeaderboardId) : INavigationArgs;
