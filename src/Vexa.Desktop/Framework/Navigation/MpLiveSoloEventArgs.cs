namespace Vexa.Desktop.Framework;

/// <param name="EventId">Of the event that is played alone.</param>
public sealed record MpLiveSoloEventArgs(string EventId) : INavigationArgs;
