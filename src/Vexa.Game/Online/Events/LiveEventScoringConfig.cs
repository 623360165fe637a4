namespace Vexa.Game.Online;

/// <summary>What a game of an event is worth.</summary>
[SavedRecord]
public sealed class LiveEventScoringConfig
{
    private const int ManyPoints = 100;

    public int WinPointsBonus;
    public int LossPointsBonus;

    /// <summary>For a team that has scored a hundred or more.</summary>
    public int HundredPointsPointsBonus;

    /// <summary>For each of the team's rebounds.</summary>
    public int ReboundsPointsBonus;

    /// <summary>For each of the team's assists.</summary>
    public int AssistsPointsBonus;

    /// <summary>Below 0 when a defeat costs something.</summary>
    public int CalculateScore(BasketballGameScore gameScore, string coachTeamId)
    {
        bool hasWon = gameScore.GetWinnerTeamId() == coachTeamId;
        int points = hasWon ? WinPointsBonus : LossPointsBonus;
        if ((hasWon ? gameScore.GetWinnerScore() : gameScore.GetLoserScore()) >= ManyPoints)
        {
            points += HundredPointsPointsBonus;
        }

        return points
            + Math.Max(0, ReboundsPointsBonus) * gameScore.GetTotalRebounds(coachTeamId)
            + Math.Max(0, AssistsPointsBonus) * gameScore.GetTotalAssists(coachTeamId);
    }
}
