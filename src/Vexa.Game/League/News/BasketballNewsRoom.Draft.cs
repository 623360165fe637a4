/*
 * Publishes what leads up to the draft, at most one item per call. PublishDraftNews matches the
 * current day together with the mode: college modes get rankings of the students about to leave,
 * modes with a draft get projections, an interview and a game. GetGraduates ranks students
 * straight from the teams' rosters, while the draft items take their players from the class that
 * GetDraftClass returns. When no case matches, nothing is sent.
 */
namespace Vexa.Game.League;

/// <summary>The way to the draft: who is talked about, and who may go where.</summary>
public static partial class BasketballNewsRoom
{
    private const int CollegeProspectsDay = 22;
    private const int CollegeProspectAge = 20;
    private const int CollegeProspectsInArticle = 10;
    private const int CollegeProspectsInList = 30;

    private static void PublishDraftNews(BasketballSeason season, BasketballTeam coachTeam)
    {
        switch (season.CurrentDay)
        {
            // Ranked by plain rating, then copied into a list, because PublishProspect takes a
            // list and not a lazy sequence.
            case CollegeProspectsDay when season.Mode.IsCollege:
                Guard.Run("the college's best", () => PublishProspect([.. GetGraduates(season, player => player.GetPlayerRating()).Take(CollegeProspectsInArticle).Select(graduate => graduate.Player)]));
                break;
            case BasketGameConsts.CollegePreDraftDay when season.Mode.IsCollege:
                // The random factor blurs the ranking: a student rated 80 counts as 72 to 88, one
                // rated 75 as 67.5 to 82.5, so the two may change places. The factors are drawn
                // when the lazy sequence is enumerated.
                Guard.Run("the college's draft list", () => Career.Inbox.SendCollegePreDraftMessage(
                    coachTeam, GetGraduates(season, player => player.GetPlayerRating() * RandomExtension.NextDouble(0.9, 1.1)).Take(CollegeProspectsInList)));
                break;
            // A coach's team with a negative draft order gets no projections; order 0 is a valid
            // place.
            case BasketGameConsts.DraftDayProjections when season.Mode.HasDraft && coachTeam.DraftOrder >= 0:
                Guard.Run("the draft's projections", () => PublishProjections(season));
                break;
            // The class is fetched in the condition itself, so without one the case does not match
            // and the article always has a class to work with.
            case BasketGameConsts.DraftDayProspectInterview when season.Mode.HasDraft && GetDraftClass() is { } draftClass:
                Guard.Run("the prospect's interview", () => PublishProspect(draftClass.ListPlayers));
                break;
            case BasketGameConsts.DraftDayPreGame when season.Mode.HasDraft && GetDraftClass() is { } draftClass:
                Guard.Run("the prospects' game", () => Career.Inbox.SendDraftPreGameMessage(
                    Career.BasketballArticles.CreateArticleAboutPreDraftGame(draftClass.ListPlayers, Career.Feed.GetRandomReporter())));
                break;
        }
    }

    private static BasketballDraftClass? GetDraftClass() => DataContainer.Instance.GetDraftClass<BasketballDraftClass>();

    /// <summary>A pick that was traded is projected for the team that owns it now.</summary>
    private static void PublishProjections(BasketballSeason season)
    {
        Logger.Log("Draft projections");
        // The case that leads here does not ask for a draft class, unlike the interview and the
        // game, so its absence is handled here.
        if (GetDraftClass() is not { } draftClass)
        {
            return;
        }

        // The place in the list is the pick. If the team with the lowest order gave its first pick
        // to another, the new owner stands first, and may appear again at its own place. An id
        // that finds no team leaves the pick with the team itself.
        List<BasketballTeam> teams =
        [
            .. season.ListTeams.OrderBy(team => team.DraftOrder).Select(team => season.GetTeamById(team.FirstPickTeamGivenToId) ?? team),
        ];
        Career.Inbox.SendDraftProjectionsMessage(Career.Articles.CreateArticleAboutDraftProjections(
            Career.Feed.GetRandomReporter(), draftClass.ListPlayers, draftClass, teams));
        Logger.Log("Projections sent");
    }

    private static void PublishProspect(IReadOnlyList<SportsPlayer> prospects) =>
        Career.Inbox.SendDraftFirstProspectMessage(Career.Articles.CreateArticleForDraftFirstProspect(Career.Feed.GetRandomReporter(), prospects));

    /// <summary>Those who leave college soon, best first.</summary>
    private static IEnumerable<(SportsTeam Team, SportsPlayer Player)> GetGraduates(BasketballSeason season, Func<BasketballPlayer, double> quality) =>
        season.ListTeams
            .SelectMany(team => team.ListPlayers, (team, player) => (Team: team, Player: player))
            .Where(student => student.Player.Age > CollegeProspectAge)
            .OrderByDescending(student => quality(student.Player))
            .Select(student => ((SportsTeam)student.Team, (SportsPlayer)student.Player));
}
