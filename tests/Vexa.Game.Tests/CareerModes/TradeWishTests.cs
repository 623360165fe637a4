/*
 * Follows a career player who wants a trade, for himself or for others. TradeWish.Leave moves him
 * to another club, while ManagerTalk carries his requests to the coach. In each test a league with
 * the career mode switched on is founded, then a MyFranchisePlayer is imported into
 * MyPlayerEngine, and only then is the wish or talk tried. The engine holds the career's state,
 * such as whether he is asking for a trade, and the tests read it back from there.
 */
namespace Vexa.Game.Tests.CareerModes;

public sealed class TradeWishTests
{
    /// <summary>
    /// Looked up at each use, so no test keeps an engine from the world of another.
    /// </summary>
    private static MyPlayerEngine Engine => MyPlayerEngine.GetInstance();

    [Fact]
    public async Task A_wish_is_used_up_whatever_comes_of_it_and_a_trade_moves_the_career()
    {
        using TestWorld world = new(seed: 3);
        BasketballSeason season = SmallLeague.Found(new SeasonConfig { Is16TeamsLeague = true, IsMyFranchisePlayerMode = true });
        BasketballTeam club = season.ListTeams[0];
        BasketballPlayer player = club.ListPlayers[0];
        Engine.ImportGameSave(new MyFranchisePlayer(player.Id));
        club.AddSkillPoints(700);
        club.AddRing("ring");
        // The last player of each team wears 23, and so does the career player. Whichever club
        // takes him therefore has a clash, and afterwards he must be the one who still wears it.
        season.ListTeams.ForEach(team => team.ListPlayers[^1].JerseyNumber = 23);
        player.JerseyNumber = 23;

        BasketballTeam? partner = await TradeWish.Leave(season, club, player);

        // The wish counts as used whether or not a partner was found, so this is checked before
        // the partner.
        Assert.True(Engine.GetPlayer()!.HasAskedForTrade);
        Assert.NotNull(partner);
        // The season and the data container each know the player's club, and both must point to
        // the partner.
        Assert.Equal((partner.Id, partner.Id), (season.GetPlayerTeamById(player.Id)?.Id, DataContainer.Instance.GetPlayerTeamId()));
        Assert.Same(player, Assert.Single(partner.ListPlayers, teammate => teammate.JerseyNumber == 23));
        // Skill points and rings belong to the career and not to the club, so the partner must now
        // have the same 700 and the same ring.
        Assert.Equal(700, partner.SkillPoints);
        Assert.Equal(["ring"], partner.ListCollectedRings);
        Assert.Equal(11, club.ListPlayers.Count);
    }

    [Fact]
    public async Task The_coach_brings_somebody_for_the_least_that_his_club_accepts()
    {
        using TestWorld world = new(seed: 3);
        BasketballSeason season = SmallLeague.Found(new SeasonConfig { Is16TeamsLeague = true, IsMyFranchisePlayerMode = true });
        BasketballTeam club = season.ListTeams[0], other = season.ListTeams[1];
        // Sorted from the weakest up, so index 3 is the fourth weakest player of the other club.
        BasketballPlayer star = club.ListPlayers[0], wanted = other.ListPlayers.OrderBy(player => player.GetPlayerRating()).ElementAt(3);
        star.PlayerLevel = SportsPlayer.PlayerLevelAllStar;
        Engine.ImportGameSave(new MyFranchisePlayer(star.Id));
        // A copy, because the trade changes ListPlayers itself and the player given away is found
        // by comparing the two.
        List<BasketballPlayer> before = [.. club.ListPlayers];
        ManagerTalk talk = new(season, club, star);

        int talks = 1;
        // One talk may fail, so it is repeated. Success at the first try leaves talks at 1; 99
        // failures bring it to 100, which the range below rejects.
        while (talks < 100 && !await talk.TryToTradeForRequestedPlayer(other, wanted))
        {
            talks++;
        }

        Assert.InRange(talks, 1, 99);
        Assert.Contains(wanted, club.ListPlayers);
        BasketballPlayer given = Assert.Single(before.Except(club.ListPlayers));
        Assert.Contains(given, other.ListPlayers);
        Assert.NotSame(star, given);
        // The price must be somebody below the best rating of the old squad.
        Assert.True(given.GetPlayerRating() < before.Max(player => player.GetPlayerRating()));
    }

    [Fact]
    public async Task A_better_player_is_heard_when_he_wants_a_teammate_gone_or_kept()
    {
        using TestWorld world = new(seed: 3);
        BasketballSeason season = SmallLeague.Found(new SeasonConfig { Is16TeamsLeague = true, IsMyFranchisePlayerMode = true });
        BasketballTeam club = season.ListTeams[0];
        List<BasketballPlayer> byRating = [.. club.ListPlayers.OrderByDescending(player => player.GetPlayerRating())];
        (BasketballPlayer best, BasketballPlayer friend, BasketballPlayer other) = (byRating[0], byRating[^1], byRating[4]);
        best.PlayerLevel = SportsPlayer.PlayerLevelAllStar;
        friend.CurrentContract = new SportsContract(1, 1, false, false);
        club.TeamMoney = 500;

        // The career is first that of the weakest player, whose word for the best one must bring
        // no offer. It then passes to the best player, whose word for the weakest must bring one
        // extension. Each talk is built after the import that it depends on.
        Engine.ImportGameSave(new MyFranchisePlayer(friend.Id));
        new ManagerTalk(season, club, friend).AskToRenew(best);
        Engine.ImportGameSave(new MyFranchisePlayer(best.Id));
        ManagerTalk talk = new(season, club, best);
        talk.AskToRenew(friend);
        Assert.Equal((0, 1), (best.ListOfferedContract.Count, friend.ListOfferedContract.Count(offer => offer.IsExtension)));

        int talks = 1;
        // Repeated like any talk that may fail: at most 199 tries, since a count of 200 is out of
        // range.
        while (talks < 200 && !await talk.TryToTradeAway(other))
        {
            talks++;
        }

        Assert.InRange(talks, 1, 199);
        Assert.False(club.HasPlayer(other));
    }

    [Fact]
    public void A_coach_who_may_not_trade_promises_nothing()
    {
        using TestWorld world = new(seed: 3);
        BasketballSeason season = SmallLeague.Found(new SeasonConfig { Is16TeamsLeague = true, IsMyFranchisePlayerMode = true });
        BasketballTeam club = season.ListTeams[0];
        BasketballPlayer player = club.ListPlayers.MaxBy(teammate => teammate.GetPlayerRating())!, teammate = club.ListPlayers.Find(other => other != player)!;
        Engine.ImportGameSave(new MyFranchisePlayer(player.Id));
        ManagerTalk talk = new(season, club, player);

        // Level and trade rule are changed after the talk was built, so it has to look at them
        // when it is asked.
        player.PlayerLevel = SportsPlayer.PlayerLevelRookie;
        AssertRefusal(talk.AskFor(season.ListTeams[1].ListPlayers[0]));
        AssertRefusal(talk.AskToTradeAway(teammate));

        // The level is normal again, which leaves the closed trades as the reason for the next
        // refusals.
        player.PlayerLevel = SportsPlayer.PlayerLevelNormal;
        season.GetSeasonConfig().AreTradesOpen = false;
        AssertRefusal(talk.AskFor(season.ListTeams[1].ListPlayers[0]));
        AssertRefusal(talk.AskForTrade());
        Assert.False(Engine.GetPlayer()!.IsAskingForATrade);

        // The coach may answer with any reply of the list, so the answer is compared with all of
        // them, after PLAYER has been replaced by the first name.
        void AssertRefusal(ManagerTalk.Exchange exchange) => Assert.Contains(
            exchange.Answer, GameAssets.Get<ManagerTalkData>().ListRepliesNotThisSeason.Select(reply => reply.Replace("PLAYER", player.GetFirstName(), StringComparison.Ordinal)));
    }

    [Fact]
    public void The_coach_looks_for_a_club_once_a_season_and_never_for_a_rookie()
    {
        using TestWorld world = new(seed: 3);
        BasketballSeason season = SmallLeague.Found(new SeasonConfig { Is16TeamsLeague = true, IsMyFranchisePlayerMode = true });
        BasketballTeam club = season.ListTeams[0];
        BasketballPlayer player = club.ListPlayers[0];
        Engine.ImportGameSave(new MyFranchisePlayer(player.Id));
        ManagerTalk talk = new(season, club, player);

        player.PlayerLevel = SportsPlayer.PlayerLevelRookie;
        talk.AskForTrade();
        Assert.False(Engine.GetPlayer()!.IsAskingForATrade);

        player.PlayerLevel = SportsPlayer.PlayerLevelNormal;
        talk.AskForTrade();
        Assert.True(Engine.GetPlayer()!.IsAskingForATrade);
        Assert.True(Engine.GetPlayer()!.DaysUntilNextTalk > 0);

        // The flag was up after the first talk. Once the player's own AskForTrade has run, another
        // talk must leave it down, though his level still allows a trade.
        Engine.GetPlayer()!.AskForTrade();
        talk.AskForTrade();
        Assert.False(Engine.GetPlayer()!.IsAskingForATrade);
    }
}
