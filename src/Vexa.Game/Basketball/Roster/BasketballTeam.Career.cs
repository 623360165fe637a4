/*
 * Closes a team's year: stores each player's wins above replacement, clears the team's totals and,
 * on request, picks new strategies.
 */
namespace Vexa.Game.Basketball;

/// <summary>What a year does to the team.</summary>
public partial class BasketballTeam
{
    public override void UpgradeTeamAfterSeason(bool reinitStatsForNewSeason, bool shouldChangeStrategy, bool isPreseason)
    {
        // The values come from the running season's counters, so they are taken before any reset.
        if (!isPreseason)
        {
            SaveSeasonWar();
        }

        PointsScored = 0;
        PointsAllowed = 0;
        TotalPossessions = 0;
        RegularSeason = null;
        base.UpgradeTeamAfterSeason(reinitStatsForNewSeason, shouldChangeStrategy, isPreseason);
        if (shouldChangeStrategy)
        {
            ChangeStrategy();
        }
    }

    /// <summary>
    /// Appends on every call; a second one would count the same season twice in projections.
    /// </summary>
    public void SaveSeasonWar()
    {
        foreach (BasketballPlayer player in ListPlayers)
        {
            player.SaveSeasonWar();
        }
    }
}
