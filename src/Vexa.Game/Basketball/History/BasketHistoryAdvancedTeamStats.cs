namespace Vexa.Game.Basketball;

/// <summary>One club's totals of a past season, playoffs included.</summary>
[SavedRecord]
public class BasketHistoryAdvancedTeamStats
{
    public string? TeamId { get; private set; }
    public int GamesPlayed;
    public int PointsScored;
    public int PointsAllowed;

    /// <summary>Without the playoffs, as its assists.</summary>
    public int TotalRebounds;

    public int TotalAssists;

    /// <summary>0 in years that were written down before anybody counted them.</summary>
    public double TotalPossessions;

    /// <summary>The last round of the playoffs in which it played.</summary>
    public BasketballSeason.PlayoffsStep LastPlayoffsStep;

    public BasketHistoryAdvancedTeamStats()
    {
    }

    public BasketHistoryAdvancedTeamStats(string teamId) => TeamId = teamId;

    public double GetPointsPerGame() => GamesPlayed == 0 ? 0 : (double)PointsScored / GamesPlayed;

    /// <summary>Points scored per hundred possessions.</summary>
    public double? GetOffensiveRating() => TotalPossessions == 0 ? null : PointsScored / TotalPossessions * 100;

    /// <summary>Points allowed per hundred possessions.</summary>
    public double? GetDefensiveRating() => TotalPossessions == 0 ? null : PointsAllowed / TotalPossessions * 100;
}
