/*
 * Follows the summer between two seasons, from retirements and expiring contracts through free
 * agency to spring training. Most tests found a small league, put a few players or clubs into a
 * chosen state, and then either run the summer with Summer.Start and Advance or call a single step
 * of ContractMarket or FreeAgency directly. Summer.Start has to come before days can pass, and
 * contracts run out on the third of them, so several tests stop after two days to act just before
 * it. The first team of the list is handed over as the coach's club.
 */
namespace Vexa.Game.Tests.Basketball;

public class OffseasonTests
{
    [Fact]
    public void Contracts_run_out_on_the_third_day()
    {
        using TestWorld world = new();
        BasketballSeason season = SmallLeague.Found();
        BasketballTeam coachTeam = season.ListTeams[0];
        BasketballPlayer expiring = coachTeam.ListPlayers[0];
        BasketballPlayer prospect = coachTeam.ListPlayers[1];
        BasketballPlayer unsigned = season.GetFreeAgentsTeam().ListPlayers[0];
        // Both contracts have one year left and differ in the last flag, which is set for the
        // prospect; he is the one who stays.
        expiring.CurrentContract = new SportsContract(1, 5, false, false);
        prospect.CurrentContract = new SportsContract(1, 0, false, true);
        expiring.Age = 25;

        Summer.Start(season, coachTeam.Id);
        // The start of the summer already takes him off the free agents, long before the third
        // day.
        Assert.DoesNotContain(unsigned, season.GetFreeAgentsTeam().ListPlayers);
        Advance(season, 2);
        // Two days are not enough: the player whose contract ends is still on the roster.
        Assert.Contains(expiring, coachTeam.ListPlayers);

        Advance(season, 1);
        Assert.DoesNotContain(expiring, coachTeam.ListPlayers);
        Assert.Equal(coachTeam.Id, expiring.LastTeamId);
        Assert.Contains(prospect, coachTeam.ListPlayers);
        // Whoever is left has one year to go, even the prospect, who went into the summer with one
        // year already.
        Assert.All(coachTeam.ListPlayers, player => Assert.Equal(1, player.CurrentContract!.RemainingDuration));
    }

    /// <summary>
    /// Each row pairs the number of seasons that was promised with a way to bring in a player. The
    /// delegate returns the player who joined, so that one test can follow him whatever way he
    /// came.
    /// </summary>
    public static TheoryData<int, Func<BasketballSeason, BasketballTeam, SportsPlayer>> Newcomers => new()
    {
        { 5, (season, team) => Legends.Sign(season, team, isFromShop: true)! },
        { 2, (season, team) => Legends.Sign(season, team)! },
        { 1, (season, team) => Legends.Give(season, team)! },
        { 3, (season, team) => AllStars.Sign(season, team, -1) },
        { 3, (season, team) => EventPlayers.Sign(season, team, new MpEventPlayer { EventId = "guest", Name = "Guest", Age = 25 }) },
        {
            5,
            (season, team) =>
            {
                // The player is made first and signed in a second step, so the delegate keeps him
                // in order to return him.
                BasketballPlayer made = AllStarMaker.Make(new AllStarMaker.Wish("Made", "", 0, null, 0), season.IsWomenLeague);
                AllStarMaker.Sign(team, made);
                return made;
            }
        },
        {
            1,
            (season, team) =>
            {
                // The contract has a price in training points, so the team is given that amount
                // first. The delegate isn't asynchronous and waits for the task through Result.
                team.AddTrainingPoints(JamBackRoom.Prices[JamActivity.RookieContract]);
                Assert.True(new JamBackRoom(season, team).ForceRookieContract(team.ListPlayers[0]).Result.IsDone);
                return team.ListPlayers[0];
            }
        },
    };

    /// <summary>The season that is over doesn't count as one of those that he was signed for.</summary>
    [Theory]
    [MemberData(nameof(Newcomers))]
    public void Who_joins_before_free_agency_opens_stays_as_long_as_was_told(int seasons, Func<BasketballSeason, BasketballTeam, SportsPlayer> sign)
    {
        using TestWorld world = new(seed: 1);
        BasketballSeason season = SmallLeague.Found();
        BasketballTeam team = season.ListTeams[0];
        Summer.Start(season, team.Id);
        // Stops one day before contracts run out, where a newcomer's contract could still lose a
        // year to the season that is over.
        Advance(season, 2);

        SportsPlayer player = sign(season, team);
        // Only CountSeasonsLeft is compared here, because RemainingDuration may still include the
        // season that is over. After the third day both must give the promised number.
        Assert.Equal(seasons, season.CountSeasonsLeft(player.CurrentContract!));

        Advance(season, 1);
        Assert.Contains(player, team.ListPlayers);
        Assert.Equal((seasons, seasons), (player.CurrentContract!.RemainingDuration, season.CountSeasonsLeft(player.CurrentContract)));
    }

    [Fact]
    public void A_legend_plays_for_a_university_until_he_graduates()
    {
        using TestWorld world = new(seed: 1);
        BasketballSeason season = SmallLeague.Found(new SeasonConfig { SpecialSelectedGameMode = SeasonConfig.SpecialGameMode.College });
        BasketballTeam team = season.ListTeams[0];
        BasketballPlayer legend = (BasketballPlayer)Legends.Sign(season, team, isFromShop: true)!;
        int summers = 0;
        // Ends when a summer takes the legend off the roster. The loop adds a year to his age
        // before each summer opens, and at the end both must fit: four summers have passed and he
        // has reached CollegeMaxAge.
        while (team.ListPlayers.Contains(legend))
        {
            legend.Age++;
            legend.UpdateFromFranchisePlayer(100, 100, 100, 100, 100);
            season.OpenOffseason();
            FreeAgency.Open(season, team.Id);
            summers++;
        }

        Assert.Equal((4, BasketballPlayer.CollegeMaxAge), (summers, legend.Age));
    }

    /// <summary>The computer bids in his place, and hears the answers in his place.</summary>
    [Theory]
    [InlineData(false, 1)]
    [InlineData(true, 0)]
    public void Only_a_coach_who_has_asked_himself_is_refused(bool isCoachReplaced, int letters)
    {
        using TestWorld world = new();
        BasketballSeason season = SmallLeague.Found();
        season.IsCoachReplaced = isCoachReplaced;
        BasketballPlayer player = season.GetFreeAgentsTeam().ListPlayers[0];
        // Without a contract he is free to take an offer.
        player.CurrentContract = null;
        season.ListTeams[1].TeamMoney = 1000;
        player.ListOfferedContract.Add(new SportsContract(1, 1, false, false, season.ListTeams[0].Id, 50));
        // The rival bids ten above the player's price and the coach only 1, so the coach's offer
        // is the one refused. The rival's 1000 makes sure that its bid can be paid.
        player.ListOfferedContract.Add(new SportsContract(1, player.GetPlayerPriceForTrade() + 10, false, false, season.ListTeams[1].Id, 50));

        ContractMarket.Consider(season, player, season.GetFreeAgentsTeam(), false, season.ListTeams[0].Id);

        // The refusal is found by its tag, the player's id. One letter is expected if the coach
        // bid himself, none if he is replaced.
        Assert.Equal(letters, Career.Inbox.GetListAllMessages().Count(letter => letter.TagId == player.Id));
    }

    [Fact]
    public void Who_names_his_price_signs_for_it_whatever_others_bid()
    {
        using TestWorld world = new();
        BasketballSeason season = SmallLeague.Found();
        (BasketballTeam coachTeam, BasketballTeam rival) = (season.ListTeams[0], season.ListTeams[1]);
        BasketballPlayer player = season.GetFreeAgentsTeam().ListPlayers[0];
        player.CurrentContract = null;
        // The coach's offer of 20 meets this price exactly. The rival's 25 is higher, and would
        // win if only the money counted.
        player.MinAskedPriceForContract = 20;
        coachTeam.TeamMoney = rival.TeamMoney = 1000;
        player.ListOfferedContract.Add(new SportsContract(1, 20, false, false, coachTeam.Id, 50));
        player.ListOfferedContract.Add(new SportsContract(1, 25, false, false, rival.Id, 50));

        ContractMarket.Consider(season, player, season.GetFreeAgentsTeam(), false, coachTeam.Id);

        Assert.Contains(player, coachTeam.ListPlayers);
    }

    [Fact]
    public void Who_is_asked_on_the_last_day_answers_before_other_clubs_take_him()
    {
        using TestWorld world = new(seed: 1);
        BasketballSeason season = SmallLeague.Found();
        BasketballTeam coachTeam = season.ListTeams[0];
        Summer.Start(season, coachTeam.Id);
        Advance(season, GameConsts.OffseasonMinDays);
        List<BasketballPlayer> stars = [.. Enumerable.Range(0, 3).Select(position => BasketballPlayer.GeneratePlayer("Star", position, SportsPlayer.PlayerLevelAllStar, 0))];
        // The stars need to be without a contract before they join the free agents, and 25 keeps
        // age from being a reason against them.
        stars.ForEach(star => (star.Age, star.CurrentContract) = (25, null));
        FreeAgency.Add(season, stars);
        coachTeam.TeamMoney = 1000;
        // Each offer is just the player's price, and 1000 covers all three, so money can't be why
        // a star goes elsewhere.
        stars.ForEach(star => star.ListOfferedContract.Add(new SportsContract(1, star.GetPlayerPriceForTrade(), false, false, coachTeam.Id, 50)));

        // The offers were made after the last day that Advance passed, so ending the summer is the
        // only step left that can answer them.
        Summer.End(season, coachTeam.Id);

        Assert.All(stars, star => Assert.Contains(star, coachTeam.ListPlayers));
    }

    /// <summary>
    /// Only the first case negotiates: it has two offers on day 20. Day 31 is too late for another
    /// round, and a single offer leaves nobody to bid against, so in both of these the player signs
    /// at once.
    /// </summary>
    [Theory]
    [InlineData(20, 2, true)]
    [InlineData(31, 2, false)]
    [InlineData(20, 1, false)]
    public void A_free_agent_with_two_offers_lets_the_clubs_raise(int day, int offers, bool negotiates)
    {
        using TestWorld world = new();
        BasketballSeason season = SmallLeague.Found();
        BasketballPlayer player = season.GetFreeAgentsTeam().ListPlayers[0];
        Summer.Start(season, season.ListTeams[0].Id);
        FreeAgency.Add(season, [player]);
        Advance(season, day);
        int price = player.GetPlayerPriceForTrade();
        // The second offer is one lower than the first, so a floor of 11 keeps it at 10 or more
        // even for a cheap player.
        double money = Math.Max(11, price);
        player.ListOfferedContract.Clear();
        player.CurrentContract = null;
        for (int i = 0; i < offers; i++)
        {
            // Index 0 is the coach's club, so the bidders start at 1, and the first of them makes
            // the best offer.
            BasketballTeam team = season.ListTeams[i + 1];
            team.TeamMoney = 1000;
            player.ListOfferedContract.Add(new SportsContract(1, money - i, false, false, team.Id, 50));
        }

        ContractMarket.Consider(season, player, season.GetFreeAgentsTeam(), false, season.ListTeams[0].Id);

        if (negotiates)
        {
            // Only the best offer stays, and the player now asks for one more than it: bids of 11
            // and 10 leave the 11 and a price of 12.
            Assert.Equal(money, Assert.Single(player.ListOfferedContract).Money);
            Assert.Equal(money + 1, player.MinAskedPriceForContract);
        }
        else
        {
            Assert.Contains(player, season.ListTeams[1].ListPlayers);
            Assert.DoesNotContain(player, season.GetFreeAgentsTeam().ListPlayers);
        }
    }

    [Theory]
    [InlineData(21, true)]
    [InlineData(34, false)]
    public void Where_no_club_has_money_left_only_the_old_stay_without_one(int age, bool isSigned)
    {
        using TestWorld world = new();
        BasketballSeason season = SmallLeague.Found();
        BasketballTeam coachTeam = season.ListTeams[0];
        // The dearest player of the league may belong to any club. The loop below therefore
        // removes him from each, which does nothing where he isn't, and empties the accounts as
        // well.
        BasketballPlayer star = season.ListTeams.SelectMany(team => team.ListPlayers).MaxBy(player => player.GetPlayerPrice())!;
        foreach (BasketballTeam team in season.ListTeams)
        {
            team.ListPlayers.Remove(star);
            team.TeamMoney = 0;
        }

        star.Age = age;
        FreeAgency.Add(season, [star]);

        FreeAgency.PlaceTheDearest(season, coachTeam.Id);

        // At 21 he is placed although no club has money, but not with the coach, whose roster is
        // left out of the search. At 34 he stays a free agent.
        Assert.Equal(isSigned, season.ListTeams.Exists(team => team != coachTeam && team.ListPlayers.Contains(star)));
        Assert.Equal(!isSigned, season.GetFreeAgentsTeam().ListPlayers.Contains(star));
    }

    /// <summary>
    /// The first case meets all the conditions, and each of the others breaks one: a season worth 1
    /// instead of 3, an age of 34, or no free money.
    /// </summary>
    [Theory]
    [InlineData(3, 22, 5, true)]
    [InlineData(1, 22, 5, false)]
    [InlineData(3, 34, 5, false)]
    [InlineData(3, 22, 0, false)]
    public void Who_has_just_had_a_good_season_finds_a_club_that_has_room_and_money(double war, int age, double money, bool isSigned)
    {
        using TestWorld world = new();
        BasketballSeason season = SmallLeague.Found();
        // Opens a place in one club, which is where the hero is expected.
        season.ListTeams[3].ListPlayers.RemoveAt(5);
        // The amount is added to the payroll, so it is exactly what each club can still spend.
        // This has to follow the removal above, which changes the payroll of that club.
        season.ListTeams.ForEach(team => team.TeamMoney = team.CurrentPayroll + money);
        BasketballPlayer hero = BasketballPlayer.GeneratePlayer("Hero", 2, SportsPlayer.PlayerLevelNormal, 0.85);
        hero.Age = age;
        hero.ListSeasonWars.Add(war);
        FreeAgency.Add(season, [hero]);

        FreeAgency.PlaceTheMissed(season, season.ListTeams[0].Id);

        Assert.Equal(isSigned, season.ListTeams[3].ListPlayers.Contains(hero));
        Assert.Equal(!isSigned, season.GetFreeAgentsTeam().ListPlayers.Contains(hero));
        // Signing him must not take any club below zero.
        Assert.All(season.ListTeams, team => Assert.True(team.MoneyForFreeAgents >= 0));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Whom_the_coach_watches_retires_with_a_word_wherever_he_plays(bool isWatched)
    {
        using TestWorld world = new();
        BasketballSeason season = SmallLeague.Found();
        BasketballPlayer veteran = BasketballPlayer.GeneratePlayer("Veteran", 2, SportsPlayer.PlayerLevelNormal, 0.85);
        veteran.Age = GameConsts.AgeToRetireForGoodAi;
        // He plays for a club that isn't the coach's, so only the watch list can tie him to the
        // coach.
        season.ListTeams[3].ListPlayers.Add(veteran);
        if (isWatched)
        {
            DataContainer.Instance.GetWatchList().Add(veteran.Id);
        }

        Summer.Start(season, season.ListTeams[0].Id);

        Assert.DoesNotContain(veteran, season.GetAllListPlayers());
        // He retires in both cases. Only the post depends on the watch list, and it is recognised
        // by his id in its text.
        Assert.Equal(isWatched, Career.Feed.GetListMessages().Exists(post => post.Content.Contains(veteran.Id, StringComparison.Ordinal)));
    }

    [Fact]
    public async Task The_summer_ends_in_spring_training_with_full_rosters()
    {
        using TestWorld world = new();
        BasketballSeason season = SmallLeague.Found();
        // Takes nine players away, which needs a roster of at least eleven, so that the club can't
        // reach ten again without being filled up.
        season.ListTeams[3].ListPlayers.RemoveRange(2, 9);
        Summer.Start(season, season.ListTeams[0].Id);

        CareerStepResult outcome = await Offseason.StartPreseason(season);

        Assert.True(outcome.IsDone, outcome.Failure?.ToString());
        Assert.True(season.IsPreseason);
        Assert.False(season.IsOffseason);
        Assert.Equal(8, season.ListGamedaysIds.Count);
        Assert.All(season.ListTeams, team => Assert.True(team.ListPlayers.Count >= 10));
        // The season is in spring training by now, so starting it a second time is turned down.
        Assert.False((await Offseason.StartPreseason(season)).IsDone);
    }

    [Fact]
    public void Nobody_starts_spring_at_a_strange_position_because_others_left()
    {
        using TestWorld world = new();
        BasketballSeason season = SmallLeague.Found();
        // Single also makes sure that exactly one club is led by a person.
        BasketballTeam coachTeam = season.ListTeams.Single(team => !season.IsLedByComputer(team));
        coachTeam.OrganizePositions();
        coachTeam.ListPlayers.RemoveAt(0);
        // Losing the first player moves the others up to positions that aren't theirs. This is
        // checked so that the last assertion proves that Preseason.Start put them right.
        Assert.False(coachTeam.HasTeamStartersAtCorrectPosition());

        Preseason.Start(season);

        Assert.True(coachTeam.HasTeamStartersAtCorrectPosition());
    }

    [Fact]
    public void Only_who_had_a_career_says_goodbye()
    {
        using TestWorld world = new();
        BasketballSeason season = SmallLeague.Found();
        BasketballTeam team = season.ListTeams[0];
        BasketballPlayer[] idle = [SamplePlayers.Create(), SamplePlayers.Create()];
        Array.ForEach(idle, player => player.LastTeamId = team.Id);
        (idle[0].Age, idle[1].Age) = (22, 34);
        season.GetFreeAgentsTeam().SetListPlayers([.. idle]);

        Summer.Start(season, team.Id);

        List<RetiredPlayer> remembered = DataContainer.Instance.GetListRetiredPlayers();
        Assert.Equal([false, true], idle.Select(player => remembered.Exists(former => former.Id == player.Id)));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_legend_goes_home_with_his_contract_unless_the_coach_extends_it(bool isExtended)
    {
        using TestWorld world = new(seed: 1);
        BasketballSeason season = SmallLeague.Found();
        BasketballTeam team = season.ListTeams[0];
        BasketballPlayer legend = (BasketballPlayer)Legends.Sign(season, team)!;
        // One year left, so his contract ends on the third day of this summer.
        legend.CurrentContract = new SportsContract(1, 0, false, false);
        Summer.Start(season, team.Id);
        Advance(season, 2);
        Assert.Contains(legend, team.ListPlayers);

        // The extension is given after two days, the last moment before the old contract runs out.
        legend.NextContract = isExtended ? new SportsContract(1, 10, true, false) : null;
        Advance(season, 1);

        Assert.Equal(isExtended, team.ListPlayers.Contains(legend));
        // A legend who leaves is gone for good: he joins neither the free agents nor the hall of
        // fame, and only a post tells of it.
        Assert.DoesNotContain(legend, season.GetFreeAgentsTeam().ListPlayers);
        Assert.Empty(season.MapHallOfFame);
        Assert.NotEqual(isExtended, Career.Feed.GetListMessages().Exists(post => post.Content.Contains(legend.Name, StringComparison.Ordinal)));
    }

    [Theory]
    [InlineData(0, false)]
    [InlineData(5, true)]
    public void The_league_says_goodbye_to_the_great_players_of_every_club(int allStarTitles, bool isMissed)
    {
        using TestWorld world = new();
        BasketballSeason season = SmallLeague.Found();
        // He plays for another club than the coach's and has reached the age to retire, so his
        // titles alone decide whether there is a post. An unusual name keeps the search in the
        // feed from matching another player.
        BasketballPlayer player = season.ListTeams[1].ListPlayers[0];
        (player.Name, player.Age) = ("Quillfeather", GameConsts.AgeToRetireForGoodAi);
        player.ListTitles.Clear();
        player.ListTitles.AddRange(Enumerable.Repeat(BasketballPlayer.TitleAllStar, allStarTitles));

        Summer.Start(season, season.ListTeams[0].Id);

        Assert.Equal(isMissed, Career.Feed.GetListMessages().Exists(post => post.Content.Contains(player.Name, StringComparison.Ordinal)));
    }

    /// <summary>
    /// Passes the given number of summer days, with the first team as the coach's. The count goes
    /// on from where the last call stopped, so two days and then one reach the third.
    /// </summary>
    private static void Advance(BasketballSeason season, int days)
    {
        for (int i = 0; i < days; i++)
        {
            Summer.PassDay(season, season.ListTeams[0].Id);
        }
    }
}
