/*
 * Makes one elite player judge the same offer 1000 times for clubs with 30, 100 and 200 fans, and
 * checks that acceptances rise by more than 100 at each step.
 */
namespace Vexa.Game.Tests.Sports;

public sealed class FanBaseTests
{
    [Fact]
    public void The_more_fans_a_club_has_the_more_players_take_its_offer()
    {
        using TestWorld world = new(seed: 1);
        BasketballPlayer player = BasketballPlayer.GeneratePlayer("Player", 1, SportsPlayer.PlayerLevelElite, 0);
        int[] signed = Array.ConvertAll([30, 100, 200], fans =>
        {
            // Only the fans differ between the three offers; pay stays at 65 percent of his price.
            SportsContract offer = new(player.GetYearsWantedForContract(), 0.65 * player.GetPlayerPriceForTrade(), false, false, "club", fans);
            return Enumerable.Range(0, 1000).Count(_ => player.EvaluateContractOffer(offer, true, true, new SeasonConfig()));
        });

        Assert.True(signed[0] + 100 < signed[1] && signed[1] + 100 < signed[2], string.Join(' ', signed));
    }
}
