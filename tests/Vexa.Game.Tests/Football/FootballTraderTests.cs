/*
 * Checks when a computer-led club agrees to a trade, by the worth of the players and by the roster
 * that would remain. In IsAccepted the club receives the first list and gives up the second.
 */
namespace Vexa.Game.Tests.Football;

public sealed class FootballTraderTests
{
    [Theory]
    [InlineData(80, 0, 85, 2, true)]
    [InlineData(80, 0, 79, 0, false)]
    [InlineData(90, 0, 88, 5, false)]
    [InlineData(86, 0, 92, 0, true)]
    public void A_club_gives_a_player_away_for_a_better_one(int wanted, int potential, int offered, int offeredPotential, bool isAccepted) =>
        Assert.Equal(isAccepted, FootballTrader.Instance.IsAccepted(
            null, [new RatedPlayer(offered) { Potential = offeredPotential }], [new RatedPlayer(wanted) { Potential = potential }], null));

    [Fact]
    public void Nobody_is_given_away_for_nothing_and_whoever_may_go_is_cheaper()
    {
        RatedPlayer star = new(90);
        Assert.False(FootballTrader.Instance.IsAccepted(null, [], [star], null));
        // Being available takes about a fifth off his worth: 222 becomes 178.
        Assert.Equal([222, 178], [FootballTrader.Instance.GetPlayerTradeRating(star, false), FootballTrader.Instance.GetPlayerTradeRating(star, true)]);
    }

    [Fact]
    public void Twelve_stay_on_each_side_of_the_ball()
    {
        using TestWorld world = new();
        FootballTeam team = SampleFootballCareer.CreateTeam("Akron");
        List<FootballPlayer> surplus = team.GetListPlayersOnOffense(false)[12..];
        FootballPlayer kicker = team.ListPlayers.Find(player => player.PlayerPosition == FootballPlayer.PositionKicker)!;

        Assert.True(FootballTrader.Instance.IsTradeAcceptableRegardingRosterSize(team, surplus, []));
        // The surplus alone leaves exactly twelve on offense. Giving up the quarterback as well
        // leaves eleven, and the kicker who arrives does not count for that side.
        Assert.False(FootballTrader.Instance.IsTradeAcceptableRegardingRosterSize(team, [.. surplus, team.ListPlayers[0]], [kicker]));
        Assert.False(FootballTrader.Instance.IsTradeAcceptableRegardingRosterSize(team, team.GetListPlayersOnSpecialTeam(), [new RatedPlayer(90)]));
    }

    private sealed class RatedPlayer(int rating) : FootballPlayer
    {
        /// <summary>
        /// Fixes the rating directly, so a trade can be tested without career figures behind it.
        /// </summary>
        public override int GetPlayerRating() => rating;
    }
}
