/*
 * Pins down the numbers by which a coach's profile changes: reputation after a season, rivalry
 * after a game, the win record, and the queue of legends in the shop. Most tests set a few
 * properties, make one call and compare the result, so each data row is a worked example of the
 * rule. The shop tests also need a TestWorld, and one of them moves its clock to change the day.
 */
namespace Vexa.Game.Tests.Core;

public sealed class PlayerProfileTests
{
    [Theory]
    [InlineData(true, true, 0.7, 0, 2, 2, 4)]
    [InlineData(false, false, 0.45, 0, 2, -1, 0)]
    [InlineData(false, false, 0.35, 0, 2, -2, -2)]
    [InlineData(false, false, 0.2, 0, 2, -8, -2)]
    [InlineData(false, false, 0.2, -5, -9, -10, -10)]
    [InlineData(true, true, 0.9, 30, 15, 32, 15)]
    public void A_season_changes_reputations(bool isChampion, bool isInPlayoffs, double wins, int coach, int owner, int newCoach, int newOwner)
    {
        PlayerProfile profile = new() { CoachReputation = coach, OwnerReputation = owner };

        // Without playoffs, 0.45 costs the coach 1 and the owner 2, 0.35 costs 2 and 4, and 0.2
        // costs 8 and 4. Both stop at -10: the coach's -5 - 8 gives -10, not -13. A title adds 2
        // to each, but the owner's stays at 15 while the coach's goes from 30 to 32.
        profile.UpdateCareerModeReputation(isChampion, isInPlayoffs, wins);

        Assert.Equal((newCoach, newOwner), (profile.CoachReputation, profile.OwnerReputation));
    }

    [Theory]
    [InlineData(1, null)]
    [InlineData(2, 0.5)]
    [InlineData(4, 0.4)]
    [InlineData(5, 0.0)]
    public void What_the_owner_asks_for_is_what_keeps_the_team(int owner, double? wins)
    {
        PlayerProfile profile = new() { OwnerReputation = owner };

        Assert.Equal(wins, profile.GetWinsToKeepTeam());
        // Null means that no share of wins is enough, so even a season of only wins must end at 0
        // or less. Otherwise the share asked for must suffice without playoffs: an owner at 5 asks
        // for 0.0, since the worst season costs 4 and leaves 1. That a lower share would fail is
        // not checked.
        profile.UpdateCareerModeReputation(false, false, wins ?? 1);
        Assert.Equal(wins is not null, profile.OwnerReputation > 0);
    }

    [Theory]
    [InlineData(4, 2, true, true, true, 3, 0)]
    [InlineData(0, 1, true, false, false, 1, 1)]
    [InlineData(5, 1, true, false, true, 2, 0)]
    [InlineData(5, 1, false, true, false, 1, 5)]
    public void Wins_against_the_rival_raise_the_rivalry(int xp, int level, bool hasWon, bool isPlayoffs, bool hasRisen, int newLevel, int newXp)
    {
        PlayerProfile profile = new() { ZuzovaXp = xp, ZuzovaLevel = level, ZuzovaReputation = 3 };

        // The -5 would bring the reputation from 3 to -2, yet each row ends at 0, whoever won. At
        // level 1 a sixth point raises the level and empties the points; a lost playoff game adds
        // none.
        Assert.Equal(hasRisen, profile.OnZuzovaGamePlayed(-5, hasWon, isPlayoffs));
        Assert.Equal((newLevel, newXp, 0), (profile.ZuzovaLevel, profile.ZuzovaXp, profile.ZuzovaReputation));
    }

    [Fact]
    public void The_coach_is_never_behind_his_teams_record()
    {
        using TestWorld world = new();
        PlayerProfile profile = new() { Wins = 12, Loses = 9 };

        // Wins are lifted from 12 to the team's 30. The 9 losses already exceed the team's 4, so
        // they only grow by this game, to 10.
        profile.OnGameEnded(new BasketballTeam("Boise", "Foxes", "#E86A1C") { OverallWins = 30, OverallLosses = 4 }, hasWon: false);

        Assert.Equal((30, 10), (profile.Wins, profile.Loses));
    }

    [Fact]
    public void The_shop_offers_ten_different_legends_for_a_day()
    {
        StoppedClock clock = new(new DateTimeOffset(2026, 3, 1, 12, 0, 0, TimeSpan.Zero));
        using TestWorld world = new(clock: clock);
        List<BasketballPlayer> legends = CreateLegends(30);
        PlayerProfile profile = new();

        // Copied to an array, so the comparisons below hold even if the profile changes the list
        // it handed out.
        string[] first = [.. profile.GetListIapLegendsQueue(legends)];
        Assert.Equal(10, first.Distinct().Count());
        Assert.Equal(first, profile.GetListIapLegendsQueue(legends));

        profile.OnLegendBought(legends);
        List<string> next = profile.GetListIapLegendsQueue(legends);
        // Buying takes the first legend off, moves the other nine up and draws a new one for the
        // tenth place.
        Assert.Equal(first[1..], next[..9]);
        Assert.Equal(10, next.Distinct().Count());

        clock.Now += TimeSpan.FromHours(25);
        List<string> tomorrows = profile.GetListIapLegendsQueue(legends);
        Assert.NotEqual(next, tomorrows);

        // The line that was drawn while the clock was ahead doesn't stand for a year.
        clock.Now -= TimeSpan.FromDays(365);
        Assert.NotEqual(tomorrows, profile.GetListIapLegendsQueue(legends));
    }

    [Theory]
    [InlineData(0)]
    [InlineData(3)]
    public void With_few_legends_the_offer_is_shorter(int count)
    {
        using TestWorld world = new();
        List<BasketballPlayer> legends = CreateLegends(count);
        PlayerProfile profile = new();

        Assert.Equal(count, profile.GetListIapLegendsQueue(legends).Distinct().Count());
        profile.OnLegendBought(legends);
        // With three legends the queue is back at three after a purchase, and with none a purchase
        // must pass without an exception.
        Assert.Equal(count, profile.GetListIapLegendsQueue(legends).Count);
    }

    private static List<BasketballPlayer> CreateLegends(int count) =>
        [.. Enumerable.Range(0, count).Select(number => new BasketballPlayer { UniqueId = "legend" + number })];
}
