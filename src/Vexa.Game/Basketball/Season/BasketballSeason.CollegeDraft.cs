/*
 * Picks the players who turn professional and takes them out of the league. StartFreeAgency calls
 * OrganizeDraftInCollegeMode once the expired players are in the free agents' pool, because the
 * graduates are looked for there, while the early draftees still stand on their clubs' rosters.
 * Both groups are ranked together, the first 60 are sent away, and the resulting picks feed the
 * university, the inbox and the articles.
 */
namespace Vexa.Game.Basketball;

/// <summary>In college the offseason ends careers: the graduates, and stars who don't wait, are drafted away by the professionals.</summary>
public partial class BasketballSeason
{
    private const int CollegeDraftSize = 60;
    private const int EarlyDrafteeAge = 20;
    private const int EarlyDrafteeRating = 91;

    /// <summary>A legend is in no hurry: he has been there before.</summary>
    public List<BasketballPlayer> GetListEarlyDraftees() =>
        GetAllListPlayers().FindAll(player => player.Age >= EarlyDrafteeAge && player.GetPlayerRating() >= EarlyDrafteeRating && !player.IsLegendary());

    public void OrganizeDraftInCollegeMode(BasketballTeam coachTeam)
    {
        BasketballTeam freeAgents = GetFreeAgentsTeam();
        List<BasketballPlayer> earlyDraftees = GetListEarlyDraftees();
        List<BasketballPlayer> graduates = freeAgents.ListPlayers.FindAll(player => player.Age >= BasketballPlayer.CollegeMaxAge);
        Logger.Log($"We're sending {graduates.Count} to the draft, plus {earlyDraftees.Count} early draftees");
        // A graduate leaves the pool whether or not he is drafted, so one who ranks below 60th is
        // gone too. An undrafted early draftee stays with his club.
        freeAgents.RemoveGivenPlayers(graduates);

        // The random factor lets close ratings change places: an 80 lands between 72 and 88, so he
        // can pass an 85 who draws 0.9 and gets 76.5.
        List<BasketballPlayer> drafted =
        [
            .. graduates.Concat(earlyDraftees)
                .OrderByDescending(player => player.GetPlayerRating() * RandomExtension.NextDouble(0.9, 1.1))
                .Take(CollegeDraftSize),
        ];
        // Asked before SendDraftedPlayersAway, which takes early draftees off their rosters and
        // would make the second test miss them.
        List<BasketballPlayer> draftedFromCoach =
            drafted.FindAll(player => player.LastTeamId == coachTeam.Id || coachTeam.GetBasketballPlayerById(player.Id) is not null);
        List<(SportsTeam team, SportsPlayer player)> picks = SendDraftedPlayersAway(drafted, earlyDraftees);

        Guard.Run("the university's draft", () => UniversityEngine.GetInstance().OnCollegeModeDraftPlayed(draftedFromCoach.Count));
        if (draftedFromCoach.Count > 0)
        {
            Guard.Run("the coach's drafted players", () => Career.Inbox.SendCollegeCoachTeamDraftedPlayersMessage(coachTeam, drafted, draftedFromCoach));
        }

        Guard.Run("the draft's summary", () => Career.Articles.CreateCollegeArticleForDraftSummary(picks, coachTeam.Id));
    }

    private List<(SportsTeam team, SportsPlayer player)> SendDraftedPlayersAway(List<BasketballPlayer> drafted, List<BasketballPlayer> earlyDraftees)
    {
        List<(SportsTeam, SportsPlayer)> picks = [];
        foreach (BasketballPlayer player in drafted)
        {
            // A player whose last club is not in the league yields no pick and is left out of the
            // summary.
            if (GetTeamById(player.LastTeamId) is not { } team)
            {
                continue;
            }

            picks.Add((team, player));
            if (earlyDraftees.Contains(player))
            {
                team.RemovePlayerById(player.Id);
                Logger.Log("Early drafteed has been removed from " + team.City);
            }
        }

        return picks;
    }
}
