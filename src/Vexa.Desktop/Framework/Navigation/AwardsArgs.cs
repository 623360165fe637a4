namespace Vexa.Desktop.Framework;

/// <summary>The awards of one team.</summary>
public sealed record AwardsArgs(string TeamId) : INavigationArgs;
