namespace Vexa.Game.Basketball;

/// <summary>What a year does to the team.</summary>
public partial class BasketballTeam
{
    public void UpgradeTeamAfterSeason(bool reinitStatsForNewSeason, bool shouldChangeStrategy, bool isPreseason)
    {
        if (!isPreseason)
        {
            SaveSeasonWar();
        }

        PointsScored = 0;
        PointsAllowed = 0;
        TotalPossessions = 0;
        foreach (BasketballPlayer player in ListPlayers)
        {
            if (reinitStatsForNewSeason)
            {
                player.UpdatePlayerAfterSeason(isPreseason);
            }
            else
            {
                player.EvolvePlayerIfNeeded();
            }
        }

        ReinitElo();
        if (shouldChangeStrategy)
        {
            ChangeStrategy();
        }
    }

    public void SaveSeasonWar()
    {
        foreach (BasketballPlayer player in ListPlayers)
        {
            player.SaveSeasonWar();
        }
    }

    public void AddChampionTitleToPlayers()
    {
        foreach (BasketballPlayer player in ListPlayers)
        {
            player.AddCupTitle();
        }
    }

    /// <summary>Age ends careers, later on the coach's team than elsewhere; answers who left.</summary>
    public List<BasketballPlayer> RetireOldPlayers(bool isPlayerTeam)
    {
        int limit = isPlayerTeam ? GameConsts.AGE_TO_RETIRE_FOR_GOOD : GameConsts.AGE_TO_RETIRE_FOR_GOOD_AI;
        List<BasketballPlayer> retired = ListPlayers.FindAll(player => player.ShouldRetireBecauseOfAge(limit));
        RemoveGivenPlayers(retired);
        return retired;
    }
}
