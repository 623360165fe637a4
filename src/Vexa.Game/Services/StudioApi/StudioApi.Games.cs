using System.Globalization;

namespace Vexa.Game.Services;

/// <summary>The coach's lineup, and matches against the lineups of others.</summary>
public static partial class StudioApi
{
    /// <summary>Sends the team that others play against, and with which the studio measures the coach.</summary>
    /// <param name="sessionId">Who sends it.</param>
    /// <param name="teamJson">The whole <see cref="BasketballTeam"/>.</param>
    /// <param name="trainingPoints">What the club could still spend.</param>
    /// <param name="purchases">How often the coach has bought something in the shop.</param>
    /// <param name="teamMeta">The names with which the league was founded.</param>
    /// <param name="coachName">As others read it.</param>
    public static Task<MpApiResponse?> SaveTeam(string? sessionId, string teamJson, int trainingPoints, int purchases, string? teamMeta, string coachName) => Studio.Post<MpApiResponse>("game/lineup", new()
    {
        ["sessionId"] = sessionId,
        ["team"] = teamJson,
        ["meta"] = AppConsts.MetaVersion.ToString(CultureInfo.InvariantCulture),
        ["teamMeta"] = teamMeta,
        ["tp"] = trainingPoints.ToString(CultureInfo.InvariantCulture),
        ["purchases"] = purchases.ToString(CultureInfo.InvariantCulture),
        ["coachName"] = coachName,
        ["platform"] = "android",
    });

    /// <summary>Whom the studio has chosen, with his team. One that wasn't reported is handed out again; the report costs a game of today.</summary>
    public static Task<StudioUser?> PlayRankedGame(string? sessionId) => Studio.Post<StudioUser>("game/play/ranked/play", new()
    {
        ["sessionId"] = sessionId,
    });

    /// <param name="sessionId">Who played at home.</param>
    /// <param name="opponentTag">The studio checks that it has sent him.</param>
    /// <param name="match">The result, and who was best in it.</param>
    public static Task<MpRankedResponse?> OnRankedGamePlayed(string? sessionId, string? opponentTag, OnlineMatch match)
    {
        OrderedDictionary<string, string?> form = Report(sessionId, opponentTag, match);
        AddBest(form, match);
        return Studio.Post<MpRankedResponse>("game/play/ranked/played", form);
    }

    /// <summary>Another coach with his team, by his gamer tag.</summary>
    public static Task<StudioUser?> PlayFriendlyGame(string? sessionId, string gamerTag) => Studio.Post<StudioUser>("game/play/unranked/" + StudioConnection.Escape(gamerTag), new()
    {
        ["sessionId"] = sessionId,
        ["isRanked"] = "False",
    });

    public static Task<MpApiResponse?> OnFriendlyGamePlayed(string? sessionId, string? opponentTag, OnlineMatch match) =>
        Studio.Post<MpApiResponse>("game/play/unranked/played", Report(sessionId, opponentTag, match));

    private static OrderedDictionary<string, string?> Report(string? sessionId, string? opponentTag, OnlineMatch match) => new()
    {
        ["sessionId"] = sessionId,
        ["opponent"] = opponentTag,
        ["d"] = OnlineMatch.Write(match.HomeScore),
        ["v"] = OnlineMatch.Write(match.VisitorScore),
    };
}
