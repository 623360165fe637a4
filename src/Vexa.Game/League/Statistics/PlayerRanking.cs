namespace Vexa.Game.League;

/// <summary>The season's best players in one statistic.</summary>
public static class PlayerRanking
{
    /// <summary>In the order in which the rankings show them.</summary>
    public enum Statistic
    {
        Points,
        FieldGoals,
        Threes,
        Rebounds,
        Assists,
        Steals,
        Blocks,
        Wins,
        Efficiency,
    }

    private const int Places = 25;

    /// <summary>Equal players keep the order of their teams.</summary>
    public static List<BasketballPlayer> List(BasketballSeason season, Statistic statistic) =>
        [.. BasketballStatsEngine.GetListEligiblePlayers(season, true)
            .Where(player => HasTriedEnough(player, statistic, season.currentDay))
            .OrderByDescending(player => GetValue(player, statistic, season.currentDay))
            .Take(Places)];

    public static double GetValue(BasketballPlayer player, Statistic statistic, int day) => statistic switch
    {
        Statistic.Points => player.GetSeasonPtsPerGame(),
        Statistic.FieldGoals => player.GetSeasonFieldGoalPercentage(),
        Statistic.Threes => player.Get3SeasonFieldGoalPercentage(),
        Statistic.Rebounds => player.GetSeasonReboundsPerGame(),
        Statistic.Assists => player.GetSeasonAssistsPerGame(),
        Statistic.Steals => player.GetSeasonStealsPerGame(),
        Statistic.Blocks => player.GetSeasonBlocksPerGame(),
        Statistic.Wins => player.GetSeasonWar(day),
        _ => player.GetMvpEfficiency(false, day),
    };

    /// <summary>One shot that went in makes no marksman.</summary>
    private static bool HasTriedEnough(BasketballPlayer player, Statistic statistic, int day) => statistic switch
    {
        Statistic.FieldGoals => player.SeasonFieldGoalsAttempts >= day,
        Statistic.Threes => player.Season3FieldGoalsAttempts >= day,
        _ => true,
    };
}
