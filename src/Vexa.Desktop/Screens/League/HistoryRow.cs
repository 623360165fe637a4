/*
 * Turns one finished season into the texts, colours and facts that a HistoryCell shows.
 * HistoryRow.Of looks up the champion in today's season and has the awards, the leaders and the
 * two win-loss records put together by helpers. Players and clubs are stored by id and may have
 * gone since, so the helpers fall back to plain names, empty details or placeholder signs instead
 * of failing.
 */
using Avalonia.Media;

namespace Vexa.Desktop.Screens.League;

/// <summary>A finished season.</summary>
/// <param name="Champion">Nothing when the club no longer exists.</param>
/// <param name="Awards">Who was voted the best.</param>
/// <param name="Leaders">Who led the league in what.</param>
public sealed record HistoryRow(
    string Title,
    string? Champion,
    Picture? Emblem,
    Color Color,
    IReadOnlyList<HistoryRow.Fact> Awards,
    IReadOnlyList<HistoryRow.Fact> Leaders,
    IReadOnlyList<HistoryRow.Fact> Records) : ListRow<HistoryCell>
{
    private const string Unknown = "?";
    private const string None = "-";

    /// <summary>One thing that is remembered of a season. A player's name leads to his card, if he still has one.</summary>
    public sealed record Fact(string Label, string Name, string Details = "", string Figure = "");

    public static HistoryRow Of(BasketHistory year, BasketballSeason season)
    {
        // Null when today's season no longer has the club. The name and the emblem then stay empty
        // and the house colour stands in for the team's.
        BasketballTeam? champion = season.GetTeamById(year.ChampionId);
        return new HistoryRow(
            Figures.Season(year.Year),
            champion?.NameInTable(),
            champion is null ? null : TeamUiUtils.GetTeamLogo(champion),
            champion is null ? Look.HouseColor : TeamUiUtils.GetTeamColor(champion),
            ListAwards(year, season),
            ListLeaders(year, season),
            [
                GetOwnRecord(year),
                GetBestRecord(year, season),
            ]);
    }

    /// <summary>The coach and the rookie are only told with a club that still exists.</summary>
    private static List<Fact> ListAwards(BasketHistory year, BasketballSeason season)
    {
        List<Fact> awards = [];
        if (year.MvpAndTeamId is { } mvp)
        {
            // The player voted best is told even if his club is gone; GetCity then leaves the
            // details empty. The two awards below are left out in that case.
            awards.Add(new Fact(Text("history_stats_mvp"), Link(season, mvp.Item1, year.MvpName), GetCity(season, mvp.Item2)));
        }

        if (season.GetTeamById(year.CoachYearTeamId) is { } coached)
        {
            awards.Add(new Fact(Text("history_awards_coty"), (year.CoachYearTeamName ?? "").EscapeTags(), coached.City));
        }

        if (season.GetTeamById(year.RookieYearIdAndTeamId?.Item2) is { } rookieTeam)
        {
            awards.Add(new Fact(Text("history_awards_roy"), Link(season, year.RookieYearIdAndTeamId?.Item1, year.RookieYearName), rookieTeam.City));
        }

        return awards;
    }

    private static List<Fact> ListLeaders(BasketHistory year, BasketballSeason season)
    {
        return
        [
            Tell("history_stats_scoring", year.ScoringChampionName, year.ScoringChampionAndTeamId, year.MostPpg),
            Tell("history_stats_assists", year.AssistsChampionName, year.AssistsChampionAndTeamId, year.MostAssists),
            Tell("history_stats_rebounds", year.ReboundsChampionName, year.ReboundsChampionAndTeamId, year.MostRebounds),
            Tell("history_stats_blocks", year.BlocksChampionName, year.BlocksChampionAndTeamId, year.MostBlocks),
            Tell("history_stats_steals", year.StealsChampionName, year.StealsChampionAndTeamId, year.MostSteals),
        ];

        Fact Tell(string key, string? name, Pair<string, string>? ids, double value) => year.ScoringChampionAndTeamId is null
            ? new Fact(Text(key), Unknown, Figure: Unknown)
            : new Fact(Text(key), Link(season, ids?.Item1, name), GetCity(season, ids?.Item2), Figures.Average(value));
    }

    private static Fact GetOwnRecord(BasketHistory year)
    {
        string label = Text("history_your_record");
        // A season without a single game of the coach has no ratio to show. This check also keeps
        // WriteRecord from dividing zero by zero.
        return year.CoachWins + year.CoachLoses < 1
            ? new Fact(label, Unknown)
            : new Fact(label, WriteRecord(year.CoachWins, year.CoachLoses), ClubSeason.Of(year, Career.Coach.GetTeamIdOf(year.Year))?.DescribeEnd() ?? "");
    }

    private static Fact GetBestRecord(BasketHistory year, BasketballSeason season)
    {
        string label = Text("history_best_record");
        // MaxBy keeps the first of several teams with equally many wins. If that team has no win
        // or its club no longer exists, the dash is shown; no other team is tried.
        return year.ListTeamStats.MaxBy(stats => stats.Wins) is { Wins: > 0 } best && season.GetTeamById(best.TeamId) is { } team
            ? new Fact(label, WriteRecord(best.Wins, best.Loses), team.NameInTable())
            : new Fact(label, None);
    }

    /// <summary>
    /// Needs at least one game, which both callers make sure of. The cast keeps the division from
    /// being cut to a whole number: 41 wins and 41 losses give 0.5, where integers would give 0.
    /// </summary>
    private static string WriteRecord(int wins, int losses) => $"{wins}-{losses} ({Figures.Ratio((double)wins / (wins + losses))})";

    private static string Link(BasketballSeason season, string? playerId, string? name)
    {
        // The name is escaped before it is put between the link tags, so that signs in it are not
        // read as markup. Only a player whom the season still finds gets a link; others keep their
        // bare name.
        string written = season.GetNameToday(playerId, name).EscapeTags();
        return season.GetPlayerById(playerId) is null ? written : $"<link=player/{playerId}>{written}</link>";
    }

    private static string GetCity(BasketballSeason season, string? teamId) => season.GetTeamById(teamId)?.City ?? "";

    private static string Text(string key) => TranslationService.Instance.GetString(key);
}
