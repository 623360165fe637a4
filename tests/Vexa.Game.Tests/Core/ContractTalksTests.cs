/*
 * Checks the money side of contracts: which offer a player signs, how a season uses up his
 * contract, and what a club offers him. PricedPlayer fixes the asking price at 20, and the offers
 * are chosen so that chance has no say.
 */
namespace Vexa.Game.Tests.Core;

public sealed class ContractTalksTests
{
    private const double Price = 20;

    /// <summary>What never fails and what never works needs no chance: offers at the asking price, and offers of nothing.</summary>
    [Theory]
    [InlineData(new double[] { 0 }, null, false)]
    [InlineData(new double[] { 0, 0 }, null, true)]
    [InlineData(new double[] { 0, 20 }, 1, false)]
    [InlineData(new double[] { 25, 21, 30, 22 }, 2, false)]
    [InlineData(new double[] { 24, 24, 10 }, 1, false)]
    public void A_player_signs_the_dearest_offer_and_the_latest_among_equals(double[] offers, int? chosen, bool raisesHisPrice)
    {
        using TestWorld world = new(seed: 1);
        // Two worthless offers raise his price to 22, which is 20 times 1.1; a single one doesn't.
        PricedPlayer player = new() { Greediness = 1.1 };
        player.ListOfferedContract.AddRange(offers.Select(money => new SportsContract(2, money, false, false)));

        SportsContract? signed = player.EvaluateListOffers(isFreeAgent: true, isOffseason: true, new SeasonConfig());

        // Compared by reference, since of two offers of 24 the later object has to be the one
        // signed.
        Assert.Same(chosen is { } index ? player.ListOfferedContract[index] : null, signed);
        Assert.Equal(raisesHisPrice ? 22 : 0, player.MinAskedPriceForContract);
    }

    [Theory]
    [InlineData(2, false, false, 1, "current")]
    [InlineData(1, false, false, null, null)]
    [InlineData(1, false, true, 3, "next")]
    [InlineData(1, true, true, 1, "current")]
    public void A_season_counts_down_a_contract_until_the_next_one_takes_over(int years, bool isMinorTeam, bool hasNext, int? yearsLeft, string? team)
    {
        using TestWorld world = new(seed: 1);
        PricedPlayer player = new()
        {
            CurrentContract = new SportsContract(years, 5, false, isMinorTeam, "current", 0) { IsRestrictedByFa = true },
            NextContract = hasNext ? new SportsContract(3, 9, true, false, "next", 0) : null,
        };

        player.AddOneYearToContract();

        // A last year gives way to the next contract with its full 3 years, or to none. A minor
        // team contract stays for 1 more year as an ordinary one, and the next contract goes on
        // waiting.
        Assert.Equal((yearsLeft, team), (player.CurrentContract?.RemainingDuration, player.CurrentContract?.TeamId));
        Assert.True(player.CurrentContract is null or { IsExtension: false, IsMinorTeam: false, IsRestrictedByFa: false });
        Assert.Equal(isMinorTeam, player.NextContract is not null);
    }

    /// <summary>0 stands for no offer.</summary>
    [Theory]
    [InlineData(0, 30, 20)]
    [InlineData(21, 30, 26)]
    [InlineData(0, 20, 0)]
    [InlineData(21, 21.5, 0)]
    public void A_club_pays_more_to_whom_it_has_to_win_over(double asked, double money, double offered)
    {
        using TestWorld world = new(seed: 1);
        PricedPlayer player = new() { MinAskedPriceForContract = asked };
        BasketballTeam team = new("Akron", "Test", "#102030");

        (PricedPlayer player, SportsContract contract)? offer =
            FreeAgentFinder.GetPlayerForOffer(team, [player], ("0", 1.0), money, canGoWithMaxBudget: true, new SeasonConfig());

        // Money equal to the price isn't enough: 20 brings no offer, 30 brings one of 20. Whoever
        // asks for 21 is offered 26, and 21.5 doesn't cover that.
        Assert.Equal(offered, offer?.contract.Money ?? 0);
        Assert.Equal(offered > 0 ? team.Id : null, offer?.contract.TeamId);
    }

    private sealed class PricedPlayer : BasketballPlayer
    {
        public override int GetPlayerPrice() => (int)Price;
    }
}
