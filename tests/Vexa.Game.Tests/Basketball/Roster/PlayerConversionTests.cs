/*
 * Checks the ways in which outside data becomes a player's base abilities: career totals, custom
 * roster grades, franchise ratings, a prodigy's skills and whole custom rosters. Most tests fill a
 * player or a data object, call one conversion and compare the Base fields and DefenseRating with
 * worked figures. Odd input matters as much as normal input here: no games played, too few
 * attempts, unreachable grades and values out of range.
 */
namespace Vexa.Game.Tests.Basketball;

public class PlayerConversionTests
{
    [Fact]
    public void Career_totals_become_abilities()
    {
        using TestWorld world = new();
        // Ordinary and three-point field goals are separate counts here, so the points are 2 x 480
        // + 3 x 9 + 160 = 1147, or 11.47 over 100 games.
        BasketballPlayer player = new()
        {
            Position = BasketballPlayer.PositionShootingGuard,
            DefenseRating = 50,
            InitialGames = 100,
            CareerFieldGoalsAttempts = 1000,
            CareerFieldGoalsMade = 480,
            Career3FieldGoalsAttempts = 10,
            Career3FieldGoalsMade = 9,
            CareerFreeThrowsAttempts = 200,
            CareerFreeThrowsMade = 160,
            CareerSteals = 250,
            CareerBlocks = 50,
        };
        player.CalculateBaseStats();

        Assert.Equal(11.47, player.BasePointsPerGame, 6);
        Assert.Equal(0.48, player.BaseFieldGoalPercentage, 6);
        // Nine of ten would be 0.9, but so small a sample may not give more than 0.6.
        Assert.Equal(0.6, player.Base3FieldGoalPercentage, 6);
        Assert.Equal(0.8, player.BaseFreeThrowsPercentage, 6);
        // Steals and blocks, here 2.5 and 0.5 a game, lift the defence from 50 to 70.
        Assert.Equal(70, player.DefenseRating);

        // Five attempts are too few to count, so the percentage becomes 0 instead of 9 / 5.
        player.Career3FieldGoalsAttempts = 5;
        player.CalculateBaseStats();
        Assert.Equal(0, player.Base3FieldGoalPercentage);
        // The conversion adds its defence bonus to the current rating, so a second call lifts 70
        // to 90. Code that converts a player twice changes the player.
        Assert.Equal(90, player.DefenseRating);
    }

    [Fact]
    public void A_player_who_never_played_has_figures_of_0()
    {
        using TestWorld world = new();
        BasketballPlayer player = BasketballPlayer.GeneratePlayer("Sample", BasketballPlayer.PositionPointGuard, SportsPlayer.PlayerLevelRookie, 0);
        player.ResetAllCareerStatsForMyPlayer();
        // With no games or attempts each average would be 0 / 0. One NaN would make the whole sum
        // NaN and fail the comparison, so a single assertion covers all three figures.
        Assert.Equal(0, player.GetCareerPtsPerGame() + player.GetCareerFieldGoalPercentage() + player.GetFreeThrowPercentage());

        player.CalculateBaseStats();
        Assert.Equal(0, player.BaseFieldGoalPercentage + player.BaseFreeThrowsPercentage + player.BaseAssistsPerGame);
    }

    [Theory]
    [InlineData(BasketballPlayer.PositionPointGuard)]
    [InlineData(BasketballPlayer.PositionSmallForward)]
    [InlineData(BasketballPlayer.PositionCenter)]
    public void Custom_grades_give_the_ratings_they_promise(int position)
    {
        using TestWorld world = new();
        for (int grade = 0; grade < 8; grade++)
        {
            BasketballPlayer player = new() { Position = position, Name = "Sample" };
            // The grades go in as indexes from 0 to 7 and must come back out of the rating helper
            // for passing and rebounds. Defence is given as a plain rating and has to arrive
            // unchanged, whatever the grades are.
            player.ApplyGradesFromCustomRosterData(grade, grade, grade, grade, 70);

            Assert.Equal(grade, BasketballRatingHelper.GetGradeIndex(BasketballRatingHelper.GetPassingRating(player)));
            Assert.Equal(grade, BasketballRatingHelper.GetGradeIndex(BasketballRatingHelper.GetReboundsRating(player)));
            Assert.Equal(70, BasketballRatingHelper.GetDefenseRating(player));
            Assert.InRange(player.BaseFieldGoalPercentage, 0.3, 0.6);
            Assert.InRange(player.Base3FieldGoalPercentage, 0, 0.5);
            Assert.InRange(player.BaseFreeThrowsPercentage, 0.3, 0.92);
        }
    }

    [Fact]
    public void A_search_for_a_grade_that_nothing_reaches_ends()
    {
        using TestWorld world = new();
        BasketballPlayer player = SamplePlayers.Create();
        // The callback returns 40 whatever the ability is, so no adjustment brings the search
        // nearer to its target. The test passes only if the search gives up by itself and leaves a
        // finite number behind.
        player.AdjustRatingToMatchGrade(ref player.BaseAssistsPerGame, 7, 0.5, _ => 40, 0);
        Assert.True(double.IsFinite(player.BaseAssistsPerGame));
    }

    /// <summary>
    /// The two rows are the ends of the rating scale, 1 and 99. Defence is squeezed on the way in:
    /// 99 becomes 80, while 1 stays 1.
    /// </summary>
    [Theory]
    [InlineData(1, 5, 0.35, 0.25, 1)]
    [InlineData(99, 36, 0.56, 0.46, 80)]
    public void A_franchise_players_ratings_span_the_league(int rating, double points, double twos, double threes, int defense)
    {
        using TestWorld world = new();
        BasketballPlayer player = SamplePlayers.Create(BasketballPlayer.PositionSmallForward);
        player.UpdateFromFranchisePlayer(rating, rating, rating, rating, rating);

        Assert.Equal(points, player.BasePointsPerGame, 4);
        Assert.Equal(twos, player.BaseFieldGoalPercentage, 4);
        Assert.Equal(threes, player.Base3FieldGoalPercentage, 4);
        Assert.Equal(defense, player.DefenseRating);
        Assert.InRange(player.BaseFreeThrowsPercentage, 0.45, 0.92);
    }

    [Fact]
    public void A_prodigys_skills_become_abilities()
    {
        using TestWorld world = new();
        BasketballPlayer player = SamplePlayers.Create(BasketballPlayer.PositionCenter);
        // Rebounds and assists are checked as ranges, the two shooting percentages and the defence
        // as exact values.
        player.SetStatsFromProdigy(new ProdigyCharacter { Position = 4, Skill1 = 80, Skill2 = 50, Skill3 = 80, Skill4 = 66 });

        Assert.True(player.IsProdigy);
        Assert.Equal(0.58, player.BaseFieldGoalPercentage, 4);
        Assert.Equal(0.315, player.Base3FieldGoalPercentage, 4);
        Assert.InRange(player.BaseOffenseReboundsPerGame + player.BaseDefenseReboundsPerGame, 8, 12);
        Assert.InRange(player.BaseAssistsPerGame, 4, 7);
        Assert.Equal(66, player.DefenseRating);
    }

    [Fact]
    public void A_custom_roster_becomes_a_pool_of_players_within_the_rules()
    {
        using TestWorld world = new();
        // Nearly every value here is out of range, and the name is missing. The second entry is
        // ordinary but for its age, which is too low.
        BasketCustomRosterDataPlayer wild = new()
        {
            Age = 50,
            JerseyNumber = 120,
            Position = 9,
            CustomPlayerLevel = 9,
            Shooting = 12,
            Defense = 500,
            Avatar = "http://example.org/a.png",
        };
        BasketCustomRosterDataPlayer young = new() { Name = "Ada Young", Age = 15, Avatar = "https://example.org/a.png" };
        Dictionary<string, List<BasketballPlayer>> pool = BasketCustomRosterDataTeam.TransformModDataIntoListExistingPlayers(new()
        {
            ["Boston"] = new() { ListPlayers = [wild, young] },
            ["Denver"] = new(),
        });

        // A team without a list of players still gets its key, with an empty list, so a lookup by
        // city does not throw.
        Assert.Empty(pool["Denver"]);
        BasketballPlayer first = pool["Boston"][0];
        BasketballPlayer second = pool["Boston"][1];
        // Values are pulled to the nearest limit: age 50 to 45, number 120 to 99, position 9 to 4
        // and defence 500 to 79. The missing name becomes "Name".
        Assert.Equal(("Name", 45, 99, 4, 3, 79), (first.Name, first.Age, first.JerseyNumber, first.Position, first.PlayerLevel, first.DefenseRating));
        Assert.Equal(("Ada Young", 17, 1), (second.Name, second.Age, second.PlayerLevel));
        // The transformation also corrects the roster data it was given: level 9 becomes 4 in the
        // source object, which corresponds to PlayerLevel 3 on the player.
        Assert.Equal(4, wild.CustomPlayerLevel);
        // Only the https avatar is registered, under the id of the new player; the http one is
        // left out.
        Assert.Equal([second.Id], DataContainer.Instance.GetPlayerAvatars().Keys);
    }
}
