namespace Vexa.Desktop.Framework;

/// <summary>The league that a letter is about: it opens if the player is in it, else its code waits to be used.</summary>
public sealed record MpCustomLeaguesArgs(string? LeagueId) : INavigationArgs;
