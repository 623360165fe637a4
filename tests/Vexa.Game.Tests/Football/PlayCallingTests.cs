/*
 * Checks how a club picks its plays: how a FootballSituation is weighed, what the learner
 * remembers of finished games, and how GetOffensiveStrategy and GetDefensiveStrategy use both with
 * the playbook. In a situation the plays count from 0, so play 3 is the fourth down.
 */
namespace Vexa.Game.Tests.Football;

public sealed class PlayCallingTests
{
    [Theory]
    [InlineData(10, 0, 10, 1)]
    [InlineData(10, 1, 10, 2)]
    [InlineData(40, 2, 3, 1)]
    [InlineData(40, 3, 1, 0)]
    public void More_is_at_stake_near_the_goal_and_near_the_tenth_yard(int toGoal, int play, int toTenYards, int leverage) =>
        Assert.Equal(leverage, new FootballSituation(toGoal, play, toTenYards).Leverage);

    [Fact]
    public void A_club_prefers_what_has_worked_in_such_a_moment()
    {
        FootballSituation calm = new(40, 0, 10), tense = new(10, 0, 10);
        FootballStrategyLearner learner = new();
        // Without any experience the answer is -1, which is no play's id.
        Assert.Equal(-1, learner.GetBestStrategy(calm, true));

        learner.OnGameFinished([
            new(7, true, calm), new(7, true, calm), new(7, true, calm), new(7, false, calm),
            new(8, true, tense), new(8, false, calm), new(8, false, calm),
            new(107, false, calm), new(109, true, calm)]);

        FootballStrategyNode known = learner.MapOffenseStrategyIdAndNode[7];
        // Play 7 worked in three of four calm moments, hence 0.75. It was never tried in a tense
        // one, where half of that is assumed: 0.375.
        Assert.Equal([0.75, 0.375], [known.GetNodeRating(calm), known.GetNodeRating(tense)]);
        // Play 8 failed when calm but worked its only time when tense, so it wins there. Defensive
        // plays are recorded with 100 added to their id, so 109 comes back as 9.
        Assert.Equal([7, 8, 9], [learner.GetBestStrategy(calm, true), learner.GetBestStrategy(tense, true), learner.GetBestStrategy(calm, false)]);
    }

    [Theory]
    [InlineData(35, false, FootballGameStrategy.TypePunt)]
    [InlineData(34, false, FootballGameStrategy.TypeFieldGoal)]
    [InlineData(35, true, FootballGameStrategy.TypePunt)]
    [InlineData(34, true, FootballGameStrategy.TypeFieldGoal)]
    [InlineData(5, true, FootballGameStrategy.TypeFieldGoal)]
    public void On_fourth_down_the_ball_is_kicked(int toGoal, bool isOvertime, int type)
    {
        using TestWorld world = new();
        Assert.Equal(type, new FootballTeam().GetOffensiveStrategy(new(toGoal, 3, 4), Playbook.ListOffenseStrategies, isOvertime)!.Type);
        // Outside overtime, five yards from the goal, the club goes for it with a play of type 0
        // to 3.
        Assert.InRange(new FootballTeam().GetOffensiveStrategy(new(5, 3, 4), Playbook.ListOffenseStrategies, false)!.Type, 0, 3);
    }

    [Fact]
    public void A_play_that_has_left_the_book_is_not_called()
    {
        using TestWorld world = new();
        FootballSituation calm = new(40, 0, 10);
        FootballTeam team = new();
        // Both plays have a perfect record, 99 on offense and 199 as 99 on defense, so the learner
        // would favor ids that the playbook lacks.
        team.StrategyLearner.OnGameFinished([new(99, true, calm), new(199, true, calm)]);
        for (int play = 0; play < 30; play++)
        {
            Assert.NotNull(team.GetOffensiveStrategy(calm, Playbook.ListOffenseStrategies, false));
            Assert.NotNull(team.GetDefensiveStrategy(calm, Playbook.ListDefenseStrategies));
        }
    }

    private static FootballGameStrategies Playbook => FootballDataContainer.Instance.GameStrategies;
}
