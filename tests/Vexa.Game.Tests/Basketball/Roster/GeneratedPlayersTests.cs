/*
 * Generates large groups of basketball players and checks that their figures stay in plausible
 * ranges and follow level and position. Generation varies from player to player, so one test puts
 * each single player through CheckFigures, while trends are judged only on means over groups of
 * 400. Both tests hold a TestWorld from before the first player is generated until they end.
 */
namespace Vexa.Game.Tests.Basketball;

public class GeneratedPlayersTests
{
    private const int PlayersPerGroup = 400;

    [Fact]
    public void Players_of_every_level_and_position_are_believable()
    {
        using TestWorld world = new();
        // Starting at 0 lets the lowest level pass the comparison, as there is no level below it.
        double ratingOfLevelBelow = 0;
        for (int level = SportsPlayer.PlayerLevelRookie; level <= SportsPlayer.PlayerLevelAllStar; level++)
        {
            double ratings = 0;
            for (int position = 0; position < 5; position++)
            {
                for (int i = 0; i < PlayersPerGroup; i++)
                {
                    BasketballPlayer player = BasketballPlayer.GeneratePlayer("Sample", position, level, 0);
                    CheckFigures(player);
                    ratings += player.GetPlayerRating();
                }
            }

            double mean = ratings / (5 * PlayersPerGroup);
            // The slack of one point absorbs sampling noise: a level may average 79.2 after 80,
            // but not 78.9.
            Assert.True(mean > ratingOfLevelBelow - 1, $"Level {level} is rated {mean}, the level below {ratingOfLevelBelow}.");
            ratingOfLevelBelow = mean;
        }
    }

    [Fact]
    public void Positions_do_what_they_are_known_for()
    {
        using TestWorld world = new();
        // ToList fixes the players of each group, so the later means all describe the same 400
        // players. Without it each Average would generate a new group.
        List<BasketballPlayer>[] groups =
        [
            .. Enumerable.Range(0, 5).Select(position => Enumerable.Range(0, PlayersPerGroup)
                .Select(_ => BasketballPlayer.GeneratePlayer("Sample", position, SportsPlayer.PlayerLevelNormal, 0)).ToList()),
        ];
        double[] Means(Func<BasketballPlayer, double> figure) => [.. groups.Select(group => group.Average(figure))];

        double[] assists = Means(player => player.GetAssistsPerGame());
        double[] rebounds = Means(player => player.GetCareerReboundsPerGame());
        double[] blocks = Means(player => player.GetBlocksPerGame());
        double[] heights = Means(player => player.Height);
        // Comparing a list with its sorted copy checks the order of all five positions at once,
        // here falling from position 0 to 4.
        Assert.Equal(assists.OrderDescending(), assists);
        Assert.Equal(rebounds.Order(), rebounds);
        Assert.Equal(heights.Order(), heights);
        Assert.Equal(BasketballPlayer.PositionCenter, Array.IndexOf(blocks, blocks.Max()));
    }

    private static void CheckFigures(BasketballPlayer player)
    {
        string who = $"level {player.PlayerLevel}, {player}";
        // Both bounds are inclusive, and NaN fails because it compares false with either bound.
        // The message names the player, since a random one can't be generated again.
        void InRange(double value, double low, double high, string what) =>
            Assert.True(value >= low && value <= high, $"{what} is {value} for {who}");

        // All-stars must reach 80 where other levels need only 60, while 96 is the ceiling for
        // both.
        InRange(player.GetPlayerRating(), player.PlayerLevel == SportsPlayer.PlayerLevelAllStar ? 80 : 60, 96, "the rating");
        InRange(player.GetPlayerPrice(), player.PlayerLevel == SportsPlayer.PlayerLevelRookie ? 0 : 1, 40, "the price");
        InRange(player.DefenseRating, 10, 99, "the defence");
        InRange(player.Height, 1.7, 2.35, "the height");
        InRange(player.InitialGames, 40, 310, "the number of games");
        InRange(player.GetCareerPtsPerGame(), 7, 31, "the points");
        InRange(player.GetCareerReboundsPerGame(), 0, 17, "the rebounds");
        InRange(player.GetAssistsPerGame(), 0, 9, "the assists");
        InRange(player.GetCareerFieldGoalPercentage(), 0.3, 0.65, "the two-point percentage");
        InRange(player.GetCareer3FieldGoalPercentage(), 0.2, 0.46, "the three-point percentage");
        InRange(player.GetFreeThrowPercentage(), 0.45, 0.95, "the free-throw percentage");
    }
}
