namespace Vexa.Desktop.Framework;

/// <summary>The player search, among free agents only when asked.</summary>
public sealed record SearchArgs(bool IsFreeAgents = false) : INavigationArgs;
