/*
 * Checks the arithmetic of live events: when they are open, which reward steps a score passes,
 * what a game is worth and when a solo event ends. The objects are built by hand with small
 * numbers, and the tests do not depend on each other. Only the time check needs a stopped clock,
 * so that single milliseconds around the end can be told apart.
 */
namespace Vexa.Game.Tests.Online;

public sealed class LiveEventTests
{
    /// <summary>
    /// In seconds, as the events store it; the test multiplies by 1000 to add milliseconds.
    /// </summary>
    private const long Start = 1_800_000_000;
    private const long End = Start + 3600;

    /// <summary>
    /// 3,600,000 ms after the start is exactly the end. The event is closed at that moment, but the
    /// week counts as finished only one millisecond later. An event that is not enabled stays
    /// closed even within its time.
    /// </summary>
    [Theory]
    [InlineData(-1, true, false, false)]
    [InlineData(0, true, true, false)]
    [InlineData(3_599_999, true, true, false)]
    [InlineData(3_600_000, true, false, false)]
    [InlineData(3_600_001, true, false, true)]
    [InlineData(0, false, false, false)]
    public void An_event_is_open_from_its_first_moment_to_its_last(long millisecondsAfterStart, bool isEnabled, bool isOpen, bool isWeekOver)
    {
        using TestWorld world = new(clock: new StoppedClock(DateTimeOffset.FromUnixTimeMilliseconds(Start * 1000 + millisecondsAfterStart)));

        Assert.Equal(isOpen, new LiveEvent { IsEnabled = isEnabled, StartDateTs = Start, EndDateTs = End }.IsOpen());
        Assert.Equal(isWeekOver, new MpWeeklyLiveEvent { EndDateTs = End }.IsFinishedWithTime());
    }

    /// <summary>
    /// The old score is excluded and the new one included: from 100 to 101 passes nothing, as 100
    /// was counted before, while from 0 to 100 passes it. From 100 to 600 passes two steps at once.
    /// </summary>
    [Theory]
    [InlineData(0, 99, 0, "")]
    [InlineData(0, 100, 100, "100")]
    [InlineData(100, 101, 100, "")]
    [InlineData(0, 250, 250, "100 250")]
    [InlineData(100, 600, 500, "250 500")]
    public void A_step_counts_once_when_it_is_reached(int before, int after, int current, string passed)
    {
        LiveEventReward reward = new() { ListSteps = [.. new[] { 100, 250, 500 }.Select(score => new LiveEventRewardStep { RequiredScore = score })] };

        // Below the first step there is no current one, and the null becomes 0.
        Assert.Equal(current, reward.GetCurrentStepByScore(after)?.RequiredScore ?? 0);
        Assert.Equal(passed, string.Join(' ', reward.GetAllStepsBeforeScore(before, after).Select(step => step.RequiredScore)));
    }

    /// <summary>
    /// 102 to 95 gives 10 for the win, 5 for reaching a hundred and 45 for rebounds, so 60. At 99
    /// the 5 are missing. A defeat with exactly 100 gives 2 + 5 + 40 = 47.
    /// </summary>
    [Theory]
    [InlineData(102, 95, 45, 60)]
    [InlineData(99, 95, 45, 55)]
    [InlineData(100, 103, 40, 47)]
    [InlineData(80, 103, 0, 2)]
    public void A_game_is_worth_what_its_team_has_done(int own, int other, int rebounds, int expected)
    {
        LiveEventScoringConfig scoring = new() { WinPointsBonus = 10, LossPointsBonus = 2, HundredPointsPointsBonus = 5, ReboundsPointsBonus = 1, AssistsPointsBonus = -3 };
        BasketballGameScore score = new()
        {
            HomeTeamId = "own",
            VisitorTeamId = "other",
            FinalHomeTeamScore = own,
            FinalVisitorTeamScore = other,
            HomeTeamStats = { ["a"] = new BasketGameStats { DefensiveRebounds = rebounds, Assists = 20 } },
            VisitorTeamStats = { ["b"] = new BasketGameStats { DefensiveRebounds = 99 } },
        };

        // The 20 assists at -3 take nothing away, so a negative bonus counts as none. The 99
        // rebounds of the other team must not show up either.
        Assert.Equal(expected, scoring.CalculateScore(score, "own"));
    }

    [Fact]
    public void The_last_game_ends_an_event_that_is_played_alone()
    {
        using TestWorld world = new();
        MpLiveOpsSoloEventData data = new(new LiveEvent { Id = "x", MaxEnergy = 3, EndDateTs = End });
        // Three units of energy allow three games. The -4 uses one up but adds nothing, so the sum
        // is 40 + 0 + 12 = 52, and the 900 comes too late to count.
        foreach (int score in new[] { 40, -4, 12, 900 })
        {
            data.OnGamePlayed(score);
        }

        Assert.Equal((52, 0, true), (data.CurrentScore, data.RemainingEnergy, data.IsOver));
    }
}
