namespace Vexa.Game.Football;

/// <summary>How football clubs draft: somebody for the position that they lack most.</summary>
public sealed class FootballDraftEngine : CommonDraftEngine
{
    public override SportsPlayer? ChoosePlayerToDraft(DraftClass draftClass, SportsTeam team)
    {
        List<FootballPlayer> prospects = ((FootballDraftClass)draftClass).ListPlayers;
        return team.ListTeamNeeds.OrderByDescending(need => need.Need)
            .Select(need => prospects.Find(prospect => prospect.GetPositionCode() == need.Position))
            .FirstOrDefault(prospect => prospect is not null) ?? prospects.Sample();
    }
}
