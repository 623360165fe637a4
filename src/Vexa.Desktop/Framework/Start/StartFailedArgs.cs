namespace Vexa.Desktop.Framework;

/// <summary>What could not start, and why.</summary>
public sealed record StartFailedArgs(CalvornScene Scene, Exception Exception) : INavigationArgs;
