/*
 * Checks the daily bonus against a clock moved by hand: the first wait, the growth over ten claims
 * and the new start after them.
 */
namespace Vexa.Game.Tests.Core;

public sealed class DailyBonusTests
{
    [Theory]
    [InlineData(false, 100, 1000 + 750)]
    [InlineData(true, 250, 2500 + 5000)]
    public void It_grows_for_ten_claims_a_day_apart_and_begins_again(bool isMyPlayer, int first, int last)
    {
        StoppedClock clock = new(new DateTimeOffset(2026, 3, 1, 12, 0, 0, TimeSpan.Zero));
        using TestWorld world = new(clock: clock);
        BasketballSeason season = new();
        BasketballTeam team = new("Boise", "Foxes", "#E86A1C");
        season.ListTeams.Add(team);
        SeasonConfig config = season.GetSeasonConfig();
        (config.AreLegendsDisabledInDailyBonus, config.IsMyFranchisePlayerMode) = (true, isMyPlayer);

        Assert.Null(DailyBonus.Claim(season, team));
        // The first bonus is due after exactly 12 hours, so one millisecond less still gives null.
        clock.Now += TimeSpan.FromHours(12) - TimeSpan.FromMilliseconds(1);
        Assert.Null(DailyBonus.Claim(season, team));
        clock.Now += TimeSpan.FromMilliseconds(1);

        List<int?> points = [];
        for (int claim = 0; claim < 11; claim++)
        {
            points.Add(DailyBonus.Claim(season, team)?.Points);
            Assert.Null(DailyBonus.Claim(season, team));
            clock.Now += TimeSpan.FromDays(1.5);
        }

        // A clock set back by a year must not lock the player out until that time has passed
        // again.
        clock.Now -= TimeSpan.FromDays(365);
        Assert.NotNull(DailyBonus.Claim(season, team));
        // With a first bonus of 100, the second is 200, the tenth 1000 plus 750, and the eleventh
        // 100 again.
        Assert.Equal([first, 2 * first, last, first], [points[0], points[1], points[9], points[10]]);
    }
}
