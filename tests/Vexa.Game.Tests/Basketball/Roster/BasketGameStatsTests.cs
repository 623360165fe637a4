/*
 * Checks what a single stat line works out from its counts: points, game score, triple doubles,
 * the shot chart and the bonus after passes. The lines are filled directly or through the Increase
 * methods, where an attempt has to be recorded before its make.
 */
namespace Vexa.Game.Tests.Basketball;

public class BasketGameStatsTests
{
    /// <summary>
    /// Five twos, two threes and three free throws give 10 + 6 + 3 = 19. The street's 9 fits one
    /// point for a two, two for a three and none for free throws.
    /// </summary>
    [Theory]
    [InlineData(false, 19)]
    [InlineData(true, 9)]
    public void The_street_counts_points_its_own_way(bool isBlacktop, int points) => Assert.Equal(
        points, new BasketGameStats { IsBlacktopMode = isBlacktop, TwoPointsFGMade = 5, ThreePointsFGMade = 2, FreeThrowsMade = 3 }.PointsMade);

    [Fact]
    public void The_shot_chart_marks_every_make()
    {
        using TestWorld world = new();
        BasketGameStats line = new();
        line.IncreaseTwoPointsFGAttempts(isPaintShot: true);
        line.IncreaseTwoPointsFGMade(isPaintShot: true);
        line.IncreaseTwoPointsFGAttempts(isPaintShot: false);
        line.IncreaseThreePointsFGAttempts();
        line.IncreaseThreePointsFGMade();

        // Three attempts leave three entries, so a make marks the attempt before it and adds none.
        // The missed shot keeps its bare zone, 4 to 6.
        Assert.Collection(
            line.ListShotPositions,
            paint => Assert.InRange(paint, 101, 103),
            midRange => Assert.InRange(midRange, 4, 6),
            three => Assert.InRange(three, 107, 109));
        Assert.Equal(1, line.Dunks);
    }

    [Fact]
    public void Lines_are_judged_by_what_they_hold()
    {
        BasketGameStats line = new() { Turnovers = 2, TwoPointsFGAttempts = 3 };
        // By the usual game score formula three misses cost 2.1 and two turnovers 2, so -4.1 is
        // cut to -4. The next line comes to 15.7 and is cut to 15.
        Assert.Equal(-4, line.GetGamescore());
        Assert.False(line.HasPlayed());

        line = new() { TwoPointsFGMade = 5, TwoPointsFGAttempts = 8, DefensiveRebounds = 10, Assists = 9 };
        Assert.Equal(15, line.GetGamescore());
        Assert.True(line.HasPlayed());
        // Points and rebounds reach ten, but nine assists are one short. Ten steals then make the
        // third.
        Assert.False(line.IsTripleDouble(3));
        line.Steals = 10;
        Assert.True(line.IsTripleDouble(3));
    }

    [Fact]
    public void Good_and_bad_passes_change_the_next_shooters_bonus()
    {
        BasketGameStats line = new();
        line.OnShotAssistFailed();
        line.OnShotAssistFailed();
        // The bonus stops at zero: if the two failures had been counted below it, the assist could
        // not lift it to 1.
        Assert.Equal(0, line.ShotAssistBonus);

        line.IncreaseAssists();
        Assert.Equal(1, line.ShotAssistBonus);
    }
}
