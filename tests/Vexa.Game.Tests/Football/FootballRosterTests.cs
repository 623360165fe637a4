/*
 * Checks how a football roster is ordered, refilled, rated and developed. Clubs come from
 * SampleFootballCareer with a lineup already in place, while single players are generated or built
 * from bare career figures, because GetPlayerRating works from those figures. Train brings a
 * player to his limit for the tests that compare him before and after.
 */
namespace Vexa.Game.Tests.Football;

public sealed class FootballRosterTests
{
    [Fact]
    public void The_best_of_each_position_start_where_plays_look_for_them()
    {
        using TestWorld world = new();
        FootballTeam team = SampleFootballCareer.CreateTeam("Akron");
        FootballPlayer star = FootballPlayer.GeneratePlayer("Star", FootballPlayer.PositionQuarterback, SportsPlayer.PlayerLevelNormal, 1);
        // A UniqueId raises a quarterback's rating, which lets this player of normal level outrank
        // the generated ones. Adding him does not sort the roster, so he reaches index 0 only
        // through OrganizePositions.
        star.UniqueId = "star";
        team.AddNewPlayer(star);
        Assert.NotSame(star, team.ListPlayers[0]);

        team.OrganizePositions();

        Assert.Same(star, team.ListPlayers[0]);
        Assert.Equal([0, 1, 2, 3, 4, 4, 5, 5, 6, 6, 7], team.GetListPlayersOnOffense(true).Select(player => player.PlayerPosition));
        Assert.Equal([10, 10, 11, 11, 12, 12, 12, 13, 13, 14, 14], team.GetListPlayersOnDefense(true).Select(player => player.PlayerPosition));
        Assert.True(team.IsLineupInOrder());

        // A single day of injury is enough to cost him his place, but again only once the
        // positions are organized anew.
        star.InjuryDays = 1;
        team.OrganizePositions();

        Assert.NotSame(star, team.ListPlayers[0]);
        Assert.True(team.IsLineupInOrder());
    }

    [Fact]
    public void A_club_without_a_quarterback_looks_for_one()
    {
        using TestWorld world = new();
        FootballTeam team = SampleFootballCareer.CreateTeam("Akron");
        team.RemoveGivenPlayers(team.ListPlayers.FindAll(player => player.PlayerPosition == FootballPlayer.PositionQuarterback));

        Assert.Equal(("0", 2), team.ListTeamNeeds.MaxBy(need => need.Need));
        // The need is 2, but only one name is handed over, and one quarterback arrives.
        team.FillEmptyPlayerSpots(["Nobody"]);
        Assert.Single(team.ListPlayers, player => player.PlayerPosition == FootballPlayer.PositionQuarterback);
    }

    /// <summary>
    /// The gain from being a legend is not a fixed sum: at 60 of 100 it lifts 80 to 93, at 80 of
    /// 100 it lifts 94 only to 99.
    /// </summary>
    [Theory]
    [InlineData(100, 0, false, 50)]
    [InlineData(100, 60, false, 80)]
    [InlineData(100, 80, false, 94)]
    [InlineData(100, 60, true, 93)]
    [InlineData(100, 80, true, 99)]
    public void A_quarterback_is_rated_by_his_passes(int attempts, int made, bool isLegend, int rating)
    {
        using TestWorld world = new();
        FootballPlayer player = new() { CareerPassingAttempts = attempts, CareerPassingMade = made, UniqueId = isLegend ? "legend" : null };
        Assert.Equal(rating, player.GetPlayerRating());
    }

    [Fact]
    public void Playing_makes_nobody_worse()
    {
        using TestWorld world = new();
        FootballPlayer player = FootballPlayer.GeneratePlayer("Wall", FootballPlayer.PositionDefensiveEnd, SportsPlayer.PlayerLevelElite, 1.3);
        (player.Age, player.Potential) = (24, 0);
        // Potential is 0 at this point, so the season should bring no growth either, and the
        // rating can be compared for equality after sixteen games and a birthday.
        int rating = player.GetPlayerRating();
        for (int game = 0; game < 16; game++)
        {
            player.FinishGame(true, true, 0);
        }

        player.UpdatePlayerAfterSeason(false);

        Assert.Equal(25, player.Age);
        Assert.Equal(rating, player.GetPlayerRating());
    }

    [Fact]
    public void Training_and_potential_help_at_every_position()
    {
        using TestWorld world = new();
        foreach (int position in FootballPlayer.Positions)
        {
            // One set of figures serves all positions. Each rating draws on different ones, so a
            // new position whose rating reads another figure needs a starting value here too.
            FootballPlayer player = new()
            {
                PlayerPosition = position,
                Age = 21,
                CareerPassingAttempts = 100,
                CareerPassingMade = 50,
                CareerRushingAttempts = 100,
                CareerRushingYards = 400,
                CareerReceivingTargets = 100,
                CareerReceivingReceptions = 55,
                CareerFgAttempts = 100,
                CareerFgMade = 70,
                CareerPuntsMade = 100,
                CareerPuntsYards = 2000,
                OffensiveLinePassingRating = 70,
                OffensiveLineRunningRating = 70,
                DefensiveLinePassingRating = 70,
                DefensiveLineRunningRating = 70,
            };
            int rating = player.GetPlayerRating();

            Train(player);

            int trained = player.GetPlayerRating();
            Assert.InRange(trained, rating + 4, rating + 6);

            player.Potential = 4;
            // Each update adds a year, which takes him from 21 to 25. The gain is checked against
            // the trained rating, so it comes on top of the training.
            for (int year = 0; year < 4; year++)
            {
                player.UpdatePlayerAfterSeason(false);
            }

            Assert.InRange(player.GetPlayerRating(), trained + 1, trained + 8);
        }
    }

    [Fact]
    public void Trained_linemen_win_more_duels()
    {
        using TestWorld world = new();
        FootballPlayer blocker = new() { PlayerPosition = FootballPlayer.PositionGuard, OffensiveLineRunningRating = 70 };
        FootballPlayer rusher = new() { PlayerPosition = FootballPlayer.PositionDefensiveTackle, DefensiveLineRunningRating = 70 };
        Train(rusher);
        int CountBreakthroughs() => Enumerable.Range(0, 2000).Count(_ => FootballGameHelper.TryToPassGuard(blocker, rusher, false, true));
        // With only the rusher trained he gets through in 2.5 to 8 percent of 2000 duels. The
        // lower bound matters: without it, the zero after the blocker's training would prove
        // nothing.
        Assert.InRange(CountBreakthroughs(), 50, 160);

        Train(blocker);

        Assert.Equal(0, CountBreakthroughs());
    }

    private static void Train(FootballPlayer player)
    {
        // Ends only because training eventually makes CanBeTrained false.
        while (player.CanBeTrained())
        {
            player.TrainPlayer();
        }
    }
}
