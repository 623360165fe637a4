/*
 * Covers what a finished match changes: ratings, records, player statistics, fans and the training
 * of rival teams. Most tests found a small league, act through the season or a booking helper, and
 * compare the totals afterwards. The longest one leaves a match, restarts the game from its saves,
 * resumes the match and books it twice, and the records must still show a single game.
 */
namespace Vexa.Game.Tests.Basketball;

public class SeasonResultsTests
{
    /// <summary>
    /// Two equal teams move by 16 points. A favourite 400 ahead gains only 2 for the expected win
    /// (2200 to 2202), and a home side 20 behind loses 16.
    /// </summary>
    [Theory]
    [InlineData(2000, 2000, true, 2016)]
    [InlineData(2000, 2000, false, 1984)]
    [InlineData(2200, 1800, true, 2202)]
    [InlineData(1990, 2010, false, 1974)]
    public void Elo_moves_by_the_surprise_and_keeps_its_sum(int home, int visitor, bool homeWins, int expectedHome)
    {
        using TestWorld world = new();
        BasketballTeam homeTeam = new();
        BasketballTeam visitorTeam = new();
        // AddElo takes a difference, so the gap to the wanted rating is added. The test therefore
        // doesn't depend on the rating a new team starts with.
        homeTeam.AddElo(home - homeTeam.Elo);
        visitorTeam.AddElo(visitor - visitorTeam.Elo);

        Elo.OnGameEnded(homeTeam, visitorTeam, homeWins);

        Assert.Equal(expectedHome, homeTeam.Elo);
        Assert.Equal(home + visitor, homeTeam.Elo + visitorTeam.Elo);
    }

    [Fact]
    public async Task A_match_that_was_left_and_resumed_counts_exactly_once()
    {
        using TestWorld world = new();
        BasketballSeason season = SmallLeague.Found();
        string coachTeamId = season.ListTeams[0].Id;
        BasketballGame left = TodaysMatch.Open(season)!;
        while (left.CurrentQuarter < 3)
        {
            left.PlayNextAction(null);
        }

        BasketballDataContainer.Instance.SaveCurrentGame(left);
        BasketballDataContainer.Instance.SaveSeason(true);
        DataContainer.Instance.RestartGame();

        // The restart makes the old objects stale, so the season, team and player are fetched
        // again by id before anything else is done with them.
        season = BasketballDataContainer.Instance.GetSeason()!;
        BasketballTeam coachTeam = season.GetTeamById(coachTeamId)!;
        BasketballPlayer trained = coachTeam.ListPlayers[0];
        int level = trained.GetTrainingLevel(BasketballPlayer.TrainingType.Rebounds);
        // Training happens between leaving and resuming on purpose: the level checked at the end
        // shows that booking the resumed match did not bring back the player as he was before.
        season.TrainPlayerFromTeam(trained, coachTeam, (int)BasketballPlayer.TrainingType.Rebounds);
        BasketballGame game = TodaysMatch.Open(season)!;
        Assert.Equal((left.HomeTeamScore, left.VisitorTeamScore, left.CurrentQuarter), (game.HomeTeamScore, game.VisitorTeamScore, game.CurrentQuarter));
        game.PlayToEnd();
        BookedMatch booked = await MatchBooking.Book(season, game);
        Assert.True(booked.Outcome.IsDone, booked.Outcome.Failure?.ToString());
        // A second booking of the same game must change nothing; the single win or loss, the
        // streak of one and the season games below rely on it.
        await MatchBooking.Book(season, game);
        Assert.Null(TodaysMatch.Open(season));
        Assert.True(season.HasToFinishDay);
        SmallLeague.FinishDay(season);

        SportsTeamStats record = season.GetTeamStatsById(coachTeamId)!;
        Assert.Equal(1, record.Wins + record.Loses);
        Assert.Equal(1, coachTeam.OverallWins + coachTeam.OverallLosses);
        Assert.Equal(booked.HasWon ? "W1" : "L1", coachTeam.Streak);
        // Points only pass from loser to winner, so the 16 teams still hold 16 * 1200 = 19200
        // together after a full day.
        Assert.Equal(16 * 1200, season.ListTeams.Sum(team => team.Elo));
        Assert.Equal(level + 1, trained.GetTrainingLevel(BasketballPlayer.TrainingType.Rebounds));
        Assert.All(coachTeam.ListPlayers, player => Assert.InRange(player.SeasonGames, 0, 1));
        // Field goals made must exclude three-pointers for this sum to hold: threes are added
        // separately at 3 points, not as an extra point on top of 2.
        Assert.Equal(
            game.GetTeamScore(coachTeamId),
            coachTeam.ListPlayers.Sum(player => 2 * player.SeasonFieldGoalsMade + 3 * player.Season3FieldGoalsMade + player.SeasonFreeThrowsMade));
        Assert.Equal(game.HomeTeamScore, season.GetGameDay(0)!.GetGameScoreById(booked.GameScoreId)!.FinalHomeTeamScore);
    }

    [Fact]
    public void Rivals_answer_a_star_only_when_they_can_pay_for_it()
    {
        using TestWorld world = new();
        BasketballSeason season = SmallLeague.Found();
        (BasketballTeam own, BasketballTeam rich, BasketballTeam poor) = (season.ListTeams[0], season.ListTeams[1], season.ListTeams[2]);
        rich.AddTrainingPoints(1000);
        poor.AddTrainingPoints(-poor.TrainingPoints);

        season.TrainPlayer(own.ListPlayers[0], own, (int)BasketballPlayer.TrainingType.Rebounds);

        // The coach's team trained one level, the rich rival answered with one, and the team that
        // began with no points could not.
        Assert.Equal((1, 1, 0), (CountStars(own), CountStars(rich), CountStars(poor)));
        // The poor team was set to zero above, so a positive balance shows that rivals also
        // receive points during the call.
        Assert.True(rich.TrainingPoints > 0 && poor.TrainingPoints > 0);

        static int CountStars(BasketballTeam team) => team.ListPlayers.Sum(player => player.TrainingReboundsLevel);
    }

    [Fact]
    public void Rivals_learn_every_skill_and_none_past_its_end()
    {
        using TestWorld world = new();
        BasketballTeam rival = SmallLeague.Found().ListTeams[1];
        BasketballSeason season = BasketballDataContainer.Instance.GetSeason()!;
        rival.AddTrainingPoints(1_000_000);

        for (int win = 0; win < 400; win++)
        {
            season.DoAiTraining(rival, hasWon: true);
        }

        // The highest level per skill must be exactly 5, which checks both that somebody reached
        // the end and that nobody went past it.
        Assert.All(Enum.GetValues<BasketballPlayer.TrainingType>(), skill => Assert.Equal(5, rival.ListPlayers.Max(player => player.GetTrainingLevel(skill))));
    }

    [Theory]
    [InlineData(10, false, 1)]
    [InlineData(100, false, 5)]
    [InlineData(100, true, 6)]
    public void Fans_follow_the_winner(int loserFans, bool isRivalry, int gained)
    {
        using TestWorld world = new();
        BasketballSeason season = SmallLeague.Found();
        BasketballTeam home = season.ListTeams[0];
        BasketballTeam visitor = season.ListTeams[1];
        visitor.Popularity = loserFans;
        int fans = home.Popularity;
        home.CreateNewRival(isRivalry ? visitor.Id : null);

        LeagueTable.Book(season, home, visitor, true);

        Assert.Equal(fans + gained, home.Popularity);
        Assert.Equal(1, season.ListTeamsStats[0].Wins);
    }
}
