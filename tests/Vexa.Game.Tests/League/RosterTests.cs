/*
 * Checks how a club wins, keeps and loses players. ContractTalks says whether a player talks,
 * advises on a proposal and, with Send, puts it among the player's offered contracts;
 * ContractMarket.AnswerOffers later decides on these, and OpenOffers tells the coach what came of
 * them. RosterMoves, PositionDepth and the club's lists of starters and replacements cover what a
 * move does to the squad. Refusals are text keys, and null means that nothing stands in the way.
 * The tests change the shared world directly, so each one opens its own with a fixed seed.
 */
namespace Vexa.Game.Tests.League;

public sealed class RosterTests
{
    /// <summary>
    /// The first two rows lie on either side of the limit: 25 is enough, 24 is not. The third keeps
    /// the good morale, so only the second year on the contract can cause the refusal.
    /// </summary>
    [Theory]
    [InlineData(25, 1, null)]
    [InlineData(24, 1, "contract_offer_low_morale")]
    [InlineData(25, 2, "contract_offer_under_contract")]
    public void An_own_player_talks_in_his_last_year_when_he_is_not_unhappy(int morale, int yearsLeft, string? refusal)
    {
        using TestWorld world = new(seed: 1);
        BasketballSeason season = SmallLeague.Found();
        BasketballTeam team = season.ListTeams[0];
        BasketballPlayer player = team.ListPlayers[0];
        player.CurrentContract = new SportsContract(yearsLeft, 5, false, false);
        player.ChangeMorale(morale);

        // Naming the same club as buyer and as current club makes this a talk about an extension.
        Assert.Equal(refusal, new ContractTalks(season, team, team, player).GetRefusal());
    }

    /// <summary>A refused offer costs morale, and an unhappy player doesn't talk any more. Whoever gets other years than he wants hardly takes less, too.</summary>
    [Theory]
    [InlineData(61, 0, 0, "contract_assistant_advice_negotiate")]
    [InlineData(60, 0, 0, "contract_assistant_advice_best")]
    [InlineData(61, -1, 0, "contract_assistant_advice_best")]
    [InlineData(61, 0, 4, "contract_assistant_advice_best")]
    public void The_assistant_only_haggles_with_the_content_over_what_they_demand(int morale, int difference, int moreYears, string advice)
    {
        using TestWorld world = new(seed: 1);
        BasketballSeason season = SmallLeague.Found();
        BasketballTeam team = season.ListTeams[0];
        BasketballPlayer player = team.ListPlayers[0];
        player.Age = 25;
        player.PlayerLevel = SportsPlayer.PlayerLevelAllStar;
        player.CurrentContract = new SportsContract(1, 5, false, false);
        player.ChangeMorale(morale);
        ContractTalks talks = new(season, team, team, player);
        // The offer is built from the player's own demand, so the rows don't depend on what he
        // happens to ask for.
        talks.Propose(talks.Demand.Money + difference, talks.Demand.Years + moreYears);

        Assert.Equal(advice, talks.GetAdvice(new MinorCoach()));
    }

    [Theory]
    [InlineData(6, "contract_assistant_advice_seat")]
    [InlineData(2, "contract_assistant_advice_war")]
    [InlineData(-1, "contract_assistant_advice_war")]
    public void The_assistant_warns_of_paying_for_wins_that_wont_come(double wins, string advice)
    {
        using TestWorld world = new(seed: 1);
        BasketballSeason season = SmallLeague.Found();
        BasketballTeam team = season.ListTeams[0];
        RatedPlayer player = new(80) { Age = 30 };
        // Three equal seasons have the same average however they are weighted. Player, price and
        // length are the same in all rows, so the wins alone turn the advice from the seat to the
        // wins.
        player.ListSeasonWars.AddRange([wins, wins, wins]);
        ContractTalks talks = new(season, team, season.GetFreeAgentsTeam(), player);
        talks.Propose(15, 1);

        Assert.Equal(advice, talks.GetAdvice(new MinorCoach { GuardsBonus = 100, ForwardsBonus = 100 }));
    }

    [Theory]
    [InlineData(0, SportsPlayer.PlayerLevelNormal, "contract_assistant_advice_best")]
    [InlineData(1, SportsPlayer.PlayerLevelNormal, "contract_assistant_advice_none")]
    [InlineData(3, SportsPlayer.PlayerLevelNormal, "contract_assistant_advice_seat")]
    [InlineData(3, SportsPlayer.PlayerLevelRookie, "contract_assistant_advice_none")]
    public void The_assistant_knows_how_many_play_a_position_better_unless_he_is_asked_about_a_rookie(int better, int level, string advice)
    {
        using TestWorld world = new(seed: 1);
        BasketballSeason season = SmallLeague.Found();
        BasketballTeam team = season.ListTeams[0];
        // The club is emptied so that exactly the given number of players rated 85 stands before
        // the candidate with 80. All of them are point guards, the default of RatedPlayer.
        team.ListPlayers.Clear();
        team.ListPlayers.AddRange(Enumerable.Range(0, better).Select(_ => new RatedPlayer(85) { PlayerLevel = SportsPlayer.PlayerLevelNormal }));

        ContractTalks talks = new(season, team, season.GetFreeAgentsTeam(), new RatedPlayer(80) { PlayerLevel = level });
        talks.Propose(10, 1);

        // None better makes him the best, one better calls for no special advice, and three better
        // leave him a seat on the bench. For a rookie the same three don't count.
        Assert.Equal(advice, talks.GetAdvice(new MinorCoach()));
    }

    [Fact]
    public void A_rookie_signs_on_draft_night_for_the_years_after_his_first_full_season()
    {
        using TestWorld world = new(seed: 1);
        BasketballPlayer rookie = SamplePlayers.Create(BasketballPlayer.PositionPointGuard);
        rookie.CurrentContract = new SportsContract(1, 0, false, isMinorTeam: true);
        // His contract is in its last year, and still he must not be treated as somebody who
        // leaves in summer.
        Assert.True(rookie.IsContractSoonExpiring() && !rookie.LeavesInSummer());

        rookie.AcceptContract(new SportsContract(2, 9, true, false), false);
        // The extension doesn't start with the next season, as an ordinary one would: that season
        // still costs 0. After one more year he earns 0 with 9 to follow, and after the second he
        // earns 9 with both years of the extension left.
        Assert.Equal(0, rookie.GetNextYearMoneyContract());
        rookie.AddOneYearToContract();
        Assert.Equal((0, 9), (rookie.CurrentContract.Money, rookie.GetNextYearMoneyContract()));
        rookie.AddOneYearToContract();
        Assert.Equal((9, 2), (rookie.CurrentContract.Money, rookie.CurrentContract.RemainingDuration));
    }

    /// <summary>The small league's clubs have three point guards and two players at every other position.</summary>
    [Fact]
    public void A_move_that_leaves_a_starter_alone_at_his_position_shows_it()
    {
        using TestWorld world = new(seed: 1);
        BasketballTeam team = SmallLeague.Found().ListTeams[0];
        BasketballPlayer[] guards = [.. team.ListPlayers.Where(player => player.Position == BasketballPlayer.PositionPointGuard)];
        BasketballPlayer center = team.ListPlayers.First(player => player.IsCenter());

        // One of three point guards leaves and two remain, which is no gap.
        Assert.Empty(PositionDepth.FindGaps(team, guards[..1], []));
        // Two guards and a center leave, so one of each remains and both positions are reported.
        // They come in the order of the positions, although the center is named first among the
        // leaving.
        Assert.Equal([BasketballPlayer.PositionPointGuard, BasketballPlayer.PositionCenter], PositionDepth.FindGaps(team, [center, .. guards[..2]], []));
        // The arriving center brings his position back to two, which leaves only the point guards
        // short.
        Assert.Equal([BasketballPlayer.PositionPointGuard], PositionDepth.FindGaps(team, [center, .. guards[..2]], [SamplePlayers.Create(BasketballPlayer.PositionCenter)]));
    }

    [Fact]
    public void A_new_picture_takes_the_place_of_the_one_that_a_player_brought_along()
    {
        using TestWorld world = new(seed: 1);
        BasketballPlayer player = SmallLeague.Found().ListTeams[0].ListPlayers[0];
        player.AvatarUrl = "https://pictures.example/old.png";

        Assert.True(PlayerNaming.ChangePicture(player, "https://pictures.example/new.png"));

        // The player's own address goes before the stored one here, so a change that only stored
        // the new picture and left the old address in place would fail.
        Assert.Equal("https://pictures.example/new.png", player.AvatarUrl ?? DataContainer.Instance.GetPlayerAvatar(player.Id));
    }

    [Fact]
    public void A_player_from_abroad_talks_once_free_agency_has_opened()
    {
        using TestWorld world = new(seed: 1);
        BasketballSeason season = SmallLeague.Found();
        BasketballTeam team = season.ListTeams[0];
        BasketballPlayer player = team.ListPlayers[0];
        // Three years are left on this contract, which would stop an ordinary player from talking.
        // For a player from abroad only the day of the summer counts.
        player.CurrentContract = new SportsContract(3, 5, false, false) { IsInternational = true };
        Summer.Start(season, team.Id);
        // With an opening day of 3, days 0, 1 and 2 refuse, and the third PassDay opens the talks.
        // New talks are made for each check, so none relies on an earlier state.
        for (int day = 0; day < GameConsts.OffseasonFreeAgencyDay; day++)
        {
            Assert.Equal("contract_offer_international_too_soon", new ContractTalks(season, team, team, player).GetRefusal());
            Summer.PassDay(season, team.Id);
        }

        Assert.Null(new ContractTalks(season, team, team, player).GetRefusal());
    }

    [Fact]
    public void Pending_offers_count_against_the_budget_and_an_offer_goes_out_once()
    {
        using TestWorld world = new(seed: 1);
        BasketballSeason season = SmallLeague.Found();
        BasketballTeam team = season.ListTeams[0];
        BasketballTeam freeAgents = season.GetFreeAgentsTeam();
        BasketballPlayer player = freeAgents.ListPlayers[0];
        // Read before anything is sent, since a pending offer lowers what is left.
        double budget = team.MoneyForFreeAgents;
        ContractTalks talks = new(season, team, freeAgents, player);
        talks.Propose(6, 2);
        talks.ChangeMoney(0.1);
        talks.ChangeMoney(0.1);

        Assert.True(talks.Send());
        Assert.False(talks.Send());
        SportsContract offer = Assert.Single(player.ListOfferedContract);
        // Money is compared exactly. Adding 0.1 twice to 6 in plain doubles gives
        // 6.199999999999999, so the amount has to be rounded on its way into the offer.
        Assert.Equal((6.2, 2, team.Id), (offer.Money, offer.Duration, offer.TeamId));
        ContractTalks next = new(season, team, freeAgents, freeAgents.ListPlayers[1]);
        Assert.Equal(budget - 6.2, next.GetRemainingMoney(), 6);
        // The whole budget is 6.2 more than what the first offer has left, so this one must not go
        // out.
        next.Propose(budget, 1);
        Assert.False(next.Send());
        Assert.Equal("contract_offer_already_sent", new ContractTalks(season, team, freeAgents, player).GetRefusal());
    }

    /// <summary>
    /// An extension costs nothing now and 12 next season. A free agent signed for one year costs 12
    /// now only, and one signed for three years costs 12 in both seasons.
    /// </summary>
    [Theory]
    [InlineData(true, 3, 0, 12)]
    [InlineData(false, 1, 12, 0)]
    [InlineData(false, 3, 12, 12)]
    public void An_offer_counts_in_the_seasons_that_it_would_cost(bool isExtension, int years, double thisSeason, double nextSeason)
    {
        using TestWorld world = new(seed: 1);
        BasketballSeason season = SmallLeague.Found();
        BasketballTeam team = season.ListTeams[0];
        // Both amounts are taken before the offer exists, so that the checks below measure its
        // effect alone.
        double now = ContractTalks.GetRemainingMoney(season, team, isForExtensions: false);
        double next = ContractTalks.GetRemainingMoney(season, team, isForExtensions: true);

        (isExtension ? team : season.GetFreeAgentsTeam()).ListPlayers[0].ListOfferedContract.Add(new SportsContract(years, 12, isExtension, false) { TeamId = team.Id });

        Assert.Equal(now - thisSeason, ContractTalks.GetRemainingMoney(season, team, isForExtensions: false), 6);
        Assert.Equal(next - nextSeason, ContractTalks.GetRemainingMoney(season, team, isForExtensions: true), 6);
    }

    [Fact]
    public void The_coach_learns_how_his_offers_were_answered()
    {
        using TestWorld world = new(seed: 1);
        BasketballSeason season = SmallLeague.Found();
        (BasketballTeam team, BasketballTeam rival) = (season.ListTeams[0], season.ListTeams[1]);
        // Only for whom clubs pay well is it worth while to wait for more.
        season.GetFreeAgentsTeam().ListPlayers.Sort((first, second) => second.GetPlayerPriceForTrade().CompareTo(first.GetPlayerPriceForTrade()));
        // The range makes a new list, so these four stay together here when signed players leave
        // the free agents.
        List<BasketballPlayer> players = season.GetFreeAgentsTeam().ListPlayers[..4];
        // Both clubs can pay any of these offers, so the answers depend on the bids and not on an
        // empty purse.
        team.TeamMoney = rival.TeamMoney = 1000;
        Offer(players[0], team, players[0].GetPlayerPriceForTrade() + 1);
        Offer(players[1], team, 1);
        // Players 1 and 3 get the same low bid of 1 from the club. The rival's bid just above the
        // price only outbids it, while twice the price makes player 3 sign there.
        Offer(players[1], rival, players[1].GetPlayerPriceForTrade() + 1);
        Offer(players[2], team, 0);
        Offer(players[3], team, 1);
        Offer(players[3], rival, 2 * players[3].GetPlayerPriceForTrade());
        OpenOffers offers = new(season, team);
        Assert.Empty(offers.ListAnswers());
        Assert.Equal(players, offers.ListOpen().Select(offer => offer.Player));

        // Who follows a player that signs answers a day later.
        ContractMarket.AnswerOffers(season, team.Id);
        ContractMarket.AnswerOffers(season, team.Id);

        // Answers are looked up by player, so the order in which they arrive doesn't matter.
        Assert.Equal(
            [OpenOffers.Outcome.Signed, OpenOffers.Outcome.Outbid, OpenOffers.Outcome.Refused, OpenOffers.Outcome.SignedElsewhere],
            players.Select(player => offers.ListAnswers().Single(answer => answer.Player == player).Outcome));
        Assert.Empty(offers.ListOpen());

        // The length is what the player wants, which leaves the money as the only difference
        // between offers.
        static void Offer(BasketballPlayer player, BasketballTeam from, double money) =>
            player.ListOfferedContract.Add(new SportsContract(player.GetYearsWantedForContract(), money, false, false, from.Id, 0));
    }

    [Fact]
    public void Nobody_writes_that_he_has_signed_where_the_money_is_gone()
    {
        using TestWorld world = new(seed: 1);
        BasketballSeason season = SmallLeague.Found();
        (BasketballTeam team, BasketballTeam rival) = (season.ListTeams[0], season.ListTeams[1]);
        BasketballPlayer player = season.GetFreeAgentsTeam().ListPlayers[0];
        (team.TeamMoney, rival.TeamMoney) = (1000, 0);
        player.ListOfferedContract.Add(new SportsContract(3, player.GetPlayerPriceForTrade() + 1, false, false, team.Id, 0));
        // The rival bids more than the club but has no money. The better bid must not lead to a
        // letter about a signing, and in the end the player joins the club that can pay.
        player.ListOfferedContract.Add(new SportsContract(3, 2 * player.GetPlayerPriceForTrade() + 1, false, false, rival.Id, 0));
        int letters = Career.Inbox.GetListAllMessages().Count;

        ContractMarket.AnswerOffers(season, team.Id);
        Assert.Equal(letters, Career.Inbox.GetListAllMessages().Count);
        ContractMarket.AnswerOffers(season, team.Id);

        Assert.Contains(player, team.ListPlayers);
    }

    [Fact]
    public void Who_stays_keeps_his_place_when_another_starter_leaves()
    {
        using TestWorld world = new(seed: 1);
        BasketballSeason season = SmallLeague.Found();
        BasketballTeam team = season.ListTeams[0];
        List<BasketballPlayer> starters = team.GetStarters();

        Assert.Null(RosterMoves.Release(season, team, starters[1]));

        List<BasketballPlayer> now = team.GetStarters();
        // Place 1 is left out because somebody else fills it now. The other four must stand at
        // their old index, not merely among the starters.
        Assert.Equal([starters[0], starters[2], starters[3], starters[4]], [now[0], now[2], now[3], now[4]]);
    }

    [Fact]
    public void Ten_players_always_stay()
    {
        using TestWorld world = new(seed: 1);
        BasketballSeason season = SmallLeague.Found();
        BasketballTeam team = season.ListTeams[0];
        // The club has eleven players, so sending the one at index 10 away brings it down to the
        // minimum.
        BasketballPlayer sent = team.ListPlayers[10];

        Assert.Null(RosterMoves.SendToMinorTeam(team, sent));
        Assert.Equal("minor_team_limit_error", RosterMoves.SendToMinorTeam(team, team.ListPlayers[0]));
        Assert.Equal("minor_team_limit_error", RosterMoves.Release(season, team, team.ListPlayers[0]));
        Assert.Equal(10, team.ListPlayers.Count);

        // With the recalled player there are eleven again, so a release is allowed once more.
        RosterMoves.Recall(team, sent);
        Assert.Null(RosterMoves.Release(season, team, sent));
        Assert.DoesNotContain(sent, team.ListPlayers);
    }

    [Fact]
    public void A_starter_is_replaced_from_his_own_position_first_and_never_from_afar()
    {
        using TestWorld world = new(seed: 1);
        BasketballTeam team = SmallLeague.Found().ListTeams[0];

        int[] positions = [.. team.ListReplacements(team.ListPlayers[1]).Select(player => player.Position)];

        Assert.Equal(1, positions[0]);
        // Sorting is stable and looks only at the distance from position 1, so positions 0 and 2
        // may come in either order.
        Assert.Equal(positions.OrderBy(position => Math.Abs(position - 1)), positions);
        Assert.DoesNotContain(positions, position => position > 2);
        // For the last player of the squad all others are listed, whatever their position, so the
        // limit to neighbouring positions doesn't hold for him.
        Assert.Equal(team.ListPlayers.Count - 1, team.ListReplacements(team.ListPlayers[^1]).Count);
    }
}
