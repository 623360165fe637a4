namespace Vexa.Game.Services;

/// <summary>What the studio switches on and off from afar.</summary>
[SavedRecord]
public sealed class LiveOpsContentConfig
{
    /// <summary>The quiz.</summary>
    public bool IsOracleEnabled { get; init; }
}
