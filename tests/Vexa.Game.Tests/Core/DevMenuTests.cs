/*
 * Checks that the developer's skips through a season report success and stop one day short of the
 * next part.
 */
namespace Vexa.Game.Tests.Core;

public sealed class DevMenuTests
{
    [Fact]
    public async Task Time_travel_stops_a_day_before_the_seasons_part_ends()
    {
        using TestWorld world = new(seed: 1);
        BasketballSeason season = SmallLeague.Found();
        Assert.True((await DevMenu.AdvanceXDays(season, 5)).IsDone);
        Assert.Equal(5, season.CurrentDay);

        Assert.True((await DevMenu.OnAdvanceToPlayoffsClick(season)).IsDone);
        Assert.Equal((81, false), (season.CurrentDay, season.IsInPlayoffs));
        // Before the playoffs there is nothing to skip, so the day stays 81; the day played next
        // opens them.
        Assert.True((await DevMenu.SkipPlayoffs(season)).IsDone);
        Assert.Equal(81, season.CurrentDay);

        await SampleCareer.Play(1);
        Assert.True((await DevMenu.SkipPlayoffs(season)).IsDone);
        Assert.True(season.IsSeasonComplete());
    }
}
