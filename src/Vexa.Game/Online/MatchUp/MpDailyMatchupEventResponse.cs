/*
 * Holds the matchup under the answer's JSON key "event"; it stays null when none is sent.
 */
using System.Text.Json.Serialization;

namespace Vexa.Game.Online;

public sealed class MpDailyMatchupEventResponse : MpApiResponse
{
    [JsonPropertyName("event")]
    public MpDailyMatchupEvent? Event { get; init; }
}
