namespace Vexa.Desktop.Framework;

/// <summary>The player picked in a lineup, and his team.</summary>
public sealed record LineupResultArgs(string TeamId, string PlayerId) : INavigationArgs;
