/*
 * Places one player in a moment, naming him only by id; a default value has a null PlayerId.
 */
using System.Text.Json.Serialization;

namespace Vexa.Game.Online;

public readonly record struct OraclePlayerPosition
{
    [JsonPropertyName("playerId")]
    public string PlayerId { get; init; }

    [JsonPropertyName("x")]
    public float X { get; init; }

    [JsonPropertyName("y")]
    public float Y { get; init; }
}
