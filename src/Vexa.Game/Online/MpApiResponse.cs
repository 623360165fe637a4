using System.Text.Json.Serialization;

namespace Vexa.Game.Online;

/// <summary>What the studio's server says to a request, whatever else its answer holds.</summary>
[SavedRecord]
public class MpApiResponse
{
    /// <summary>Why the request was refused; nothing when it wasn't.</summary>
    public string? Error { get; init; }

    public string? ErrorType { get; init; }
    public bool Success { get; init; }

    /// <summary>For the player, as it stands.</summary>
    public string? Message { get; init; }

    [JsonPropertyName("points")]
    public int Points { get; init; }

    [JsonIgnore]
    public bool IsError => Error is not null;
}
