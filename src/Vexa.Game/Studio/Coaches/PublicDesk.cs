/*
 * Answers questions that need nothing from the account: what a fan or a player says to a message,
 * which events and messages are on, and whether an address for the newsletter is well formed.
 * Answer picks by path and reads only the request and, for a fan's reaction, the visitor's wins
 * and losses. The words and events come from the game's assets and the calendar, much of it chosen
 * by the current week.
 */
using System.Text.Json.Nodes;

namespace Vexa.Game.Studio;

/// <summary>What everybody may ask: what fans and players answer, and what is new.</summary>
internal sealed class PublicDesk : StudioDesk
{
    public override IReadOnlyList<string> Paths => ["public/", "live/content", "live/calendar", "live/eventPlayers", "newsletter"];

    public override bool IsOpenToAll => true;

    public override object? Answer(StudioRequest request, StudioAccount account) => request.Path switch
    {
        "public/persona/reaction" => Say(GameAssets.Get<FanReactions>().Draw(request["message"], request.Visitor.Record.Wins, request.Visitor.Record.Losses)),
        "public/persona/talk" => Say(GameAssets.Get<PlayerAnswers>().Draw(request["message"], ReadMood(request["ocean"]))),
        "live/content" => new LiveOpsContent
        {
            ListRemoteConfigs = new LiveOpsContentConfig { IsOracleEnabled = true },
            ListCalendarItems = EventCalendar.List(),
            ListSoloEvents = [SoloEventDesk.Create(StudioClock.ThisWeek)],
            ListInAppMessages = GameAssets.Get<StudioMessages>().ListAll(StudioClock.ThisWeek),
        },
        "live/calendar" => EventCalendar.List(),
        // All players of events came with the game.
        "live/eventPlayers" => Array.Empty<MpEventPlayers>(),
        // Nobody writes letters from this computer, so no address is kept.
        "newsletter" => RegexUtilities.IsValidEmail(request["email"]) ? new MpApiResponse { Success = true } : throw new StudioRefusal("newsletter_error"),
        _ => throw Unknown(),
    };

    private static MpApiResponse Say(string message) => new() { Success = true, Message = message };

    /// <summary>
    /// Expects a JSON object whose "temperament" names a member of the enum with the same upper and
    /// lower case; an unknown name throws instead of falling back to some mood.
    /// </summary>
    private static NpcPersonality.Temperament ReadMood(string feelings) => Enum.Parse<NpcPersonality.Temperament>((string)JsonNode.Parse(feelings)!["temperament"]!);
}
