namespace Vexa.Game.CareerModes;

/// <summary>What a player did for the minor team this year.</summary>
[SavedRecord]
public class MinorTeamPlayerStats
{
    public string PlayerId = "";
    public int GamesPlayed;
    public int PointsScored;
    public int ReboundsMade;
    public int AssistsMade;

    /// <summary>Minor games are not simulated: the line varies around what the player usually does.</summary>
    public void OnGamePlayed(SportsPlayer player)
    {
        GamesPlayed++;
        if (player is BasketballPlayer basketballPlayer)
        {
            PointsScored += ShakeBaseStatsForGameValue(basketballPlayer.BasePointsPerGame);
            ReboundsMade += ShakeBaseStatsForGameValue(basketballPlayer.BaseDefenseReboundsPerGame + basketballPlayer.BaseOffenseReboundsPerGame);
            AssistsMade += ShakeBaseStatsForGameValue(basketballPlayer.BaseAssistsPerGame);
        }
    }

    /// <summary>How much he did in an average game.</summary>
    public int GetGamescore() => ((ReboundsMade * 0.4 + PointsScored + AssistsMade * 0.7) / GamesPlayed).TruncateToInt();

    public double GetPpg() => (double)PointsScored / GamesPlayed;

    private static int ShakeBaseStatsForGameValue(double baseValue) => (RandomExtension.RollGaussianD100() * 2 / 100f * baseValue).TruncateToInt();
}
