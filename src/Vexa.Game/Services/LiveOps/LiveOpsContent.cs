namespace Vexa.Game.Services;

/// <summary>What the studio publishes for all players at once.</summary>
[SavedRecord]
public sealed class LiveOpsContent
{
    /// <summary>The most important first.</summary>
    public List<LiveOpsIam>? ListInAppMessages { get; init; }
}
