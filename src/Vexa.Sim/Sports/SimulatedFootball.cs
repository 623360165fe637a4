/*
 * Answers for football what a simulated career has to ask of its sport, with one league form for
 * all seasons. The hooks around a day, the choice of a future and the preview keep the base
 * class's empty answers, so a coach passed in has no part in them. DescribePlayers fills the
 * report's Footballers, from which DescribeSeason then names its leaders, while the season's fault
 * check reads the teams themselves. The recap is whatever the shared commentator holds at that
 * moment, whichever game is passed in, so it has to be fetched before he speaks about another.
 */
using System.Globalization;

namespace Vexa.Sim;

public sealed class SimulatedFootball : SimulatedSport
{
    /// <summary>
    /// Serves as the count of the position title in the form: one winner for each position.
    /// </summary>
    private const int Positions = 15;

    /// <summary>Of a club in a season.</summary>
    private const int FewestSacks = 8;

    /// <summary>
    /// The second argument of Enumerable.Range is a count and not an end; here the list runs from 1
    /// to 14.
    /// </summary>
    private static readonly LeagueForm Form = new(
        16, 34, 120, [4, 2, 1], [1, 1, 1], [.. Enumerable.Range(1, 14)], [],
        [
            (FootballPlayer.TitlePlayerWeek, 11),
            (FootballPlayer.TitlePlayerMonth, 3),
            (FootballPlayer.TitlePlayerAllStar, 20),
            (FootballPlayer.TitlePlayerPositionYear, Positions),
            (FootballPlayer.TitlePlayerMvp, 1),
            (FootballPlayer.TitlePlayerMvpCandidate, 3),
        ],
        [(FootballPlayer.TitlePlayerRookieYear, 1)],
        []);

    public override GameType Type => GameType.Football;

    public override int DraftOpeningDay => 2;

    /// <summary>
    /// The rules play no part: the career is founded from the city and the coach's name alone.
    /// </summary>
    public override Task<CareerStepResult> Found(City city, string coachName, CareerRules rules) =>
        FootballGenerator.FoundCareer(city, coachName);

    public override LeagueForm GetForm(Season season) => Form;

    public override GameReport Describe(GameScore game, int day, string phase)
    {
        FootballGameScore score = (FootballGameScore)game;
        // The dictionaries also hold figures that aren't plays, under lower keys. Everything from
        // GameStatPassingPlays upwards is added up, so a new figure with a higher key would count
        // as plays, too.
        int plays = score.HomeHitResults.Concat(score.VisitorHitResults).Where(stat => stat.Key >= FootballSide.GameStatPassingPlays).Sum(stat => stat.Value);
        // The final score stands in for the list of periods as its only entry: 24 to 17 becomes
        // [[24, 17]].
        return new GameReport(
            day, phase, score.HomeTeamId, score.VisitorTeamId, score.FinalHomeTeamScore, score.FinalVisitorTeamScore,
            [[score.FinalHomeTeamScore, score.FinalVisitorTeamScore]], plays)
        {
            Runs = CountPlays(score, FootballSide.GameStatRushingPlays),
            Passes = CountPlays(score, FootballSide.GameStatPassingPlays),
        };
    }

    public override void DescribePlayers(Season season, SeasonReport report) =>
        report.Footballers = [.. ((FootballSeason)season).ListTeams.SelectMany(team => team.ListPlayers.Select(player => Describe(team, player)))];

    public override string DescribeSeason(SeasonReport report)
    {
        // Totals decide, not averages, and MaxBy keeps the first of equals. Where Footballers is
        // null, the names and yards in the sentence stay blank.
        FootballerReport? passer = report.Footballers?.MaxBy(player => player.PassingYards);
        FootballerReport? runner = report.Footballers?.MaxBy(player => player.RushingYards);
        FootballerReport? receiver = report.Footballers?.MaxBy(player => player.ReceivingYards);
        return string.Create(CultureInfo.InvariantCulture,
            $"{passer?.Name} throws {passer?.PassingYards} yards, {runner?.Name} runs {runner?.RushingYards}, {receiver?.Name} catches {receiver?.ReceivingYards}");
    }

    /// <summary>The paper has none. These are the commentator's last words.</summary>
    public override NewsArticle WriteRecap(Season season, GameScore game) =>
        new() { Title = "On the air", Content = FootballDataContainer.Instance.Commentator.GetMessageToDisplay().Replace("\n", "<br/>", StringComparison.Ordinal) };

    public override IEnumerable<string> FindFaults(GameScore game)
    {
        FootballGameScore score = (FootballGameScore)game;
        // Both ends are excluded: a distance of 1 or of FieldLength − 1 is still on the field,
        // while 0 and FieldLength itself are faults.
        if (score.HomeStrategiesResults.Concat(score.VisitorStrategiesResults).Any(play => play.DistanceToGoal is < 1 or >= FootballGame.FieldLength))
        {
            yield return "a play began outside the field";
        }

        if (score.HomeHitResults.Count == 0 || score.VisitorHitResults.Count == 0)
        {
            yield return "a team never had the ball";
        }
    }

    public override IEnumerable<string> FindFaults(Season season, SeasonReport report)
    {
        List<FootballTeam> teams = ((FootballSeason)season).ListTeams;
        // Yards that a team throws are yards that its own receivers gain, so the two figures must
        // be exactly equal. Find stops at the first team for which they aren't, and only that one
        // is named.
        if (teams.Find(team => FootballStatsEngine.GetTeamAveragePassingYards(team) != FootballStatsEngine.GetTeamTotalReceivingYards(team)) is { } team)
        {
            yield return $"{team} have thrown other passes than they have caught";
        }

        // Summed over the league, so one club with few sacks does no harm as long as the others
        // make up for it. The limit grows with the league: 32 clubs would need 32 × 8 = 256.
        int sacks = teams.Sum(team => team.ListPlayers.Sum(player => player.SeasonDefenseSacks));
        if (sacks < teams.Count * FewestSacks)
        {
            yield return $"{sacks} sacks aren't football";
        }

        // A substitute without a tackle is normal, so a position is reported only when all its
        // players in the whole league have none. Only the first such position is named, and one
        // that nobody plays forms no group and isn't looked at.
        IEnumerable<IGrouping<int, FootballPlayer>> defenders = teams.SelectMany(team => team.ListPlayers).Where(player => player.IsDefensive()).GroupBy(player => player.PlayerPosition);
        if (defenders.FirstOrDefault(position => position.All(player => player.SeasonDefenseTkl == 0)) is { } idle)
        {
            yield return $"nobody at position {idle.Key} has tackled anybody";
        }

        if (teams.Exists(team => !team.IsLineupInOrder()))
        {
            yield return "a team has somebody on the field where he doesn't belong";
        }
    }

    /// <summary>
    /// Needs no cast, since the games played are known of every SportsPlayer.
    /// </summary>
    public override double[] GetCareerFigures(SportsPlayer player) => [player.PlayedGames];

    /// <summary>
    /// Home first, then visitors. A team without an entry for this figure counts 0 instead of
    /// throwing, so 30 home runs and no entry for the visitors give [30, 0].
    /// </summary>
    private static int[] CountPlays(FootballGameScore score, int stat) =>
        [score.HomeHitResults.GetValueOrDefault(stat), score.VisitorHitResults.GetValueOrDefault(stat)];

    /// <summary>
    /// Matched by position like the basketball report, but here attempts come before what was made,
    /// for passes as for field goals.
    /// </summary>
    private static FootballerReport Describe(FootballTeam team, FootballPlayer player) => new(
        player.Id, player.Name, team.Id, player.Age, player.PlayerPosition, player.GetPlayerRating(), player.PlayerLevel, player.CurrentContract?.Money ?? 0,
        player.SeasonGames, player.SeasonGameScore, player.SeasonPassingAttempts, player.SeasonPassingMade, player.SeasonPassingTotalYards,
        player.SeasonPassingTouchdown, player.SeasonPassingInterceptions, player.SeasonPassingSacks, player.SeasonRushingAttempts, player.SeasonRushingYards,
        player.SeasonRushedTouchdown, player.SeasonReceivingTargets, player.SeasonReceivingReceptions, player.SeasonReceivingYards,
        player.SeasonReceivedTouchdown, player.SeasonDefenseSacks, player.SeasonDefenseTkl, player.SeasonFgAttempts, player.SeasonFgMade, player.SeasonPuntsMade);
}
