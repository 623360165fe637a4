/*
 * Plays single home games in a small league and checks what the arena makes of them: spectators,
 * earnings, guests and the taste of the food. Open gives the teams of a season their stadiums and
 * returns the first one, Build puts shops into it, and StadiumEngine.OnGameEnded then settles the
 * evening. The last test lets a whole sample career run instead and looks at the arenas that have
 * grown in it.
 */
namespace Vexa.Game.Tests.LifeSim;

public sealed class ArenaGameTests
{
    private const int FirstFoodShop = 1;
    private const int SecondFoodShop = 2;
    private const int JerseyShop = 18;

    private static StadiumEngine Engine => StadiumEngine.GetInstance();

    /// <summary>
    /// Compared with the first row, a streak of 9 brings 2,000 more people and 0.02 more mood, a
    /// rivalry 6,000 and 0.02, and an event bonus of 5 brings 5,000 and 0.05.
    /// </summary>
    [Theory]
    [InlineData(3, false, 0, 12_100, 1.13)]
    [InlineData(9, false, 0, 14_100, 1.15)]
    [InlineData(3, true, 0, 18_100, 1.15)]
    [InlineData(3, false, 5, 17_100, 1.18)]
    [InlineData(-5, false, 0, 0, 1.05)]
    public void A_home_game_draws_people_for_good_reasons(int streak, bool isRivalry, int eventBonus, int spectatorsWithoutHolders, double mood)
    {
        using TestWorld world = new(seed: 1);
        BasketballSeason season = SmallLeague.Found();
        Stadium stadium = Open(season, money: 1_000_000);
        // The extension has to come before the shops, because it tears down those already
        // standing.
        Assert.True(stadium.BuildExtension());
        Build(stadium, FirstFoodShop, SecondFoodShop, JerseyShop);
        if (eventBonus > 0)
        {
            Assert.True(stadium.OrganizeEvent(new StadiumEvent { Bonus = eventBonus, PersonaTexts = ["EVENT!"] }));
        }

        double earned = Engine.OnGameEnded(stadium, 10, 50, 40, streak, shouldBuild: false, "day", "game", isRivalry);

        // Four fifths of the season ticket holders come on top of the number in the row, and the
        // attendance does not fall below 10,500. That floor is why the losing streak can give 0 in
        // its row.
        int spectators = Math.Max(spectatorsWithoutHolders + (stadium.SeasonTicketHolders * 0.8).TruncateToInt(), 10_500);
        // One spectator either way is allowed for rounding; Single also proves that the game was
        // recorded once.
        Assert.InRange(stadium.ListSeasonAttendances.Single(), spectators - 1, spectators + 1);
        // The two food shops bring 2 each and the jersey shop 20, so a mood of 1.13 makes 24 *
        // 1.13 = 27.12.
        Assert.Equal((2 + 2 + 20) * mood, earned, 6);
        // An event is used up by the game it was organised for.
        Assert.Null(stadium.UpcomingEvent);
    }

    [Theory]
    [InlineData(Stadium.StadiumPrice.MEDIUM, 1)]
    [InlineData(Stadium.StadiumPrice.HIGH, 1.03)]
    public void High_prices_fill_the_till_by_as_much_as_they_say(Stadium.StadiumPrice price, double surcharge)
    {
        using TestWorld world = new(seed: 1);
        Stadium stadium = Open(SmallLeague.Found(), money: 0);
        Build(stadium, JerseyShop);
        (stadium.TicketsPrice, stadium.FoodPrice, stadium.ShoppingPrice) = (price, price, price);

        // With one jersey shop, high prices make 20 * 1.05 * 1.03 = 21.63 instead of 21.
        Assert.Equal(20 * 1.05 * surcharge, Engine.OnGameEnded(stadium, 10, 50, 40, streak: 5, shouldBuild: false, "day", "game", isRivalry: false), 6);
    }

    [Fact]
    public void An_extension_tears_down_the_shops_and_leaves_the_decorations()
    {
        using TestWorld world = new(seed: 1);
        Stadium stadium = Open(SmallLeague.Found(), money: 600);
        Build(stadium, FirstFoodShop, 101);
        stadium.ReorganizeMenu([1, 3]);

        // 600 is too little; after the refusal another 700 is enough.
        Assert.False(stadium.BuildExtension());
        stadium.AddMoney(700, false);
        Assert.True(stadium.BuildExtension());

        // The food shop is gone and the menu is empty with it, while decoration 101 stays.
        Assert.Equal([101], stadium.ListShops);
        Assert.Equal((1, 0), (stadium.Size, stadium.ListFoodItems.Count));
    }

    [Fact]
    public void Exactly_enough_buys_an_extra_spot()
    {
        using TestWorld world = new(seed: 1);
        Stadium stadium = Open(SmallLeague.Found(), money: 0);
        // Whatever the stadium already holds is subtracted, which leaves it exactly 1 short of the
        // price.
        stadium.AddMoney(Engine.GetShopExtraSpotPrice(stadium) - 1 - stadium.Money, false);

        Assert.False(Engine.BuyExtraSpot(stadium));
        stadium.AddMoney(1, false);
        Assert.True(Engine.BuyExtraSpot(stadium));
        Assert.Equal(11, stadium.GetMaxShopsCount());
    }

    [Fact]
    public void Who_plays_away_on_the_day_awaits_his_famous_guest_at_the_next_home_game()
    {
        using TestWorld world = new(seed: 1);
        BasketballSeason season = SmallLeague.Found();
        Stadium stadium = Open(season, money: 0);
        // The days lie just before the first guest day, twice after it and once after the second,
        // with no game on a guest day itself.
        int[] days = [Engine.StadiumData.SeasonDayForSpecialGuest - 1, Engine.StadiumData.SeasonDayForSpecialGuest + 3, Engine.StadiumData.SeasonDayForSpecialGuest + 5, Engine.StadiumData.SeasonDay2ForSpecialGuest + 1];

        // Select is lazy: the games are played while Assert.Equal walks through the chances, so
        // IsOpenToGuest must be checked after that.
        IEnumerable<int> chances = days.Select(day =>
        {
            Engine.OnGameEnded(stadium, day, 50, 40, 0, shouldBuild: false, "day", "game", isRivalry: false);
            return stadium.GuestChances;
        });

        // The first home game after a guest day raises the chances by one; the game two days later
        // finds that day already used and leaves them at 1.
        Assert.Equal([0, 1, 1, 2], chances);
        Assert.False(stadium.IsOpenToGuest);
    }

    [Fact]
    public void A_dish_tastes_as_its_cook_its_season_and_its_guests_make_it()
    {
        using TestWorld world = new(seed: 1);
        Stadium stadium = Open(SmallLeague.Found(), money: 0);
        StadiumFood soup = new() { Id = 10, SuperCategory = StadiumFood.FoodSuperCategory.Starter, Category = StadiumFood.FoodCategory.Healthy };
        // Without a chef the home crowd finds a dish ordinary, at factor 1, while tourists do not
        // care for it at all.
        Assert.Equal(1, Engine.GetFoodFactor(stadium, soup, StadiumEngine.HomeCrowd));
        Assert.Equal(0, Engine.GetFoodFactor(stadium, soup, StadiumPopulationMetadata.PopulationTouristId));

        stadium.RecruitChef(new StadiumChef { StarterSkill = 50, ListSpecialties = [soup.Category] });
        // A starter skill of 50 and a matching specialty lift the factor to 1.1; an unfashionable
        // category then takes 0.25 off again.
        Assert.Equal(1.1, Engine.GetFoodFactor(stadium, soup, StadiumEngine.HomeCrowd), 5);
        stadium.UntrendyFood = soup.Category;
        Assert.Equal(0.85, Engine.GetFoodFactor(stadium, soup, StadiumEngine.HomeCrowd), 5);
    }

    [Fact]
    public async Task Thirty_arenas_grow_for_three_seasons_and_a_new_team_finds_its_own()
    {
        using TestWorld world = new(seed: 2);
        BasketballSeason season = await SampleCareer.Found();
        await SampleCareer.Play(20);

        List<Stadium> stadiums = Engine.StadiumContainer.GetListStadiums()!;
        // The first team is left out because its arena is its coach's business. More than five
        // home games give the other clubs time to build.
        Assert.All(stadiums.Where(stadium => stadium.TeamId != season.ListTeams[0].Id && stadium.ListSeasonAttendances.Count > 5), stadium => Assert.NotEmpty(stadium.ListShops));
        stadiums[3].ResetTeamId("gone");
        // The stadium that lost its team must go to the team that has none. The argument is worked
        // out first, so that team is found before the stadium is handed over.
        Assert.Same(stadiums[3], Engine.StadiumContainer.GetStadiumByTeamId(season.ListTeams.First(team => stadiums.TrueForAll(stadium => stadium.TeamId != team.Id)).Id));
    }

    /// <summary>
    /// The list has one stadium per team in the order of the teams, so the returned one belongs to
    /// ListTeams[0]. The money is added to what a new stadium may already hold; tests that need an
    /// exact sum subtract stadium.Money first.
    /// </summary>
    internal static Stadium Open(BasketballSeason season, double money)
    {
        List<Stadium> stadiums = season.ListTeams.ConvertAll(team => new Stadium(team.Id, team.Name + " Stadium"));
        Engine.StadiumContainer.ImportListStadiums(stadiums);
        stadiums[0].AddMoney(money, false);
        return stadiums[0];
    }

    /// <summary>
    /// Builds directly on the stadium, past the rule of ArenaWorks that allows one order between
    /// two home games. An id missing from the stadium data would fail here.
    /// </summary>
    private static void Build(Stadium stadium, params int[] shops)
    {
        foreach (int id in shops)
        {
            Assert.True(stadium.BuildShop(Engine.StadiumData.GetShopById(id)!, 0));
        }
    }
}
