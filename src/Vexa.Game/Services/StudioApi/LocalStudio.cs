/*
 * Answers the studio's HTTP requests inside the process, so nothing goes over the network.
 * SendAsync reduces each request to a path, a form and a session id, then picks the answer by
 * path. Fan reactions, coach talk and live content need no session; what is left goes to
 * AnswerUser, which first looks the user up in LocalBackend. The answer becomes JSON with status
 * 200, even when it reports an error, so callers must read the body to notice a refusal.
 */
using System.Net;
using System.Text;
using System.Text.Json.Nodes;
using System.Web;

namespace Vexa.Game.Services;

/// <summary>The studio's server inside the program. It knows whoever plays here and the other players of this computer's leaderboards.</summary>
internal sealed class LocalStudio : HttpMessageHandler
{
    private const string ProfilePath = "users/profile/";
    private const string ReactionPath = "public/persona/reaction";
    private const string TalkPath = "public/persona/talk";

    private static LocalBackend Backend => GameWorld.Current.Single<LocalBackend>();

    protected override async Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancellationToken)
    {
        // Drops the root slash and two leading segments: "/a/b/users/login" becomes "users/login".
        // The query is not part of Segments, and escapes stay encoded.
        string path = string.Concat(request.RequestUri!.Segments.Skip(3));
        var form = HttpUtility.ParseQueryString(request.Content is { } content ? await content.ReadAsStringAsync(cancellationToken) : "");
        // A session id in the form wins over one in the header; with neither it is empty.
        string session = form["sessionId"] ?? (request.Headers.TryGetValues("sessionId", out IEnumerable<string>? values) ? values.First() : "");
        object? answer = path switch
        {
            ReactionPath => React(form["message"] ?? ""),
            TalkPath => AnswerCoach(form["message"] ?? "", form["ocean"] ?? ""),
            "live/content" => GameAssets.Get<StudioMessages>().GetContent(LocalTitleData.ThisWeek),
            // All players of events came with the game.
            "live/eventPlayers" => Array.Empty<MpEventPlayers>(),
            _ => AnswerUser(path, session, form["gamerTag"]),
        };
        return new HttpResponseMessage(HttpStatusCode.OK)
        {
            Content = new StringContent(answer is null ? "null" : JsonConverter.ToJson(answer), Encoding.UTF8, "application/json"),
        };
    }

    /// <summary>
    /// The session is checked before the path, so an unknown path without a user gives the session
    /// error, not "notOffered". A rival who isn't found gives null, sent as JSON null.
    /// </summary>
    private static object? AnswerUser(string path, string session, string? gamerTag) => Backend.FindUser(session) is not { } user
        ? new MpApiResponse { error = "Nobody is logged in.", errorType = "session" }
        : path switch
        {
            "users/login" => Name(user, gamerTag),
            "users/me" => user,
            _ when path.StartsWith(ProfilePath, StringComparison.Ordinal) => Backend.FindRival(Uri.UnescapeDataString(path[ProfilePath.Length..]))?.ToUser(),
            _ => new MpApiResponse { error = "This isn't offered here.", errorType = "notOffered" },
        };

    /// <summary>Fans know how the season goes.</summary>
    private static MpApiResponse React(string post)
    {
        // Before there is a season or team stats, the record counts as 0 wins and 0 losses.
        SportsTeamStats? season = BasketballDataContainer.Instance.GetSeason()?.GetTeamStatsById(DataContainer.Instance.GetPlayerTeamId());
        return new MpApiResponse { success = true, message = GameAssets.Get<FanReactions>().Draw(post, season?.wins ?? 0, season?.loses ?? 0) };
    }

    private static MpApiResponse AnswerCoach(string line, string feelings)
    {
        // Needs JSON whose "temperament" matches an enum name, case included; anything else throws
        // and fails the request.
        var mood = Enum.Parse<NpcPersonnality.Temperament>((string)JsonNode.Parse(feelings)!["temperament"]!);
        return new MpApiResponse { success = true, message = GameAssets.Get<PlayerAnswers>().Draw(line, mood) };
    }

    /// <summary>A new account has no name at the backend yet when it comes here.</summary>
    private static ZarnUser Name(ZarnUser user, string? gamerTag)
    {
        // Only an empty name is filled, so a later login can't rename the user.
        user.gamerTag = string.IsNullOrEmpty(user.gamerTag) ? gamerTag : user.gamerTag;
        return user;
    }
}
