/*
 * Checks which calendar event SeasonMilestone.GetNext reports for a given day and game mode, and
 * on which day that event falls. An event stops being the next one on its own day: day 44 still
 * yields the trade deadline on 45, while day 45 already yields the draft on 60. SeasonOnDay sets
 * the day directly, so no league has to be founded or played.
 */
namespace Vexa.Game.Tests.Basketball;

public class SeasonMilestoneTests
{
    [Theory]
    [InlineData(SeasonConfig.SpecialGameMode.None, 0, SeasonMilestone.Occasion.DraftOpening, 20)]
    [InlineData(SeasonConfig.SpecialGameMode.None, 44, SeasonMilestone.Occasion.TradeDeadline, 45)]
    [InlineData(SeasonConfig.SpecialGameMode.None, 45, SeasonMilestone.Occasion.Draft, 60)]
    [InlineData(SeasonConfig.SpecialGameMode.None, 60, SeasonMilestone.Occasion.Playoffs, 82)]
    [InlineData(SeasonConfig.SpecialGameMode.College, 27, SeasonMilestone.Occasion.CollegeAwards, 28)]
    [InlineData(SeasonConfig.SpecialGameMode.College, 28, SeasonMilestone.Occasion.Playoffs, 32)]
    public void The_next_date_follows_from_the_day(SeasonConfig.SpecialGameMode mode, int day, SeasonMilestone.Occasion occasion, int on)
    {
        using TestWorld world = new(seed: 1);
        SeasonOnDay season = new(day);
        season.SetConfig(new SeasonConfig { SpecialSelectedGameMode = mode });

        Assert.Equal(new SeasonMilestone(occasion, on), SeasonMilestone.GetNext(season));
    }

    private sealed class SeasonOnDay : BasketballSeason
    {
        public SeasonOnDay(int day) => CurrentDay = day;
    }
}
