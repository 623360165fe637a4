/*
 * Plays trade talks between the coach's club and a partner, from the first pick to the deal or its
 * refusal. Begin founds a small league and opens the talks, Add gives a club a player of known
 * rating, and Offer puts a player on the table and fails the test if the talks refuse him. Ask
 * then judges the table as it stands. Other tests look at what follows from a trade: budgets,
 * forced deals, suggestions of the staff, letters, and press texts.
 */
using Step = Vexa.Game.League.TradeAnswer.Step;

namespace Vexa.Game.Tests.League;

public class TradeTalksTests
{
    /// <summary>
    /// An even trade of 80 for 80 leaves the partner cold. He agrees when he gains, as with 86 for
    /// 80.
    /// </summary>
    [Theory]
    [InlineData(70, 90, Step.Refused)]
    [InlineData(80, 80, Step.Cold)]
    [InlineData(86, 80, Step.Agreed)]
    public void The_other_club_says_what_it_thinks_before_anything_is_sent(int given, int wanted, Step mood)
    {
        using TestWorld world = new();
        TradeTalks talks = Begin(out BasketballTeam own, out BasketballTeam partner);
        Assert.Equal(Step.Unfinished, talks.Ask().Mood);

        Offer(talks, own, Add(own, given));
        Offer(talks, partner, Add(partner, wanted));

        TradeAnswer answer = talks.Ask();
        Assert.Equal((mood, mood == Step.Agreed), (answer.Mood, answer.Interest == 100));
        // The gap is below zero exactly when the partner agrees.
        Assert.Equal(mood == Step.Agreed, answer.Gap < 0);
    }

    [Theory]
    [InlineData("we can't pay", "trade_error_money_coach_team")]
    [InlineData("they can't pay", "trade_error_money_second_team")]
    [InlineData("we are too few", "trade_error_roster_team")]
    [InlineData("they are too few", "trade_error_roster_other_team")]
    public void What_the_rules_forbid_is_explained(string obstacle, string reason)
    {
        using TestWorld world = new();
        TradeTalks talks = Begin(out BasketballTeam own, out BasketballTeam partner);
        // 84 for 80 favours the partner, so that the obstacle set up below is what stops the
        // trade.
        BasketballPlayer given = Add(own, 84), received = Add(partner, 80);
        Offer(talks, own, given);
        Offer(talks, partner, received);
        (BasketballTeam concerned, BasketballPlayer arrival, BasketballPlayer departure) = obstacle.StartsWith("we") ? (own, received, given) : (partner, given, received);
        if (obstacle.EndsWith("pay"))
        {
            // The arriving player gets the huge salary, because the club that receives him is the
            // one that has to pay it.
            arrival.CurrentContract = new SportsContract(1, 900, false, false);
        }
        else
        {
            // Eight stay besides the departing player, so the club would have nine after the
            // trade. ToList is needed because releasing a player changes the list being read.
            concerned.ListPlayers.Where(player => player != departure).Skip(8).ToList().ForEach(concerned.ReleasePlayer);
        }

        TradeAnswer answer = talks.Ask();

        Assert.Equal((Step.Impossible, reason), (answer.Mood, answer.Reason?.Key));
    }

    /// <summary>
    /// The club is over its budget before the trade. Taking on the same 12 is allowed, and half a
    /// unit more is not.
    /// </summary>
    [Theory]
    [InlineData(12, true)]
    [InlineData(12.5, false)]
    public void Who_is_over_his_budget_may_trade_as_long_as_it_gets_no_dearer(double salary, bool isAgreed)
    {
        using TestWorld world = new();
        TradeTalks talks = Begin(out BasketballTeam own, out BasketballTeam partner);
        BasketballPlayer given = Add(own, 86), received = Add(partner, 80);
        given.CurrentContract = new SportsContract(2, 12, false, false);
        received.CurrentContract = new SportsContract(2, salary, false, false);
        // Must follow the contracts above, as they are part of the payroll. The budget then lies 5
        // below it.
        own.TeamMoney = own.CurrentPayroll - 5;
        Offer(talks, own, given);
        Offer(talks, partner, received);

        Assert.Equal(isAgreed, talks.Ask().IsAgreed);
        // The trader's own check takes the arriving players before the departing ones and must
        // agree with the talks.
        Assert.Equal(isAgreed, BasketballTrader.IsTradeAcceptableWithMoneyAndRoster(own, partner, [received], [given]));
    }

    [Fact]
    public void An_extension_promised_in_the_minor_team_is_money_of_next_season()
    {
        using TestWorld world = new();
        TradeTalks talks = Begin(out BasketballTeam own, out _);
        // The prospect is in the minor team and not on the club's roster, yet an extension
        // promised to him has to be reckoned with.
        BasketballPlayer prospect = new RatedPlayer(80) { CurrentContract = new SportsContract(1, 1, false, false) };
        DataContainer.Instance.GetMinorTeam<BasketballMinorTeam>()!.ListPlayers.Add(prospect);
        // Both views of the money are noted before the promise, so that the checks below can
        // measure its effect alone.
        double left = ContractTalks.GetRemainingMoney(talks.Season, own, isForExtensions: true);
        (double now, double next, _) = talks.GetTeamAfterTrade(talks.Own);

        prospect.ListOfferedContract.Add(new SportsContract(3, 12, true, false) { TeamId = own.Id });

        Assert.Equal(left - 12, ContractTalks.GetRemainingMoney(talks.Season, own, isForExtensions: true), 6);
        // The 12 burden the next season, while the payroll of this one stays as it was.
        Assert.Equal((now, next + 12), (talks.GetTeamAfterTrade(talks.Own).ThisSeason, talks.GetTeamAfterTrade(talks.Own).NextSeason));
    }

    [Fact]
    public void An_offer_that_was_made_to_the_coach_holds_until_he_asks_for_more()
    {
        using TestWorld world = new();
        TradeTalks talks = Begin(out BasketballTeam own, out BasketballTeam partner);
        BasketballPlayer wanted = Add(own, 70), offered = Add(partner, 86), extra = Add(partner, 85);

        // The partner gives an 86 for a 70, which he would hardly agree to if asked. He stands by
        // it because the offer was his own.
        talks.Open(new TradeOffer(partner.Id, own.Id, [offered.Id], [wanted.Id], false, false));
        Assert.True(talks.Ask().IsAgreed);

        // One more wish changes the table, so the offer no longer holds and the trade is judged by
        // its worth.
        Offer(talks, partner, extra);
        Assert.False(talks.Ask().IsAgreed);
    }

    /// <summary>
    /// Forcing needs god mode and enough players on both sides. With 8 kept the partner would end
    /// with nine, which is too few even then.
    /// </summary>
    [Theory]
    [InlineData(true, 20, true)]
    [InlineData(false, 20, false)]
    [InlineData(true, 8, false)]
    public void God_mode_forces_any_trade_that_leaves_both_a_team(bool isGodMode, int partnerKeeps, bool isForced)
    {
        using TestWorld world = new();
        TradeTalks talks = Begin(out BasketballTeam own, out BasketballTeam partner);
        talks.Season.GetSeasonConfig().IsGodMode = isGodMode;
        // 60 for 94 is a trade the partner refuses, so that forcing is the only way left.
        BasketballPlayer substitute = Add(own, 60), star = Add(partner, 94);
        Offer(talks, own, substitute);
        Offer(talks, partner, star);
        partner.ListPlayers.Where(player => player != star).Skip(partnerKeeps).ToList().ForEach(partner.ReleasePlayer);

        Assert.Equal((false, isForced), (talks.Ask().IsAgreed, talks.CanForce));
    }

    [Fact]
    public void A_free_agent_can_be_traded_from_the_day_that_the_coach_is_told()
    {
        using TestWorld world = new();
        TradeTalks talks = Begin(out BasketballTeam own, out _);
        RatedPlayer early = Add(own, 80), late = Add(own, 80);
        early.CurrentContract!.IsRestrictedByFa = true;
        // Each refusal names a day, and the loop plays on until the pick goes through. Days are
        // shown from 1, hence the + 1. A refusal on the named day or later fails the test.
        while (talks.Pick(own.Id, early.Id) is { } refusal)
        {
            int shownDay = talks.Season.CurrentDay + 1;
            Assert.True(refusal.Key == "trade_fa_contract_error" && shownDay < (int)refusal.First!, $"Day {shownDay}");
            SmallLeague.FinishDay(talks.Season);
        }

        // The same restriction, set this late in the season, gets a refusal of another kind.
        late.CurrentContract!.IsRestrictedByFa = true;
        Assert.Equal("trade_fa_contract_late", talks.Pick(own.Id, late.Id)?.Key);
    }

    [Fact]
    public void A_player_of_a_third_club_brings_his_club_to_the_table()
    {
        using TestWorld world = new();
        TradeTalks talks = Begin(out BasketballTeam own, out BasketballTeam partner);
        BasketballTeam third = talks.Season.ListTeams[2];
        Offer(talks, own, own.ListPlayers[0]);
        Offer(talks, partner, partner.ListPlayers[0]);

        // Talks have two sides. A player of a third club replaces the partner and takes the former
        // partner's player off the table, while the coach's own stays.
        Offer(talks, third, third.ListPlayers[0]);

        Assert.Same(third, talks.Partner.Team);
        Assert.Equal((1, third.ListPlayers[0]), (talks.Own.Players.Count, Assert.Single(talks.Partner.Players)));
    }

    [Fact]
    public void Only_the_coachs_own_players_write_to_him_about_a_rumor()
    {
        using TestWorld world = new(seed: 1);
        TradeTalks talks = Begin(out BasketballTeam own, out BasketballTeam partner);
        // Letters are left to chance, so the picks are repeated 60 times with a fixed seed. The
        // check also fails if no letter comes at all.
        for (int i = 0; i < 60; i++)
        {
            Offer(talks, own, own.ListPlayers[0]);
            Offer(talks, partner, partner.ListPlayers[0]);
        }

        Assert.Equal([own.ListPlayers[0].Id], Career.Inbox.GetListAllMessages().Select(letter => letter.TagId).Distinct());
    }

    [Fact]
    public void Nothing_is_announced_when_a_player_has_left_meanwhile()
    {
        using TestWorld world = new();
        TradeTalks talks = Begin(out BasketballTeam own, out BasketballTeam partner);
        Offer(talks, own, own.ListPlayers[0]);
        Offer(talks, partner, partner.ListPlayers[0]);
        // The player leaves after he was put on the table, so the talks hold someone the partner
        // no longer has.
        partner.ReleasePlayer(partner.ListPlayers[0]);
        // Counted after the release, so that a post about it is not taken for one about the trade.
        int posts = Career.Feed.GetListMessages().Count;

        Assert.False(talks.Make());

        Assert.Equal((posts, 0), (Career.Feed.GetListMessages().Count, DataContainer.Instance.GetTradeHistory().Count));
        // Takes the missing player off and leaves the coach's side alone.
        talks.DropMissing();
        Assert.Equal((1, 0), (talks.Own.Players.Count, talks.Partner.Players.Count));
    }

    [Fact]
    public void The_press_speaks_of_a_move_in_the_names_as_they_are_written()
    {
        using TestWorld world = new();
        // The names are built from placeholder words: OWN and HER, TEAM, CITY, HEA and PLAYER.
        // Filling in a text must not replace anything inside a name that was already put there.
        BasketballTeam club = new("BROWNSHER", "TEAMSTERS", "#102030");
        BasketballPlayer player = BasketballPlayer.GeneratePlayer("CITYHEA PLAYERSON", 0, SportsPlayer.PlayerLevelNormal, 0);
        // The message index varies the wording, so 40 of them cover many texts.
        for (int i = 0; i < 40; i++)
        {
            TransactionHistory signing = new(club, player, TransactionHistory.TransactionType.FreeAgency) { MessageIndex = i };
            TransactionHistory gift = new(club, club, [player], [], [], []) { MessageIndex = i };
            foreach (string text in new[] { TransactionComment.Write(signing, club, null), TransactionComment.Write(gift, club, club) })
            {
                // Once the whole names are gone, a capital placeholder left over was either not
                // filled in or belongs to a name that was damaged.
                string rest = text.Replace("BROWNSHER", "").Replace("TEAMSTERS", "").Replace("CITYHEA PLAYERSON", "");
                Assert.DoesNotMatch("CITY|TEAM|PLAYER|HEA|HER|OWN", rest);
            }
        }
    }

    /// <summary>A star is out of reach for players alone, and so the picks are what he costs.</summary>
    [Theory]
    [InlineData(-1, false)]
    [InlineData(29, true)]
    public void The_staff_adds_draft_picks_where_players_alone_wont_do(int draftOrder, bool isFound)
    {
        using TestWorld world = new();
        TradeTalks talks = Begin(out BasketballTeam own, out BasketballTeam partner);
        (own.DraftOrder, partner.DraftOrder) = (draftOrder, 10);
        // Marked before the 86 joins, so he is the one player of the club without a scrub
        // contract.
        own.ListPlayers.ForEach(player => player.CurrentContract!.IsScrubContract = true);
        Offer(talks, own, Add(own, 86));
        Offer(talks, partner, Add(partner, 88));

        // Without a completion the table stays as it is, and the check below then expects no picks
        // and no agreement.
        if (talks.FindCompletion() is { } offer)
        {
            Assert.True(talks.Complete(offer));
        }

        Assert.Equal((isFound, isFound), (talks.Own.Picks.Count > 0, talks.Ask().IsAgreed));
    }

    [Fact]
    public void The_staff_says_whose_budget_stands_in_the_way()
    {
        using TestWorld world = new();
        TradeTalks talks = Begin(out BasketballTeam own, out BasketballTeam partner);
        own.ListPlayers.ForEach(player => player.CurrentContract!.IsScrubContract = true);
        // Added after the marking above, so the 90 is the club's one player without a scrub
        // contract.
        Add(own, 90).CurrentContract = new SportsContract(2, 20, false, false);
        Offer(talks, partner, Add(partner, 82));
        Assert.NotNull(talks.FindCompletion());

        // The partner has no money beyond his payroll, so the salary of 20 no longer fits, and the
        // completion found a moment ago is gone.
        partner.TeamMoney = partner.CurrentPayroll;

        Assert.Equal((null, "trade_error_money_second_team"), (talks.FindCompletion(), talks.FindObstacle()?.Key));
        // Looking for a completion is a proposal and must not put anything on the table. Complete
        // does that.
        Assert.Empty(talks.Own.Players);
    }

    /// <summary>
    /// The first club is the coach's and the second the partner. The season stays within reach as
    /// talks.Season.
    /// </summary>
    private static TradeTalks Begin(out BasketballTeam own, out BasketballTeam partner)
    {
        BasketballSeason season = SmallLeague.Found();
        (own, partner) = (season.ListTeams[0], season.ListTeams[1]);
        return new TradeTalks(season, own);
    }

    private static RatedPlayer Add(BasketballTeam team, int rating)
    {
        RatedPlayer player = new(rating);
        team.AddNewPlayer(player);
        return player;
    }

    /// <summary>
    /// Pick answers null when the player may be traded and a refusal with a key when not, so each
    /// use of this helper is also a check.
    /// </summary>
    private static void Offer(TradeTalks talks, BasketballTeam team, BasketballPlayer player) => Assert.Null(talks.Pick(team.Id, player.Id));
}
