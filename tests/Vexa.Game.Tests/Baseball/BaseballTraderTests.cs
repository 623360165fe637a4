/*
 * Tests the trader's three judgements: what a player is worth, which offers reach the coach, and
 * whether a roster can stand a trade. Where a trade goes through, the players must really have
 * changed clubs.
 */
namespace Vexa.Game.Tests.Baseball;

public sealed class BaseballTraderTests
{
    /// <summary>
    /// The price rises much faster than the rating, and being on the trade block lowers it, at 80
    /// from 157 to 125.
    /// </summary>
    [Theory]
    [InlineData(50, false, 10)]
    [InlineData(80, false, 157)]
    [InlineData(80, true, 125)]
    [InlineData(99, false, 289)]
    public void A_club_asks_more_for_the_better(int rating, bool isOnTradeBlock, int expected) =>
        Assert.Equal(expected, BaseballTrader.Instance.GetPlayerTradeRating(new RatedBatter(rating), isOnTradeBlock));

    [Fact]
    public void A_trade_of_the_coach_happens_once()
    {
        using TestWorld world = new();
        BaseballTeam own = SampleBaseballCareer.CreateTeam("Akron"), other = SampleBaseballCareer.CreateTeam("Boise");
        BaseballPlayer given = own.ListBatters[3], received = other.ListPitchers[1];

        // A valid trade is also carried out by this call, so the second attempt fails: the given
        // player is no longer there.
        Assert.True(BaseballTrader.ValidateTrade(own, other, [given], [received]));
        Assert.False(BaseballTrader.ValidateTrade(own, other, [given], []));

        Assert.Contains(received, own.Players);
        Assert.Contains(given, other.Players);
        Assert.DoesNotContain(given, own.Players);
    }

    [Fact]
    public async Task A_coach_who_offers_somebody_himself_is_asked_for_nobody_else()
    {
        using TestWorld world = new();
        BaseballSeason season = await SampleBaseballCareer.Found();
        string coachTeamId = Career.Team.Id;
        // Offers are generated anew at each call, so the same question can be asked before and
        // after the change.
        List<string> ListWanted() => [.. BaseballTrader.Instance.GenerateTradeOffersBetweenTeams(season.ListTeams, coachTeamId, 30)
            .Where(offer => offer.SecondTeamId == coachTeamId).SelectMany(offer => offer.ListWantedPlayersId).Distinct()];
        List<string> wanted = ListWanted();
        // At least two wanted players are needed, or narrowing them to one below would show
        // nothing.
        Assert.InRange(wanted.Count, 2, 30);

        BaseballTrader.AddPlayerToTradeBlock(season, (BaseballTeam)Career.Team, ((BaseballTeam)Career.Team).GetPlayerById(wanted[^1]) as BaseballPlayer ?? throw new InvalidOperationException());

        Assert.Equal([wanted[^1]], ListWanted());
    }

    [Fact]
    public void Clubs_stay_able_to_play()
    {
        using TestWorld world = new();
        BaseballTeam team = SampleBaseballCareer.CreateTeam("Akron");
        // All batters beyond the minimum: giving them away is just allowed, and one more is not.
        // Two starters for a batter are refused as well.
        List<BaseballPlayer> surplus = [.. team.ListBatters.Skip(BaseballTeam.MinBattersCount)];
        BaseballPitcher[] rotation = [.. team.ListStarters];

        Assert.True(BaseballTrader.Instance.IsTradeAcceptableRegardingRosterSize(team, surplus, []));
        Assert.False(BaseballTrader.Instance.IsTradeAcceptableRegardingRosterSize(team, [.. surplus, team.ListBatters[0]], []));
        Assert.False(BaseballTrader.Instance.IsTradeAcceptableRegardingRosterSize(team, rotation[..2], [new RatedBatter(90)]));
    }

    /// <summary>
    /// The rating is fixed, so expected prices do not depend on generated stats.
    /// </summary>
    private sealed class RatedBatter(int rating) : BaseballBatter
    {
        public override int GetPlayerRating() => rating;
    }
}
