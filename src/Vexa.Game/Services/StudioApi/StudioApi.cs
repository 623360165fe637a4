namespace Vexa.Game.Services;

/// <summary>
/// The requests that the studio's server answers, each as one operation. An answer may be nothing. One that refuses says so in
/// <see cref="MpApiResponse.Error"/>, if it is such a record; all other refusals and failures are <see cref="StudioApiException"/>s.
/// An operation comes with the first screen that needs it, and with its answer at a desk of the studio.
/// </summary>
public static partial class StudioApi
{
    private static StudioConnection Studio => StudioConnection.Instance;

    /// <summary>The player's online account, which his first login creates.</summary>
    public static Task<StudioUser?> Login(string? sessionId, string? gamerTag) => Studio.Post<StudioUser>("users/login", new()
    {
        ["sessionId"] = sessionId,
        ["gamerTag"] = gamerTag,
    });

    public static Task<StudioUser?> GetUserAccount(string? sessionId) => Studio.Get<StudioUser>("users/me", sessionId);

    /// <summary>Tells who has brought the player here. The studio takes one answer for an account.</summary>
    public static Task<MpApiResponse?> UseReferralCode(string code, string? sessionId) => Studio.Post<MpApiResponse>("users/referral", new()
    {
        ["sessionId"] = sessionId,
        ["referrerGamerTag"] = code,
    });

    public static Task<MpApiResponse?> RegisterToNewsletter(string? sessionId, string email, string? gamerTag, string? coachName) => Studio.Get<MpApiResponse>(
        $"newsletter?email={StudioConnection.Escape(email)}&gamerTag={StudioConnection.Escape(gamerTag)}&coachName={StudioConnection.Escape(coachName)}", sessionId);

    /// <summary>What a fan says to a post of the player's club stands in the answer's message.</summary>
    public static Task<MpApiResponse?> PostPersonaMessage(string? gamerTag, string teamCity, string teamName, string message) => Studio.Post<MpApiResponse>("public/persona/reaction", new()
    {
        ["gamerTag"] = gamerTag,
        ["teamCity"] = teamCity,
        ["teamName"] = teamName,
        ["message"] = message,
    });

    /// <summary>What a player answers to his coach stands in the answer's message.</summary>
    /// <param name="gamerTag">Who plays here.</param>
    /// <param name="teamCity">The club's city.</param>
    /// <param name="teamName">The club's name.</param>
    /// <param name="coachName">The coach's name.</param>
    /// <param name="message">What the coach says, with its gaps.</param>
    /// <param name="oceanJson">How the player feels.</param>
    public static Task<MpApiResponse?> PostPlayerTalkMessage(string? gamerTag, string teamCity, string teamName, string coachName, string message, string oceanJson) =>
        Studio.Post<MpApiResponse>("public/persona/talk", new()
        {
            ["gamerTag"] = gamerTag,
            ["teamCity"] = teamCity,
            ["teamName"] = teamName,
            ["coachName"] = coachName,
            ["message"] = message,
            ["ocean"] = oceanJson,
        });

    public static Task<LiveOpsContent?> GetLiveOpsContent(string? gamerTag) => Studio.Get<LiveOpsContent>("live/content?gamerTag=" + StudioConnection.Escape(gamerTag), null);

    public static Task<List<MpCalendarItem>?> GetCalendar(string? gamerTag) => Studio.Get<List<MpCalendarItem>>("live/calendar?gamerTag=" + StudioConnection.Escape(gamerTag), null);

    public static Task<List<MpEventPlayers>?> GetRemoteEventPlayers(string? gamerTag) =>
        Studio.Get<List<MpEventPlayers>>("live/eventPlayers?gamerTag=" + StudioConnection.Escape(gamerTag), null);

    public static Task<StudioUser?> GetFriendProfileAccount(string? sessionId, string gamerTag) =>
        Studio.Get<StudioUser>("users/profile/" + StudioConnection.Escape(gamerTag), sessionId);

    /// <summary>For whoever can do without an answer: nothing when there is none, and the reason stands in the log.</summary>
    public static async Task<T?> OrNothing<T>(this Task<T?> answer) where T : class
    {
        try
        {
            return await answer;
        }
        catch (StudioApiException exception)
        {
            Logger.LogException(exception);
            return null;
        }
    }
}
