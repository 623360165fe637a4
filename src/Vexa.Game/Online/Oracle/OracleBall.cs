/*
 * Gives the ball's place in one recorded moment, as read from JSON.
 */
using System.Text.Json.Serialization;

namespace Vexa.Game.Online;

public readonly record struct OracleBall
{
    [JsonPropertyName("x")]
    public float X { get; init; }

    [JsonPropertyName("y")]
    public float Y { get; init; }
}
