namespace Vexa.Game.Football;

/// <summary>The coach's farm team: whom he sends down plays there.</summary>
[SavedRecord]
public class FootballMinorTeam : MinorTeam<FootballPlayer>
{
    private const float ChanceAfterBigWin = 0.6f;
    private const float ChanceAfterBigLoss = 0.45f;
    private const float ChancePerPlayer = 0.01f;
    private const int MostHelpers = 10;

    /// <summary>The more of his players the coach sends down, the better it plays. Others can play, too: no number of them makes it unbeatable.</summary>
    protected override float GetWinChance(bool hasBigLeagueWon, SeasonConfig seasonConfig) =>
        (hasBigLeagueWon ? ChanceAfterBigWin : ChanceAfterBigLoss) + ChancePerPlayer * Math.Min(ListPlayers.Count, MostHelpers);
}
