namespace Vexa.Game.Services;

/// <summary>Duels between franchise players.</summary>
public static partial class StudioApi
{
    /// <summary>Sends the player whom others meet.</summary>
    public static Task<MpApiResponse?> SaveMyPlayerProfile(MpMyPlayerProfile profile, string? sessionId) => Studio.Post<MpApiResponse>("myPlayer/save", new()
    {
        ["sessionId"] = sessionId,
        ["PlayerName"] = profile.PlayerName,
        ["Position"] = Write(profile.Position),
        ["Stat1"] = Write(profile.Stat1),
        ["Stat2"] = Write(profile.Stat2),
        ["Stat3"] = Write(profile.Stat3),
        ["Stat4"] = Write(profile.Stat4),
        ["Stat5"] = Write(profile.Stat5),
    });

    /// <summary>Whom the studio has chosen. One whose duel wasn't reported is handed out again.</summary>
    public static Task<MpMyPlayerProfile?> GetMyPlayerRankedOpponent(string? sessionId) =>
        Studio.Post<MpMyPlayerProfile>("myPlayer/play/ranked", new() { ["sessionId"] = sessionId });

    public static Task<MpMyPlayerProfile?> GetMyPlayerFriendProfile(string gamerTag, string? sessionId) =>
        Studio.Get<MpMyPlayerProfile>("myPlayer/profile?gamerTag=" + StudioConnection.Escape(gamerTag), sessionId);

    /// <summary>The player's new rating stands in the answer's message.</summary>
    public static Task<MpApiResponse?> OnMyPlayerRankedGamePlayed(string? sessionId, int homeScore, int visitorScore, string? opponentTag) => Studio.Post<MpApiResponse>("myPlayer/played/ranked", new()
    {
        ["sessionId"] = sessionId,
        ["d"] = Write(homeScore),
        ["v"] = Write(visitorScore),
        ["opponentTag"] = opponentTag,
    });

    /// <param name="sessionId">Who played.</param>
    /// <param name="opponentTag">Whose player it was.</param>
    /// <param name="message">How it went, as his coach reads it.</param>
    public static Task<MpApiResponse?> OnMyPlayerFriendlyGamePlayed(string? sessionId, string? opponentTag, string message) => Studio.Post<MpApiResponse>("myPlayer/played/friendly", new()
    {
        ["sessionId"] = sessionId,
        ["opponentTag"] = opponentTag,
        ["message"] = message,
    });
}
