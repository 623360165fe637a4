/*
 * Answers for basketball what a simulated career has to ask of its sport: how it is founded, what
 * form its league has, what happens around a day, and how games and seasons become reports. The
 * simulation hands over general seasons and scores, which are cast here to the basketball types,
 * so those of another sport end in an InvalidCastException. No instance state is kept.
 * DescribePlayers has to fill the report before DescribeSeason or the season's fault check reads
 * its players. Faults are yielded lazily, so a check runs only as far as the caller enumerates it.
 */
using System.Globalization;

namespace Vexa.Sim;

public sealed class SimulatedBasketball : SimulatedSport
{
    /// <summary>
    /// Spread into both league forms below, so a change here moves clubs and colleges alike. It has
    /// to stand above them: static fields are initialised in the order of the text, and spreading
    /// an array that is still null would throw while the type is being initialised.
    /// </summary>
    private static readonly (int Title, int Count)[] CommonAwards =
    [
        (BasketballPlayer.TitleAllStar, 20),
        (BasketballPlayer.TitleMvp, 1),
        (BasketballPlayer.TitleMvpCandidate, 3),
        (BasketballPlayer.TitlePositionYear, 5),
        (BasketballPlayer.TitleAllDefenseTeam, 5),
        (BasketballPlayer.TitleDefenderYear, 1),
        (BasketballPlayer.TitleScoringTitle, 1),
        (BasketballPlayer.TitleReboundsTitle, 1),
        (BasketballPlayer.TitleAssistsTitle, 1),
        (BasketballPlayer.TitleSixthMan, 1),
    ];

    /// <summary>
    /// A title belongs in CommonAwards only if its count is the same in both forms. The player of
    /// the week isn't there because he counts 12 here and 5 for the colleges.
    /// </summary>
    private static readonly LeagueForm Clubs = new(
        82, 10, 60, [8, 4, 2, 1], [3, 4, 4, 4], LeagueForm.WeeklyRankings, [20, 41, 58, 75],
        [
            .. CommonAwards,
            (BasketballPlayer.TitlePlayerWeek, 12),
            (BasketballPlayer.TitlePlayerMonth, 3),
            (BasketballPlayer.TitleLongRangeShow, 1),
            (BasketballPlayer.TitleDunkShow, 1),
            (BasketballPlayer.TitleUltimateDuel, 1),
        ],
        [(BasketballPlayer.TitleRookieYear, 1), (BasketballPlayer.TitleMostImprovedPlayer, 1)],
        [(BasketballPlayer.TitleCoverAthlete, 1)]);

    /// <summary>
    /// The freshman's title stands among the general awards here, while the clubs' rookie title has
    /// its place in the second list, which is empty for colleges.
    /// </summary>
    private static readonly LeagueForm Colleges = new(
        32, 10, 0, [8, 4, 2, 1], [1, 1, 1, 1], [], [],
        [.. CommonAwards, (BasketballPlayer.TitlePlayerWeek, 5), (BasketballPlayer.TitlePlayerMonth, 1), (BasketballPlayer.TitleCollegeFreshmanYear, 1)],
        [],
        [(BasketballPlayer.TitleCoverAthlete, 0)]);

    public override GameType Type => GameType.Basketball;

    public override int DraftOpeningDay => BasketGameConsts.DraftOpeningDay;

    /// <summary>
    /// The team's name is looked up from the city and from the mode of the same rules that go into
    /// the plan, so name and rules can't disagree about the mode.
    /// </summary>
    public override Task<CareerStepResult> Found(City city, string coachName, CareerRules rules) => CareerFounder.Found(new CareerPlan
    {
        City = city,
        TeamName = CareerIdeas.GetTeamName(city, rules.Mode),
        CoachName = coachName,
        Rules = rules,
    });

    public override LeagueForm GetForm(Season season) => season.Mode.IsCollege ? Colleges : Clubs;

    /// <summary>
    /// The coach's work comes before the day is played because he may take the team over for it:
    /// TourCoach clears IsCoachReplaced here and sets it again in EndDay.
    /// </summary>
    public override async Task BeginDay(Season season, ISimulatedCoach? coach)
    {
        if (coach is not null)
        {
            await coach.BeginDay((BasketballSeason)season);
        }
    }

    /// <summary>
    /// CarelessCoach answers even when the career has no coach. He is awaited before the coach's
    /// own EndDay, so his answers still fall into the time in which a TourCoach holds the team.
    /// </summary>
    public override async Task EndDay(Season season, ISimulatedCoach? coach)
    {
        BasketballSeason basketballSeason = (BasketballSeason)season;
        await CarelessCoach.Answer(basketballSeason, BetweenGames.Find(basketballSeason));
        coach?.EndDay(basketballSeason);
    }

    /// <summary>
    /// The coach is asked first. FindNextPost gets its turn only when there is no coach or he
    /// returns null, so a coach with choices of his own is never moved by it. Null from both means
    /// that nothing is chosen.
    /// </summary>
    public override SeasonChoices? ChooseFuture(Season season, ISimulatedCoach? coach) =>
        coach?.ChooseFuture((BasketballSeason)season) ?? FindNextPost((BasketballSeason)season);

    public override GameReport Describe(GameScore game, int day, string phase)
    {
        BasketballGameScore score = (BasketballGameScore)game;
        // Zip pairs the lists quarter by quarter and stops at the shorter one: 25 and 30 at home
        // against 20 and 28 become [25, 20] and [30, 28], with the home team first as in the ids
        // and final scores.
        return new GameReport(
            day, phase, score.HomeTeamId, score.VisitorTeamId, score.FinalHomeTeamScore, score.FinalVisitorTeamScore,
            [.. score.ListQuarterHomeScores.Zip(score.ListQuarterVisitorScores, (home, visitor) => new[] { home, visitor })], score.StepsPlayed);
    }

    /// <summary>
    /// Reads the rosters as they stand at the call, so it has to run while the season still holds
    /// its final figures; somebody on no team's roster is missing. The minor team comes from the
    /// running career and not from the season passed in.
    /// </summary>
    public override void DescribePlayers(Season season, SeasonReport report)
    {
        report.MinorTeam = MinorTeamReport.OfCareer();
        report.Players = [.. ((BasketballSeason)season).ListTeams.SelectMany(team => team.ListPlayers.Select(player => Describe(team, player)))];
    }

    public override string DescribeSeason(SeasonReport report)
    {
        // The average decides, not the total: 1300 points in 50 games (26.0) beat 2000 in 80
        // (25.0). Players without a game are dropped first, as 0 by 0 would be NaN. If nobody is
        // left, the scorer is null, and the sentence has a blank name and 0.0.
        PlayerReport? scorer = report.Players.Where(player => player.Games > 0).MaxBy(player => (double)player.Points / player.Games);
        string? mvpId = report.Awards.Find(award => award.Code == BasketballPlayer.TitleMvp)?.Player;
        return string.Create(CultureInfo.InvariantCulture,
            $"{report.Players.Find(player => player.Id == mvpId)?.Name} is the most valuable player, {scorer?.Name} scores {(scorer is null ? 0 : (double)scorer.Points / scorer.Games):0.0} a game");
    }

    /// <summary>
    /// Null when either team isn't found in the season. The last pattern, "is var", matches
    /// whatever it gets and only gives the preview a name; it is no null check.
    /// </summary>
    public override NewsArticle? WritePreview(Season season, GameScore game) =>
        season.GetTeamById<BasketballTeam>(game.VisitorTeamId) is { } visitor && season.GetTeamById<BasketballTeam>(game.HomeTeamId) is { } home
        && MatchPreview.Of((BasketballSeason)season, visitor, home) is var preview
            ? new NewsArticle { Author = preview.Reporter, Content = preview.Quote }
            : null;

    public override NewsArticle? WriteRecap(Season season, GameScore game) =>
        Career.BasketballArticles.CreateArticleFromGameScore((BasketballSeason)season, (BasketballGameScore)game);

    public override IEnumerable<string> FindFaults(GameScore game)
    {
        BasketballGameScore score = (BasketballGameScore)game;
        // Each side is compared on its own, so two points booked for the wrong team are found
        // although the sum of both teams is right.
        if (score.HomeTeamStats.Values.Sum(line => line.PointsMade) != score.FinalHomeTeamScore
            || score.VisitorTeamStats.Values.Sum(line => line.PointsMade) != score.FinalVisitorTeamScore)
        {
            yield return "the players' points of a game don't add up to its score";
        }

        // A basket counts for the five on the floor and against their five opponents: a three
        // gives 5 × 3 − 5 × 3 = 0. Only both teams together cancel out; a win by 10 leaves +50 on
        // one side and −50 on the other.
        if (score.HomeTeamStats.Values.Concat(score.VisitorTeamStats.Values).Sum(line => line.PlusMinus) != 0)
        {
            yield return "the plus-minus of a game doesn't add up to 0";
        }
    }

    public override IEnumerable<string> FindFaults(Season season, SeasonReport report) =>
        FindFaultsOfPlayers((BasketballSeason)season, report).Concat(FindWrongSeeds(report));

    /// <summary>
    /// Totals and not averages, because an average can fall from one game to the next. A player of
    /// another sport gets an empty array instead of an exception.
    /// </summary>
    public override double[] GetCareerFigures(SportsPlayer player) => player is BasketballPlayer basketballPlayer
        ?
        [
            player.PlayedGames, basketballPlayer.GetTotalPointsMade(), basketballPlayer.GetTotalRebounds(), basketballPlayer.GetTotalAssists(),
            basketballPlayer.GetTotalSteals(), basketballPlayer.GetTotalBlocks(),
        ]
        : [];

    /// <summary>
    /// The arguments are matched by position, so their order has to follow the report's
    /// constructor. Shots made come before attempts here, and a player without a contract earns 0.
    /// </summary>
    private static PlayerReport Describe(BasketballTeam team, BasketballPlayer player) => new(
        player.Id, player.Name, team.Id, player.Age, player.Position, player.GetPlayerRating(), player.PlayerLevel, player.CurrentContract?.Money ?? 0,
        player.SeasonGames, player.SeasonStartedGames, player.GetSeasonPointsMade(), player.GetSeasonRebounds(), player.SeasonAssists, player.SeasonSteals, player.SeasonBlocks,
        player.SeasonFieldGoalsMade, player.SeasonFieldGoalsAttempts, player.Season3FieldGoalsMade, player.Season3FieldGoalsAttempts,
        player.SeasonFreeThrowsMade, player.SeasonFreeThrowsAttempts);

    private static IEnumerable<string> FindFaultsOfPlayers(BasketballSeason season, SeasonReport report)
    {
        // Threes are counted apart from twos: 5 twos, 2 threes and 4 free throws have to give 10 +
        // 6 + 4 = 20 points.
        foreach (PlayerReport player in report.Players.Where(player => player.Points != 2 * player.TwoMade + 3 * player.ThreeMade + player.FreeMade))
        {
            yield return $"{player.Name}'s points don't add up";
        }

        foreach (BasketballPlayer player in season.GetAllListPlayers())
        {
            // Somebody who hasn't played must have an average of 0. Without this case 0 by 0 would
            // be NaN, and since every comparison with NaN is false, a wrong average would pass
            // below.
            double average = player.SeasonGames == 0 ? 0 : (double)player.GetSeasonPointsMade() / player.SeasonGames;
            // The tolerance forgives the rounding of floating-point division, which may differ in
            // the last digits between two ways of calculating.
            if (Math.Abs(player.GetSeasonPtsPerGame() - average) >= 1e-9)
            {
                yield return $"{player.Name}'s average is not his total by games";
            }
        }
    }

    /// <summary>The best of each conference meets its eighth, and so on.</summary>
    private static IEnumerable<string> FindWrongSeeds(SeasonReport report)
    {
        // Ids have to be unique, or ToDictionary throws; a series that names a team missing from
        // the report throws in the lookups below.
        Dictionary<string, TeamReport> teams = report.Teams.ToDictionary(team => team.Id);
        foreach (SeriesReport series in report.Playoffs.Where(series => series.Round == 1))
        {
            TeamReport first = teams[series.First];
            TeamReport second = teams[series.Second];
            // The first team of a series has to be the one with no fewer wins. Equal records pass,
            // as wins alone don't tell who is ahead: 50 against 50 is fine, 49 against 50 is a
            // fault.
            if (first.Conference != second.Conference || first.Wins < second.Wins)
            {
                yield return $"{first.Name} and {second.Name} should not have met first";
            }
        }
    }

    /// <summary>A coach for hire who has lost his office goes to the best club that wants him.</summary>
    private static SeasonChoices? FindNextPost(BasketballSeason season) =>
        season.Mode.IsCoachForHire && DataContainer.Instance.GetPlayer() is { } coach && !season.CanKeepTeamInCareerMode(coach)
            ? new SeasonChoices(season.GetListAvailableTeamsForCoachCareer(coach).Last())
            : null;
}
