namespace Vexa.Desktop.Framework;

/// <summary>What could not start, and why.</summary>
public sealed record StartFailedArgs(StartScene Scene, Exception Exception) : INavigationArgs;
