/*
 * Checks how a basketball team manages its roster: who starts, who joins, who is paid, who retires
 * and what it lacks. Most tests build a team from pairs of rating and position with CreateTeam,
 * change a few players and call one team method. In ListPlayers the index is meaningful: places 0
 * to 4 are the starters by position and the bench begins at 5. CreateTeam doesn't organise the
 * list, so the players stand in the order given until a test calls a method that moves them.
 */
using Vexa.Game.Tests.League;

namespace Vexa.Game.Tests.Basketball;

public class BasketballTeamTests
{
    private static readonly List<string> Names = ["Alder", "Birch", "Cedar"];

    [Fact]
    public void The_best_healthy_players_start_at_their_positions()
    {
        using TestWorld world = new();
        // With the 80 injured, the 75 starts at position 0. For the empty position 2 the spare
        // players of positions 1 and 3 are equal at 70, so the one from position 1 gets it.
        BasketballTeam team = CreateTeam((80, 0), (75, 0), (70, 1), (82, 1), (70, 3), (74, 3), (70, 4), (65, 4));
        BasketballPlayer injured = team.ListPlayers[0];
        injured.InjuryDays = 3;
        team.OrganizePositions();

        // Nobody plays small forward: the better of the neighbours, which the guard's side offers first, fills in.
        Assert.Equal([(75, 0), (82, 1), (70, 1), (74, 3), (70, 4)], Describe(team.GetStarters()));
        // Place 2 is held by a player of position 1, the first starter whose position differs from
        // his place.
        Assert.Equal(2, team.GetFirstIncorrectStarterPosition());
        // Organising only reorders: nobody may be lost or listed twice.
        Assert.Equal(8, team.ListPlayers.Distinct().Count());
        Assert.Same(injured, team.ListPlayers[5]);
    }

    /// <summary>
    /// The sixth man is a 92 behind a 94 at his own position. As a 4 he takes place 3 from the 85,
    /// as a 0 he takes place 1 from the 80, and injured he stays on the bench.
    /// </summary>
    [Theory]
    [InlineData(4, 0, 3)]
    [InlineData(4, 5, 5)]
    [InlineData(0, 0, 1)]
    public void A_star_on_the_bench_takes_the_place_beside_his_own(int position, int injuryDays, int place)
    {
        using TestWorld world = new();
        BasketballTeam team = CreateTeam((94, 0), (80, 1), (80, 2), (85, 3), (94, 4), (92, position));
        BasketballPlayer star = team.ListPlayers[5];
        star.InjuryDays = injuryDays;
        team.OrganizePositions();

        Assert.Equal(place, team.ListPlayers.IndexOf(star));
        Assert.Equal(94, team.ListPlayers[position].GetPlayerRating());
    }

    [Fact]
    public void Nobody_starts_injured_while_a_neighbour_can_play()
    {
        using TestWorld world = new();
        // Nobody else plays position 0, but two players of position 1 are healthy. One of them can
        // move over, which leaves the only bench place to the injured 90.
        BasketballTeam team = CreateTeam((90, 0), (80, 1), (78, 1), (80, 2), (80, 3), (80, 4));
        BasketballPlayer injured = team.ListPlayers[0];
        injured.InjuryDays = 5;
        team.OrganizePositions();

        Assert.Same(injured, team.ListPlayers[5]);
    }

    /// <summary>
    /// An 83 beats the 82 at his position, while an equal 82 goes to the end of the list. Behind a
    /// 94, a 93 moves to the place beside, but an 89 doesn't, although he is better than the 85
    /// there: that move is for stars.
    /// </summary>
    [Theory]
    [InlineData(83, 2, 2)]
    [InlineData(82, 2, 6)]
    [InlineData(93, 4, 3)]
    [InlineData(89, 4, 6)]
    [InlineData(93, 0, 1)]
    public void A_newcomer_gets_the_place_that_he_deserves(int rating, int position, int place)
    {
        using TestWorld world = new();
        BasketballTeam team = CreateTeam((94, 0), (80, 1), (82, 2), (85, 3), (94, 4), (70, 0));
        RatedPlayer newcomer = new(rating, position: position);
        // Taken before the newcomer arrives, so that the starter he replaces can still be found by
        // place.
        List<BasketballPlayer> starters = team.GetStarters();

        team.Welcome(newcomer);

        Assert.Equal(place, team.ListPlayers.IndexOf(newcomer));
        // The replaced starter becomes the first man on the bench. A newcomer who doesn't start
        // replaces nobody.
        Assert.True(place > 4 || team.ListPlayers[5] == starters[place]);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    [InlineData(3)]
    public void Short_rosters_can_be_organised(int players)
    {
        using TestWorld world = new();
        // All are strong centers, so a short list meets both the rule for empty positions and the
        // one for stars.
        BasketballTeam team = CreateTeam([.. Enumerable.Repeat((93, 4), players)]);
        team.OrganizePositions();
        Assert.Equal(players, team.ListPlayers.Count);
    }

    [Fact]
    public void Needs_tell_which_position_lacks_players()
    {
        using TestWorld world = new();
        BasketballTeam team = CreateTeam((80, 0), (70, 0), (60, 1), (90, 3), (90, 3), (90, 3), (70, 4));
        // A need is 2 less a hundredth of each rating at the position: 80 and 70 leave 2 - 1.5 =
        // 0.5, a lone 60 leaves 1.4, nobody leaves 2, and three 90s give -0.7.
        Assert.Equal([("0", 0.5), ("1", 1.4), ("2", 2), ("3", -0.7), ("4", 1.3)], team.ListTeamNeeds);

        while (team.ListPlayers.Count < 15)
        {
            Add(team, 70, 4);
        }

        // With fifteen players only a position without anyone still counts as a need; the others
        // become 0, even the negative one.
        Assert.Equal([("0", 0), ("1", 0), ("2", 2), ("3", 0), ("4", 0)], team.ListTeamNeeds);
    }

    [Fact]
    public void Nobody_joins_twice_and_every_number_is_worn_once()
    {
        using TestWorld world = new();
        BasketballTeam team = new("Boston", "Gulls", "#112233");
        for (int i = 0; i < 98; i++)
        {
            Add(team, 70, i % 5);
        }

        // He is already in the team, so this must change nothing. A second entry would show in the
        // list of numbers below.
        team.AddNewPlayer(team.ListPlayers[0]);
        (BasketballPlayer leaving, int number) = (team.ListPlayers[40], team.ListPlayers[40].JerseyNumber);
        team.ReleasePlayer(leaving);
        // He comes back with a number that a teammate wears, so he has to get another. The one he
        // left is the gap between 1 and 98.
        leaving.JerseyNumber = team.ListPlayers[0].JerseyNumber;
        team.AddNewPlayer(leaving);
        Assert.Equal(number, leaving.JerseyNumber);
        Assert.Equal(Enumerable.Range(1, 98), team.ListPlayers.Select(player => player.JerseyNumber).Order());
        Assert.All(team.ListPlayers, player => Assert.Equal(team.Id, player.LastTeamId));

        // Zero is given only now that 1 to 98 are all worn.
        Assert.Equal(0, Add(team, 70, 0).JerseyNumber);
    }

    [Fact]
    public void Who_wears_number_one_takes_it_along()
    {
        using TestWorld world = new();
        BasketballTeam team = new("Boston", "Gulls", "#112233");
        BasketballPlayer player = Add(team, 70, 0);
        player.JerseyNumber = 1;

        // The stop among the free agents must not cost him his number, and in Denver, which has no
        // players yet, it is free.
        new BasketballTeam("", SportsTeam.FreeAgentsName, "").AddNewPlayer(player);
        new BasketballTeam("Denver", "Terns", "#332211").AddNewPlayer(player);

        Assert.Equal(1, player.JerseyNumber);
    }

    [Fact]
    public void A_founded_team_is_full_paid_and_ready_to_play()
    {
        using TestWorld world = new();
        BasketballPlayer known = BasketballPlayer.GeneratePlayer("Known", 2, SportsPlayer.PlayerLevelAllStar, 0);
        Dictionary<string, List<BasketballPlayer>> pool = new() { ["Boston"] = [known] };
        BasketballTeam team = new("Boston", "Gulls", "#112233");
        team.GenerateTeam(false, Names, pool, false, null);

        Assert.Equal(12, team.ListPlayers.Count);
        BasketballPlayer copy = Assert.Single(team.ListPlayers, player => player.Name == "Known");
        // The team takes a copy from the pool, so the contract it signs doesn't show on the known
        // player.
        Assert.NotSame(known, copy);
        Assert.Null(known.CurrentContract);
        // The budget is set from the salaries, with 5 to spare.
        Assert.Equal(team.ListPlayers.Sum(player => player.CurrentContract!.Money) + 5, team.TeamMoney);
        Assert.All(team.ListPlayers, player =>
        {
            SportsContract contract = Assert.IsType<SportsContract>(player.CurrentContract);
            Assert.InRange(contract.Money, 0, 25);
            // The longest contract depends on the level: 1 for level 0, 2 for level 1, and one
            // more than the level above that, such as 4 for level 3.
            Assert.InRange(contract.Duration, 1, player.PlayerLevel == 0 ? 1 : Math.Max(1, player.PlayerLevel == 1 ? 1 : player.PlayerLevel) + 1);
        });
    }

    [Fact]
    public void College_free_agents_are_young_and_have_no_past()
    {
        using TestWorld world = new();
        BasketballTeam pool = new("", SportsTeam.FreeAgentsName, "");
        pool.GenerateTeam(false, Names, null, false, new SeasonConfig { SpecialSelectedGameMode = SeasonConfig.SpecialGameMode.College });

        Assert.Equal(60, pool.ListPlayers.Count);
        Assert.All(pool.ListPlayers, player =>
        {
            Assert.InRange(player.Age, 18, 19);
            // The contract ends at 22, so an 18-year-old has 4 years left and a 19-year-old 3.
            Assert.Equal((0, 0, 22 - player.Age), (player.PlayedGames, player.PlayerLevel, player.CurrentContract?.Duration));
        });
    }

    [Fact]
    public void Empty_places_go_to_scrubs()
    {
        using TestWorld world = new();
        BasketballTeam team = CreateTeam((70, 0), (70, 1), (70, 2));
        // The scrubs take their gender from the team, so one woman at the head of the list makes
        // all seven women.
        team.ListPlayers[0].Gender = SportsPlayer.GenderFemale;
        List<BasketballPlayer> added = team.FillEmptyPlayerSpots(Names, isCollegeMode: false);

        Assert.Equal(7, added.Count);
        Assert.Equal(10, team.ListPlayers.Count);
        Assert.All(added, player => Assert.True(player is { PlayerLevel: 0, Potential: 0, CurrentContract.IsScrubContract: true } && player.IsFemale()));
    }

    [Fact]
    public void Extensions_go_to_the_best_while_next_years_money_lasts()
    {
        using TestWorld world = new();
        BasketballTeam team = CreateTeam((80, 0), (90, 1), (91, 2), (92, 3));
        team.ListPlayers[3].CurrentContract = new SportsContract(3, 20, false, false);
        // The 92 is already owed 20 for next year, which uses up all the money, so nobody gets an
        // offer.
        team.TeamMoney = 20;
        team.OffersExtensionToBestPlayers();
        Assert.All(team.ListPlayers, player => Assert.Empty(player.ListOfferedContract));

        team.TeamMoney = 120;
        team.OffersExtensionToBestPlayers();
        // After the 20 for the 92, whose contract runs on, 100 are left. The 90 and the 91 get 15
        // each, while the 80 gets nothing although money remains. A sum of 0 means no offer.
        Assert.Equal([0, 15, 15, 0], team.ListPlayers.Select(player => player.ListOfferedContract.Sum(offer => offer.Money)));
        Assert.True(team.ListPlayers[1].ListOfferedContract[0] is { IsExtension: true, Duration: 1 });
    }

    [Theory]
    [InlineData(100, false, true)]
    [InlineData(100, true, false)]
    [InlineData(20, false, false)]
    public void A_club_pays_its_star_what_he_asks_unless_it_starts_anew_or_can_not(double money, bool isRebuilding, bool isStarPaid)
    {
        using TestWorld world = new();
        BasketballTeam team = CreateTeam((90, 0), (92, 1));
        team.TeamMoney = money;
        if (isRebuilding)
        {
            team.StartRebuilding();
        }

        team.OffersExtensionToBestPlayers();
        BasketballPlayer star = team.ListPlayers[1];
        // The star gets exactly one offer in each case. Rebuilding or a lack of money only makes
        // it lower than his price.
        Assert.Equal(isStarPaid, Assert.Single(star.ListOfferedContract).Money >= star.GetPlayerPriceForTrade());
    }

    /// <summary>
    /// An 88 of level 3 may come where an 80 plays, but not behind the 90 of level 3; at level 1 he
    /// may sit there. A 92 may push the 90 of level 1 to the bench, but not the one of level 3.
    /// </summary>
    [Theory]
    [InlineData(88, 3, 2, true)]
    [InlineData(88, 3, 3, false)]
    [InlineData(88, 1, 3, true)]
    [InlineData(92, 1, 3, false)]
    [InlineData(92, 3, 1, true)]
    public void No_all_star_comes_to_sit_on_the_bench_or_sends_another_there(int rating, int level, int position, bool hasPlace)
    {
        using TestWorld world = new();
        BasketballTeam team = CreateTeam((80, 0), (90, 1), (80, 2), (90, 3), (80, 4));
        BasketballPlayer newcomer = SamplePlayers.CreateRated(rating, position);
        (team.ListPlayers[1].PlayerLevel, team.ListPlayers[3].PlayerLevel, newcomer.PlayerLevel) = (1, 3, level);
        Assert.Equal(hasPlace, team.HasPlaceFor(newcomer));
    }

    [Fact]
    public void Nobody_comes_as_the_fifth_at_his_position()
    {
        using TestWorld world = new();
        BasketballTeam team = CreateTeam((80, 0), (81, 0), (82, 0), (80, 1));
        BasketballPlayer newcomer = SamplePlayers.CreateRated(84, 0);
        // Three play at position 0 already, so he is the fourth and still welcome. The next one is
        // refused even with the same rating.
        Assert.True(team.HasPlaceFor(newcomer));

        team.AddNewPlayer(newcomer);
        Assert.False(team.HasPlaceFor(SamplePlayers.CreateRated(84, 0)));
    }

    /// <summary>
    /// Whoever has reached the limit retires, and a year less is enough to stay. The player's own
    /// team keeps its men four years longer, and the legend stays at 44 in both cases.
    /// </summary>
    [Theory]
    [InlineData(true, 42)]
    [InlineData(false, 38)]
    public void Age_ends_careers_but_legends_stay_longer(bool isPlayerTeam, int limit)
    {
        using TestWorld world = new();
        BasketballTeam team = CreateTeam((80, 0), (80, 1), (80, 2));
        team.ListPlayers[0].Age = limit - 1;
        team.ListPlayers[1].Age = limit;
        team.ListPlayers[2].Age = 44;
        team.ListPlayers[2].UniqueId = "legend";
        BasketballPlayer oldest = team.ListPlayers[1];

        Assert.Equal([oldest], team.RetireOldPlayers(isPlayerTeam));
        Assert.Equal(2, team.ListPlayers.Count);
    }

    [Fact]
    public void A_position_change_needs_the_training_points()
    {
        using TestWorld world = new();
        BasketballTeam team = CreateTeam((70, 0));
        BasketballPlayer player = team.ListPlayers[0];
        // Brings the points to exactly 1023, whatever a new team starts with. One short of the
        // price of 1024, the change is refused and costs nothing; with one more it uses up all of
        // them.
        team.AddTrainingPoints(1023 - team.TrainingPoints);
        team.ChangePlayerPosition(player, 1);
        Assert.Equal((0, 1023), (player.Position, team.TrainingPoints));

        team.AddTrainingPoints(1);
        team.ChangePlayerPosition(player, 1);
        Assert.Equal((1, 0), (player.Position, team.TrainingPoints));
    }

    private static BasketballTeam CreateTeam(params (int Rating, int Position)[] players)
    {
        BasketballTeam team = new("Boston", "Gulls", "#112233");
        foreach ((int rating, int position) in players)
        {
            Add(team, rating, position);
        }

        return team;
    }

    /// <summary>
    /// Gives the player a contract for one year without pay before he joins, so that he weighs
    /// nothing on the team's money and can be offered an extension.
    /// </summary>
    private static BasketballPlayer Add(BasketballTeam team, int rating, int position)
    {
        BasketballPlayer player = SamplePlayers.CreateRated(rating, position);
        player.CurrentContract = new SportsContract(1, 0, false, false);
        team.AddNewPlayer(player);
        return player;
    }

    /// <summary>
    /// Tuples are compared by value, so a test can write down the expected starters without holding
    /// the players.
    /// </summary>
    private static IEnumerable<(int Rating, int Position)> Describe(IEnumerable<BasketballPlayer> players) =>
        players.Select(player => (player.GetPlayerRating(), player.Position));
}
