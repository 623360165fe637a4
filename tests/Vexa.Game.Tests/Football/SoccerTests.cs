/*
 * Checks soccer duels and the limits on generated players. The duels use ratings so far apart, 99
 * against 20 or less, that the outcome must not depend on luck.
 */
namespace Vexa.Game.Tests.Football;

public sealed class SoccerTests
{
    [Fact]
    public void Whoever_is_much_better_wins_his_duels()
    {
        using TestWorld world = new();
        SoccerPlayer master = new() { PassingRating = 99, TechnicityRating = 99, ShootingRating = 99 };
        SoccerPlayer beginner = new() { DefenseRating = 20, GoalkeeperRating = 20 };

        Assert.True(SoccerGameHelper.TryToPass(master, beginner));
        Assert.True(SoccerGameHelper.TryToDodgeDefender(master, beginner));
        Assert.True(SoccerGameHelper.TryToKickToGoal(master, beginner));
        // The beginner's passing rating was never set, so he passes with the default.
        Assert.False(SoccerGameHelper.TryToPass(beginner, new SoccerPlayer { DefenseRating = 99 }));
    }

    [Fact]
    public void A_goalkeeper_is_good_in_his_goal_only_and_a_rookie_is_never_dear()
    {
        using TestWorld world = new();
        // Generated ratings vary from player to player, so the limits are tested on a hundred of
        // each.
        for (int i = 0; i < 100; i++)
        {
            SoccerPlayer keeper = SoccerPlayer.GeneratePlayer("Keeper", SoccerPlayer.PositionType.Goalkeeper, SportsPlayer.PlayerLevelRookie, 1.3);
            Assert.InRange(Math.Max(keeper.ShootingRating, keeper.DefenseRating), 0, 39);
            Assert.InRange(SoccerPlayer.GeneratePlayer("Striker", SoccerPlayer.PositionType.Attack, SportsPlayer.PlayerLevelRookie, 1.3).GetPlayerPrice(), 0, 20);
        }
    }
}
