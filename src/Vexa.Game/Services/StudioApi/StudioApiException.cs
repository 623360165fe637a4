namespace Vexa.Game.Services;

/// <summary>A request to the studio's server brought nothing. The message is for the log: it names no address, and nobody.</summary>
public sealed class StudioApiException(StudioApiException.Kind reason, string message, string? textKey = null) : Exception(message)
{
    public enum Kind
    {
        /// <summary>Nobody answered in time.</summary>
        NoAnswer,

        /// <summary>The server answered that it won't.</summary>
        Refused,

        /// <summary>What came back isn't what was asked for.</summary>
        Unreadable,
    }

    public Kind Reason { get; } = reason;

    /// <summary>The key of the text that tells the player why; nothing when the server gave no reason.</summary>
    public string? TextKey { get; } = textKey;
}
