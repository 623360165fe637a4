/*
 * Checks how clubs trade: which offers computer-led clubs make, when a deal goes through, what it
 * moves, and how the staff completes or searches for one. Each test opens a TestWorld before it
 * touches a club, because the engines and DataContainer.Instance are reached statically and keep
 * state between calls. Rosters come from CreateTeam, where everybody is rated 80, so a RatedPlayer
 * with another rating stands out and decides the result. AcceptTrade works from a TradeOffer of
 * ids, whereas ValidateTrade takes the players and pick numbers themselves and returns whether the
 * deal was done.
 */
namespace Vexa.Game.Tests.League;

public class BasketballTraderTests
{
    private const int Center = BasketballPlayer.PositionCenter;

    [Fact]
    public void A_club_thin_at_a_position_offers_what_the_other_lacks()
    {
        using TestWorld world = new();
        // The index of a count is the position, so thin has one player at index 4 and coached one
        // at index 2. Each can fill the gap of the other, as coached gets four more centres below.
        BasketballTeam complete = CreateTeam("Akron", 2, 2, 2, 2, 2);
        BasketballTeam thin = CreateTeam("Boise", 3, 3, 3, 2, 1);
        BasketballTeam coached = CreateTeam("Tulsa", 2, 2, 1, 2, 2);
        BasketballTeam poor = CreateTeam("Waco", 3, 3, 3, 1, 2);
        poor.TeamMoney = 0;
        poor.ListPlayers.ForEach(player => player.CurrentContract = new SportsContract(2, 0, false, false));
        RatedPlayer wanted = new(84, position: Center);
        RatedPlayer justSigned = new(86, position: Center);
        justSigned.CurrentContract!.IsRestrictedByFa = true;
        RatedPlayer justTraded = new(85, position: Center) { YearOfLastTrade = 1 };
        // The centres come in falling order: 87, 86, 85, 84. The expected offer asks for the 84,
        // so the best one, the one with IsRestrictedByFa and the one with YearOfLastTrade 1 must
        // all be passed over.
        foreach (RatedPlayer center in new[] { new(87, position: Center), justSigned, justTraded, wanted })
        {
            coached.AddNewPlayer(center);
        }

        Assert.Empty(BasketballTrader.GenerateTradeOffersBetweenTeams([complete, poor], null, 0));
        TradeOffer offer = Assert.Single(BasketballTrader.GenerateTradeOffersBetweenTeams([poor, coached, thin], coached.Id, 1));

        // The last argument bounds the offers put to the coach's club: 1 lets the offer through, 0
        // leaves none for the same clubs.
        Assert.Empty(BasketballTrader.GenerateTradeOffersBetweenTeams([poor, coached, thin], coached.Id, 0));
        Assert.Equal((thin.Id, coached.Id), (offer.ProposingTeamId, offer.SecondTeamId));
        Assert.Equal([wanted.Id], offer.ListWantedPlayersId);
        Assert.Equal([thin.ListPlayers.Find(player => player.Position == BasketballPlayer.PositionSmallForward)!.Id], offer.ListProposingTeamPlayersId);
    }

    [Fact]
    public void Clubs_deal_once_a_week_until_trades_close_and_leave_the_coach_time_to_read()
    {
        using TestWorld world = new(seed: 1);
        BasketballSeason season = SmallLeague.Found();
        // Even-numbered clubs keep only their first centre and odd ones only their first point
        // guard. The rest become small forwards, so that neighbours have something to swap.
        for (int i = 0; i < season.ListTeams.Count; i++)
        {
            // Each club lacks a centre or a point guard.
            season.ListTeams[i].ListPlayers.FindAll(player => player.Position == (i % 2 == 0 ? Center : BasketballPlayer.PositionPointGuard))
                .Skip(1).ToList().ForEach(player => player.Position = BasketballPlayer.PositionSmallForward);
        }

        List<int> tradingDays = [];
        int offersRead = 0;
        // Runs a week past TradePeriodEndDay, so that a deal struck after the close would still
        // land in tradingDays and fail the test.
        while (season.CurrentDay < GameConsts.TradePeriodEndDay + 7)
        {
            int day = season.CurrentDay;
            string rosters = DescribeRosters(season);
            SmallLeague.FinishDay(season);
            if (rosters != DescribeRosters(season))
            {
                tradingDays.Add(day);
            }

            List<TradeOffer> pending = DataContainer.Instance.GetListTradeOffers();
            Assert.True(pending.Count <= 3 && pending.TrueForAll(offer => offer.SecondTeamId == season.ListTeams[0].Id));
            // Counts only every seventh day, so that an offer left pending for several days isn't
            // counted again on each of them.
            offersRead += day % 7 == 0 ? pending.Count : 0;
        }

        Assert.NotEmpty(tradingDays);
        // Except leaves the days missing from the list: a listed day without a trade passes, a
        // deal on day 8 or 49 fails. Six such days with at most three offers each give the bound
        // of 18 below.
        Assert.Empty(tradingDays.Except([7, 14, 21, 28, 35, 42]));
        Assert.InRange(offersRead, 1, 18);
        Assert.Empty(DataContainer.Instance.GetListTradeOffers());
    }

    /// <summary>
    /// The text of a row steers the test: it is searched for "career", "left" and "pay", and each
    /// word sets up its obstacle. A new row without one of them runs as an ordinary trade.
    /// </summary>
    [Theory]
    [InlineData("", true)]
    [InlineData("a player has left", false)]
    [InlineData("a club can't pay", false)]
    [InlineData("the player's own career is concerned", false)]
    public void Computer_led_clubs_trade_unless_something_has_come_between(string obstacle, bool isDone)
    {
        using TestWorld world = new();
        BasketballTeam first = CreateTeam("Akron", 2, 2, 2, 2, 2), second = CreateTeam("Boise", 2, 2, 2, 2, 2);
        BasketballPlayer given = first.ListPlayers[0], wanted = second.ListPlayers[9];
        // The pending contract offer serves as a marker: a completed trade must clear it, a failed
        // one must leave it alone.
        given.ListOfferedContract.Add(new SportsContract(1, 5, true, false));
        TradeOffer offer = new(first.Id, second.Id, [given.Id], [wanted.Id], false, false);
        BasketballSeason season = new();
        season.SetConfig(new SeasonConfig { IsMyFranchisePlayerMode = obstacle.Contains("career") });
        MyPlayerEngine.GetInstance().ImportGameSave(new MyFranchisePlayer { PlayerId = wanted.Id });
        if (obstacle.Contains("left"))
        {
            // The offer still names wanted by id though second no longer has him, so the whole
            // deal must fall through, including the half that could still be carried out.
            second.ReleasePlayer(wanted);
        }
        else if (obstacle.Contains("pay"))
        {
            first.TeamMoney = 1;
            given.CurrentContract = new SportsContract(2, 0, false, false);
        }

        BasketballTrader.AcceptTrade(season, offer, first, second);

        Assert.Equal((isDone, !isDone), (second.HasPlayer(given), first.HasPlayer(given)));
        Assert.Equal((isDone, isDone ? 0 : 1), (first.HasPlayer(wanted), given.ListOfferedContract.Count));
    }

    [Fact]
    public void A_trade_of_the_coach_moves_players_fans_and_picks_and_is_logged_once()
    {
        using TestWorld world = new();
        BasketballTeam coachTeam = CreateTeam("Akron", 2, 2, 2, 2, 2), other = CreateTeam("Boise", 2, 2, 2, 2, 2);
        BasketballPlayer idol = coachTeam.ListPlayers[0], unknown = other.ListPlayers[0];
        idol.AddPopularity(12);
        unknown.AddPopularity(3);
        (coachTeam.Popularity, other.Popularity) = (100, 100);
        List<BasketballPlayer> given = [idol], received = [unknown];
        // Pick 0 is the first and pick 1 the second, as the checks of FirstPickTeamGivenToId and
        // SecondPickTeamGivenToId below show.
        List<int> picksGiven = [1], picksReceived = [0];

        Assert.True(BasketballTrader.ValidateTrade(coachTeam, other, given, received, picksGiven, picksReceived));
        // ValidateTrade empties the lists it was handed, so a caller who needs them afterwards
        // must keep a copy.
        Assert.Equal((0, 0, 0, 0), (given.Count, received.Count, picksGiven.Count, picksReceived.Count));
        // The idol already plays for the other club, so the second deal is refused. The single
        // history entry below shows that a refusal logs nothing.
        Assert.False(BasketballTrader.ValidateTrade(coachTeam, other, [idol], [], [0], []));

        Assert.Equal((true, true, 20, 20), (other.HasPlayer(idol), coachTeam.HasPlayer(unknown), idol.Morale, unknown.Morale));
        // The idol takes 12 points of popularity along and his replacement brings 3, so his old
        // club drops by 2 and his new one gains the same 2.
        Assert.Equal((98, 102), (coachTeam.Popularity, other.Popularity));
        Assert.Equal((null, other.Id), (coachTeam.FirstPickTeamGivenToId, coachTeam.SecondPickTeamGivenToId));
        Assert.Equal((coachTeam.Id, null), (other.FirstPickTeamGivenToId, other.SecondPickTeamGivenToId));
        TransactionHistory entry = Assert.Single(DataContainer.Instance.GetTradeHistory());
        Assert.Equal((idol.Id, unknown.Id), (entry.ListFirstTeamGivenPlayers![0].EventId, entry.ListSecondTeamGivenPlayers![0].EventId));
        Assert.Equal([1, 0], entry.ListCoachTeamGivenPicks.Concat(entry.ListSecondTeamGivenPicks));
        Assert.InRange(entry.MessageIndex, 1, int.MaxValue);
    }

    [Fact]
    public void After_a_trade_whoever_stayed_keeps_his_place_and_nobody_starts_out_of_position()
    {
        using TestWorld world = new();
        BasketballTeam coachTeam = CreateTeam("Akron", 2, 2, 2, 2, 2), other = CreateTeam("Boise", 2, 2, 2, 2, 2);
        coachTeam.OrganizePositions();
        other.OrganizePositions();
        List<BasketballPlayer> starters = coachTeam.GetStarters();
        BasketballPlayer guard = starters[0], received = other.GetStarters()[2], substitute = coachTeam.ListPlayers.Last(player => player.Position == 0 && player != guard);

        Assert.True(BasketballTrader.ValidateTrade(coachTeam, other, [guard], [received], [], []));

        // All are rated 80, so sorting the line-up afresh could swap equals. Only slot 0 may
        // change, and it goes to the other player of that position, not to the newcomer from slot
        // 2.
        Assert.Equal([substitute, .. starters.Skip(1)], coachTeam.GetStarters());
        Assert.True(other.HasTeamStartersAtCorrectPosition());
    }

    [Fact]
    public void An_angry_newcomer_does_not_write_about_his_months_here()
    {
        using TestWorld world = new();
        BasketballTeam coachTeam = CreateTeam("Akron", 2, 2, 2, 2, 2), other = CreateTeam("Boise", 2, 2, 2, 2, 2);
        BasketballPlayer old = coachTeam.ListPlayers[1], newcomer = other.ListPlayers[0];
        newcomer.ChangeMorale(0);
        Assert.True(BasketballTrader.ValidateTrade(coachTeam, other, [coachTeam.ListPlayers[0]], [newcomer], [], []));

        // This call must stay silent although the newcomer's morale was lowered before the trade.
        // Only the second call, once old is angry too, may send a letter, which TagId ties to him.
        Career.Inbox.SendAngryPlayerMessage(coachTeam);
        old.ChangeMorale(0);
        Career.Inbox.SendAngryPlayerMessage(coachTeam);

        Assert.Equal(old.Id, Assert.Single(Career.Inbox.GetListAllMessages()).TagId);
    }

    [Fact]
    public void The_magazine_hears_of_the_trades_of_the_coachs_club()
    {
        using TestWorld world = new();
        BasketballTeam coachTeam = CreateTeam("Akron", 2, 2, 2, 2, 2), other = CreateTeam("Boise", 2, 2, 2, 2, 2), third = CreateTeam("Casper", 2, 2, 2, 2, 2);
        DataContainer.Instance.SavePlayer(new PlayerProfile { TeamId = coachTeam.Id });
        BasketballSeason season = new();
        season.SetConfig(new SeasonConfig());

        Assert.True(BasketballTrader.ValidateTrade(coachTeam, other, [coachTeam.ListPlayers[0]], [other.ListPlayers[0]], [], []));
        // The coach's club receives the first offer and has no part in the second, which must
        // leave no entry. ListPlayers[0] is read when its turn comes, so the ids fit the rosters
        // that the earlier trades left.
        foreach ((BasketballTeam from, BasketballTeam to) in new[] { (third, coachTeam), (third, other) })
        {
            BasketballTrader.AcceptTrade(season, new TradeOffer(from.Id, to.Id, [from.ListPlayers[0].Id], [to.ListPlayers[0].Id], false, false), from, to);
        }

        Assert.Equal(
            [(ChronicleType.Trade, coachTeam.Id, other.Id), (ChronicleType.Trade, coachTeam.Id, third.Id)],
            ChroniclerEngine.GetInstance().GetChronicles().Select(chronicle => (chronicle.Type, chronicle.TeamId, chronicle.Team2Id)));
    }

    [Theory]
    [InlineData(2, 1, 1, true)]
    [InlineData(6, 0, 0, true)]
    [InlineData(6, 1, 1, true)]
    [InlineData(6, 0, 1, false)]
    public void Nobody_holds_more_than_six_picks(int held, int given, int received, bool isAllowed)
    {
        using TestWorld world = new();
        BasketballSeason season = new();
        BasketballTeam team = CreateTeam("Akron");
        season.AddNewTeam(team);
        // A club starts with its own two picks, so the loop begins at 2 and each further club
        // hands over one: six held picks take four clubs.
        for (int i = 2; i < held; i++)
        {
            season.AddNewTeam(new BasketballTeam("Boise", "Larks", "#102030") { SecondPickTeamGivenToId = team.Id });
        }

        // The balance counts, held - given + received: 6 - 1 + 1 = 6 passes, 6 - 0 + 1 = 7
        // doesn't.
        Assert.Equal(isAllowed, BasketballTrader.IsTradeAcceptableWithPicks(season, team, given, received));
    }

    /// <summary>
    /// Each row gives ratings: who is wanted, who may go, and who must be added, in ascending order
    /// because the test sorts the result. Null means that no offer works, as with two 96s for a 95.
    /// For an 80 the staff picks the 81 and passes over 78, 82 and 90. For an 88 it prefers 85 and
    /// 86 together to the 90, but with only 84 and 85 beside it the 90 goes along with the 84.
    /// </summary>
    [Theory]
    [InlineData(new[] { 94 }, new[] { 89, 88 }, new[] { 88, 89 })]
    [InlineData(new[] { 95 }, new[] { 96, 96 }, null)]
    [InlineData(new[] { 87 }, new[] { 87, 87 }, new[] { 87, 87 })]
    [InlineData(new[] { 80 }, new[] { 90, 82, 81, 78 }, new[] { 81 })]
    [InlineData(new[] { 80, 80 }, new[] { 90, 82, 81, 78 }, new[] { 81, 82 })]
    [InlineData(new[] { 88 }, new[] { 96, 95, 80 }, new[] { 95 })]
    [InlineData(new[] { 88 }, new[] { 90, 87, 86, 85 }, new[] { 85, 86 })]
    [InlineData(new[] { 88 }, new[] { 90, 85, 84 }, new[] { 84, 90 })]
    public void The_staff_completes_an_offer_with_those_who_are_missed_least(int[] wanted, int[] own, int[]? added)
    {
        using TestWorld world = new();
        BasketballTeam team = CreateTeamOfUntradable(), other = CreateTeam("Boise", 2, 2, 2, 2, 2);
        own.ToList().ForEach(rating => team.AddNewPlayer(new RatedPlayer(rating)));
        List<BasketballPlayer> asked = [.. wanted.Select(rating => new RatedPlayer(rating))];
        asked.ForEach(player => other.AddNewPlayer(player));

        Assert.Equal(added, MakeItWork(team, other, asked)?.Select(player => player.GetPlayerRating()).Order());
    }

    [Fact]
    public void The_staff_proposes_nobody_whom_the_other_club_cant_pay()
    {
        using TestWorld world = new();
        BasketballTeam team = CreateTeamOfUntradable(), other = CreateTeam("Boise", 2, 2, 2, 2, 2);
        RatedPlayer dear = new(81, salary: 8), cheap = new(82, salary: 5);
        team.AddNewPlayer(dear);
        team.AddNewPlayer(cheap);
        // Money equal to the payroll leaves no room for a dearer contract. The 81 would be missed
        // less but costs 8, so the 82 at 5 has to be proposed.
        other.TeamMoney = other.CurrentPayroll;

        Assert.Equal([cheap], MakeItWork(team, other, [other.ListPlayers[0]]));
    }

    [Fact]
    public void The_staff_gives_a_veteran_before_a_star_who_has_it_all_before_him()
    {
        using TestWorld world = new();
        BasketballTeam team = CreateTeamOfUntradable(), other = CreateTeam("Boise", 2, 2, 2, 2, 2);
        // By rating alone the 87 would be the smaller price for an 86. His age of 20 reverses
        // that, so the 88 aged 33 goes.
        RatedPlayer star = new(87) { Age = 20 }, veteran = new(88) { Age = 33 }, wanted = new(86) { Age = 28 };
        team.AddNewPlayer(star);
        team.AddNewPlayer(veteran);
        other.AddNewPlayer(wanted);

        Assert.Equal([veteran], MakeItWork(team, other, [wanted]));
    }

    [Fact]
    public async Task The_search_around_a_player_finds_the_best_that_can_be_had()
    {
        using TestWorld world = new();
        BasketballSeason season = new();
        BasketballTeam own = CreateTeam("Akron", 2, 2, 2, 2, 2), rich = CreateTeam("Boise", 2, 2, 2, 2, 2), poor = CreateTeam("Waco", 2, 2, 2, 2, 2);
        new List<BasketballTeam> { own, rich, poor }.ForEach(season.AddNewTeam);
        RatedPlayer offered = new(84, salary: 10), justSigned = new(82), hurt = new(79);
        own.AddNewPlayer(offered);
        justSigned.CurrentContract!.IsRestrictedByFa = true;
        hurt.GetAnInjury(false);
        foreach (RatedPlayer player in new[] { new(83), justSigned, hurt, new(81), new(84), new(95) })
        {
            rich.AddNewPlayer(player);
        }

        // This club has no room for the salary of 10 either, so its players must not turn up
        // although they match the 80s of the rich one.
        poor.TeamMoney = poor.CurrentPayroll;

        List<BasketballPlayer> three = await BasketballTrader.TradeAroundGivenPlayer(null, own, offered, season, 3);
        List<BasketballPlayer> all = await BasketballTrader.TradeAroundGivenPlayer(null, own, offered, season, 30);

        // The limit of 3 keeps the best, highest first. The 84 and the 95 are out of reach for an
        // 84, and the restricted 82 and the injured 79 are left out.
        Assert.Equal([83, 81, 80], three.Select(player => player.GetPlayerRating()));
        // With room for 30, all twelve matches (ten 80s, the 83 and the 81) come back in roster
        // order, since Assert.Equal compares sequences in order.
        Assert.Equal(rich.ListPlayers.Where(player => player.GetPlayerRating() is 80 or 81 or 83), all);
    }

    /// <summary>
    /// Sorts the ids within each club, so that a mere change in the line-up doesn't look like a
    /// trade.
    /// </summary>
    private static string DescribeRosters(BasketballSeason season) =>
        string.Join('/', season.ListTeams.Select(team => string.Join(',', team.ListPlayers.Select(player => player.Id).Order())));

    /// <summary>
    /// The first club starts with nothing on its side and the other gives the wanted players
    /// without picks. Returns the players the staff adds for the first club, or null when it finds
    /// no deal.
    /// </summary>
    private static List<BasketballPlayer>? MakeItWork(BasketballTeam team, BasketballTeam other, List<BasketballPlayer> wanted) =>
        BasketballTrader.MakeItWork(null, new TradeSide(team), new TradeSide(other).With(wanted, []), null, [])?.Players;

    /// <summary>None of them may go.</summary>
    private static BasketballTeam CreateTeamOfUntradable()
    {
        BasketballTeam team = CreateTeam("Akron", 2, 2, 2, 2, 2);
        // The flag sits on the contract of each of these ten, so players whom a test adds later
        // can still go.
        team.ListPlayers.ForEach(player => player.CurrentContract!.IsScrubContract = true);
        return team;
    }

    /// <summary>A rich team with that many players rated 80 at each position.</summary>
    private static BasketballTeam CreateTeam(string city, params int[] countsByPosition)
    {
        BasketballTeam team = new(city, "Larks", "#102030") { TeamMoney = 200 };
        for (int position = 0; position < countsByPosition.Length; position++)
        {
            for (int i = 0; i < countsByPosition[position]; i++)
            {
                team.AddNewPlayer(new RatedPlayer(80, position: position));
            }
        }

        return team;
    }
}
