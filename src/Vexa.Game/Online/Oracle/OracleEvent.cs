using System.Text.Json.Serialization;

namespace Vexa.Game.Online;

/// <summary>A play as it was recorded: ball and players, moment by moment. The court is 100 long and 50 wide.</summary>
public sealed class OracleEvent
{
    [JsonPropertyName("moments")]
    public List<OracleMoment> ListMoments { get; init; } = [];

    [JsonPropertyName("visitorTeam")]
    public OracleTeam VisitorTeam { get; init; } = new();

    [JsonPropertyName("homeTeam")]
    public OracleTeam HomeTeam { get; init; } = new();
}
