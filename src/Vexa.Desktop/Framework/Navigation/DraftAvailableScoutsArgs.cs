namespace Vexa.Desktop.Framework;

/// <summary>The scouts who can fill a place.</summary>
public sealed record DraftAvailableScoutsArgs(DraftScouts.ScoutType Type) : INavigationArgs;
