namespace Vexa.Game.Narrative;

/// <summary>One of the coach's possible answers.</summary>
public sealed class PostmanReply
{
    /// <summary>On the button.</summary>
    public string Label { get; init; } = "";

    /// <summary>What he writes. PLAYER, CITY and TEAM are filled in.</summary>
    public string Message { get; init; } = "";
}
