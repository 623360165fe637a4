/*
 * Holds one side of a recorded play and finds its players by id.
 */
using System.Text.Json.Serialization;

namespace Vexa.Game.Online;

public sealed class OracleTeam
{
    [JsonPropertyName("teamid")]
    public string TeamId { get; init; } = "";

    [JsonPropertyName("name")]
    public string Name { get; init; } = "";

    [JsonPropertyName("players")]
    public List<OraclePlayer> Players { get; init; } = [];

    /// <summary>
    /// Compares ids exactly, case included; null when nobody in this team matches.
    /// </summary>
    public OraclePlayer? GetPlayerById(string id) => Players.Find(player => player.PlayerId == id);
}
