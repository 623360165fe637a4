/*
 * Takes the week's event from a JSON answer, null when "weeklyEvent" is absent.
 */
using System.Text.Json.Serialization;

namespace Vexa.Game.Online;

public sealed class MpWeeklyLiveEventResponse : MpApiResponse
{
    [JsonPropertyName("weeklyEvent")]
    public MpWeeklyLiveEvent? WeeklyLiveEvent { get; init; }
}
