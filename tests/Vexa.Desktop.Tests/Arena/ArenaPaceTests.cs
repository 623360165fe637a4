using Vexa.Desktop.Arena;

namespace Vexa.Desktop.Tests.Arena;

/// <summary>How finely the arena is drawn on fast and slow machines.</summary>
public sealed class ArenaPaceTests
{
    /// <param name="best">What a picture of the best quality takes in milliseconds, then the middle, then the plainest.</param>
    [Theory]
    [InlineData(2, 1, 0.5, 0, false)]
    [InlineData(9, 2, 1, 1, false)]
    [InlineData(40, 20, 9, 2, false)]
    [InlineData(180, 90, 35, 1, true)]
    public void It_settles_on_the_finest_picture_that_is_cheap(double best, double middle, double plainest, int level, bool isStill)
    {
        double[] costs = [best, middle, plainest];
        ArenaPace pace = new();
        for (int picture = 0; picture < 2000; picture++)
        {
            pace.Report(pace.IsTiming ? costs[ArenaQuality.Levels.ToList().IndexOf(pace.Quality)] : null);
        }

        Assert.Equal(ArenaQuality.Levels[level], pace.Quality);
        Assert.Equal(isStill, pace.IsStill);
    }
}
