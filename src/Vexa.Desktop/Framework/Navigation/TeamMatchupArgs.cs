namespace Vexa.Desktop.Framework;

/// <summary>Two teams before their game.</summary>
public sealed record TeamMatchupArgs(string FirstTeamId, string SecondTeamId) : INavigationArgs;
