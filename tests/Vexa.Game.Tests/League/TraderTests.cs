/*
 * Checks how a computer-led club judges a trade: what it asks for its own players, what an offered
 * player is worth to it, whether a salary is fair and whether the payroll can be met afterwards.
 * The rows of Deals pack both sides of a trade into a Deal, which one theory hands to Trader to
 * compare the resulting balance. Apart from Trader.Refused, a positive balance is what the second
 * team still lacks, and zero or less means that it is content. Another test compares balances with
 * one another instead of with fixed numbers, so it survives a change of the value scales as long
 * as their order holds.
 */
namespace Vexa.Game.Tests.League;

public class TraderTests
{
    /// <summary>
    /// With this difficulty an offered player who counts for more than his rating is worth about
    /// nine tenths of the regular value; passing null gives the regular one.
    /// </summary>
    private static readonly SeasonConfig Intermediate = new() { Difficulty = SeasonConfig.SeasonDifficulty.Intermediate };

    /// <summary>What each side offers and asks, and what the second team loses by it.</summary>
    public static TheoryData<string, Deal, int> Deals => new()
    {
        { "nothing is offered", new([], [new(80)]), Trader.Refused },
        { "nothing is asked", new([new(80)], []), Trader.Refused },
        { "nobody gives his superstar", new([new(94), new(94), new(94)], [new(95)]), Trader.Refused },
        { "a legend goes for a legend only", new([new(94), new(94), new(94)], [new(90) { UniqueId = "legend" }]), Trader.Refused },
        { "nobody takes an overpaid player", new([new(82, salary: 33)], [new(80)]), Trader.Refused },
        { "a better player is taken without counting", new([new(82)], [new(80)]), 0 },
        { "promise helps the better player", new([new(80, potential: 2)], [new(75)]), 0 },
        { "a heap of substitutes buys nobody", new([new(82), new(60), new(60)], [new(81), new(80)]), 168 + 161 - 82 },
        { "a starter and two substitutes don't buy a star", new([new(86), new(75, potential: 4), new(76, potential: 1)], [new(94)]), 256 - 132 },
        { "a slightly worse player is far from enough", new([new(78, potential: 1)], [new(80)]), 161 - 79 },
        { "a weak player adds nothing", new([new(78, potential: 1), new(65, potential: 3)], [new(80)]), 161 - 79 },
        { "his club wants to be rid of him", new([new(78, potential: 1)], [new(80)]) { IsOnTradeBlock = true }, 129 - 79 },
        { "somebody just as good is enough for whom his club would rather do without", new([new(80)], [new(80)]) { IsOnTradeBlock = true }, 0 },
        { "three for one count less", new([new(84), new(84), new(84)], [new(90)]), 227 - 226 },
        { "a rookie is asked for as what he may become", new([new(88)], [new(87) { PlayerLevel = 0 }]), 241 - 154 },
        { "picks count for nothing before the draft order is known", new([new(88)], [new(88)]) { FirstPicks = [0] }, 213 - 146 },
        { "picks close the gap", new([new(88)], [new(88)]) { FirstPicks = [0, 1], DraftPosition = 0 }, 213 - 146 - 119 - 71 },
        { "a pick for a pick", new([], []) { FirstPicks = [0], SecondPicks = [1], DraftPosition = 0 }, 174 - 119 },
    };

    /// <summary>
    /// The asking price climbs faster than the rating: a 60 costs 55, an 80 already 161 and a 94
    /// costs 256. Being on the trade block takes about a fifth off, so the same 80 goes for 129.
    /// </summary>
    [Theory]
    [InlineData(60, 55, 44)]
    [InlineData(80, 161, 129)]
    [InlineData(87, 207, 165)]
    [InlineData(94, 256, 205)]
    [InlineData(99, 294, 235)]
    public void A_computer_led_club_asks_for_its_player_by_his_rating(int rating, int asked, int askedOnTradeBlock)
    {
        Assert.Equal(asked, Trader.GetTradeValueFromRating(rating, false));
        Assert.Equal(askedOnTradeBlock, Trader.GetTradeValueFromRating(rating, true));
    }

    /// <summary>
    /// Up to 84 an offered player counts as his rating, and at 85 the worth jumps to 119. Promise
    /// alone does not reach that jump: 80 with a potential of 5 gives 85, while 84 with 1 gives
    /// 103. Intermediate values lose their fraction, as 213 * 0.9 = 191.7 becomes 191.
    /// </summary>
    [Theory]
    [InlineData(60, 0, 60, 60)]
    [InlineData(84, 0, 84, 84)]
    [InlineData(85, 0, 119, 107)]
    [InlineData(94, 0, 213, 191)]
    [InlineData(99, 0, 310, 279)]
    [InlineData(84, 1, 103, 92)]
    [InlineData(80, 4, 84, 84)]
    [InlineData(80, 5, 85, 85)]
    public void An_offered_player_is_worth_much_only_from_a_good_rating_on(int rating, int potential, int regular, int intermediate)
    {
        Assert.Equal(regular, Trader.GetCoachTradeValueFromRating(rating, potential, null));
        Assert.Equal(intermediate, Trader.GetCoachTradeValueFromRating(rating, potential, Intermediate));
    }

    /// <summary>
    /// Expected balances are written as asked minus offered, on the two scales checked above. For
    /// the heap of substitutes, the asked 81 and 80 cost 168 and 161, the offered 82 brings 82 and
    /// the two 60s bring nothing, which leaves 247 missing. Some rows bypass the sum: an 80 for an
    /// 80 on the trade block would leave 129 - 80 = 49, yet the club is content with 0.
    /// </summary>
    [Theory]
    [MemberData(nameof(Deals))]
    public void The_second_team_weighs_what_it_loses(string why, Deal deal, int balance)
    {
        using TestWorld world = new();
        // The trade block is passed as player ids, so the flag of the row turns into the ids of
        // the asked players; an empty array puts nobody on it.
        string[] tradeBlock = deal.IsOnTradeBlock ? [.. deal.Asked.Select(player => player.Id)] : [];

        // First picks come with the offer and second picks with the wish: pick 0 for pick 1 at
        // draft position 0 gives 174 - 119 = 55. Both teams get the same draft position. At -1 the
        // pick adds nothing and 213 - 146 = 67 stays missing, while picks worth 119 and 71 at
        // position 0 push the balance down to -123.
        int result = Trader.IsTradeAcceptableForSecondTeam(
            null, deal.Offered, deal.Asked, tradeBlock, deal.FirstPicks, deal.SecondPicks, deal.DraftPosition, deal.DraftPosition);

        // Assert.Equal takes no message of its own, so the comparison is made by hand to let a
        // failure name the row.
        Assert.True(balance == result, $"{why}: {result} instead of {balance}");
    }

    /// <summary>"Add a little and I'll find my pen": whoever does must not hear a no.</summary>
    [Fact]
    public void Who_gives_more_or_asks_for_less_is_never_further_from_a_trade()
    {
        using TestWorld world = new();
        // The ratings lie on both sides of the jump at 85, and two players bring promise, because
        // an added player is most likely to upset the sum there. Groups of one to three make 63
        // offers here and 41 wishes below.
        RatedPlayer[] own = [new(62), new(72), new(78, potential: 4), new(82), new(84, potential: 1), new(87), new(90)];
        RatedPlayer[] others = [new(61), new(70), new(80), new(81), new(86), new(92)];
        List<RatedPlayer[]> offers = ListGroups(own, 3);
        List<RatedPlayer[]> wishes = ListGroups(others, 3);
        // The 80 and the 86 are on the trade block, so reduced and full prices meet within one
        // wish.
        string[] tradeBlock = [others[2].Id, others[4].Id];
        Dictionary<(int Offer, int Wish), int> balances = [];
        for (int offer = 0; offer < offers.Count; offer++)
        {
            for (int wish = 0; wish < wishes.Count; wish++)
            {
                // Below zero the team already gains, and how much it gains is no matter here, so
                // surpluses are levelled to 0 before the comparison.
                balances[(offer, wish)] = Math.Max(0, Trader.IsTradeAcceptableForSecondTeam(null, offers[offer], wishes[wish], tradeBlock, null, null, -1, -1));
            }
        }

        foreach (((int offer, int wish), int balance) in balances)
        {
            // Picks the offers that contain all players of this one, itself included. If the 82
            // alone leaves a gap, the 82 and the 87 together must not leave a larger one for the
            // same wish.
            Assert.All(Enumerable.Range(0, offers.Count).Where(more => offers[offer].All(offers[more].Contains)), more =>
                Assert.True(balances[(more, wish)] <= balance, $"{Tell(offers[more])} instead of {Tell(offers[offer])} for {Tell(wishes[wish])}"));
            // The same rule from the other side: a wish whose players all belong to the larger
            // wish may not cost more for the same offer.
            Assert.All(Enumerable.Range(0, wishes.Count).Where(less => wishes[less].All(wishes[wish].Contains)), less =>
                Assert.True(balances[(offer, less)] <= balance, $"{Tell(offers[offer])} for {Tell(wishes[less])} instead of {Tell(wishes[wish])}"));
        }

        // Counts through the sets as bit masks, where bit n stands for player n: mask 5 (binary
        // 101) takes players 0 and 2. Starting at 1 leaves out the empty group, and groups above
        // the limit are dropped afterwards.
        static List<RatedPlayer[]> ListGroups(RatedPlayer[] players, int most) =>
        [
            .. Enumerable.Range(1, (1 << players.Length) - 1)
                .Select(set => players.Where((_, index) => (set >> index & 1) == 1).ToArray())
                .Where(group => group.Length <= most),
        ];

        static string Tell(RatedPlayer[] players) => string.Join(" and ", players.Select(player => player.GetPlayerRating()));
    }

    /// <summary>
    /// What is small depends on the rating: 8 is fair for a 60 but 9 is not, while a 94 may earn 25
    /// but not 33. The rows with a next salary show that a fair contract today does not excuse an
    /// unfair one to follow.
    /// </summary>
    [Theory]
    [InlineData(60, 8.0, null, true)]
    [InlineData(60, 9.0, null, false)]
    [InlineData(60, 5.0, 9.0, false)]
    [InlineData(94, 25.0, null, true)]
    [InlineData(94, 33.0, null, false)]
    [InlineData(94, 25.0, 33.0, false)]
    public void A_salary_is_fair_when_it_is_small_or_earned(int rating, double salary, double? nextSalary, bool isFair)
    {
        using TestWorld world = new();
        RatedPlayer player = new(rating, salary: salary);
        player.NextContract = nextSalary is { } money ? new SportsContract(2, money, true, false) : null;

        Assert.Equal(isFair, Trader.IsContractFair(player));
    }

    [Fact]
    public void A_team_must_be_able_to_pay_this_season_and_the_next()
    {
        using TestWorld world = new();
        BasketballTeam team = new("Tulsa", "Larks", "#102030") { TeamMoney = 30 };
        // All three are rated 80, so the contracts make the difference. The next lines let one
        // contract end after this season and give the other a cheap season followed by a dear one.
        RatedPlayer cheap = new(80, salary: 20), expiring = new(80, salary: 12), later = new(80, salary: 12);
        expiring.CurrentContract = new SportsContract(1, 12, false, false);
        later.CurrentContract = new SportsContract(1, 5, false, false);
        later.NextContract = new SportsContract(3, 12, true, false);
        team.AddNewPlayer(cheap);

        // Pairs are this season and the next. The cheap player costs 20 in both and the expiring
        // one adds 12 to the first, hence 32 and 20.
        Assert.Equal((32, 20), Trader.GetTeamPayrollWithTrade(team, [expiring], []));
        // Mind the order of arguments: here the leaving players come before the arriving ones,
        // while GetTeamPayrollWithTrade takes the arriving ones first. 32 exceeds the 30 the team
        // has, and one season too dear is enough to fail.
        Assert.False(Trader.IsTradeAcceptableRegardingTeamMoney(team, [], [expiring]));
        // This season fits with 20 + 5 = 25, but the next contract lifts the coming one to 20 + 12
        // = 32.
        Assert.Equal((25, 32), Trader.GetTeamPayrollWithTrade(team, [later], []));
        Assert.False(Trader.IsTradeAcceptableRegardingTeamMoney(team, [], [later]));
        // Without the 20 of the leaving player, 12 + 5 = 17 is due now and 12 next season, so both
        // newcomers fit.
        Assert.True(Trader.IsTradeAcceptableRegardingTeamMoney(team, [cheap], [expiring, later]));
    }

    /// <summary>
    /// Offered and FirstPicks belong to the first team, Asked and SecondPicks to the second, whose
    /// view the balance takes.
    /// </summary>
    public sealed record Deal(IReadOnlyList<RatedPlayer> Offered, IReadOnlyList<RatedPlayer> Asked)
    {
        public bool IsOnTradeBlock { get; init; }
        public int[] FirstPicks { get; init; } = [];
        public int[] SecondPicks { get; init; } = [];
        /// <summary>
        /// -1 means that the draft order is not known yet, and picks then count for nothing.
        /// </summary>
        public int DraftPosition { get; init; } = -1;
    }
}
