/*
 * Takes one club player up the levels of PlayerGoalsEngine, where a step needs both a reached goal
 * and the club's training points, and checks that the level survives when another favorite is
 * named in between. The engine is a shared instance, so a test first creates its TestWorld and
 * founds a league in it. A player has to be designated as favorite before his goal counter or
 * level is touched.
 */
namespace Vexa.Game.Tests.CareerModes;

public sealed class FavoritePlayerTests
{
    private static PlayerGoalsEngine Engine => PlayerGoalsEngine.GetInstance();

    [Fact]
    public void Each_goal_reached_and_paid_for_is_a_level()
    {
        using TestWorld world = new();
        BasketballTeam team = SmallLeague.Found().ListTeams[0];
        BasketballPlayer player = team.ListPlayers[4];
        Engine.DesignateAsFavoritePlayer(player);
        int defense = player.DefenseRating;
        List<int> gains = [];
        while (!Engine.HasReachedMaxLevel(player))
        {
            // Three attempts per level: the price is there but the goal is not, then the goal is
            // reached with one point missing, then both are met.
            int price = Engine.GetLevelUpPrice(player);
            SetPoints(team, price);
            Assert.False(Engine.LevelUpPlayer(team, player));

            // Half of int.MaxValue lies far beyond the goals, and two such steps still fit in an
            // int.
            Engine.IncrementGoalCounter(player, int.MaxValue / 2);
            SetPoints(team, price - 1);
            Assert.False(Engine.LevelUpPlayer(team, player));
            Assert.Equal(price - 1, team.TrainingPoints);

            // Three points above the price must remain afterwards, which shows that the price was
            // taken exactly once.
            SetPoints(team, price + 3);
            Assert.True(Engine.LevelUpPlayer(team, player));
            Assert.Equal(3, team.TrainingPoints);
            gains.Add(player.DefenseRating - defense);
        }

        // Gains are measured from the starting rating, not from the level before: the second level
        // adds 5 to reach 10, and the fourth adds nothing.
        Assert.Equal([5, 10, 20, 20, 30], gains);
        SetPoints(team, 5000);
        Assert.False(Engine.LevelUpPlayer(team, player));
        Assert.False(Engine.ResetCurrentGoal(team, player));
        Assert.Equal(5000, team.TrainingPoints);
    }

    [Fact]
    public void An_earlier_favorite_keeps_his_level()
    {
        using TestWorld world = new();
        BasketballTeam team = SmallLeague.Found().ListTeams[0];
        Engine.DesignateAsFavoritePlayer(team.ListPlayers[0]);
        Engine.IncrementGoalCounter(team.ListPlayers[0], int.MaxValue / 2);
        SetPoints(team, 5000);
        Engine.LevelUpPlayer(team, team.ListPlayers[0]);
        Engine.DesignateAsFavoritePlayer(team.ListPlayers[1]);
        Engine.DesignateAsFavoritePlayer(team.ListPlayers[0]);

        // Being named again restores the level he had paid for, while progress towards the next
        // goal starts from zero.
        Assert.Equal(1, Engine.GetPlayerCurrentLevel(team.ListPlayers[0]));
        Assert.Equal(0, Engine.GetPlayerGoal(team.ListPlayers[0])!.CurrentProgress);
    }

    /// <summary>
    /// Passes the difference, which may be negative: going from 5000 to 3 adds -4997.
    /// </summary>
    private static void SetPoints(BasketballTeam team, int points) => team.AddTrainingPoints(points - team.TrainingPoints);
}
