/*
 * Picks the player who is highest in one statistic, from a list that the caller supplies or from a
 * whole season. The list methods check no eligibility, so who calls them directly decides who
 * competes. The overloads that take a season go through LeadAsync, which first narrows the league
 * with GetListEligiblePlayers and then runs the matching list method on a pool thread. Threes are
 * the special case, as they also ask for a minimum of attempts, set by GetMostGames.
 */
namespace Vexa.Game.League;

/// <summary>
/// Who leads in what, the season's leaders by their average over the regular season. A leader has more than 0; among equals the first of the list
/// leads; without one there is none.
/// </summary>
public static partial class BasketballStatsEngine
{
    public static BasketballPlayer? GetBestScorer(IEnumerable<BasketballPlayer> players) => players.MaxByOrDefault(player => player.GetRegularSeason().GetPtsPerGame());

    /// <summary>Who has tried fewer threes than his rivals have played games is no leader.</summary>
    public static BasketballPlayer? GetBest3Shooter(IEnumerable<BasketballPlayer> players)
    {
        // Copied because the players are gone through twice, for the games and for the ratings. A
        // lazy filter, as GetListEligiblePlayers can return, would otherwise run again.
        List<BasketballPlayer> rivals = [.. players];
        // The bar is set by the rivals, not by the league. Behind the eligibility filter both are
        // the same, as the busiest player passes a threshold of half his own games.
        int games = GetMostGames(rivals);
        // With 40 games, 39 attempts rate as 0 and cannot lead, while 40 attempts are judged by
        // their percentage.
        return rivals.MaxByOrDefault(player => GetThreesRating(player, games));
    }

    /// <summary>
    /// An empty list gives 0, where Max alone would throw. GetListEligiblePlayers halves the result
    /// in whole numbers, so 41 games make a threshold of 20.
    /// </summary>
    public static int GetMostGames(IEnumerable<BasketballPlayer> players) => players.Select(player => player.GetRegularSeason().SeasonGames).DefaultIfEmpty().Max();

    /// <summary>The share of his threes that went in; 0 for who has tried less than one a game.</summary>
    public static double GetThreesRating(BasketballPlayer player, int games) =>
        player.GetRegularSeason() is var line && line.Season3FieldGoalsAttempts >= games ? line.Get3FieldGoalPercentage() : 0;

    public static BasketballPlayer? GetBestRebounder(IEnumerable<BasketballPlayer> players) => players.MaxByOrDefault(player => player.GetRegularSeason().GetReboundsPerGame());

    public static BasketballPlayer? GetBestAssister(IEnumerable<BasketballPlayer> players) => players.MaxByOrDefault(player => player.GetRegularSeason().GetAssistsPerGame());

    public static BasketballPlayer? GetBestStealer(IEnumerable<BasketballPlayer> players) => players.MaxByOrDefault(player => player.GetRegularSeason().GetStealsPerGame());

    public static BasketballPlayer? GetBestBlocker(IEnumerable<BasketballPlayer> players) => players.MaxByOrDefault(player => player.GetRegularSeason().GetBlocksPerGame());

    /// <summary>
    /// Compares the count itself, not divided by games, so more games mean more chances.
    /// </summary>
    public static BasketballPlayer? GetPlayerMostSeasonTripleDoubles(IEnumerable<BasketballPlayer> players) => players.MaxByOrDefault(player => player.SeasonTripleDoubles);

    public static BasketballPlayer? GetPlayerMostTripleDoubles(IEnumerable<BasketballPlayer> players) => players.MaxByOrDefault(player => player.TotalTripleDoubles);

    public static BasketballPlayer? GetPlayerMostFreeThrowsMade(IEnumerable<BasketballPlayer> players) => players.MaxByOrDefault(player => player.TotalFreeThrowsMade);

    /// <summary>The only leader who may stand at 0.</summary>
    public static BasketballPlayer? GetBestCareerScorer(IEnumerable<BasketballPlayer> players) => players.MaxBy(player => player.GetTotalPointsMade());

    public static BasketballPlayer? GetBestCareerRebounder(IEnumerable<BasketballPlayer> players) => players.MaxByOrDefault(player => player.GetTotalRebounds());

    public static BasketballPlayer? GetBestCareerAssists(IEnumerable<BasketballPlayer> players) => players.MaxByOrDefault(player => player.GetTotalAssists());

    public static BasketballPlayer? GetBestCareerSteals(IEnumerable<BasketballPlayer> players) => players.MaxByOrDefault(player => player.GetTotalSteals());

    public static BasketballPlayer? GetBestCareerBlocker(IEnumerable<BasketballPlayer> players) => players.MaxByOrDefault(player => player.GetTotalBlocks());

    public static BasketballPlayer? GetBestCareerThrees(IEnumerable<BasketballPlayer> players) => players.MaxByOrDefault(player => player.GetTotalThrees());

    public static BasketballPlayer? GetMostGamePointsPlayer(IEnumerable<BasketballPlayer> players) => players.MaxByOrDefault(player => player.MaxPoints);

    public static BasketballPlayer? GetMostGameReboundsPlayer(IEnumerable<BasketballPlayer> players) => players.MaxByOrDefault(player => player.MaxRebounds);

    public static BasketballPlayer? GetMostGameAssistsPlayer(IEnumerable<BasketballPlayer> players) => players.MaxByOrDefault(player => player.MaxAssists);

    /// <summary>
    /// LeadAsync wants a function over a list, so the name passed on means the overload above and
    /// not this one again.
    /// </summary>
    public static Task<BasketballPlayer?> GetBestScorer(BasketballSeason season) => LeadAsync(season, GetBestScorer);

    public static Task<BasketballPlayer?> GetBest3Shooter(BasketballSeason season) => LeadAsync(season, GetBest3Shooter);

    public static Task<BasketballPlayer?> GetBestRebounder(BasketballSeason season) => LeadAsync(season, GetBestRebounder);

    public static Task<BasketballPlayer?> GetBestAssister(BasketballSeason season) => LeadAsync(season, GetBestAssister);

    public static Task<BasketballPlayer?> GetBestStealer(BasketballSeason season) => LeadAsync(season, GetBestStealer);

    public static Task<BasketballPlayer?> GetBestBlocker(BasketballSeason season) => LeadAsync(season, GetBestBlocker);

    /// <summary>
    /// Both the filter and the choice run inside the task. The season is read there while the
    /// caller goes on, so its players must not change until the task is done. An exception shows
    /// when the task is awaited.
    /// </summary>
    private static Task<BasketballPlayer?> LeadAsync(BasketballSeason season, Func<IEnumerable<BasketballPlayer>, BasketballPlayer?> lead) =>
        Task.Run(() => lead(GetListEligiblePlayers(season, true)));
}
