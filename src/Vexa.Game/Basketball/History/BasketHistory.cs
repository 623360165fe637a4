/*
 * Holds one season's results as plain values, ids and names, so they can be read after players
 * have moved on. The constructor with arguments sets only the year's outline through the base
 * class; SetSeasonStats fills in the rest. Until then the titles are null, the averages 0 and the
 * lists empty.
 */
namespace Vexa.Game.Basketball;

/// <summary>What the league remembers of a season: its champions, final standings, team totals and records. A title without a winner stays empty.</summary>
[SavedRecord]
public partial class BasketHistory : SportsSeasonHistory
{
    /// <summary>The player's id and his team's; so are the other pairs.</summary>
    public Pair<string, string>? MvpAndTeamId;

    public string? MvpName;
    public Pair<string, string>? ScoringChampionAndTeamId;
    public string? ScoringChampionName;
    /// <summary>
    /// 0 also stands for a season in which no scorer was found.
    /// </summary>
    public double MostPpg;
    public Pair<string, string>? Scoring3ChampionAndTeamId;
    public string? Scoring3ChampionName;
    public Pair<string, string>? AssistsChampionAndTeamId;
    public string? AssistsChampionName;
    public double MostAssists;
    public Pair<string, string>? ReboundsChampionAndTeamId;
    public string? ReboundsChampionName;
    public double MostRebounds;
    public Pair<string, string>? BlocksChampionAndTeamId;
    public string? BlocksChampionName;
    public double MostBlocks;
    public Pair<string, string>? StealsChampionAndTeamId;
    public string? StealsChampionName;
    public double MostSteals;
    public Pair<string, string>? CupMvpAndTeamId;
    public string? CupMvpName;
    public List<SportsTeamStats> ListTeamStats = [];
    /// <summary>
    /// One entry for each club, matched to the standings by team id.
    /// </summary>
    public List<BasketHistoryAdvancedTeamStats> ListBasketAdvancedTeamStats = [];
    public List<HistoryRecord> ListHistoryRecords { get; private set; } = [];

    /// <summary>For reading a stored year.</summary>
    public BasketHistory()
    {
    }

    public BasketHistory(int year, string? championId, bool didCoachMadePlayoffs, int coachWins, int coachLoses)
        : base(year, championId, didCoachMadePlayoffs, coachWins, coachLoses)
    {
    }

    /// <summary>
    /// Returns the first record of the type, or null if nobody held one.
    /// </summary>
    public HistoryRecord? GetRecordByType(HistoryType type) => ListHistoryRecords.Find(record => record.Type == type);

    public BasketHistoryAdvancedTeamStats? GetTeamAdvancedStatsById(string id) => ListBasketAdvancedTeamStats.Find(stats => stats.TeamId == id);

    /// <summary>
    /// Null for a club that wasn't in the league that season, so callers must check.
    /// </summary>
    public SportsTeamStats? GetTeamStatsById(string id) => ListTeamStats.Find(stats => stats.TeamId == id);
}
