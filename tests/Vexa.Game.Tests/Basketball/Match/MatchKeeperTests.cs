/*
 * Checks when MatchKeeper writes a running match to the save data and when it must leave it alone.
 * Each test opens the data container, founds a career and opens today's match before it creates
 * the keeper. Then it plays actions, calls Follow after them and loads the stored match to compare
 * its plays with the live one.
 */
namespace Vexa.Game.Tests.Basketball;

public sealed class MatchKeeperTests
{
    private const string Key = BasketballDataContainer.PrefsCurrentGame;

    [Fact]
    public async Task A_match_is_stored_at_moments_and_never_after_it_counts()
    {
        // Time moves only when the test moves it, so thirty actions at one moment must not store
        // again, while five seconds later a single one does.
        StoppedClock clock = new(new DateTimeOffset(2026, 3, 2, 12, 0, 0, TimeSpan.Zero));
        using TestWorld world = new(seed: 1, clock: clock);
        DataContainer.Instance.Open(GameType.Basketball);
        BasketballSeason season = await SampleCareer.Found();
        BasketballGame match = TodaysMatch.Open(season)!;
        MatchKeeper keeper = new(match);

        int first = Play(1);
        Assert.Equal(first, Play(30));
        clock.Now += TimeSpan.FromSeconds(5);
        int later = Play(1);
        Assert.Equal(match.ListPlays!.Count, later);

        int steps = 0;
        // The clock stands still here, so the store that is found after the loop comes from the
        // change of quarter.
        for (int quarter = match.CurrentQuarter; match.CurrentQuarter == quarter; steps++)
        {
            Play(1);
        }

        Assert.InRange(steps, 10, 100);
        Assert.Equal(match.ListPlays.Count, CountStored());
        Play(20);
        keeper.Store();
        Assert.Equal(match.ListPlays.Count, CountStored());

        match.PlayToEnd();
        keeper.Follow();
        Assert.Equal(match.ListPlays.Count, CountStored());
        // Booking makes the match count. After that neither Follow nor an explicit Store may bring
        // it back, so nothing is left under the key.
        Assert.Null((await MatchBooking.Book(season, match)).Outcome.Failure);
        keeper.Follow();
        keeper.Store();
        Assert.Null(DataContainer.Instance.DataSaver.Load<BasketballGame>(Key, true));

        int Play(int count)
        {
            for (int i = 0; i < count; i++)
            {
                match.PlayNextAction(null);
                keeper.Follow();
            }

            return CountStored();
        }
    }

    [Fact]
    public async Task A_match_stays_out_of_a_career_that_was_opened_meanwhile()
    {
        using TestWorld world = new(seed: 1);
        DataContainer.Instance.Open(GameType.Basketball);
        BasketballGame match = TodaysMatch.Open(await SampleCareer.Found())!;
        MatchKeeper keeper = new(match);
        // A second career replaces the one that the keeper's match belongs to.
        await SampleCareer.Found();

        match.PlayNextAction(null);
        keeper.Follow();

        Assert.Null(DataContainer.Instance.DataSaver.Load<BasketballGame>(Key, true));
    }

    /// <summary>
    /// Throws if nothing is stored, so the first call of Play also proves that the first Follow
    /// wrote the match.
    /// </summary>
    private static int CountStored() => DataContainer.Instance.DataSaver.Load<BasketballGame>(Key, true)!.ListPlays!.Count;
}
