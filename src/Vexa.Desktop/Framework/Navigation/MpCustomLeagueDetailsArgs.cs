namespace Vexa.Desktop.Framework;

/// <summary>One of the player's leagues.</summary>
public sealed record MpCustomLeagueDetailsArgs(string LeagueId) : INavigationArgs;
