namespace Vexa.Desktop.Framework;

/// <summary>Two players side by side.</summary>
public sealed record PlayerCompareArgs(string CoachTeamId, string CoachTeamPlayerId, string SecondTeamId, string SecondTeamPlayerId) : INavigationArgs;
