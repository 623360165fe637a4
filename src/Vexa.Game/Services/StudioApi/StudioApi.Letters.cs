/*
 * Builds the requests for the coach's letters, the record of past titles and the vanity items, and
 * hands each to the shared StudioConnection. Reads go out as GET with the session in a header,
 * changes as POST with the session as the first form field. Nothing is kept here: loaded letters
 * live in StudioCache.ListInboxMessages.
 */
namespace Vexa.Game.Services;

/// <summary>Letters, titles, and what a coach's window looks like.</summary>
public static partial class StudioApi
{
    public static Task<List<MpInboxMessage>?> GetInboxMessages(string? sessionId) => Studio.Get<List<MpInboxMessage>>("inbox", sessionId);

    public static Task<MpApiResponse?> SetInboxReadStatus(string? sessionId, string messageId) => Studio.Post<MpApiResponse>("inbox/read", new()
    {
        ["sessionId"] = sessionId,
        ["messageId"] = messageId,
    });

    public static Task<MpApiResponse?> DeleteInboxMessage(string? sessionId, string messageId) => Studio.Post<MpApiResponse>("inbox/delete", new()
    {
        ["sessionId"] = sessionId,
        ["messageId"] = messageId,
    });

    /// <summary>The titles of all coaches, the latest first.</summary>
    public static Task<List<MpHistoryEntry>?> GetMpHistory(string? sessionId) => Studio.Get<List<MpHistoryEntry>>("history", sessionId);

    /// <summary>
    /// The tag becomes part of the address, so it is escaped: "A&amp;B" travels as "A%26B" and
    /// can't begin a second parameter.
    /// </summary>
    public static Task<MpPlayerHistoryEntry?> GetMpPlayerHistory(string? sessionId, string? gamerTag) =>
        Studio.Get<MpPlayerHistoryEntry>("history/player?gamerTag=" + StudioConnection.Escape(gamerTag), sessionId);

    /// <param name="sessionId">Who asks.</param>
    /// <param name="type">Wallpapers are "background".</param>
    /// <param name="itemId">-1 for none.</param>
    public static Task<MpApiResponse?> SetVanityItem(string? sessionId, string type, int itemId) => Studio.Post<MpApiResponse>("users/vanity", new()
    {
        ["sessionId"] = sessionId,
        ["type"] = type,
        ["id"] = Write(itemId),
    });
}
