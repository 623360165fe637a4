using System.Collections.Specialized;
using System.Net;
using System.Text;
using System.Web;
using ClaimedSteps = Vexa.Game.Online.BattlePassProgression.ClaimedSteps;
using PassType = Vexa.Game.Online.BattlePass.BattlePassType;

namespace Vexa.Game.Studio;

/// <summary>
/// The way from the game to the studio's server inside the program: reads a request, adds what the studio has to know of the player's side,
/// and lets the studio's own world answer on a worker.
/// </summary>
internal sealed class LocalStudio : HttpMessageHandler
{
    protected override async Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancellationToken)
    {
        // Segments are "/", the two of the studio's address, and then what is asked for.
        string path = string.Concat(request.RequestUri!.Segments.Skip(3));
        bool isForm = request.Method == HttpMethod.Post;
        NameValueCollection fields = HttpUtility.ParseQueryString(isForm ? await request.Content!.ReadAsStringAsync(cancellationToken) : request.RequestUri.Query);
        string session = fields["sessionId"] ?? (request.Headers.TryGetValues("sessionId", out IEnumerable<string>? values) ? values.First() : "");
        StudioRequest asked = new(path, fields, Introduce(session));
        StudioWorld studio = StudioWorld.Instance;
        (string answer, IReadOnlyList<StudioGift> gifts) = await Task.Run(() => studio.Answer(asked, isForm), cancellationToken);
        if (asked.Visitor.Account is not null)
        {
            GameWorld.Current.Single<LocalBackend>().Receive(gifts);
        }

        return new HttpResponseMessage(HttpStatusCode.OK) { Content = new StringContent(answer, Encoding.UTF8, "application/json") };
    }

    private static StudioVisitor Introduce(string session)
    {
        LocalBackend backend = GameWorld.Current.Single<LocalBackend>();
        GlobalPlayerProfile profile = DataContainer.Instance.GetGlobalPlayerProfile();
        SportsTeamStats? season = BasketballDataContainer.Instance.GetSeason()?.GetTeamStatsById(DataContainer.Instance.GetPlayerTeamId());
        return new StudioVisitor(backend.FindUser(session), backend.GetRivals(), (season?.Wins ?? 0, season?.Loses ?? 0), Enum.GetValues<PassType>().ToDictionary(type => type, ListSeasons))
        {
            ExtraRankedGames = profile.GetExtraRankedGames(),
            CityGems = profile.GetCityGems(BackendAccount.Instance.GetGamerTag()),
            PassTitles = [.. PassOffice.GetProgression(PassType.MP).ListSeasonTitles.Distinct()],
            Statistics = backend.GetStatistics(),
        };
    }

    /// <summary>As his own profile has it: rewards are marked there, together with what they brought.</summary>
    private static IReadOnlyDictionary<int, ClaimedSteps> ListSeasons(PassType type)
    {
        BattlePassProgression marks = PassOffice.GetProgression(type);
        bool isWeekly = type == PassType.MP;
        // Whoever has never looked at the pass of his careers is in its first season.
        int season = isWeekly ? marks.CurrentWeek : Math.Max(0, marks.CurrentWeek);
        return new Dictionary<int, ClaimedSteps>(marks.OtherWeeks) { [season] = marks.GetClaimed(marks.CurrentWeek) with { Xp = isWeekly ? 0 : PassOffice.GetXp(type) } };
    }
}
