/*
 * Follows a player through training, matches and the end of seasons, and checks what each does to
 * abilities, level, morale and energy. Season figures build up in the Season fields and through
 * FinishGame, then UpdatePlayerAfterSeason moves them into the career and applies age, potential
 * and promotion. Tests therefore prepare the season first and close it last. Many cases sit on a
 * limit, where a value has to stop rising or falling.
 */
namespace Vexa.Game.Tests.Basketball;

public class PlayerDevelopmentTests
{
    [Fact]
    public void Training_stops_at_its_highest_level_and_never_takes_one_back()
    {
        using TestWorld world = new();
        BasketballPlayer player = SamplePlayers.Create();
        foreach (BasketballPlayer.TrainingType type in Enum.GetValues<BasketballPlayer.TrainingType>())
        {
            // Twelve rounds go past the highest level of each type, 10 for shooting and 5 for the
            // others, so the surplus calls must change nothing.
            for (int i = 0; i < 12; i++)
            {
                player.TrainPlayer(type);
            }

            Assert.Equal(type == BasketballPlayer.TrainingType.Shooting ? 10 : 5, player.GetTrainingLevel(type));
            Assert.False(player.CanTrain(type));
        }

        player.PlayerLevel = SportsPlayer.PlayerLevelAllStar;
        Assert.True(player.CanReceiveSixthStarTraining());
        player.UpgradeSixthStarTraining();
        Assert.False(player.CanReceiveSixthStarTraining());
        // The sixth star has put rebounds at 6, above the normal limit of 5. Further training must
        // leave that alone and not pull it back to 5.
        player.TrainPlayer(BasketballPlayer.TrainingType.Rebounds);
        Assert.Equal(6, player.TrainingReboundsLevel);
    }

    /// <summary>
    /// Four levels of training add 200 to the price, from 125 to 325, and being an all-star adds
    /// 150 at the same training level.
    /// </summary>
    [Theory]
    [InlineData(SportsPlayer.PlayerLevelNormal, 0, 125)]
    [InlineData(SportsPlayer.PlayerLevelNormal, 4, 325)]
    [InlineData(SportsPlayer.PlayerLevelAllStar, 0, 275)]
    public void Each_training_level_costs_more(int playerLevel, int trainingLevel, int price)
    {
        using TestWorld world = new();
        BasketballPlayer player = SamplePlayers.Create();
        player.PlayerLevel = playerLevel;
        player.TrainingReboundsLevel = trainingLevel;

        Assert.Equal(price, player.GetNextTrainingLevelPrice(BasketballPlayer.TrainingType.Rebounds));
    }

    /// <summary>
    /// Price depends on the rating and on training already done: a 45 with two stars pays 381, more
    /// than the 343 of an untrained 55. The last two rows show the ceiling of 7000, which also
    /// holds for a rating far beyond the normal scale.
    /// </summary>
    [Theory]
    [InlineData(45, 2, 381)]
    [InlineData(5, 0, 300)]
    [InlineData(55, 0, 343)]
    [InlineData(85, 4, 7000)]
    [InlineData(300, 0, 7000)]
    public void Good_defenders_pay_dearly_to_get_better(int defenseRating, int stars, int price)
    {
        using TestWorld world = new();
        BasketballPlayer player = SamplePlayers.Create();
        player.DefenseRating = defenseRating;
        // Four training levels count as one star. The field is set directly, so the row with 4
        // stars gets 16 levels, more than TrainPlayer would allow.
        player.TrainingAssistsLevel = 4 * stars;

        Assert.Equal(price, player.GetDefenseTrainingPrice());
    }

    [Fact]
    public void Defence_is_trained_once_and_a_new_position_costs_some()
    {
        using TestWorld world = new();
        BasketballPlayer player = SamplePlayers.Create();
        player.TrainDefense();
        // The second call must have no effect, or the rating would pass 40.
        player.TrainDefense();
        Assert.Equal(40, player.DefenseRating);

        // With only 15 points to lose, the change of position leaves the defence at 0 and not
        // below.
        player.DefenseRating = 15;
        player.ChangePosition(BasketballPlayer.PositionShootingGuard);
        Assert.Equal((0, BasketballPlayer.PositionShootingGuard, true), (player.DefenseRating, player.Position, player.HasChangedPosition));
    }

    [Fact]
    public void A_finished_season_moves_into_the_career_and_loses_nothing()
    {
        using TestWorld world = new();
        BasketballPlayer player = BasketballPlayer.GeneratePlayer("Sample", BasketballPlayer.PositionSmallForward, SportsPlayer.PlayerLevelNormal, 0);
        for (int i = 0; i < 30; i++)
        {
            player.SeasonFieldGoalsMade += 5;
            player.SeasonFieldGoalsAttempts += 11;
            player.Season3FieldGoalsMade += 2;
            player.Season3FieldGoalsAttempts += 5;
            player.SeasonFreeThrowsMade += 3;
            player.SeasonFreeThrowsAttempts += 4;
            player.SeasonOffensiveRebounds += 1;
            player.SeasonDefensiveRebounds += 4;
            player.SeasonAssists += 3;
            player.SeasonSteals += 1;
            player.SeasonBlocks += 1;
            player.SeasonTurnovers += 2;
            // Five two-pointers make 10 points, which with 10 assists and 10 steals is a
            // triple-double in each of the 30 games. These match figures are separate from the
            // Season fields raised above, which is why the steals can differ.
            player.FinishGame(true, true, 10, true, new BasketGameStats { TwoPointsFGMade = 5, Assists = 10, Steals = 10, XPoints = 12 });
        }

        // The totals are taken while the season is still open and must be the same once it has
        // moved into the career. A figure that was dropped or counted twice would change them.
        double[] before = Totals(player);
        player.UpdatePlayerAfterSeason(fromPreSeason: false);

        Assert.Equal(before, Totals(player));
        Assert.Equal(30, player.CareerTripleDoubles);
        // The season counters must restart at 0, or the next season would add the same games to
        // the career again.
        Assert.Equal(0, player.SeasonGames + player.GetSeasonPointsMade() + player.SeasonStartedGames + player.LastGameScore);
    }

    [Fact]
    public void Potential_is_spent_before_age_takes_its_toll()
    {
        using TestWorld world = new();
        BasketballPlayer player = SamplePlayers.Create();
        player.Age = 30;
        player.Potential = 1;
        player.DefenseRating = 7;
        player.Base3FieldGoalPercentage = 0.35;

        player.UpdatePlayerAfterSeason(fromPreSeason: false);
        // The one point of potential turns into a bonus and shields the player for this season:
        // age rises to 31 but defence stays at 7.
        Assert.Equal((31, 0, 1, 7), (player.Age, player.Potential, player.PotentialBonus, player.DefenseRating));

        player.UpdatePlayerAfterSeason(fromPreSeason: true);
        // Closing a pre-season adds no year and costs no ability.
        Assert.Equal((31, 7), (player.Age, player.DefenseRating));

        player.UpdatePlayerAfterSeason(fromPreSeason: false);
        // With the potential gone, a year costs 5 points of defence, 7 to 2, and 0.01 of the
        // three-point percentage.
        Assert.Equal((32, 2), (player.Age, player.DefenseRating));
        Assert.Equal(0.44, player.BaseFieldGoalPercentage, 6);
        Assert.Equal(0.34, player.Base3FieldGoalPercentage, 6);

        // Sixty more years would take each of these abilities far below 0, so this shows that the
        // decline stops there.
        for (int i = 0; i < 60; i++)
        {
            player.UpdatePlayerAfterSeason(fromPreSeason: false);
        }

        Assert.Equal((0, 0, 0), (player.DefenseRating, player.BaseFieldGoalPercentage, player.Base3FieldGoalPercentage));
    }

    [Fact]
    public void Nobody_grows_old_as_a_rookie_on_the_bench()
    {
        using TestWorld world = new();
        BasketballPlayer player = SamplePlayers.Create();
        player.PlayerLevel = SportsPlayer.PlayerLevelRookie;

        // No games are played here, so the promotion after the third season comes from time alone
        // and not from performance.
        player.UpdatePlayerAfterSeason(fromPreSeason: false);
        player.UpdatePlayerAfterSeason(fromPreSeason: false);
        Assert.Equal(SportsPlayer.PlayerLevelRookie, player.PlayerLevel);

        player.UpdatePlayerAfterSeason(fromPreSeason: false);
        Assert.Equal(SportsPlayer.PlayerLevelNormal, player.PlayerLevel);
    }

    /// <summary>
    /// Both games and points matter. For a normal player, 60 games at 30 points are not enough but
    /// 61 at 22 are, while 61 at 18 fall short on points. An all-star stays where he is, having no
    /// higher level to reach.
    /// </summary>
    [Theory]
    [InlineData(SportsPlayer.PlayerLevelRookie, 25, 30, SportsPlayer.PlayerLevelRookie)]
    [InlineData(SportsPlayer.PlayerLevelRookie, 82, 30, SportsPlayer.PlayerLevelNormal)]
    [InlineData(SportsPlayer.PlayerLevelNormal, 60, 30, SportsPlayer.PlayerLevelNormal)]
    [InlineData(SportsPlayer.PlayerLevelNormal, 61, 18, SportsPlayer.PlayerLevelNormal)]
    [InlineData(SportsPlayer.PlayerLevelNormal, 61, 22, SportsPlayer.PlayerLevelElite)]
    [InlineData(SportsPlayer.PlayerLevelAllStar, 61, 22, SportsPlayer.PlayerLevelAllStar)]
    public void A_good_season_raises_the_level(int level, int games, int pointsPerGame, int expected)
    {
        using TestWorld world = new();
        BasketballPlayer player = SamplePlayers.Create();
        player.PlayerLevel = level;
        for (int i = 0; i < games; i++)
        {
            // Each goal is worth two points, so the average must be an even number for the halving
            // to be exact.
            player.SeasonFieldGoalsMade += pointsPerGame / 2;
            player.FinishGame(true, true, 10, true, null);
        }

        player.UpdatePlayerAfterSeason(fromPreSeason: false);

        Assert.Equal(expected, player.PlayerLevel);
    }

    /// <summary>
    /// Read the results as steps from 50: a win gives 10 and a scoreless loss takes 20. Scoring the
    /// season average halves the loss to 10, 14 points leave it at 2, and 40 points cancel it
    /// without turning it into a gain.
    /// </summary>
    [Theory]
    [InlineData(true, 0, 60)]
    [InlineData(false, 10, 40)]
    [InlineData(false, 14, 48)]
    [InlineData(false, 40, 50)]
    [InlineData(false, 0, 30)]
    public void A_loss_weighs_less_on_who_had_a_good_night(bool hasWon, int points, int morale)
    {
        using TestWorld world = new();
        BasketballPlayer player = SamplePlayers.Create();
        for (int i = 0; i < 99; i++)
        {
            player.FinishGame(true, true, 10, true, null);
        }

        // These 500 goals are 1000 points, and with the game below as the hundredth the season
        // average is 10. The points of each row are measured against that.
        player.SeasonFieldGoalsMade = 500;
        player.ChangeMorale(50);

        player.FinishGame(hasWon, true, 10, true, new BasketGameStats { TwoPointsFGMade = points / 2 });

        Assert.Equal(morale, player.Morale);
    }

    [Fact]
    public void Energy_in_a_match_follows_level_and_season_energy()
    {
        using TestWorld world = new();
        BasketballPlayer player = SamplePlayers.Create();
        player.PlayerLevel = SportsPlayer.PlayerLevelAllStar;
        player.ChangeEnergy(40);
        player.ResetGameEnergy();
        Assert.Equal(60, player.GameEnergy);

        // Season energy is unchanged, so the extra 10 come from the career goals alone.
        player.CareerFieldGoalsMade = 11;
        player.ResetGameEnergy();
        Assert.Equal(70, player.GameEnergy);

        for (int i = 0; i < 400; i++)
        {
            player.UseGameEnergy(1);
        }

        Assert.Equal(0, player.GameEnergy);
        // Half-time lifts an exhausted player to 35, half of the 70 he had after the full reset.
        player.ResetHalfGameEnergy();
        Assert.Equal(35, player.GameEnergy);
        player.RegenGameEnergy(500);
        Assert.Equal(80, player.GameEnergy);
        Assert.True(player.HasBigEnergy());
        // Regeneration stopped at 80 despite the 500 asked for. A half reset only ever lifts a
        // player, so it must not cut those 80 down to half.
        player.ResetHalfGameEnergy();
        Assert.Equal(80, player.GameEnergy);
    }

    /// <summary>
    /// From a full 80, age takes a fifth at 34 and half at 37, and no more than half at 41. Few
    /// seasons in the league soften this: at 37 the second season costs a tenth and the first
    /// nothing. A player with a UniqueId is spared.
    /// </summary>
    [Theory]
    [InlineData(32, 12, null, 80)]
    [InlineData(34, 12, null, 64)]
    [InlineData(37, 12, null, 40)]
    [InlineData(41, 12, null, 40)]
    [InlineData(37, 2, null, 72)]
    [InlineData(37, 1, null, 80)]
    [InlineData(41, 12, "legend", 80)]
    public void Stars_last_a_match_until_they_have_grown_old_in_the_league(int age, int seasons, string? uniqueId, int energy)
    {
        using TestWorld world = new();
        BasketballPlayer player = SamplePlayers.Create();
        (player.PlayerLevel, player.Age, player.SeasonsCount, player.UniqueId) = (SportsPlayer.PlayerLevelAllStar, age, seasons, uniqueId);
        player.ResetGameEnergy();
        Assert.Equal(energy, player.GameEnergy);
    }

    /// <summary>
    /// Mixes sums with averages and percentages, so that a made shot moved without its attempt, or
    /// a game without its points, also shows up.
    /// </summary>
    private static double[] Totals(BasketballPlayer player) =>
    [
        player.PlayedGames, player.GetTotalPointsMade(), player.GetTotalRebounds(), player.GetTotalAssists(), player.GetTotalSteals(),
        player.GetTotalBlocks(), player.GetTotalThrees(), player.TotalTripleDoubles, player.GetPossessions(), player.GetCareerFieldGoalPercentage(),
        player.GetCareer3FieldGoalPercentage(), player.GetFreeThrowPercentage(), player.GetCareerOffensiveReboundsPerGame(),
    ];
}
