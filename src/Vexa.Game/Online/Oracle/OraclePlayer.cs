/*
 * Describes a player of a recorded play, whose mark is derived from his position.
 */
using System.Text.Json.Serialization;

namespace Vexa.Game.Online;

public sealed class OraclePlayer
{
    [JsonPropertyName("playerid")]
    public string PlayerId { get; init; } = "";

    [JsonPropertyName("lastname")]
    public string LastName { get; init; } = "";

    /// <summary>
    /// "G-F" gives the mark "G"; without a hyphen the whole text is the mark.
    /// </summary>
    [JsonPropertyName("position")]
    public string Position { get; init; } = "";

    [JsonPropertyName("jersey")]
    public int Jersey { get; init; }

    /// <summary>Who plays two positions is marked by the first.</summary>
    public string GetMark() => Position.Split('-')[0];
}
