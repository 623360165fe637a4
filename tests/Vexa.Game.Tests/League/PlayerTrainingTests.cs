/*
 * Trains one player in each type until CanTrain refuses, and compares every step with the
 * TrainingGain calculated just before it.
 */
namespace Vexa.Game.Tests.League;

public sealed class PlayerTrainingTests
{
    /// <summary>What the screen promises before the points are spent is what he gets.</summary>
    [Fact]
    public void Every_star_keeps_its_promise()
    {
        using TestWorld world = new();
        BasketballPlayer player = SamplePlayers.Create(BasketballPlayer.PositionSmallForward);
        player.PlayerLevel = SportsPlayer.PlayerLevelNormal;
        foreach (BasketballPlayer.TrainingType type in Enum.GetValues<BasketballPlayer.TrainingType>())
        {
            while (player.CanTrain(type))
            {
                // Must be made before TrainPlayer, as it describes the step ahead.
                TrainingGain gain = new(player, type);
                (int rating, int defense) = (player.GetPlayerRating(), BasketballRatingHelper.GetDefenseRatingWithTraining(player));
                player.TrainPlayer(type);

                // The equality binds both ways: with one star missing the rating has to rise, with
                // more missing it must not.
                Assert.Equal(gain.StarsToRatingPoint == 1, player.GetPlayerRating() > rating);
                Assert.Equal(gain.HelpsDefense, BasketballRatingHelper.GetDefenseRatingWithTraining(player) > defense);
                Assert.Equal(gain.StarsToStrategy == 1, GamePlan.CanHaveStrategy(player));
            }
        }
    }
}
