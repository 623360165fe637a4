using System.Text.Json.Serialization;

namespace Vexa.Game.Online;

/// <summary>A player of the online modes. What only those modes read of him comes with them.</summary>
[SavedRecord]
public class ZarnUser
{
    [JsonPropertyName("id")]
    public string? Id = RandomExtension.GenerateId();

    public string? gamerTag;

    /// <summary>The coach's name.</summary>
    [JsonPropertyName("name")]
    public string? Name;

    [JsonPropertyName("teamCity")]
    public string? TeamCity;

    [JsonPropertyName("teamName")]
    public string? TeamName;

    [JsonPropertyName("teamColor")]
    public string? TeamColor;

    [JsonPropertyName("teamLogo")]
    public string? TeamLogo;
}
