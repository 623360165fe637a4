/*
 * Picks the record holders of a career out of its finished seasons. Two tables say what to look
 * for: Leaders reads the season's best averages from fields of each year, Kept asks each year for
 * a stored record by its type. List walks both tables and lets FindBest choose the year with the
 * highest value, then copies holder, ids and year from it. Nothing is stored between calls.
 */
using static Vexa.Game.Sports.SportsSeasonHistory;

namespace Vexa.Game.League;

/// <summary>The best that anybody has done in the finished seasons of a career. Among equals the first holds the record.</summary>
public static class LeagueRecords
{
    /// <summary>What a record was set in.</summary>
    public enum Span
    {
        Season,
        Game,
        Career,
    }

    /// <param name="Key">The text that names the record.</param>
    /// <param name="IsAverage">The value is one per game.</param>
    /// <param name="PlayerId">Empty when only the name was kept.</param>
    public sealed record Record(string Key, Span Span, double Value, bool IsAverage, string Holder, string PlayerId, string TeamId, int Year)
    {
        /// <summary>The players have a past: what they hold after the first season, they may have done years before.</summary>
        public bool IsOfItsSeason => Span == Span.Season || (Span == Span.Game && Year > 1);
    }

    /// <summary>
    /// The functions of a row must speak of the same statistic, since List applies them all to the
    /// one year that Value has chosen. Ids gives the player first and the team second.
    /// </summary>
    private static readonly (string Key, Func<BasketHistory, double> Value, Func<BasketHistory, string?> Holder, Func<BasketHistory, Pair<string, string>?> Ids)[] Leaders =
    [
        ("records_most_ppg", year => year.MostPpg, year => year.ScoringChampionName, year => year.ScoringChampionAndTeamId),
        ("records_most_rebounds", year => year.MostRebounds, year => year.ReboundsChampionName, year => year.ReboundsChampionAndTeamId),
        ("records_most_assists", year => year.MostAssists, year => year.AssistsChampionName, year => year.AssistsChampionAndTeamId),
        ("records_most_blocks", year => year.MostBlocks, year => year.BlocksChampionName, year => year.BlocksChampionAndTeamId),
        ("records_most_steals", year => year.MostSteals, year => year.StealsChampionName, year => year.StealsChampionAndTeamId),
    ];

    /// <summary>
    /// The span is only passed on to the record; the type alone decides what is read from a year.
    /// </summary>
    private static readonly (string Key, HistoryType Type, Span Span)[] Kept =
    [
        ("records_most_triple_doubles", HistoryType.SeasonTripleDoubles, Span.Season),
        ("records_game_points", HistoryType.GameMostPoints, Span.Game),
        ("records_game_reb", HistoryType.GameMostRebounds, Span.Game),
        ("records_game_assists", HistoryType.GameMostAssists, Span.Game),
        ("records_career_most_points", HistoryType.Points, Span.Career),
        ("records_career_most_threes", HistoryType.Threes, Span.Career),
        ("records_career_most_rebounds", HistoryType.Rebounds, Span.Career),
        ("records_career_most_assists", HistoryType.Assists, Span.Career),
        ("records_career_most_steals", HistoryType.Steals, Span.Career),
        ("records_career_most_blocks", HistoryType.Blocks, Span.Career),
        ("records_career_most_triple_doubles", HistoryType.CareerTripleDoubles, Span.Career),
        ("records_career_most_ft", HistoryType.CareerFreeThrows, Span.Career),
    ];

    /// <summary>
    /// The years must come oldest first, or a tie goes to the wrong season. The result follows the
    /// order of the tables, Leaders before Kept, and a row without any value above zero is left
    /// out, so no years give an empty list.
    /// </summary>
    public static List<Record> List(IReadOnlyList<BasketHistory> years)
    {
        List<Record> records = [];
        foreach ((string key, Func<BasketHistory, double> value, Func<BasketHistory, string?> holder, Func<BasketHistory, Pair<string, string>?> ids) in Leaders)
        {
            if (FindBest(years, value) is { } best)
            {
                // Name and ids are read separately, so a year that kept only the name still gives
                // a record, with empty ids.
                records.Add(new Record(key, Span.Season, value(best), true, holder(best) ?? "", ids(best)?.Item1 ?? "", ids(best)?.Item2 ?? "", best.Year));
            }
        }

        foreach ((string key, HistoryType type, Span span) in Kept)
        {
            // A year without this record counts as 0 and can't win against one that has it. The
            // second condition fetches the winning year's record for use below.
            if (FindBest(years, year => year.GetRecordByType(type)?.RecordValue ?? 0) is { } best && best.GetRecordByType(type) is { } record)
            {
                /// <summary>
                /// For a career record too, the year is the season whose stored value was highest,
                /// not the holder's first or last.
                /// </summary>
                records.Add(new Record(key, span, record.RecordValue, false, record.PlayerName ?? "", record.PlayerId ?? "", record.TeamId ?? "", best.Year));
            }
        }

        return records;
    }

    /// <summary>
    /// MaxBy keeps the first of equals: 30.1, 31.4 and 31.4 in years 1, 2 and 3 give year 2. It
    /// returns null for an empty list, and a best of 0 means that nobody has done it yet.
    /// </summary>
    private static BasketHistory? FindBest(IReadOnlyList<BasketHistory> years, Func<BasketHistory, double> value) =>
        years.MaxBy(value) is { } best && value(best) > 0 ? best : null;
}
