/*
 * Checks how LeadHistory turns a stored score into the home team's lead over time, from the log of
 * baskets or, without one, from the period scores.
 */
namespace Vexa.Game.Tests.Basketball;

public sealed class LeadHistoryTests
{
    [Fact]
    public void Periods_start_where_the_log_reaches_their_points()
    {
        // 5-2, then 0-4: the visitor wins with his last shot.
        BasketballGameScore score = Make([(true, 2), (true, 3), (false, 2), (false, 1), (false, 3)], [(5, 2), (0, 4)]);

        LeadHistory course = LeadHistory.Of(score);

        // Home points minus visitor points after each entry. The first period's 5 + 2 points are
        // used up after three entries, so the second starts at index 3.
        Assert.Equal([2, 5, 3, 2, -1], course.Leads);
        Assert.Equal([0, 3], course.PeriodStarts);
        Assert.Equal(1, course.LeadChanges);
        Assert.True(course.IsDecidedByLastBasket);
    }

    [Fact]
    public void A_match_without_its_log_is_told_by_its_periods()
    {
        LeadHistory course = LeadHistory.Of(Make([], [(20, 25), (30, 20), (18, 18), (20, 22)]));

        // Period differences add up: -5, then +10, 0 and -2.
        Assert.Equal([-5, 5, 5, 3], course.Leads);
        Assert.Equal([0, 1, 2, 3], course.PeriodStarts);
        Assert.False(course.IsDecidedByLastBasket);
    }

    private static BasketballGameScore Make((bool IsHome, int Points)[] log, (int Home, int Visitor)[] periods)
    {
        BasketballGameScore score = new();
        score.ListGameActions.AddRange(log.Select(entry => new GameAction(entry.IsHome, entry.Points)));
        score.ListQuarterHomeScores.AddRange(periods.Select(period => period.Home));
        score.ListQuarterVisitorScores.AddRange(periods.Select(period => period.Visitor));
        return score;
    }
}
