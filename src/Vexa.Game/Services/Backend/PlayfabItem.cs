using System.Text.Json.Serialization;

namespace Vexa.Game.Services;

/// <summary>What a reward item holds: points, a legend or an event player.</summary>
public sealed class PlayfabItem
{
    [JsonPropertyName("points")]
    [JsonNumberHandling(JsonNumberHandling.AllowReadingFromString)]
    public double Points { get; init; }

    public string? PlayerId { get; init; }

    public string? EventPlayerId { get; init; }
}
