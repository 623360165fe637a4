/*
 * Tells the simulator how baseball differs: what a year consists of, how games and players are put
 * into reports, and which results are too odd to be true. A career picks this class by its sport
 * and calls it through SimulatedSport. Form holds the counts that a season is expected to show.
 * The two FindFaults look at a single game and at a whole season, and yield a sentence for each
 * fault while the caller enumerates them. Apart from constants it keeps nothing, so the season,
 * game or report has to be passed in each time.
 */
using System.Globalization;

namespace Vexa.Sim;

public sealed class SimulatedBaseball : SimulatedSport
{
    /// <summary>They have the same number as the titles of the batters by position.</summary>
    private const int SavesTitles = 1;

    private const int Outs = 3;
    /// <summary>
    /// The limits from here on are averages per team or player and game, which FindFaults holds
    /// against a finished season.
    /// </summary>
    private const double LeastRunsOfTeam = 2.2;
    private const double MostRunsOfTeam = 5.5;
    private const double MostStealsPerGame = 0.75;

    /// <summary>
    /// Eighty-two days, at least 18 players in a club, 90 picks, four playoff rounds and no
    /// magazine. The two lists of rounds belong together by index: the first round has two series
    /// that need one win, the last has one that needs four. Change their lengths together.
    /// </summary>
    private static readonly LeagueForm Form = new(
        82, 18, 90, [2, 4, 2, 1], [1, 3, 4, 4], LeagueForm.WeeklyRankings, [],
        [
            (BaseballPlayer.TitlePlayerWeek, 24),
            (BaseballPlayer.TitlePlayerMonth, 4),
            (BaseballPlayer.TitleAllStar, 36),
            (BaseballPlayer.TitleMvp, 2),
            (BaseballPlayer.TitleMvpCandidate, 6),
            (BaseballBatter.BatterTitleDefenderYear, 8),
            (BaseballBatter.BatterTitlePositionYear, 9 + SavesTitles),
            (BaseballPitcher.PitcherTitleCloserYear, 1),
        ],
        [(BaseballPlayer.TitleRookieYear, 2)],
        []);

    public override GameType Type => GameType.Baseball;

    /// <summary>
    /// On this day of the season the career opens the draft room, before the day is played.
    /// </summary>
    public override int DraftOpeningDay => 20;

    /// <summary>
    /// The rules stop here, as the generator takes none; the command line refuses baseball together
    /// with rules of basketball.
    /// </summary>
    public override Task<CareerStepResult> Found(City city, string coachName, CareerRules rules) =>
        BaseballGenerator.FoundCareer(city, coachName);

    public override LeagueForm GetForm(Season season) => Form;

    public override GameReport Describe(GameScore game, int day, string phase)
    {
        BaseballGameScore score = (BaseballGameScore)game;
        // The visitors' innings set the list, because the home team may have no entry for the last
        // one; CountRuns then gives 0. Each pair holds the home team's runs first, then the
        // visitors'.
        List<int[]> innings = [.. score.VisitorHitResults.Keys.Order().Select(inning => new[] { CountRuns(score.HomeHitResults, inning), CountRuns(score.VisitorHitResults, inning) })];
        int entries = score.HomeHitResults.Values.Concat(score.VisitorHitResults.Values).Sum(hits => hits.Count);
        return new GameReport(day, phase, score.HomeTeamId, score.VisitorTeamId, score.HomeTeamScore, score.VisitorTeamScore, innings, entries);
    }

    public override void DescribePlayers(Season season, SeasonReport report)
    {
        BaseballSeason baseballSeason = (BaseballSeason)season;
        report.Batters = [.. baseballSeason.ListTeams.SelectMany(team => team.ListBatters.Select(batter => Describe(team, batter)))];
        report.Pitchers = [.. baseballSeason.ListTeams.SelectMany(team => team.ListPitchers.Select(pitcher => Describe(team, pitcher)))];
    }

    /// <summary>
    /// The minimum of at-bats and innings keeps somebody with a few lucky days from leading. 150
    /// hits in 500 at-bats print as .300, and 30 runs in 100 innings as 2.70. If nobody qualifies,
    /// the name stays empty and the divisor 1 prevents a division by zero.
    /// </summary>
    public override string DescribeSeason(SeasonReport report)
    {
        BatterReport? hitter = report.Batters?.Where(batter => batter.AtBats > 200).MaxBy(batter => (double)batter.Hits / batter.AtBats);
        BatterReport? slugger = report.Batters?.MaxBy(batter => batter.Homeruns);
        PitcherReport? pitcher = report.Pitchers?.Where(candidate => candidate.Innings > 80).MinBy(candidate => candidate.Runs / candidate.Innings);
        return string.Create(CultureInfo.InvariantCulture,
            $"{hitter?.Name} hits {(double)(hitter?.Hits ?? 0) / (hitter?.AtBats ?? 1):.000}, {slugger?.Name} {slugger?.Homeruns} home runs, {pitcher?.Name} allows {9.0 * (pitcher?.Runs ?? 0) / (pitcher?.Innings ?? 1):0.00} runs in nine innings");
    }

    public override NewsArticle? WriteRecap(Season season, GameScore game) => Career.Articles.GetArticleById(game.Id);

    public override IEnumerable<string> FindFaults(GameScore game)
    {
        BaseballGameScore score = (BaseballGameScore)game;
        // The home team's last inning is exempt, since it may end early or not be played: with an
        // InningsCount of 9, its entries from 9 on aren't checked, while the visitors' all are.
        if (score.VisitorHitResults.Concat(score.HomeHitResults.Where(inning => inning.Key < score.InningsCount)).Any(inning => inning.Value.Count(hit => hit.IsOut) != Outs))
        {
            yield return "an inning doesn't have three outs";
        }
    }

    public override IEnumerable<string> FindFaults(Season season, SeasonReport report)
    {
        BaseballSeason baseballSeason = (BaseballSeason)season;
        int scored = baseballSeason.GetAllBatters().Sum(batter => batter.SeasonRuns);
        // Earned and unearned runs are kept apart for pitchers, so both are needed to match what
        // the batters scored.
        int allowed = baseballSeason.GetAllPitchers().Sum(pitcher => pitcher.SeasonRuns + pitcher.SeasonNotEarnedRuns);
        // A tenth may differ: for 9840 runs scored, up to 984. No runs at all are a fault by
        // themselves, as 0 against 0 would otherwise agree.
        if (scored == 0 || Math.Abs(scored - allowed) > scored / 10)
        {
            yield return $"{scored} runs were scored, but {allowed} allowed";
        }

        // The days stand for the games of each team. 9840 runs by 30 teams in 82 days are 4.0,
        // well within the limits. The cast comes first, so both divisions keep their fractions.
        double runs = (double)scored / baseballSeason.ListTeams.Count / baseballSeason.DaysInSeason;
        if (runs is < LeastRunsOfTeam or > MostRunsOfTeam)
        {
            yield return $"a team scores {runs:0.0} runs in a game";
        }

        int steals = baseballSeason.GetAllBatters().Max(batter => batter.SeasonSteals);
        // In 82 days 61 steals pass and 62 don't, as the limit is 61.5.
        if (steals > baseballSeason.DaysInSeason * MostStealsPerGame)
        {
            yield return $"somebody steals {steals} bases";
        }

        // Doubles, home runs, triples: the comparison below relies on this order.
        int[] longHits =
        [
            baseballSeason.GetAllBatters().Sum(batter => batter.SeasonDoubleHits),
            baseballSeason.GetAllBatters().Sum(batter => batter.SeasonHomeruns),
            baseballSeason.GetAllBatters().Sum(batter => batter.SeasonTripleHits),
        ];
        // Doubles have to outnumber home runs, and home runs have to be more than three times the
        // triples: 1500, 1000 and 300 pass, but with 340 triples 1000 isn't above 1020.
        if (longHits[0] <= longHits[1] || longHits[1] <= 3 * longHits[2])
        {
            yield return $"{longHits[0]} doubles, {longHits[1]} home runs and {longHits[2]} triples aren't baseball";
        }
    }

    /// <summary>
    /// The places mean different things for the two kinds: the fourth figure is home runs for a
    /// batter but runs for a pitcher. Compare a player's figures only with those of his own kind.
    /// </summary>
    public override double[] GetCareerFigures(SportsPlayer player) => player switch
    {
        BaseballBatter { CareerLine: var line } => [player.PlayedGames, line.AtBat, line.Hits, line.Homeruns, line.Walks, line.Steals],
        BaseballPitcher { CareerLine: var line } => [player.PlayedGames, line.Innings, line.Hits, line.Runs, line.Walks, line.Strikeouts],
        _ => [],
    };

    private static int CountRuns(Dictionary<int, List<GameHit>> hitResults, int inning) =>
        hitResults.GetValueOrDefault(inning)?.Count(hit => hit.Result == GameHit.Run) ?? 0;

    /// <summary>
    /// A batter without a contract is reported with a pay of 0.
    /// </summary>
    private static BatterReport Describe(BaseballTeam team, BaseballBatter batter) => new(
        batter.Id, batter.Name, team.Id, batter.Age, batter.PreferredPosition, batter.GetPlayerRating(), batter.PlayerLevel, batter.CurrentContract?.Money ?? 0,
        batter.SeasonGames / 2, batter.SeasonAtBat, batter.SeasonRuns, batter.SeasonHits, batter.SeasonDoubleHits, batter.SeasonTripleHits, batter.SeasonHomeruns,
        batter.SeasonRbi, batter.SeasonWalks, batter.SeasonStrikeouts, batter.SeasonSteals, batter.SeasonStealsAttempts);

    private static PitcherReport Describe(BaseballTeam team, BaseballPitcher pitcher) => new(
        pitcher.Id, pitcher.Name, team.Id, pitcher.Age, pitcher.GetPositionLetter(), pitcher.GetPlayerRating(), pitcher.PlayerLevel, pitcher.CurrentContract?.Money ?? 0,
        pitcher.SeasonGames / 2, pitcher.SeasonInningsPlayed, pitcher.SeasonWins, pitcher.SeasonLoses, pitcher.SeasonSaves, pitcher.SeasonRuns, pitcher.SeasonNotEarnedRuns,
        pitcher.SeasonHits, pitcher.SeasonHomeruns, pitcher.SeasonWalks, pitcher.SeasonStrikeouts);
}
