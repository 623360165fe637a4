/*
 * Plays football games between two newly generated clubs and checks possession, score, clock and
 * statistics. Some tests move the ball with IncreaseDriveCounter and the clock with
 * AddSecondsPlayed, others call whole plays through PlayNextAction. Distances run from the side on
 * offense to the goal it attacks, so a change of possession also turns the field round. A new game
 * has the home side on offense, 65 yards out, and several expected figures derive from that.
 */
namespace Vexa.Game.Tests.Football;

public sealed class FootballGameTests
{
    [Fact]
    public void The_ball_changes_hands_after_a_touchdown_and_after_four_plays()
    {
        using TestWorld world = new();
        FootballGame game = CreateGame();

        // 65 - 10 leaves 55 yards, and a gain of ten also starts a new set of plays: play 0 with
        // 10 yards to go.
        Assert.False(game.IncreaseDriveCounter(10));
        Assert.Equal(new FootballSituation(55, 0, 10), game.Situation);
        Assert.True(game.IncreaseDriveCounter(55));
        Assert.Equal((7, 0), (game.Home.Score, game.Visitor.Score));
        Assert.False(game.IsHomeOnOffense);
        Assert.InRange(game.DistanceToGoal, 48, 81);

        int distance = game.DistanceToGoal;
        for (int play = 0; play < 4; play++)
        {
            Assert.False(game.IsHomeOnOffense);
            game.IncreaseDriveCounter(1);
        }

        Assert.True(game.IsHomeOnOffense);
        // The visitors stop at distance - 4, and the home side sees that spot from the other end:
        // 60 yards become 56, then 100 - 56 = 44.
        Assert.Equal(new FootballSituation(FootballGame.FieldLength - distance + 4, 0, 10), game.Situation);
    }

    [Fact]
    public void Nobody_is_pushed_out_of_the_field()
    {
        using TestWorld world = new();
        FootballGame game = CreateGame();

        // 65 + 60 would be 125, but the distance is capped at 99. This loss already counts as the
        // first of four plays, so three more give the ball away, 100 - 99 = 1 yard from the goal.
        game.IncreaseDriveCounter(-60);
        Assert.Equal(99, game.DistanceToGoal);
        for (int play = 0; play < 3; play++)
        {
            game.IncreaseDriveCounter(-5);
        }

        Assert.False(game.IsHomeOnOffense);
        Assert.Equal(1, game.DistanceToGoal);
    }

    [Fact]
    public void A_tie_is_played_on_until_somebody_scores()
    {
        using TestWorld world = new();
        FootballGame game = CreateGame();
        while (!game.IsOvertime)
        {
            game.AddSecondsPlayed(200);
        }

        Assert.False(game.IsFinished);
        game.IncreaseDriveCounter(99);

        Assert.True(game.IsFinished);
        Assert.Equal((7, 0), (game.Home.Score, game.Visitor.Score));
        Assert.All(game.Home.Offense.Concat(game.Visitor.Defense), player => Assert.Equal(1, player.SeasonGames));
        Assert.Contains(game.Home.Team.ListPlayers, player => player.SeasonGames == 0);
    }

    [Fact]
    public void A_touchdown_in_the_last_second_counts()
    {
        using TestWorld world = new();
        FootballGame game = CreateGame();
        // This touchdown hands the ball to the visitors, so the same gain at the end of the test
        // is theirs and levels the score.
        game.IncreaseDriveCounter(99);
        while (game.CurrentQuarter < 4)
        {
            game.AddSecondsPlayed(200);
        }

        game.AddSecondsPlayed(199);
        game.IncreaseDriveCounter(99);

        Assert.True(game.IsOvertime, "7 to 7, and not 7 to 0.");
        Assert.False(game.IsFinished);
    }

    [Fact]
    public void What_a_play_has_brought_belongs_to_whoever_had_the_ball()
    {
        using TestWorld world = new();
        FootballGameStrategies playbook = FootballDataContainer.Instance.GameStrategies;
        FootballGame game = CreateGame();
        FootballGameStrategy pass = playbook.ListOffenseStrategies.First(play => play.Type == FootballGameStrategy.TypePassingLongPlay);
        while (!game.IsFinished)
        {
            (FootballSide offense, FootballSide defense) = (game.Offense, game.Defense);
            (int offenseBefore, int defenseBefore) = (offense.StrategiesResults.Count, defense.StrategiesResults.Count);
            game.PlayNextAction(pass, playbook.ListDefenseStrategies[0]);
            // Both sides were taken before the play because the play itself may swap them.
            Assert.Equal((offenseBefore + 2, defenseBefore), (offense.StrategiesResults.Count, defense.StrategiesResults.Count));
        }

        Assert.Equal(game.Home.Stats[FootballSide.GameStatPassingYards], game.Home.Team.ListPlayers.Sum(player => player.SeasonReceivingYards));
    }

    [Theory]
    [InlineData(30, true)]
    [InlineData(55, false)]
    public void No_kick_is_longer_than_64_yards(int distanceToGoal, bool canBeGood)
    {
        using TestWorld world = new();
        // He has made 100 of 100 at 90 yards a kick, so his record cannot explain the miss from
        // 55.
        FootballPlayer kicker = new() { CareerFgAttempts = 100, CareerFgMade = 100, CareerFgYards = 9000 };

        Assert.Equal(canBeGood, FootballGameHelper.TryToKickForFieldGoal(kicker, distanceToGoal));
        Assert.False(FootballGameHelper.TryToKickForFieldGoal(new FootballPlayer(), distanceToGoal), "Who never kicks misses.");
    }

    [Theory]
    [InlineData(90, 10, 30, 50)]
    [InlineData(90, 30, 50, 70)]
    [InlineData(60, 10, 60, 80)]
    [InlineData(40, 30, 80, 80)]
    public void It_matters_where_a_punt_is_kicked_and_by_whom(int distanceToGoal, int punterYards, int leastLeft, int mostLeft)
    {
        using TestWorld world = new();
        FootballGame game = CreateGame();
        game.IncreaseDriveCounter(game.DistanceToGoal - distanceToGoal);
        FootballPlayer punter = game.Offense.Team.ListPlayers.First(player => player.PlayerPosition == FootballPlayer.PositionKickoffReturner);
        (punter.CareerPuntsMade, punter.CareerPuntsYards, punter.PotentialBonus) = (10, 10 * punterYards, 0);
        FootballGameStrategies playbook = FootballDataContainer.Instance.GameStrategies;

        game.PlayNextAction(playbook.ListOffenseStrategies.First(play => play.Type == FootballGameStrategy.TypePunt), playbook.ListDefenseStrategies[0]);

        Assert.False(game.IsHomeOnOffense);
        // A punter averaging 10 gains 20 to 40 yards here, one averaging 30 gains 40 to 60. From
        // 90 out the receivers have 10 plus that gain to go. From 40 out the better punter reaches
        // the goal line, and the ball is placed 80 yards away.
        Assert.InRange(game.DistanceToGoal, leastLeft, mostLeft);
    }

    private static FootballGame CreateGame() => new(SampleFootballCareer.CreateTeam("Akron"), SampleFootballCareer.CreateTeam("Boise"));
}
