namespace Vexa.Desktop.Framework;

/// <summary>The challenge that the coach wants to see.</summary>
public sealed record ChallengeArgs(string ChallengeId) : INavigationArgs;
