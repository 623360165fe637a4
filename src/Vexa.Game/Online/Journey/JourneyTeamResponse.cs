using System.Text.Json.Serialization;

namespace Vexa.Game.Online;

/// <summary>The roster of a club of the regatta.</summary>
public sealed class JourneyTeamResponse : MpApiResponse
{
    [JsonPropertyName("players")]
    public List<JourneyPlayer> ListPlayers = [];
}
