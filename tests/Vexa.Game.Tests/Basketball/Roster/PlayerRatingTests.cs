/*
 * Pins down how abilities become skill ratings, an overall rating, a price, an archetype and
 * projected wins above replacement. The skill ratings come from BasketballRatingHelper; the player
 * combines them into GetPlayerRating, and the price rises with that result. Expected numbers are
 * worked out by hand, so a changed weight or limit shows up as a wrong figure. SamplePlayers
 * supplies a known player, and each test changes only the fields it is about.
 */
namespace Vexa.Game.Tests.Basketball;

public class PlayerRatingTests
{
    /// <summary>
    /// The pairs 96 and 95, and 81 and 80, lie on either side of a limit and so fix it exactly.
    /// </summary>
    [Theory]
    [InlineData(96, "A+")]
    [InlineData(95, "A")]
    [InlineData(90, "B+")]
    [InlineData(81, "B")]
    [InlineData(80, "C+")]
    [InlineData(70, "C")]
    [InlineData(60, "D")]
    [InlineData(50, "F")]
    public void A_rating_has_its_letter(int rating, string letter) => Assert.Equal(letter, BasketballRatingHelper.GetRatingLetter(rating));

    /// <summary>
    /// Accuracy works as a threshold: for a forward 0.5 gives 85, but 0.49 only 46. A centre needs
    /// more than 0.5 to get the same reward, and 99 is the most anyone gets.
    /// </summary>
    [Theory]
    [InlineData(BasketballPlayer.PositionSmallForward, 10, 0.5, 85)]
    [InlineData(BasketballPlayer.PositionSmallForward, 10, 0.49, 46)]
    [InlineData(BasketballPlayer.PositionCenter, 10, 0.5, 46)]
    [InlineData(BasketballPlayer.PositionCenter, 10, 0.6, 88)]
    [InlineData(BasketballPlayer.PositionPointGuard, 36, 0.6, 99)]
    public void Shooting_counts_volume_and_rewards_accuracy(int position, double points, double percentage, int expected)
    {
        using TestWorld world = new();
        BasketballPlayer player = SamplePlayers.Create(position);
        player.BasePointsPerGame = points;
        player.BaseFieldGoalPercentage = percentage;

        Assert.Equal(expected, BasketballRatingHelper.GetShootingRating(player));
    }

    /// <summary>
    /// At the league's percentage a guard gets 70 and a centre 42, which is 0.6 times as much. NaN,
    /// as 0 / 0 would give, has to end as 0 and not as an arbitrary integer.
    /// </summary>
    [Theory]
    [InlineData(BasketballPlayer.PositionPointGuard, BasketballPlayer.LeagueThreePoints, 70)]
    [InlineData(BasketballPlayer.PositionCenter, BasketballPlayer.LeagueThreePoints, 42)]
    [InlineData(BasketballPlayer.PositionPointGuard, 0.5, 99)]
    [InlineData(BasketballPlayer.PositionPointGuard, double.NaN, 0)]
    public void Threes_weigh_less_for_centres(int position, double percentage, int expected)
    {
        using TestWorld world = new();
        BasketballPlayer player = SamplePlayers.Create(position);
        player.Base3FieldGoalPercentage = percentage;

        Assert.Equal(expected, BasketballRatingHelper.Get3PtsShootingRating(player));
    }

    /// <summary>
    /// Skills are ranked after weighting, so threes count as 83 x 0.8 = 66.4 and come second behind
    /// rebounding. Passing, at 63, just misses third place to shooting at 64 and adds nothing. The
    /// sum of 72.94 x 0.4 + 55 gives 84.18, shown as 84.
    /// </summary>
    [Fact]
    public void The_best_three_skills_make_the_overall_rating()
    {
        using TestWorld world = new();
        BasketballPlayer player = SamplePlayers.Create();
        player.BasePointsPerGame = 15;          // shooting 64
        player.Base3FieldGoalPercentage = 0.4;  // threes 83, which count 0.8 times
        player.BaseAssistsPerGame = 5;          // passing 63
        player.BaseDefenseReboundsPerGame = 10; // rebounding 78

        // 0.4 x (0.45 x 78 + 0.35 x 66.4 + 0.15 x 64 + 0.1 x 50) + 55
        Assert.Equal(84, player.GetPlayerRating());
    }

    [Theory]
    [InlineData(20, 2)]
    [InlineData(25, 3)]
    [InlineData(30, 5)]
    public void Great_scorers_earn_a_bonus(double threshold, int bonus)
    {
        using TestWorld world = new();
        BasketballPlayer player = SamplePlayers.Create();
        player.BasePointsPerGame = threshold;
        // A player exactly on a threshold still has the bonus of the step below, so that is taken
        // off first to get the bare rating. At 25 points the bonus goes from 2 to 3, a net gain of
        // 1; at 30 it goes from 3 to 5.
        int before = player.GetPlayerRating() - (bonus == 5 ? 3 : bonus == 3 ? 2 : 0);
        // The bonus needs more than the threshold, and 0.01 is enough to cross it while hardly
        // moving the shooting rating itself.
        player.BasePointsPerGame = threshold + 0.01;

        Assert.Equal(before + bonus, player.GetPlayerRating());
    }

    [Fact]
    public void Legends_all_stars_and_training_raise_the_overall_rating()
    {
        using TestWorld world = new();
        BasketballPlayer player = SamplePlayers.CreateRated(70);
        // The same abilities are used throughout, so each rise comes from status alone: 70 to 80
        // as an all-star, 94 as a legend, and 3 more for the sixth star.
        player.PlayerLevel = SportsPlayer.PlayerLevelAllStar;
        Assert.Equal(80, player.GetPlayerRating());

        player.UniqueId = "legend";
        Assert.Equal(94, player.GetPlayerRating());

        player.UpgradeSixthStarTraining();
        Assert.Equal(97, player.GetPlayerRating());
    }

    [Fact]
    public void Only_legends_get_past_96_without_training()
    {
        using TestWorld world = new();
        BasketballPlayer player = SamplePlayers.Create();
        // These abilities are high enough to run into the ceiling, so the two results show the
        // limits themselves: 96 for ordinary players and 99 for legends.
        player.BasePointsPerGame = 36;
        player.BaseAssistsPerGame = 12;
        player.BaseDefenseReboundsPerGame = 20;
        player.DefenseRating = 79;
        Assert.Equal(96, player.GetPlayerRating());

        player.UniqueId = "legend";
        Assert.Equal(99, player.GetPlayerRating());
    }

    /// <summary>
    /// Ten more points of rating cost 2, then 7, then 13 more.
    /// </summary>
    [Theory]
    [InlineData(60, 1)]
    [InlineData(70, 3)]
    [InlineData(80, 10)]
    [InlineData(90, 23)]
    public void The_price_rises_faster_than_the_rating(int rating, int price)
    {
        using TestWorld world = new();
        Assert.Equal(price, SamplePlayers.CreateRated(rating).GetPlayerPrice());
    }

    /// <summary>
    /// Without titles a 90 costs 23. The best title alone counts: MVP adds 5 and all-star 3, yet
    /// both together give 28 and not 31. Player of the week adds nothing.
    /// </summary>
    [Theory]
    [InlineData(new int[0], 23)]
    [InlineData(new[] { BasketballPlayer.TitleMvp, BasketballPlayer.TitleAllStar }, 28)]
    [InlineData(new[] { BasketballPlayer.TitleAllStar, BasketballPlayer.TitleDefenderYear }, 26)]
    [InlineData(new[] { BasketballPlayer.TitlePositionYear }, 25)]
    [InlineData(new[] { BasketballPlayer.TitlePlayerWeek }, 23)]
    public void Only_the_best_title_raises_the_price(int[] titles, int price)
    {
        using TestWorld world = new();
        BasketballPlayer player = SamplePlayers.CreateRated(90);
        player.ListTitles.AddRange(titles);

        Assert.Equal(price, player.GetPlayerPrice());
    }

    [Fact]
    public void Rookies_and_minor_team_players_never_cost_more_than_20()
    {
        using TestWorld world = new();
        // A 90 already costs 23, so a 94 would go past 20 if the limit did not hold.
        BasketballPlayer player = SamplePlayers.CreateRated(94);
        player.CurrentContract = new SportsContract(1, 2, false, isMinorTeam: true);
        Assert.Equal(20, player.GetPlayerPrice());

        // The contract is removed first, so that the second 20 is due to the rookie level only.
        player.CurrentContract = null;
        player.PlayerLevel = SportsPlayer.PlayerLevelRookie;
        Assert.Equal(20, player.GetPlayerPrice());
        Assert.Equal("?", player.GetFormattedRating());
    }

    /// <summary>
    /// The first two rows have the same points; rebounds and assists turn the scorer into a
    /// superstar. The last two differ only in defence, where 50 earns a name and 30 does not.
    /// </summary>
    [Theory]
    [InlineData(18, 0, 2, 30, BasketballPlayer.PlayerArchetype.PaintShooter)]
    [InlineData(18, 10, 6, 30, BasketballPlayer.PlayerArchetype.Superstar)]
    [InlineData(5, 0, 2, 50, BasketballPlayer.PlayerArchetype.Defender)]
    [InlineData(5, 0, 2, 30, BasketballPlayer.PlayerArchetype.None)]
    public void The_archetype_names_what_a_player_does_best(
        double points, double rebounds, double assists, int defenseRating, BasketballPlayer.PlayerArchetype expected)
    {
        using TestWorld world = new();
        BasketballPlayer player = SamplePlayers.Create();
        player.BasePointsPerGame = points;
        player.BaseDefenseReboundsPerGame = rebounds;
        player.BaseAssistsPerGame = assists;
        player.DefenseRating = defenseRating;

        Assert.Equal(expected, player.GetPlayerArchetype());
    }

    [Fact]
    public void Wins_above_replacement_are_projected_from_three_seasons()
    {
        using TestWorld world = new();
        BasketballPlayer player = SamplePlayers.Create();
        player.ListSeasonWars.AddRange([9, 2]);
        // Two seasons are too few for a projection, which is then 0.
        Assert.Equal(0, player.GetProjectedWar());

        player.ListSeasonWars.Add(4);
        // The weights are 0.1, 0.3 and 0.6 from the oldest season to the latest, plus a constant:
        // 0.5 + 0.1 x 9 + 0.3 x 2 + 0.6 x 4 = 4.4. Each later year moves the window on by one,
        // using projections as seasons, and its constant is 0.1 lower.
        double projected = 0.5 + 0.9 + 0.6 + 2.4;
        double nextYear = 0.4 + 0.2 + 1.2 + 0.6 * projected;
        double yearAfter = 0.3 + 0.4 + 0.3 * projected + 0.6 * nextYear;
        double[] expected = [0, 9, 2, 4, projected, nextYear, yearAfter];
        // The ages run from four years ago, before the first recorded season and therefore 0, to
        // two years ahead. The player's present age, at index 4, already takes the projected
        // value.
        Assert.All(expected, (war, i) => Assert.Equal(war, player.GetWarForAge(player.Age - 4 + i), 6));
        // The score looks at the projection and the last two seasons, so the 9 of the oldest
        // season has no part in it: 1.98 + 1.4 + 0.4 = 3.78.
        Assert.Equal(0.45 * projected + 0.35 * 4 + 0.2 * 2, player.GetBestPlayerWorldScore(), 6);
    }
}
