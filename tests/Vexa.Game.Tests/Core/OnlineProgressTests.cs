/*
 * Checks three kinds of progress: the saga's series of games, the daily bonus and the accounts
 * known to a device. The saga runs on a bare SagaProgression, fed one letter per game. The other
 * tests set up a TestWorld first, and the bonus test moves that world's stopped clock, so no test
 * waits for real time.
 */
namespace Vexa.Game.Tests.Core;

public sealed class OnlineProgressTests
{
    [Theory]
    [InlineData("WWWW", true, false, 3, 5, 0)]
    [InlineData("LWLWWW", true, false, 2, 5, 0)]
    [InlineData("WLWW", false, false, 2, 5, 0)]
    [InlineData("LWLL", false, false, 1, -1, 0)]
    [InlineData("LLLWWWW", true, true, 1, -1, 8)]
    public void A_saga_series_leads_on_or_off_the_map(string games, bool isBestOfSeven, bool isLastLevel, int stars, int mapAfter, int progression)
    {
        SagaProgression saga = new();
        // Rows that stay on the map start on 5 and the others on 7, so 8 in the last row is one
        // more than the map just won.
        saga.StartMap(mapAfter == 5 ? 5 : 7);
        // A lost series leaves this one star as it is, as "LWLL" shows; won ones give 3, 2, 2 and
        // 1 stars for 0, 2, 1 and 3 losses.
        saga.MapSagaIdAndStars[saga.CurrentSagaMapId] = [1];
        // Kept now because a series that leads off the map sets CurrentSagaMapId to -1.
        int map = saga.CurrentSagaMapId;

        foreach (char game in games)
        {
            saga.OnGamePlayed(game == 'W', isBestOfSeven, isLastLevel);
        }

        Assert.Equal([stars], saga.MapSagaIdAndStars[map]);
        Assert.Equal((mapAfter, mapAfter < 0 ? -1 : 1, progression), (saga.CurrentSagaMapId, saga.CurrentSagaMapLevelId, saga.CurrentSagaMapProgression));
        Assert.Equal((0, 0), (saga.CurrentSeriesWins, saga.CurrentSeriesLoses));
    }

    [Fact]
    public void The_daily_bonus_comes_back_with_the_next_day_and_starts_over_after_ten()
    {
        StoppedClock clock = new(new DateTimeOffset(2026, 3, 1, 20, 30, 0, TimeSpan.Zero));
        using TestWorld world = new(clock: clock);
        GlobalPlayerProfile profile = new() { CurrentDailyBonusDay = 8 };
        Assert.False(profile.HasNewDailyBonus());

        // From 20:30 to 19:30 on the next date: the bonus follows the calendar day, not a full 24
        // hours.
        clock.Now += TimeSpan.FromHours(23);
        Assert.True(profile.HasNewDailyBonus());
        Assert.False(profile.UpdateDailyChallengeTime());
        Assert.False(profile.HasNewDailyBonus());
        Assert.True(profile.UpdateDailyChallengeTime());
        Assert.Equal(0, profile.CurrentDailyBonusDay);
    }

    [Fact]
    public void A_device_knows_two_accounts()
    {
        using TestWorld world = new();
        GlobalPlayerProfile profile = new();

        Assert.True(profile.AddGamerTagToLoggedInIfNeeded("ANNA123"));
        Assert.False(profile.AddGamerTagToLoggedInIfNeeded("ANNA123"));
        Assert.True(profile.CanLogInWithNewTag());
        Assert.True(profile.AddGamerTagToLoggedInIfNeeded("BERT456"));
        Assert.False(profile.CanLogInWithNewTag());
    }
}
