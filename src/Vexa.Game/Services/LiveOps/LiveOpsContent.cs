namespace Vexa.Game.Services;

/// <summary>What the studio publishes for all players at once.</summary>
[SavedRecord]
public sealed class LiveOpsContent
{
    public LiveOpsContentConfig? ListRemoteConfigs { get; init; }

    public List<MpCalendarItem>? ListCalendarItems { get; init; }

    /// <summary>The events that one plays alone.</summary>
    public List<LiveEvent>? ListSoloEvents { get; init; }

    /// <summary>The most important first.</summary>
    public List<LiveOpsIam>? ListInAppMessages { get; init; }
}
