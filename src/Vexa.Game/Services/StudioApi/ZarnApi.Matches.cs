using System.Globalization;

namespace Vexa.Game.Services;

/// <summary>Lineups, and matches against other coaches.</summary>
public static partial class ZarnApi
{
    /// <summary>The version of what a team is, for the server.</summary>
    private const string TeamMeta = "15";

    /// <summary>Sends the team that others meet.</summary>
    public static Task<MpApiResponse?> SaveTeam(string? sessionId, string teamJson, int trainingPoints, int purchases, int teamMeta, string? coachName) =>
        Studio.Post<MpApiResponse>("game/lineup", new()
        {
            ["sessionId"] = sessionId,
            ["team"] = teamJson,
            ["meta"] = TeamMeta,
            ["teamMeta"] = Write(teamMeta),
            ["tp"] = Write(trainingPoints),
            ["purchases"] = Write(purchases),
            ["coachName"] = coachName,
            ["platform"] = "android",
        });

    /// <summary>An opponent of the player's strength, with his team. It costs a game of today.</summary>
    public static Task<ZarnUser?> PlayRankedGame(string? sessionId) => Studio.Post<ZarnUser>("game/play/ranked/play", new() { ["sessionId"] = sessionId });

    public static Task<MpRankedResponse?> OnRankedGamePlayed(string? sessionId, string? opponentTag, OnlineMatch match)
    {
        OrderedDictionary<string, string?> form = Report(sessionId, opponentTag, match);
        (string, Pair<BasketballPlayer, int>?)[] best =
        [
            ("mp1", match.Score.GetBestScorerInTeam(match.Home, true)),
            ("mp2", match.Score.GetBestRebounderInTeam(match.Home, true)),
            ("mp3", match.Score.GetBestAssistsInTeam(match.Home, true)),
        ];
        foreach ((string field, Pair<BasketballPlayer, int>? line) in best)
        {
            form[field] = Write(line?.Item2 ?? 0);
            form[field + "n"] = line?.Item1.name;
        }

        return Studio.Post<MpRankedResponse>("game/play/ranked/played", form);
    }

    /// <summary>Somebody by his gamer tag, with his team.</summary>
    public static Task<ZarnUser?> PlayFriendlyGame(string? sessionId, string gamerTag) =>
        Studio.Post<ZarnUser>("game/play/unranked/" + StudioConnection.Escape(gamerTag), new() { ["sessionId"] = sessionId, ["isRanked"] = "False" });

    public static Task<MpApiResponse?> OnFriendlyGamePlayed(string? sessionId, string? opponentTag, OnlineMatch match) =>
        Studio.Post<MpApiResponse>("game/play/unranked/played", Report(sessionId, opponentTag, match));

    /// <summary>How a match against somebody ended, as most modes tell it.</summary>
    private static OrderedDictionary<string, string?> Report(string? sessionId, string? opponentTag, OnlineMatch match) => new()
    {
        ["sessionId"] = sessionId,
        ["opponent"] = opponentTag,
        ["d"] = OnlineMatch.Write(match.HomeScore),
        ["v"] = OnlineMatch.Write(match.VisitorScore),
    };

    private static string Write(int value) => value.ToString(CultureInfo.InvariantCulture);
}
