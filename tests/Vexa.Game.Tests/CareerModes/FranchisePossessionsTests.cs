/*
 * Checks what a franchise player can own or sign: shoes from the daily store, limited pairs,
 * presents, a pair of his own design, cars and sponsors, along with the record of a year's
 * earnings and titles. The constructor builds the world on a stopped clock, founds a season and
 * creates the player, in that order. Tests move the clock by hand, since the store's offer and the
 * limited pair depend on the day. Purchases go through ShoeStore or MyPlayerEngine, and the
 * results are read from the player, his club and the stock.
 */
using System.Globalization;
using Outcome = Vexa.Game.CareerModes.ShoeStore.Outcome;

namespace Vexa.Game.Tests.CareerModes;

public sealed class FranchisePossessionsTests : IDisposable
{
    /// <summary>
    /// Enough for two of the dearest pairs at 450,000, so a refusal is not for lack of money.
    /// </summary>
    private const int Plenty = 1_000_000;

    /// <summary>
    /// Read as local midnight, so the weekday and the day of the year are the same in whatever time
    /// zone the tests run.
    /// </summary>
    private readonly StoppedClock clock = new(DateTimeOffset.Parse("2026-02-17", CultureInfo.InvariantCulture, DateTimeStyles.AssumeLocal));
    private readonly TestWorld world;
    private readonly BasketballSeason season;
    private readonly MyFranchisePlayer player;

    public FranchisePossessionsTests()
    {
        // The world receives the clock object itself, so moving its Now later changes the day for
        // the store too.
        world = new TestWorld(seed: 1, clock);
        season = SmallLeague.Found(new SeasonConfig { Is16TeamsLeague = true, IsMyFranchisePlayerMode = true });
        player = Engine.CreateFranchisePlayer(Engine.PrepareTeamForNewPlayer(season, Club, "Milo Vance", "", 0), isChallengeMode: false, doesNotWantToManageStadium: false);
    }

    private static MyPlayerEngine Engine => MyPlayerEngine.GetInstance();

    private static MyPlayerItems Catalog => Engine.MyPlayerMetadata.MyPlayerItems;

    private BasketballTeam Club => season.ListTeams[0];

    public void Dispose() => world.Dispose();

    [Fact]
    public void The_store_turns_with_the_calendar_and_every_pair_has_its_day()
    {
        List<MyPlayerItem> shoes = Catalog.ListItems.FindAll(shoe => shoe.Rarity != MyPlayerItem.ItemRarity.Dravenic);

        // A Tuesday, the 48th day of the year.
        List<MyPlayerItem> today = ShoeStore.ListToday();
        // Tuesday is 2 in DayOfWeek, and with the 48th day this gives 50, wrapped around the
        // number of pairs. The pair at that index is the first on offer.
        Assert.Equal(shoes[(2 + 48) % shoes.Count], today[0]);
        // Eight pairs at every second index from 50 to 64, wrapped in the same way. Both sides are
        // sorted by Id because the display order is checked separately.
        Assert.Equal(Enumerable.Range(0, 8).Select(i => shoes[(50 + (2 * i)) % shoes.Count].Id).Order(), today.Select(shoe => shoe.Id).Order());
        // The first pair keeps its place whatever its rarity. The rest go from rarest down, and as
        // the sort is stable, ties do not disturb the comparison.
        Assert.Equal(today.Skip(1).OrderByDescending(shoe => shoe.Rarity), today.Skip(1));

        HashSet<string> seen = [];
        for (int day = 0; day < 30; day++, clock.Now += TimeSpan.FromDays(1))
        {
            List<MyPlayerItem> offered = ShoeStore.ListToday();
            seen.UnionWith(offered.Select(shoe => shoe.Id));
            Assert.InRange(offered.Select(shoe => shoe.Rarity).Distinct().Count(), 3, 4);
        }

        // Thirty days in a row must have shown all the ordinary pairs.
        Assert.Equal(shoes.Count, seen.Count);
    }

    /// <summary>
    /// Four fifths of the price remain: 10,000 becomes 8,000. The shoe currency follows the same
    /// rule.
    /// </summary>
    [Theory]
    [InlineData(MyPlayerItem.ItemRarity.Common, 10_000, 8_000)]
    [InlineData(MyPlayerItem.ItemRarity.Uncommon, 35_000, 28_000)]
    [InlineData(MyPlayerItem.ItemRarity.Rare, 100_000, 80_000)]
    [InlineData(MyPlayerItem.ItemRarity.Epic, 250_000, 200_000)]
    [InlineData(MyPlayerItem.ItemRarity.Dravenic, 450_000, 360_000)]
    public void The_deal_of_the_day_takes_a_fifth_off(MyPlayerItem.ItemRarity rarity, int price, int deal)
    {
        MyPlayerItem shoe = new() { Rarity = rarity };
        Assert.Equal((price, deal), (shoe.GetPrice(false), shoe.GetPrice(true)));
        Assert.Equal(shoe.GetShoeCurrencyPrice(false) * 4 / 5, shoe.GetShoeCurrencyPrice(true));
    }

    [Fact]
    public async Task Of_a_limited_pair_no_more_are_sold_than_there_are()
    {
        player.AddTrainingPoints(Plenty, "test");
        MyPlayerItem pair = Catalog.ListItems.Find(shoe => shoe.Rarity == MyPlayerItem.ItemRarity.Dravenic)!;
        // Before the login no limited pair is known, so a pair of that rarity counts as sold out
        // even for someone with the money.
        Assert.Null(ShoeStore.LimitedPair);
        Assert.Equal(Outcome.SoldOut, await Buy());

        await BackendAccount.Instance.Login();
        // Buy captures the variable and not its value, so from here on it buys the limited pair.
        pair = ShoeStore.LimitedPair!;
        int stock = ShoeStore.LimitedStock;
        int points = player.FranchisePoints;
        Assert.Equal(Outcome.TooFewCoins, await ShoeStore.Buy(season, pair, hasDeal: false, withShoeCurrency: true));
        Assert.Equal(Outcome.Bought, await Buy());
        Assert.Equal(Outcome.Owned, await Buy());
        // Neither the refusal for coins nor the one for owning the pair may cost stock or points:
        // one pair and one price are gone.
        Assert.Equal((stock - 1, points - 450_000), (ShoeStore.LimitedStock, player.FranchisePoints));

        // Other careers of the same account buy from the same stock.
        for (int left = stock - 1; left > 0; left--)
        {
            Forget();
            Assert.Equal(Outcome.Bought, await Buy());
        }

        Forget();
        // Tuple parts are evaluated from left to right, so the points are read after the attempt
        // and show that it cost nothing.
        Assert.Equal((Outcome.SoldOut, Plenty), (await Buy(), player.FranchisePoints));
        clock.Now += TimeSpan.FromDays(1);
        // The new day takes effect once the title data is loaded again. The tuples differ as soon
        // as either the pair or the stock does.
        await BackendAccount.Instance.LoadTitleData();
        Assert.NotEqual((pair, 0), (ShoeStore.LimitedPair, ShoeStore.LimitedStock));

        Task<Outcome> Buy() => ShoeStore.Buy(season, pair, hasDeal: false, withShoeCurrency: false);

        // Stands in for another career: without the pair he is not refused as its owner, and with
        // full points he can pay.
        void Forget() => (player.ListOwnedItems, player.FranchisePoints) = ([], Plenty);
    }

    [Fact]
    public void A_present_counts_for_his_badges_and_changes_his_game_only_on_his_feet()
    {
        BasketballPlayer seasonPlayer = Engine.GetPlayerFromSeason(season)!;
        MyPlayerItem[] pairs = [.. Catalog.ListItems.Where(shoe => shoe.ShootingBonus > 0 && shoe.Rarity != MyPlayerItem.ItemRarity.Dravenic).Take(2)];
        Engine.ReceiveItem(season, pairs[0]);
        double points = seasonPlayer.BasePointsPerGame;
        // A mark set by hand. If the second present changed his game, the average would no longer
        // be exactly one above the noted value.
        seasonPlayer.BasePointsPerGame++;
        Engine.ReceiveItem(season, pairs[1]);

        // The first pair goes on at once because he wears none, and the second goes to the
        // wardrobe.
        Assert.Equal((pairs[0].Id, points + 1), (player.CurrentItemId, seasonPlayer.BasePointsPerGame));
        Assert.Contains("wardrobe_1", player.ListUnlockedBadges);
    }

    [Fact]
    public void A_pair_of_his_own_takes_one_token_and_his_teams_points_once()
    {
        MyPlayerItem shoe = new() { Id = "own", UseCustomColors = true, ShootingBonus = 4, Shooting3Bonus = 2, PassingBonus = 3 };
        player.AddItemToCollection(Catalog.ListItems[0].Id);
        player.CustomShoeTokens = 1;
        // One point short of the price. The two added further down cover it and leave 1.
        Club.AddSkillPoints(3399);
        Assert.False(Engine.CreateNewShoe(Club, shoe));
        Assert.False(Engine.CreateNewShoe(Club, new MyPlayerItem { Id = "useless" }));

        Club.AddSkillPoints(2);
        Assert.True(Engine.CreateNewShoe(Club, shoe));
        Club.AddSkillPoints(Plenty);
        // Token and points are there again, so the refusal that follows comes from the pair having
        // been made already.
        player.CustomShoeTokens = 1;
        Assert.False(Engine.CreateNewShoe(Club, shoe));

        // The refused attempt took neither token nor points, and the two pairs are the one from
        // the catalog and his own.
        Assert.Equal((1, 1 + Plenty, 2), (player.CustomShoeTokens, Club.SkillPoints, Engine.GetListOwnedItems().Count));
        Assert.Contains("wardrobe_1", player.ListUnlockedBadges);
        Engine.EquipItem(season, shoe);
        Assert.Equal(player.ShootingRating + 4, player.GetTotalShootingRating());
    }

    [Fact]
    public void A_car_is_paid_once_in_the_way_that_it_is_sold()
    {
        // A skill-point price of 0 means not sold for skill points, rather than free, hence the
        // refusal below despite a rich club.
        MyPlayerCar sold = Engine.MyPlayerMetadata.ListCars.Find(car => car is { FranchisePointsPrice: > 0, SkillsPointsPrice: 0 })!;
        player.FranchisePoints = sold.FranchisePointsPrice;
        Club.AddSkillPoints(Plenty);
        Assert.False(Engine.BuyCar(season, Club, sold, withSkillPoints: true));
        Assert.True(Engine.BuyCar(season, Club, sold, withSkillPoints: false));
        Assert.False(Engine.BuyCar(season, Club, sold, withSkillPoints: false));

        // He had exactly the price, so nothing is left, and the car's bonus makes up all his
        // followers.
        Assert.Equal((0, Plenty, sold.Id, (double)sold.FollowersBonus), (player.FranchisePoints, Club.SkillPoints, player.CurrentCarId, player.FollowersCount));
    }

    [Fact]
    public void A_year_remembers_what_he_earned_and_won_in_it()
    {
        BasketballPlayer seasonPlayer = new() { ListTitles = { BasketballPlayer.TitlePlayerWeek } };
        // Closes the year, so the weekly title he already holds belongs to the past.
        player.OnSeasonEnd(seasonPlayer);
        player.AddTrainingPoints(900, "game_end");
        player.AddTrainingPoints(-400, "training");
        seasonPlayer.AddTitle(BasketballPlayer.TitleMvp);

        // Spending does not reduce the earnings: 900 in and 400 out still count as 900.
        Assert.Equal(900, player.SeasonEarnings);
        Assert.Equal([BasketballPlayer.TitleMvp], player.ListSeasonTitles(seasonPlayer));
    }

    [Fact]
    public void A_sponsor_lets_him_go_after_a_year_and_a_new_one_begins_small()
    {
        List<MyPlayerSponsor> sponsors = Engine.MyPlayerMetadata.ListSponsors;
        Engine.SignWithSponsor(sponsors[0]);
        Engine.SignWithSponsor(sponsors[1]);
        // While a contract runs, signing with someone else is ignored and raises no error.
        Assert.Equal(sponsors[0].Id, player.SponsorId);

        player.OnSeasonEnd(null);
        Engine.SignWithSponsor(sponsors[0]);
        // Signing again with the same sponsor after the year raises the level from 1 to 2.
        Assert.Equal(2, player.SponsorLevel);
        Engine.SignWithSponsor(sponsors[1]);
        // A change of sponsor gives up the level gained with the former one and starts at 1.
        Assert.Equal((sponsors[1].Id, 1), (player.SponsorId, player.SponsorLevel));
    }
}
