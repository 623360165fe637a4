namespace Vexa.Game.League;

/// <summary>What basketball adds when the coach takes over another club.</summary>
public static class BasketVexaEngine
{
    /// <summary>The minor team's players stay with the old club; the emptied team follows the coach.</summary>
    public static void ChangeTeamInCareerMode(Season season, SportsTeam coachTeam, SportsTeam newTeam)
    {
        if (DataContainer.Instance.GetMinorTeam<BasketballMinorTeam>() is not { } minorTeam)
        {
            return;
        }

        foreach (BasketballPlayer player in minorTeam.ListPlayers.ToList())
        {
            minorTeam.RecallPlayerFromMinorTeam((BasketballTeam)coachTeam, player);
        }

        minorTeam.ChangeTeamInCareerMode(newTeam);
    }
}
