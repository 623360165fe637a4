/*
 * Checks what a coach can order for his arena between home games: building sites, dishes, shows
 * and a chef. ArenaWorks, ArenaMenu and ArenaShows either change the stadium or refuse and leave
 * it as it was. Most tests bring the till to an exact sum and look at the stadium right after the
 * order. The last one goes the whole way through the closing of days and a restart of the game.
 */
using Remark = Vexa.Game.LifeSim.ArenaMenu.Remark;

namespace Vexa.Game.Tests.LifeSim;

public sealed class ArenaMarketTests
{
    private const int HotDogs = 1;
    private const int Popcorn = 3;
    private const int OldBasket = 101;

    private static StadiumData Data => StadiumEngine.GetInstance().StadiumData;

    [Fact]
    public void The_whole_till_buys_one_site_between_two_home_games()
    {
        using TestWorld world = new(seed: 1);
        Stadium stadium = ArenaGameTests.Open(SmallLeague.Found(), money: 0);
        StadiumShop stand = Data.GetShopById(HotDogs)!;
        StadiumShop basket = Data.GetShopById(OldBasket)!;
        // One hundredth below the price must be refused, and the hundredth added afterwards must
        // be enough, which also shows that the refusal cost nothing.
        stadium.AddMoney(ArenaWorks.GetPrice(stadium, stand) - stadium.Money - 0.01, false);
        Assert.False(ArenaWorks.Build(stadium, stand));

        stadium.AddMoney(0.01, false);
        Assert.True(ArenaWorks.Build(stadium, stand));
        Assert.Equal(0, stadium.Money, 6);

        stadium.AddMoney(1_000, false);
        // There is money enough, as the same order passes two lines further on without more; what
        // stops it is the site opened since the last home game.
        Assert.False(ArenaWorks.Build(stadium, basket));
        // Recording a home game ends the wait and allows the next order.
        stadium.AddGamePlayed("day", "game");
        Assert.True(ArenaWorks.Build(stadium, basket));
        // A shop that already stands is no longer offered.
        Assert.DoesNotContain(ArenaWorks.ListPlans(stadium, areDecorations: false), shop => shop.Id == HotDogs);
    }

    [Fact]
    public void Several_shops_open_together_for_what_they_cost_one_after_another()
    {
        using TestWorld world = new(seed: 1);
        Stadium stadium = ArenaGameTests.Open(SmallLeague.Found(), money: 0);
        stadium.AddMoney(1_000_000, false);
        List<StadiumShop> plans = ArenaWorks.ListPlans(stadium, areDecorations: false);
        List<StadiumShop> wanted = [.. plans.Take(stadium.GetMaxShopsCount())];
        // All plans together are more than the stadium has room for; Refuse answers with the key
        // of a text rather than with false.
        Assert.Equal("stadium_max_shops_error", ArenaWorks.Refuse(stadium, plans));
        double single = 0;
        // Prices are asked one by one on a copy that already has the shops before, because the
        // price of a shop can depend on those standing. The copy must not share its list of shops,
        // or the stadium would end up with them twice.
        Stadium copy = RecordCopy.Of(stadium);
        foreach (StadiumShop shop in wanted)
        {
            single += ArenaWorks.GetPrice(copy, shop);
            copy.BuildShop(shop, 0);
        }

        double money = stadium.Money;
        Assert.True(ArenaWorks.Build(stadium, wanted));

        // Ordering together must bring neither a discount nor a surcharge against the sum found on
        // the copy.
        Assert.Equal(money - single, stadium.Money, 6);
        Assert.Equal(wanted.Select(shop => shop.Id), stadium.ListShops);
        Assert.False(ArenaWorks.Build(stadium, [Data.GetShopById(OldBasket)!]));
    }

    [Fact]
    public void A_menu_has_five_dishes_that_the_shops_know_and_people_say_why_they_like_them()
    {
        using TestWorld world = new(seed: 1);
        Stadium stadium = ArenaGameTests.Open(SmallLeague.Found(), money: 0);
        foreach (int shop in (int[])[HotDogs, Popcorn, 5, 7, 9])
        {
            stadium.BuildShop(Data.GetShopById(shop)!, 0);
        }

        List<StadiumFood> known = ArenaMenu.ListKnownDishes(stadium);
        // Two shops may know the same dish, yet it must be listed once.
        Assert.Equal(known.Distinct(), known);
        // All known dishes are added without looking at the limit; Add drops those after the
        // fifth, so the first five remain in order.
        known.ForEach(dish => ArenaMenu.Add(stadium, dish));
        Assert.Equal(known.Take(5), ArenaMenu.ListDishes(stadium));

        StadiumFood hotDog = Data.GetFoodById(1)!;
        (stadium.TrendyFood, stadium.UntrendyFood) = (hotDog.Category, hotDog.Category);
        ArenaMenu.ChooseSpecialty(stadium, hotDog);
        // The category was made both fashionable and unfashionable above, and fashion wins: no
        // remark complains about it.
        Assert.Equal([Remark.InFashion, Remark.Specialty], ArenaMenu.ListRemarks(stadium, hotDog));

        // What people had all last season is nobody's pride.
        stadium.ListLassitudeFoodItems.Add(hotDog.Id);
        stadium.RecruitChef(new StadiumChef { ListSpecialties = [hotDog.Category] });
        // Boring takes the place of Specialty although the dish is still the chosen one, and the
        // chef who masters its category adds his own remark.
        Assert.Equal([Remark.InFashion, Remark.Boring, Remark.ChefsPride], ArenaMenu.ListRemarks(stadium, hotDog));
    }

    [Fact]
    public void A_tenth_more_for_a_single_dish_is_counted_over_the_season()
    {
        using TestWorld world = new(seed: 1);
        Stadium stadium = ArenaGameTests.Open(SmallLeague.Found(), money: 0);
        // A dish worth 2 points, neither in nor out of fashion, so that nothing but the specialty
        // changes its worth.
        StadiumFood dish = Data.ListStadiumFood.First(dish => dish.FansValue == 2 && dish.Category != stadium.TrendyFood && dish.Category != stadium.UntrendyFood);
        stadium.ReorganizeMenu([dish.Id]);
        stadium.SetNewSpecialty(dish.Id);
        for (int evening = 0; evening < 10; evening++)
        {
            StadiumEngine.GetInstance().OnGameEnded(stadium, 1, 50, 50, 0, shouldBuild: false, "day", "game", isRivalry: false);
        }

        // Ten evenings at 2 * 1.1 = 2.2 make 22. Rounding each evening would give 2 * 10 = 20 and
        // lose the tenth altogether.
        Assert.Equal(22, stadium.FoodFansPoints);
    }

    [Fact]
    public void A_booked_show_has_its_name_and_its_audience_for_itself()
    {
        using TestWorld world = new(seed: 1);
        Stadium stadium = ArenaGameTests.Open(SmallLeague.Found(), money: 0);
        StadiumEvent concert = Data.ListEvents.Find(show => show.Type == StadiumEvent.EventType.TYPE_CONCERT)!;
        stadium.AddMoney(concert.Price - stadium.Money, false);

        // Kept before booking to show that the show in the catalogue stays as it is.
        int joy = concert.FamilyPoints;
        Assert.True(ArenaShows.Book(stadium, concert, "Tin Cathedral", StadiumEvent.Audience.Families));
        Assert.Equal(("Tin Cathedral", null, 0), (stadium.UpcomingEvent!.EventAttractionName, concert.EventAttractionName, stadium.Money));
        // Booking works on a copy: name and extra points for families go to the upcoming event,
        // and the catalogue entry can be booked again later without them.
        Assert.True(stadium.UpcomingEvent.FamilyPoints > joy && concert.FamilyPoints == joy);

        stadium.AddMoney(concert.Price, false);
        // The money is there again, but a show is already waiting for the next home game; the
        // second booking fails and costs nothing.
        Assert.False(ArenaShows.Book(stadium, concert, "The Damp Matches"));
        Assert.Equal(concert.Price, stadium.Money);
    }

    [Fact]
    public void Tourists_ask_for_a_chef_before_his_dishes_and_another_one_speaks_each_day()
    {
        using TestWorld world = new(seed: 1);
        BasketballSeason season = SmallLeague.Found();
        Stadium stadium = ArenaGameTests.Open(season, money: 0);
        StadiumPopulationMetadata tourists = Data.GetPopulationMetaById(StadiumPopulationMetadata.PopulationTouristId)!;
        // Without a chef the wish for one comes first; once he is there, the missing dishes move
        // to the top.
        Assert.Equal(tourists.ListMessagesMissingChef, tourists.ListWishes(stadium)[0].Remarks);

        stadium.RecruitChef(new StadiumChef());
        List<VisitorWish> wishes = tourists.ListWishes(stadium);
        Assert.Equal(tourists.ListMessagesFoodMissing, wishes[0].Remarks);
        Assert.Equal([true, true, true, false], wishes.Select(wish => wish.IsMissed));
        // On three days in a row the three missed wishes speak once each. Their order depends on
        // the day, so they are sorted before comparing; a repeated speaker would still show up.
        // The fourth wish is fulfilled and stays silent.
        Assert.Equal(wishes.Take(3), Enumerable.Range(0, 3).Select(_ => Listen()).OrderBy(wishes.IndexOf));

        VisitorWish Listen()
        {
            // The day has to move on before choosing, since it decides who speaks.
            season.CountDay();
            return StadiumPopulationMetadata.ChooseSpeaker(wishes);
        }
    }

    [Fact]
    public async Task What_the_coach_built_cooked_and_booked_is_there_on_the_evening_of_the_next_home_game()
    {
        using TestWorld world = new(seed: 1);
        // The save is added before anything is ordered, as the restart at the end has to bring the
        // orders back.
        DataContainer.Instance.AddNewSave();
        BasketballSeason season = SmallLeague.Found();
        Stadium stadium = ArenaGameTests.Open(season, money: 1_000);
        StadiumShop stand = Data.GetShopById(HotDogs)!;
        Assert.True(ArenaWorks.Build(stadium, stand));
        ArenaMenu.Add(stadium, Data.GetFoodById(stand.ListUnlockedFoods[0])!);
        stadium.TicketsPrice = stadium.FoodPrice = stadium.ShoppingPrice = Stadium.StadiumPrice.LOW;
        // The 1,000 must pay for the stand and the show together, hence a show below 100 that can
        // also take a name of its own.
        Assert.True(ArenaShows.Book(stadium, ArenaShows.ListShows().Find(show => show.IsCustomizable() && show.Price < 100)!, "Tin Cathedral"));

        // The shop's post must not appear while the stand is merely ordered, or finding it after
        // the game would prove nothing.
        Assert.False(HasFanEaten());

        // Away games leave no attendance, so several days may have to be closed before the first
        // home game.
        while (stadium.ListSeasonAttendances.Count == 0)
        {
            Assert.True((await DayClosing.Close(season)).IsDone);
        }

        Assert.True(HasFanEaten());

        DataContainer.Instance.RestartGame();
        // The stadium is fetched anew, because the old variable would still show the state from
        // before the restart.
        stadium = StadiumEngine.GetInstance().StadiumContainer.GetStadiumByTeamId(season.ListTeams[0].Id);
        Assert.Equal(("Tin Cathedral", null, false), (stadium.LastEvent?.EventAttractionName, stadium.UpcomingEvent, stadium.IsBuilding));
        // The rating must exceed the fans' points of the show, so these alone do not pass.
        Assert.True(stadium.GetFoodRating() > stadium.LastEvent!.FansPoints);
        Assert.Single(stadium.ListSeasonEarnings);

        // The post is recognised by its full text, with PARK replaced by the name of the stadium.
        bool HasFanEaten() => Career.Feed.GetListMessages().Exists(post => post.Content == stand.PersonaText.Replace("PARK", stadium.Name, StringComparison.Ordinal));
    }
}
