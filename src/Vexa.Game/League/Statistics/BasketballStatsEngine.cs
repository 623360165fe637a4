namespace Vexa.Game.League;

/// <summary>The league's figures: rank lists of the teams, their totals, and league averages. It only reads the season.</summary>
public static partial class BasketballStatsEngine
{
    private const int DaysWithoutFilter = 9;

    /// <summary>Who knows nothing takes any team for one a third of the league better, or worse.</summary>
    private const double BiggestMisjudgement = 300;

    public static List<BasketballTeam> GetTeamOffensiveRatingRank(BasketballSeason season) => Rank(season, team => team.GetOffensiveRating());

    /// <summary>The team that allows least comes first.</summary>
    public static List<BasketballTeam> GetTeamDefensiveRatingRank(BasketballSeason season) => Rank(season, team => -team.GetDefensiveRating());

    public static List<BasketballTeam> GetTeamPointsDiffRank(BasketballSeason season) => Rank(season, team => GetAveragePointsDiff(season, team));

    public static List<BasketballTeam> GetFieldGoalPercentageRank(BasketballSeason season) => Rank(season, GetTeamFieldGoalPercentage);

    public static List<BasketballTeam> Get3FieldGoalPercentageRank(BasketballSeason season) => Rank(season, GetTeam3FieldGoalPercentage);

    public static List<BasketballTeam> GetReboundsRank(BasketballSeason season) => Rank(season, team => GetAverage(season, team, GetTeamTotalRebounds));

    public static List<BasketballTeam> GetAssistsRank(BasketballSeason season) => Rank(season, team => GetAverage(season, team, GetTeamTotalAssists));

    public static List<BasketballTeam> GetStealsRank(BasketballSeason season) => Rank(season, team => GetAverage(season, team, GetTeamTotalSteals));

    public static List<BasketballTeam> GetBlocksRank(BasketballSeason season) => Rank(season, team => GetAverage(season, team, GetTeamTotalBlocks));

    public static List<BasketballTeam> GetPopularityRank(BasketballSeason season) => Rank(season, team => team.Popularity);

    /// <summary>In a game of the club, whose points go on counting in the playoffs.</summary>
    public static double GetAveragePointsDiff(BasketballSeason season, BasketballTeam team) =>
        team.GetAveragePointsDiff(season.GetTeamStatsById(team.Id)?.GetTotalGamesPlayed() ?? 0);

    /// <summary>What the team's players do in a game of the regular season.</summary>
    public static double GetAverage(BasketballSeason season, BasketballTeam team, Func<BasketballTeam, double> getTotal) =>
        getTotal(team) / Math.Max(1, season.GetTeamStatsById(team.Id)?.GetRegularGamesPlayed() ?? 0);

    /// <summary>Of all shots, as in a box score.</summary>
    public static double GetTeamFieldGoalPercentage(BasketballTeam team) => Ratio(
        Sum(team, line => line.SeasonFieldGoalsMade + line.Season3FieldGoalsMade), Sum(team, line => line.GetShots()));

    public static double GetTeam3FieldGoalPercentage(BasketballTeam team) =>
        Ratio(Sum(team, line => line.Season3FieldGoalsMade), Sum(team, line => line.Season3FieldGoalsAttempts));

    public static double GetTeamTotalRebounds(BasketballTeam team) => Sum(team, line => line.SeasonOffensiveRebounds + line.SeasonDefensiveRebounds);

    public static double GetTeamTotalAssists(BasketballTeam team) => Sum(team, line => line.SeasonAssists);

    public static double GetTeamTotalSteals(BasketballTeam team) => Sum(team, line => line.SeasonSteals);

    public static double GetTeamTotalBlocks(BasketballTeam team) => Sum(team, line => line.SeasonBlocks);

    /// <summary>Whether the team has any statistics this season. Before, everybody would be first with nothing.</summary>
    public static bool HasPlayed(BasketballTeam team) => team.ListPlayers.Exists(player => player.SeasonGames > 0);

    /// <summary>
    /// Who counts for the season's titles: from the tenth day on, only those who played at least half as much as the busiest player. Not every day
    /// has a game for everybody.
    /// </summary>
    public static IEnumerable<BasketballPlayer> GetListEligiblePlayers(BasketballSeason season, bool shouldFilter)
    {
        List<BasketballPlayer> players = season.GetAllListPlayers();
        int threshold = shouldFilter && season.CurrentDay > DaysWithoutFilter ? GetMostGames(players) / 2 : 0;
        return threshold == 0 ? players : players.Where(player => player.GetRegularSeason().SeasonGames >= threshold);
    }

    public static double GetWarAverageAmongStarters(BasketballSeason season) =>
        Average(season.ListTeams.SelectMany(team => team.GetStarters()), player => player.GetSeasonWar());

    /// <summary>-1 stands for every position.</summary>
    public static double GetWarAverageAtPosition(BasketballSeason season, int position) =>
        Average(GetPlayersAtPosition(season, position), player => player.GetSeasonWar());

    public static double GetDraftRatingAmongStarters(BasketballSeason season) =>
        Average(season.ListTeams.SelectMany(team => team.GetStarters()), BasketballRatingHelper.GetDraftRating);

    public static double GetDraftRatingAverageAtPosition(BasketballSeason season, int position) =>
        Average(GetPlayersAtPosition(season, position), BasketballRatingHelper.GetDraftRating);

    /// <summary>
    /// How an assistant coach sees a part of the team beside that of the other clubs: 0 among the weakest third, 1 in the middle, 2 among the best.
    /// The weaker he is, the more his mood colours it.
    /// </summary>
    public static int GetTeamLevel(
        BasketballSeason season, BasketballTeam team, Func<BasketballTeam, double> getStrength, int coachSkill, bool hasPositiveAttitude)
    {
        double own = getStrength(team);
        double place = season.ListTeams.Average(other => own.CompareTo(getStrength(other)) / 2.0 + 0.5);
        double misjudgement = Math.Max(0, 100 - coachSkill) / BiggestMisjudgement;
        return Math.Clamp((3 * (place + (hasPositiveAttitude ? misjudgement : -misjudgement))).TruncateToInt(), 0, 2);
    }

    private static int Sum(BasketballTeam team, Func<BasketPlayerHistory, int> count) =>
        team.RegularSeason is { } together ? count(together) : team.ListPlayers.Sum(player => count(player.GetRegularSeason()));

    private static List<BasketballTeam> Rank(BasketballSeason season, Func<BasketballTeam, double> value) => [.. season.ListTeams.OrderByDescending(value)];

    private static IEnumerable<BasketballPlayer> GetPlayersAtPosition(BasketballSeason season, int position) =>
        season.GetAllListPlayers().Where(player => position == -1 || player.Position == position);

    private static double Average(IEnumerable<BasketballPlayer> players, Func<BasketballPlayer, double> value) =>
        players.Select(value).DefaultIfEmpty().Average();

    private static double Ratio(int made, int tried) => tried == 0 ? 0 : (double)made / tried;
}
