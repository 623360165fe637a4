/*
 * Freezes one instant of a play; the order within OracleEvent.ListMoments stands for time.
 */
using System.Text.Json.Serialization;

namespace Vexa.Game.Online;

public sealed class OracleMoment
{
    [JsonPropertyName("ball")]
    public OracleBall Ball { get; init; }

    [JsonPropertyName("listPlayers")]
    public List<OraclePlayerPosition> ListPlayers { get; init; } = [];
}
