namespace Vexa.Game.Basketball;

/// <summary>One club's totals of a past season, playoffs included.</summary>
[SavedRecord]
public class BasketHistoryAdvancedTeamStats
{
    public string? TeamId { get; private set; }
    public int GamesPlayed;
    public int PointsScored;
    public int PointsAllowed;
    public int TotalRebounds;
    public int TotalAssists;

    /// <summary>The last round of the playoffs in which it played.</summary>
    public BasketballSeason.PlayoffsStep LastPlayoffsStep;

    public BasketHistoryAdvancedTeamStats()
    {
    }

    public BasketHistoryAdvancedTeamStats(string teamId) => TeamId = teamId;

    public double GetPointsPerGame() => GamesPlayed == 0 ? 0 : (double)PointsScored / GamesPlayed;
}
