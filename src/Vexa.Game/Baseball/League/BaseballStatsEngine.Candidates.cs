/*
 * Chooses award winners, all-star squads and title holders from the figures that the season's
 * players carry. Apart from the triple crowns, a choice starts with RankBatters or RankPitchers,
 * which pair players with their clubs and sort them from the highest value down. A filter then
 * drops those who are not eligible, and First or Take cuts the list. Filtering after sorting keeps
 * the order, so the next eligible player simply moves up. The rankings are lazy and sort anew
 * whenever they are enumerated.
 */
namespace Vexa.Game.Baseball;

/// <summary>Who may win what. Nobody is a candidate for nothing: where no player qualifies there is none.</summary>
public static partial class BaseballStatsEngine
{
    private const int RunnersUp = 3;
    private const int YoungAge = 24;
    private const int AllStarBatters = 9;
    private const int AllStarStarters = 5;
    private const int AllStarRelievers = 4;
    private const double LeastInningsOfReliever = 12;
    private const int AtBatsForTitle = 246;
    private const double InningsForTitle = 82;

    /// <summary>
    /// Judged by the latest game alone, through the LastGameScore that BaseballGame writes when it
    /// closes. Null means that the clubs have no batters.
    /// </summary>
    public static (BaseballTeam Team, BaseballBatter Player)? GetBestBatterPlayerWeek(BaseballSeason season) =>
        First(RankBatters(season, batter => batter.LastGameScore));

    public static (BaseballTeam Team, BaseballPitcher Player)? GetBestPitcherPlayerWeek(BaseballSeason season) =>
        First(RankPitchers(season, pitcher => pitcher.LastGameScore));

    /// <summary>
    /// IsRegular keeps out a batter whose high OPS rests on a few games. With a CurrentDay of 40 a
    /// SeasonGames of 41 is enough, 40 is not.
    /// </summary>
    public static (BaseballTeam Team, BaseballBatter Player)? GetBatterOfMonth(BaseballSeason season) =>
        First(RankBatters(season, batter => batter.SeasonLine.Ops).Where(nominee => IsRegular(season, nominee.Player)));

    public static (BaseballTeam Team, BaseballPitcher Player)? GetPitcherOfMonth(BaseballSeason season) =>
        First(RankPitchersByValue(season).Where(nominee => nominee.Player.IsStarter));

    /// <summary>The most valuable batter, and the three who came close.</summary>
    public static List<(BaseballTeam Team, BaseballBatter Player)> GetBatterMvpCandidates(BaseballSeason season)
    {
        // Computed once, ahead of the ranking, because it walks through the whole league; inside
        // the lambda that would happen again for every batter.
        double runsPerOut = GetAverageRunsPerOut(season);
        return [.. RankBatters(season, batter => batter.GetSeasonVorp(runsPerOut)).Take(1 + RunnersUp)];
    }

    public static List<(BaseballTeam Team, BaseballPitcher Player)> GetPitcherMvpCandidates(BaseballSeason season) =>
        [.. RankPitchersByValue(season).Take(1 + RunnersUp)];

    /// <summary>A saved game counts like a run that a substitute would have allowed.</summary>
    public static (BaseballTeam Team, BaseballPitcher Player)? GetCloserYear(BaseballSeason season)
    {
        double leagueEra = GetAverageRuns9Average(season);
        // The sum lets saves outweigh value: 6 runs of value and 30 saves make 36 and beat 20 runs
        // with 10 saves.
        return First(RankPitchers(season, pitcher => pitcher.GetSeasonVorp(leagueEra) + pitcher.SeasonSaves).Where(nominee => !nominee.Player.IsStarter));
    }

    public static (BaseballTeam Team, BaseballBatter Player)? GetBatterRookieOfTheYear(BaseballSeason season) =>
        First(RankBatters(season, batter => batter.SeasonLine.RunsCreated).Where(nominee => nominee.Player.PlayerLevel == SportsPlayer.PlayerLevelRookie));

    public static (BaseballTeam Team, BaseballPitcher Player)? GetPitcherRookieOfTheYear(BaseballSeason season) =>
        First(RankPitchersByValue(season).Where(nominee => nominee.Player is { PlayerLevel: SportsPlayer.PlayerLevelRookie, IsStarter: true }));

    /// <summary>
    /// The flag splits the league in two, so nobody can be in both teams: a batter of 24 is found
    /// only with true, one of 25 only with false.
    /// </summary>
    public static List<(BaseballTeam Team, BaseballBatter Player)> GetAllStarBatters(BaseballSeason season, bool forYoungPlayers) =>
        [.. RankBatters(season, batter => batter.SeasonLine.RunsCreated).Where(star => IsYoung(star.Player) == forYoungPlayers).Take(AllStarBatters)];

    /// <summary>Those with the most quality starts, then the best of the bullpens.</summary>
    public static List<(BaseballTeam Team, BaseballPitcher Player)> GetAllStarPitchers(BaseballSeason season, bool forYoungPlayers)
    {
        // Kept as a list because both halves of the squad are drawn from it, and the sort should
        // run only once. Its order by quality starts also decides between relievers with the same
        // ERA.
        List<(BaseballTeam Team, BaseballPitcher Player)> pool =
            [.. RankPitchers(season, pitcher => pitcher.SeasonQualityStartsCount).Where(star => IsYoung(star.Player) == forYoungPlayers)];
        // The minimum of innings keeps out a tiny ERA earned in a handful of outs; exactly 12
        // innings are not enough. The sort is ascending, as a low ERA is the better one.
        IEnumerable<(BaseballTeam, BaseballPitcher)> relievers = pool
            .Where(star => !star.Player.IsInRotation && star.Player.SeasonInningsPlayed > LeastInningsOfReliever)
            .OrderBy(star => star.Player.SeasonLine.Era);
        // Up to five from the rotation come first, then up to four relievers. Where one group is
        // short the other does not fill its places, so the list may have fewer than nine.
        return [.. pool.Where(star => star.Player.IsInRotation).Take(AllStarStarters), .. relievers.Take(AllStarRelievers)];
    }

    /// <summary>Average, runs batted in and home runs, each with its title. Among equals the one before decides.</summary>
    public static List<(BaseballBatter Player, int Title)> GetTripleCrownBatters(BaseballSeason season)
    {
        // Sorted by average at once, because MaxBy returns the first of equal maxima: a tie in
        // runs batted in therefore goes to the better average.
        List<BaseballBatter> qualified = [.. season.GetAllBatters().Where(batter => batter.SeasonAtBat >= AtBatsForTitle).OrderByDescending(batter => batter.SeasonLine.Average)];
        // The check for an empty list must come first, as qualified[0] would throw and MaxBy would
        // return null. One batter may fill two or all three entries. For home runs the list is
        // sorted again: of two batters with 40 each, the one with 110 runs batted in comes before
        // the one with 98, and if these are equal too, the average still decides.
        return qualified.Count == 0 ? [] :
        [
            (qualified[0], BaseballBatter.BatterTitleBattingTitle),
            (qualified.MaxBy(batter => batter.SeasonRbi)!, BaseballBatter.BatterTitleRbiTitle),
            (qualified.OrderByDescending(batter => batter.SeasonRbi).MaxBy(batter => batter.SeasonHomeruns)!, BaseballBatter.BatterTitleHomerunsTitle),
        ];
    }

    /// <summary>Earned runs, wins and strikeouts, as above.</summary>
    public static List<(BaseballPitcher Player, int Title)> GetTripleCrownPitchers(BaseballSeason season)
    {
        // Ascending, unlike the batters, since the lowest ERA leads. Exactly 82 innings qualify.
        List<BaseballPitcher> qualified = [.. season.GetAllPitchers().Where(pitcher => pitcher.SeasonInningsPlayed >= InningsForTitle).OrderBy(pitcher => pitcher.SeasonLine.Era)];
        // Works like the batters' titles: equal wins go to the lower ERA, equal strikeouts to more
        // wins and then to the lower ERA.
        return qualified.Count == 0 ? [] :
        [
            (qualified[0], BaseballPitcher.PitcherTitleEraTitle),
            (qualified.MaxBy(pitcher => pitcher.SeasonWins)!, BaseballPitcher.PitcherTitleWinsTitle),
            (qualified.OrderByDescending(pitcher => pitcher.SeasonWins).MaxBy(pitcher => pitcher.SeasonStrikeouts)!, BaseballPitcher.PitcherTitleStrikeoutsTitle),
        ];
    }

    public static IEnumerable<(BaseballTeam Team, BaseballBatter Player)> RankBatters(BaseballSeason season, Func<BaseballBatter, double> value) =>
        season.ListTeams.SelectMany(team => team.ListBatters, (team, batter) => (team, batter)).OrderByDescending(nominee => value(nominee.batter));

    public static IEnumerable<(BaseballTeam Team, BaseballPitcher Player)> RankPitchers(BaseballSeason season, Func<BaseballPitcher, double> value) =>
        season.ListTeams.SelectMany(team => team.ListPitchers, (team, pitcher) => (team, pitcher)).OrderByDescending(nominee => value(nominee.pitcher));

    private static IEnumerable<(BaseballTeam Team, BaseballPitcher Player)> RankPitchersByValue(BaseballSeason season)
    {
        // The league figure is taken when the method is called, but the pitchers are only valued
        // when the result is enumerated.
        double leagueEra = GetAverageRuns9Average(season);
        return RankPitchers(season, pitcher => pitcher.GetSeasonVorp(leagueEra));
    }

    /// <summary>Whether he has played in more than half of the season's games so far. Each of his counts as two.</summary>
    public static bool IsRegular(BaseballSeason season, BaseballBatter batter) => batter.SeasonGames > season.CurrentDay;

    private static bool IsYoung(SportsPlayer player) => player.Age <= YoungAge;

    /// <summary>
    /// The cast to a nullable tuple is what makes an empty ranking answer null. Without it
    /// FirstOrDefault would return a tuple holding two nulls, which callers could not tell from a
    /// winner by asking for null.
    /// </summary>
    private static (BaseballTeam Team, T Player)? First<T>(IEnumerable<(BaseballTeam Team, T Player)> ranking) =>
        ranking.Select(nominee => ((BaseballTeam, T)?)nominee).FirstOrDefault();
}
