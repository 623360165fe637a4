namespace Vexa.Game.League;

/// <summary>A club's season in figures: its record, its places in the league, and who leads it in what.</summary>
/// <param name="Year">Counted from the career's first season.</param>
/// <param name="OffensiveRating">Points scored per hundred possessions; nothing where nobody counted them.</param>
/// <param name="DefensiveRating">Points allowed, likewise.</param>
/// <param name="Clubs">How many there are in the league.</param>
public sealed record ClubYear(
    int Year, int Wins, int Losses, double? OffensiveRating, double? DefensiveRating, int Clubs, IReadOnlyList<ClubYear.Place> Places, IReadOnlyList<ClubYear.Leader> Leaders)
{
    private static readonly Statistic[] OfClubs = [Statistic.Shooting, Statistic.Threes, Statistic.Rebounds, Statistic.Assists, Statistic.Blocks, Statistic.Steals];

    public enum Statistic
    {
        Points,
        Shooting,
        Threes,
        Rebounds,
        Assists,
        Blocks,
        Steals,
    }

    /// <summary>The season that runs, once the club has played; until then the last one. Nothing in a career's first days.</summary>
    public static ClubYear? Find(BasketballSeason season, BasketballTeam team)
    {
        int year = DataContainer.Instance.GetPlayer()?.SeasonsCount ?? 1;
        if (BasketballStatsEngine.HasPlayed(team) && season.GetTeamStatsById(team.Id) is { } record)
        {
            BasketSeasonStatsHistory lines = new(season, year, null);
            return Of(team.Id, year, record, id => season.GetTeamStatsById(id)?.GetRegularGamesPlayed(), lines) with { OffensiveRating = team.GetOffensiveRating(), DefensiveRating = team.GetDefensiveRating() };
        }

        BasketHistory? last = DataContainer.Instance.GetSeasonHistory<BasketHistory>().LastOrDefault();
        return last?.GetTeamStatsById(team.Id) is { } lastRecord
            && last.GetTeamAdvancedStatsById(team.Id) is { } totals
            && BasketballDataContainer.Instance.GetSeasonStatsHistory(last.Year) is { } lastLines
            ? Of(team.Id, last.Year, lastRecord, id => lastLines.IsRegularSeason ? last.GetTeamStatsById(id)?.GetRegularGamesPlayed() : last.GetTeamAdvancedStatsById(id)?.GamesPlayed, lastLines) with { OffensiveRating = totals.GetOffensiveRating(), DefensiveRating = totals.GetDefensiveRating() }
            : null;
    }

    private static ClubYear Of(string teamId, int year, SportsTeamStats record, Func<string, int?> countGames, BasketSeasonStatsHistory lines)
    {
        ILookup<string?, BasketPlayerHistory> clubs = lines.MapPlayerIdAndHistory.Values.ToLookup(line => line.TeamId);
        BasketPlayerHistory[] own = [.. clubs[teamId].Where(line => line.SeasonGames > 0)];
        return new ClubYear(year, record.Wins, record.Loses, null, null, clubs.Count, [.. OfClubs.Select(Rank)], [.. Enum.GetValues<Statistic>().Select(Lead).OfType<Leader>()]);

        // Equal clubs stand in the league's order, as in the rankings.
        Place Rank(Statistic statistic) => new(
            statistic,
            GetValue(teamId, statistic),
            1 + clubs.Select(club => club.Key).OfType<string>().OrderByDescending(id => GetValue(id, statistic)).ToList().IndexOf(teamId));

        // Not every club has played as often: a day need not have a game for everybody.
        double GetValue(string id, Statistic statistic) => GetTotal(GetLines(id), statistic) / (IsShare(statistic) ? 1 : Math.Max(1, countGames(id) ?? 0));

        // Today's players did a part of their season elsewhere: they only stand in for clubs that didn't count.
        IEnumerable<BasketPlayerHistory> GetLines(string id) => lines.MapTeamIdAndHistory.TryGetValue(id, out BasketPlayerHistory? together) ? [together] : clubs[id];

        // Who has tried less than one shot a game leads in no share.
        Leader? Lead(Statistic statistic)
        {
            int mostGames = own.Select(line => line.SeasonGames).DefaultIfEmpty().Max();
            return own.Where(line => !IsShare(statistic) || GetAttempts(line, statistic) >= mostGames)
                .Select(line => new Leader(statistic, line.PlayerId!, IsShare(statistic) ? GetTotal([line], statistic) : GetTotal([line], statistic) / line.SeasonGames))
                .MaxBy(leader => leader.Value);
        }
    }

    private static bool IsShare(Statistic statistic) => statistic is Statistic.Shooting or Statistic.Threes;

    private static int GetAttempts(BasketPlayerHistory line, Statistic statistic) =>
        statistic == Statistic.Threes ? line.Season3FieldGoalsAttempts : line.GetShots();

    /// <summary>What some players did together; of shots, the share that went in.</summary>
    private static double GetTotal(IEnumerable<BasketPlayerHistory> lines, Statistic statistic) => statistic switch
    {
        Statistic.Shooting => Ratio(lines.Sum(line => line.SeasonFieldGoalsMade + line.Season3FieldGoalsMade), lines.Sum(line => line.GetShots())),
        Statistic.Threes => Ratio(lines.Sum(line => line.Season3FieldGoalsMade), lines.Sum(line => line.Season3FieldGoalsAttempts)),
        Statistic.Rebounds => lines.Sum(line => line.SeasonOffensiveRebounds + line.SeasonDefensiveRebounds),
        Statistic.Assists => lines.Sum(line => line.SeasonAssists),
        Statistic.Blocks => lines.Sum(line => line.SeasonBlocks),
        Statistic.Steals => lines.Sum(line => line.SeasonSteals),
        _ => lines.Sum(line => line.GetPoints()),
    };

    private static double Ratio(int made, int tried) => tried == 0 ? 0 : (double)made / tried;

    /// <summary>What the club did in a game, or the share of its shots that went in, and which place in the league that was.</summary>
    public sealed record Place(Statistic Statistic, double Value, int Rank);

    /// <summary>The club's best in one thing.</summary>
    public sealed record Leader(Statistic Statistic, string PlayerId, double Value);
}
