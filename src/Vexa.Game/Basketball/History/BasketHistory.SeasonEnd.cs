/*
 * Fills a BasketHistory from a finished season. SetSeasonStats is the entry: it stores team totals
 * and copied standings, then names the MVPs and statistical champions, adds the records, and last
 * sets the coach and rookie of the year. Describe turns a player into the stored pair of ids and a
 * name, so the history doesn't hold the player himself for a title. The season must still have its
 * players in their clubs, because team ids are looked up at this moment.
 */
namespace Vexa.Game.Basketball;

/// <summary>Writing a finished season down, before anyone ages or moves.</summary>
public partial class BasketHistory
{
    /// <summary>
    /// Meant to run once for each history: the standings and team totals are replaced, but the
    /// records are appended, so a second run would store each of them twice.
    /// </summary>
    public void SetSeasonStats(BasketballSeason season)
    {
        PrepareAdvancedStats(season);
        // Copies are needed because the season's own objects change in the next year, and the
        // stored standings would change with them.
        ListTeamStats = [.. season.ListTeamsStats.Select(Copy)];
        (MvpAndTeamId, MvpName) = Describe(season, season.GetPlayerById(season.MvpPlayerId));
        (CupMvpAndTeamId, CupMvpName) = Describe(season, season.GetPlayerById(season.CupMvpPlayerId));
        // Champions are sought among eligible players only, whereas the records below look at all
        // players of the season.
        SetChampions(season, [.. BasketballStatsEngine.GetListEligiblePlayers(season, true)]);
        AddCareerHistoryRecords(season);
        if (season.GetTeamById(season.CoachYearTeamId) is { } coachOfYear)
        {
            SetCoachOfYear(coachOfYear);
        }

        // A rookie of the year is set only if he is found and still belongs to a club, since both
        // are stored.
        if (season.GetPlayerById(season.RoyPlayerId) is { } rookie && season.GetPlayerTeamById(rookie.Id) is { } rookieTeam)
        {
            SetRookieYear(rookieTeam, rookie);
        }
    }

    /// <summary>
    /// Builds one entry for each club and replaces the whole list. A club without a line in the
    /// standings gets 0 games but keeps its points and possessions.
    /// </summary>
    public void PrepareAdvancedStats(BasketballSeason season) => ListBasketAdvancedTeamStats =
    [
        .. season.ListTeams.Select(team => new BasketHistoryAdvancedTeamStats(team.Id)
        {
            GamesPlayed = season.GetTeamStatsById(team.Id)?.GetTotalGamesPlayed() ?? 0,
            PointsScored = team.PointsScored,
            PointsAllowed = team.PointsAllowed,
            TotalPossessions = team.TotalPossessions,
            TotalRebounds = BasketballStatsEngine.GetTeamTotalRebounds(team).TruncateToInt(),
            TotalAssists = BasketballStatsEngine.GetTeamTotalAssists(team).TruncateToInt(),
            LastPlayoffsStep = BasketballPlayoffsEngine.GetLastStep(season, team.Id),
        }),
    ];

    public void AddCareerHistoryRecords(BasketballSeason season)
    {
        List<BasketballPlayer> players = season.GetAllListPlayers();
        // Each line pairs a finder with the value to store. The two must measure the same thing,
        // or the record would name one player's feat with another number.
        Add(HistoryType.Points, BasketballStatsEngine.GetBestCareerScorer, player => player.GetTotalPointsMade());
        Add(HistoryType.Rebounds, BasketballStatsEngine.GetBestCareerRebounder, player => player.GetTotalRebounds());
        Add(HistoryType.Assists, BasketballStatsEngine.GetBestCareerAssists, player => player.GetTotalAssists());
        Add(HistoryType.Blocks, BasketballStatsEngine.GetBestCareerBlocker, player => player.GetTotalBlocks());
        Add(HistoryType.Steals, BasketballStatsEngine.GetBestCareerSteals, player => player.GetTotalSteals());
        Add(HistoryType.Threes, BasketballStatsEngine.GetBestCareerThrees, player => player.GetTotalThrees());
        Add(HistoryType.SeasonTripleDoubles, BasketballStatsEngine.GetPlayerMostSeasonTripleDoubles, player => player.SeasonTripleDoubles);
        Add(HistoryType.CareerFreeThrows, BasketballStatsEngine.GetPlayerMostFreeThrowsMade, player => player.TotalFreeThrowsMade);
        Add(HistoryType.CareerTripleDoubles, BasketballStatsEngine.GetPlayerMostTripleDoubles, player => player.TotalTripleDoubles);
        Add(HistoryType.GameMostPoints, BasketballStatsEngine.GetMostGamePointsPlayer, player => player.MaxPoints);
        Add(HistoryType.GameMostRebounds, BasketballStatsEngine.GetMostGameReboundsPlayer, player => player.MaxRebounds);
        Add(HistoryType.GameMostAssists, BasketballStatsEngine.GetMostGameAssistsPlayer, player => player.MaxAssists);

        // Captures the season and the player list, so each line above gives only what differs.
        void Add(HistoryType type, Func<IEnumerable<BasketballPlayer>, BasketballPlayer?> find, Func<BasketballPlayer, double> value) =>
            AddHistoryRecordFromFunc(season, players, type, find, value);
    }

    public void AddHistoryRecordFromFunc(
        BasketballSeason season,
        List<BasketballPlayer> listPlayers,
        HistoryType historyType,
        Func<IEnumerable<BasketballPlayer>, BasketballPlayer?> historyFunction,
        Func<BasketballPlayer, double> scoringFunction)
    {
        // When the finder returns nobody, no record is added, and a later lookup of that type
        // gives null.
        if (historyFunction(listPlayers) is { } holder)
        {
            // A holder without a club still gets his record, with a null team id.
            ListHistoryRecords.Add(new HistoryRecord(holder, season.GetPlayerTeamById(holder.Id)?.Id, scoringFunction(holder), historyType));
        }
    }

    private void SetChampions(BasketballSeason season, List<BasketballPlayer> players)
    {
        // Each finder may return null; the title is then left empty and its average becomes 0.
        BasketballPlayer? scorer = BasketballStatsEngine.GetBestScorer(players);
        BasketballPlayer? shooter = BasketballStatsEngine.GetBest3Shooter(players);
        BasketballPlayer? passer = BasketballStatsEngine.GetBestAssister(players);
        BasketballPlayer? rebounder = BasketballStatsEngine.GetBestRebounder(players);
        BasketballPlayer? blocker = BasketballStatsEngine.GetBestBlocker(players);
        BasketballPlayer? stealer = BasketballStatsEngine.GetBestStealer(players);
        (ScoringChampionAndTeamId, ScoringChampionName) = Describe(season, scorer);
        (Scoring3ChampionAndTeamId, Scoring3ChampionName) = Describe(season, shooter);
        (AssistsChampionAndTeamId, AssistsChampionName) = Describe(season, passer);
        (ReboundsChampionAndTeamId, ReboundsChampionName) = Describe(season, rebounder);
        (BlocksChampionAndTeamId, BlocksChampionName) = Describe(season, blocker);
        (StealsChampionAndTeamId, StealsChampionName) = Describe(season, stealer);
        // The averages come from the regular season and don't pass through Describe. A scorer who
        // belongs to no club would leave the title empty, yet his average would still be stored.
        MostPpg = scorer?.GetRegularSeason().GetPtsPerGame() ?? 0;
        MostAssists = passer?.GetRegularSeason().GetAssistsPerGame() ?? 0;
        MostRebounds = rebounder?.GetRegularSeason().GetReboundsPerGame() ?? 0;
        MostBlocks = blocker?.GetRegularSeason().GetBlocksPerGame() ?? 0;
        MostSteals = stealer?.GetRegularSeason().GetStealsPerGame() ?? 0;
    }

    /// <summary>
    /// Gives the pair and the name together or neither, so a name never stands without its ids.
    /// </summary>
    private static (Pair<string, string>? PlayerAndTeamId, string? Name) Describe(BasketballSeason season, BasketballPlayer? player) =>
        player is not null && season.GetPlayerTeamById(player.Id) is { } team ? (new Pair<string, string>(player.Id, team.Id), player.Name) : (null, null);

    /// <summary>The season goes on using its own records for the next year.</summary>
    private static SportsTeamStats Copy(SportsTeamStats stats) => new(stats.TeamId)
    {
        Wins = stats.Wins,
        Loses = stats.Loses,
        PlayoffsWins = stats.PlayoffsWins,
        PlayoffsLoses = stats.PlayoffsLoses,
        Streak = stats.Streak,
        TotalPlayoffsGamesPlayed = stats.TotalPlayoffsGamesPlayed,
    };
}
