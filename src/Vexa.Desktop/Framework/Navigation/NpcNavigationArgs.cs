namespace Vexa.Desktop.Framework;

/// <summary>One character of the game.</summary>
public sealed record NpcNavigationArgs(string NpcId) : INavigationArgs;
