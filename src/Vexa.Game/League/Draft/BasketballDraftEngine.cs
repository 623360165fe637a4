namespace Vexa.Game.League;

/// <summary>How basketball clubs draft: a star when there is one, else the best prospect, a little sooner where they lack players.</summary>
public sealed class BasketballDraftEngine : CommonDraftEngine
{
    private const int StarRating = 90;
    private const int StarterCandidates = 3;

    /// <summary>So many points of rating does a club let pass for a prospect whose position lacks a good player.</summary>
    private const double RatingForNeed = 3;

    public override SportsPlayer? ChoosePlayerToDraft(DraftClass draftClass, SportsTeam team) =>
        ChoosePlayerToDraft((BasketballDraftClass)draftClass, (BasketballTeam)team);

    public BasketballPlayer? ChoosePlayerToDraft(BasketballDraftClass draftClass, BasketballTeam team)
    {
        List<BasketballPlayer> prospects = draftClass.ListPlayers;
        List<BasketballPlayer> stars = prospects.FindAll(player => player.GetPlayerRating() > StarRating);
        if (stars.Count > 0)
        {
            return ChooseStar(prospects, stars, team);
        }

        Dictionary<string, double> needs = team.ListTeamNeeds.ToDictionary(need => need.Position, need => need.Need);
        return prospects.MaxBy(player => player.GetPlayerRating() + RatingForNeed * needs.GetValueOrDefault(player.GetPositionCode()));
    }

    private static BasketballPlayer? ChooseStar(List<BasketballPlayer> prospects, List<BasketballPlayer> stars, BasketballTeam team)
    {
        int wantedPosition = team.GetFirstIncorrectStarterPosition();
        List<BasketballPlayer> starters =
        [
            .. prospects.Where(player => player.Position == wantedPosition).OrderByDescending(player => player.GetPlayerRating()).Take(StarterCandidates),
        ];
        if (starters.Count == 0)
        {
            return stars.Sample();
        }

        Logger.Log($"{team.City} really needed a starter at {wantedPosition} so they're picking one");
        return starters.Sample();
    }
}
