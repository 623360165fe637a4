namespace Vexa.Desktop.Framework;

/// <summary>Returns to the hub, which may start the next game at once.</summary>
public sealed record NextGameArgs(bool ShouldTriggerPlayGameClick) : INavigationArgs;
