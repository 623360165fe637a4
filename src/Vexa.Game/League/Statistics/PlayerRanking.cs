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

    /// <summary>What a player can be graded for.</summary>
    public enum Skill
    {
        Shooting,
        Threes,
        Rebounds,
        Passing,
        Defense,
        Everything,
    }

    private const int Places = 25;

    /// <summary>Equal players keep the order of their teams.</summary>
    public static List<BasketballPlayer> List(BasketballSeason season, Statistic statistic)
    {
        int games = BasketballStatsEngine.GetMostGames(season.GetAllListPlayers());
        return [.. BasketballStatsEngine.GetListEligiblePlayers(season, true)
            .Where(player => HasTriedEnough(player, statistic, games))
            .OrderByDescending(player => GetValue(player, statistic))
            .Take(Places)];
    }

    /// <summary>Who should lead once the games begin. Equally good players are told apart by all that they can do.</summary>
    public static List<BasketballPlayer> ListByGrade(BasketballSeason season, Skill skill) =>
        [.. season.GetAllListPlayers()
            .OrderByDescending(player => GetRating(player, skill))
            .ThenByDescending(player => player.GetPlayerRating())
            .Take(Places)];

    /// <summary>The teams by what their starters can do on average.</summary>
    public static List<BasketballTeam> ListTeamsByGrade(BasketballSeason season, Skill skill) =>
        [.. season.ListTeams.OrderByDescending(team => GetAverageRating(team, skill))];

    /// <summary>What a statistic takes.</summary>
    public static Skill GetSkill(Statistic statistic) => statistic switch
    {
        Statistic.Points or Statistic.FieldGoals => Skill.Shooting,
        Statistic.Threes => Skill.Threes,
        Statistic.Rebounds => Skill.Rebounds,
        Statistic.Assists => Skill.Passing,
        Statistic.Steals or Statistic.Blocks => Skill.Defense,
        _ => Skill.Everything,
    };

    public static int GetRating(BasketballPlayer player, Skill skill) => skill switch
    {
        Skill.Shooting => BasketballRatingHelper.GetShootingRating(player),
        Skill.Threes => BasketballRatingHelper.Get3PtsShootingRating(player),
        Skill.Rebounds => BasketballRatingHelper.GetReboundsRating(player),
        Skill.Passing => BasketballRatingHelper.GetPassingRating(player),
        Skill.Defense => BasketballRatingHelper.GetDefenseRatingWithTraining(player),
        _ => player.GetPlayerRating(),
    };

    public static double GetAverageRating(BasketballTeam team, Skill skill) =>
        team.GetStarters().Select(player => (double)GetRating(player, skill)).DefaultIfEmpty().Average();

    public static double GetValue(BasketballPlayer player, Statistic statistic) => statistic switch
    {
        Statistic.Points => player.GetRegularSeason().GetPtsPerGame(),
        Statistic.FieldGoals => player.GetRegularSeason().GetFieldGoalPercentage(),
        Statistic.Threes => player.GetRegularSeason().Get3FieldGoalPercentage(),
        Statistic.Rebounds => player.GetRegularSeason().GetReboundsPerGame(),
        Statistic.Assists => player.GetRegularSeason().GetAssistsPerGame(),
        Statistic.Steals => player.GetRegularSeason().GetStealsPerGame(),
        Statistic.Blocks => player.GetRegularSeason().GetBlocksPerGame(),
        Statistic.Wins => player.GetSeasonWar(),
        _ => player.GetMvpEfficiency(),
    };

    /// <summary>One shot that went in makes no marksman: it takes as many as there were games.</summary>
    private static bool HasTriedEnough(BasketballPlayer player, Statistic statistic, int games) => statistic switch
    {
        Statistic.FieldGoals => player.GetRegularSeason().GetShots() >= games,
        Statistic.Threes => player.GetRegularSeason().Season3FieldGoalsAttempts >= games,
        _ => true,
    };
}
