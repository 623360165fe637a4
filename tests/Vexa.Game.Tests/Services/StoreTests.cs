/*
 * Tests the shop from the catalogue to the stored career: which products a career is offered, what
 * a purchase takes and gives, and how credits are earned and stay spent. Most tests found a career
 * in a TestWorld, set the coach's StoreCredits, buy through Store.Buy and compare. RestartGame in
 * between makes the comparison read what was stored and not what is in memory.
 * StoreCredits.PaySeasons settles finished seasons against what was spent outside the career, so
 * tests call it after going back to an older state.
 */
using Kind = Vexa.Game.Services.IapCatalogBundleItem.BundleItemType;
using Step = Vexa.Game.Core.ShoppingPlayerProfile.FanhoodStep;

namespace Vexa.Game.Tests.Services;

public sealed class StoreTests
{
    /// <summary>
    /// Enough credits to buy everything a test wants, so that no purchase there fails for its
    /// price.
    /// </summary>
    private const int Wealth = 1000;

    /// <summary>
    /// This and the properties below look their object up at each use. A reference kept in a
    /// variable would still show the state from before RestartGame.
    /// </summary>
    private static BasketballSeason Season => BasketballDataContainer.Instance.GetSeason()!;

    private static BasketballTeam Team => Season.GetTeamById(Coach.TeamId)!;

    private static Stadium Arena => StadiumEngine.GetInstance().StadiumContainer.GetStadiumByTeamId(Team.Id);

    private static ProdigyCharacter Prodigy => ProdigyEngine.GetInstance().GetCharacter()!;

    private static CoachHighSchoolTeam School => HighSchoolEngine.GetInstance().GetSeason()!.CoachHighSchoolTeam!;

    private static PlayerProfile Coach => DataContainer.Instance.GetPlayer()!;

    [Fact]
    public async Task Every_product_delivers_all_that_it_promises_for_its_price()
    {
        using TestWorld world = new(seed: 1);
        await BackendAccount.Instance.Login();
        await SampleCareer.Found(new SeasonConfig { Is16TeamsLeague = true, AreSkillsForcedEnabled = true });
        // Prodigy and high school must exist before the products are listed, as their points are
        // offered only to a career that has them.
        ProdigyEngine.GetInstance().CreateCharacter(position: 1, "Ray", "Okonjo");
        HighSchoolEngine.GetInstance().CreateSeason(Season, Team);
        Coach.StoreCredits = Wealth;
        // Listed once, before the first purchase, since some products leave the offer as soon as
        // they are bought.
        List<IapCatalogItem> offered = Store.ListProducts(Season, Team);
        // The lower bound keeps the loop below from passing on a nearly empty offer.
        Assert.InRange(offered.Count, 12, Store.Catalog.ListItems.Count);
        foreach (IapCatalogItem product in offered)
        {
            (int credits, int purchases, int players) = (Coach.StoreCredits, Coach.PurchasesMade, Team.ListPlayers.Count);
            (int points, int skillPoints, double money) = (Team.TrainingPoints, Team.SkillPoints, Team.TeamMoney);
            (double till, int prodigyPoints, int schoolPoints) = (Arena.Money, Prodigy.ProdigyPoints, School.TrainingPoints);
            // The values above are read anew for each product, so each purchase is measured alone
            // and not against the sum of those before.
            Purchase purchase = await Store.Buy(Season, product);
            Assert.True(purchase.Outcome.IsDone, $"{product.Id}: {purchase.Outcome.Failure}");

            // What follows is read after a restart, so a delivery that was never stored would be
            // missed here.
            DataContainer.Instance.RestartGame();
            // A product takes its price once and counts as one purchase, however many lines its
            // bundle has.
            Assert.Equal((credits - product.Price, purchases + 1), (Coach.StoreCredits, Coach.PurchasesMade));
            // From here on each balance must grow by exactly the sum over the bundle's lines. A
            // product without such a line adds 0, so this also shows that nothing comes that
            // wasn't promised.
            Assert.Equal(points + product.ListBundleItems.Sum(line => line.TrainingPoints), Team.TrainingPoints);
            Assert.Equal(skillPoints + product.ListBundleItems.Sum(line => line.SkillPoints), Team.SkillPoints);
            Assert.Equal(money + product.ListBundleItems.Sum(line => line.TeamMoney), Team.TeamMoney);
            Assert.Equal(till + product.ListBundleItems.Sum(line => line.StadiumMoney), Arena.Money);
            Assert.Equal(prodigyPoints + product.ListBundleItems.Sum(line => line.ProdigyPoints), Prodigy.ProdigyPoints);
            Assert.Equal(schoolPoints + product.ListBundleItems.Sum(line => line.HighSchoolTrainingPoints), School.TrainingPoints);
            // The purchase names the players it brought: the team grows by their number, and each
            // id must be found in the loaded team.
            Assert.Equal(players + purchase.NewPlayerIds.Count, Team.ListPlayers.Count);
            Assert.All(purchase.NewPlayerIds, id => Assert.NotNull(Team.GetPlayerById(id)));
        }

        Assert.Contains(FrontOfficeEngine.GetInstance().GetCoaches().ListStaff(), coach => coach.CoachingBonus == 10);
        Assert.Contains(Team.ListPlayers, player => player.EventId == EventPlayers.FindGuest()!.EventId);

        Assert.True(MinorTeamOffice.IsComplete() && MinorTeamOffice.HasLegend());

        // Nobody hires the same legend, or invites the same guest, twice.
        string[] unique = ["seasonal_guest", "legendary_assistant", "legendary_scout", "minor_coach", "minor_team_max"];
        // Except keeps the order of the first list, so the remaining products must also stand in
        // the same order as before.
        Assert.Equal(offered.Select(product => product.Id).Except(unique), Store.ListProducts(Season, Team).Select(product => product.Id));
    }

    /// <summary>
    /// Only the god mode differs between the two rows, so it alone decides whether money is
    /// offered.
    /// </summary>
    [Theory]
    [InlineData(false, true)]
    [InlineData(true, false)]
    public async Task Nobody_sells_money_to_a_god(bool isGodMode, bool isOffered)
    {
        using TestWorld world = new(seed: 1);
        await SampleCareer.Found(new SeasonConfig { Is16TeamsLeague = true, IsGodMode = isGodMode });

        Assert.Equal(isOffered, Store.ListProducts(Season, Team).Exists(product => product.Id == "money_small"));
    }

    /// <summary>Arenas come to earn a thousand times as much as in their first year: what is given for the till has to grow with them.</summary>
    [Fact]
    public async Task Gate_money_is_worth_five_evenings_in_the_greatest_arena()
    {
        using TestWorld world = new(seed: 1);
        await BackendAccount.Instance.Login();
        await SampleCareer.Found(new SeasonConfig { Is16TeamsLeague = true });
        Coach.StoreCredits = Wealth;
        // With every shop there is in the arena, an evening brings the most it can.
        Arena.ListShops.AddRange(StadiumEngine.GetInstance().StadiumData.ListShops.Select(shop => shop.Id));
        // Has to be worked out after the shops are added, as it depends on them.
        double evening = StadiumEngine.GetInstance().GetMoneyMadeForGame(BuiltShops.Of(Arena));
        double till = Arena.Money;
        Assert.True((await Store.Buy(Season, Store.Catalog.GetItemById("stadium_money")!)).Outcome.IsDone);
        // Five evenings with a margin of a tenth of one on either side: if an evening brought
        // 1,000, the till would have to grow by 4,900 to 5,100.
        Assert.InRange(Arena.Money - till, 4.9 * evening, 5.1 * evening);
    }

    /// <summary>Whoever takes more at once, or several things together, pays no more than one by one. Only a chosen position has its price.</summary>
    [Fact]
    public void No_product_is_a_worse_bargain_than_its_smaller_sister()
    {
        using TestWorld world = new(seed: 1);
        List<IapCatalogItem> products = Store.Catalog.ListItems;
        // The price of one piece of each kind, taken from products that hold only that kind. The
        // smallest amount decides, and among equal amounts the cheapest product.
        Dictionary<Kind, double> prices = products.Where(product => product.ListBundleItems.DistinctBy(GetKind).Count() == 1)
            .GroupBy(product => GetKind(product.ListBundleItems[0]))
            .ToDictionary(kind => kind.Key, kind => kind.OrderBy(CountAll).ThenBy(product => product.Price).Select(product => product.Price / CountAll(product)).First());
        // A product may cost at most what its lines would cost at those prices. If 100 points
        // alone cost 2, one point costs 0.02, and a pack of 300 may cost up to 6. Each kind in a
        // bundle must also be sold alone, or the lookup throws. Daily products are left out.
        Assert.All(products.Where(product => !product.IsDaily), product =>
            Assert.InRange(product.Price, 1, product.ListBundleItems.Sum(line => prices[GetKind(line)] * Count(line))));

        // A chosen legend is measured by the price of any legend, so both fall under one kind.
        static Kind GetKind(IapCatalogBundleItem line) => line.Type == Kind.SPECIFIC_LEGEND ? Kind.LEGEND : line.Type;

        static double CountAll(IapCatalogItem product) => product.ListBundleItems.Sum(Count);

        // A line with none of these amounts counts as one piece, which also keeps the division
        // above from meeting a zero.
        static double Count(IapCatalogBundleItem line) =>
            Math.Max(1, line.TrainingPoints + line.SkillPoints + line.TeamMoney + line.CityModeHardCurrency + line.DungeonCoins);
    }

    [Fact]
    public async Task One_player_buys_for_himself()
    {
        using TestWorld world = new(seed: 1);
        await SampleCareer.Found(new SeasonConfig { Is16TeamsLeague = true, IsMyFranchisePlayerMode = true });
        // The mode alone isn't enough: until the player has been created there is nobody to buy
        // for.
        Assert.Empty(Store.ListProducts(Season, Team));
        MyPlayerEngine engine = MyPlayerEngine.GetInstance();
        engine.CreateFranchisePlayer(engine.PrepareTeamForNewPlayer(Season, Team, "Milo Vance", "", 0), isChallengeMode: false, doesNotWantToManageStadium: false);
        // Stores the new player, so that the restart below can find him.
        Career.Save(withGameDays: false);
        Coach.StoreCredits = Wealth;
        List<IapCatalogItem> offered = Store.ListProducts(Season, Team);
        // Arranging must neither drop a product nor change the order for a coach who hasn't bought
        // yet.
        Assert.Equal(offered, StoreWindow.Arrange(offered, purchasesMade: 0));
        foreach (IapCatalogItem product in offered)
        {
            Purchase purchase = await Store.Buy(Season, product);
            Assert.True(purchase.Outcome.IsDone, $"{product.Id}: {purchase.Outcome.Failure}");
        }

        DataContainer.Instance.RestartGame();
        MyFranchisePlayer player = MyPlayerEngine.GetInstance().GetPlayer()!;
        // Five products were offered. Together they leave the player with a rating of 60, 400 of
        // shoe currency, one item and one car, all read after the restart.
        Assert.Equal((5, 60, 400, 1, 1), (offered.Count, player.GetAverageRating(), player.ShoeCurrency, player.ListOwnedItems.Count, player.ListOwnedCars.Count));
        // Each product was bought once, so the credits fall by the plain sum of the prices.
        Assert.Equal(Wealth - offered.Sum(product => product.Price), Coach.StoreCredits);

        // Who has all that a product brings isn't offered it again.
        Assert.Equal(offered.Count - 2, Store.ListProducts(Season, Team).Count);
    }

    [Fact]
    public async Task More_ranked_games_are_bought_for_today_and_known_to_the_studio()
    {
        // The clock stands at noon UTC and moves only when told to, so the day can't change
        // between buying and checking.
        StoppedClock clock = new(new DateTimeOffset(2026, 3, 2, 12, 0, 0, TimeSpan.Zero));
        using TestWorld world = new(seed: 1, clock: clock);
        await BackendAccount.Instance.Login();
        await SampleCareer.Found(new SeasonConfig());
        Coach.StoreCredits = Wealth;
        IapCatalogItem pack = Store.Catalog.ListItems.Find(product => product.Id == "ranked_energy")!;
        // More ranked games aren't offered yet, as the studio doesn't know this team. Saving the
        // team and caching the account below changes that.
        Assert.False(Store.IsOffered(pack, Season, Team));

        string? session = BackendAccount.Instance.GetSessionId();
        await StudioApi.SaveTeam(session, JsonConverter.ToJson(Team), 0, 0, "15", "Coach");
        // The cached account is what the shop can go by; without this step the purchase would be
        // tried in the state that was just refused.
        StudioCache.GetInstance().SaveUserAccount(await StudioApi.GetUserAccount(session));
        Assert.True((await Store.Buy(Season, pack)).Outcome.IsDone);
        // Asked from the studio and not from the cache, so the purchase must have reached the
        // account.
        Assert.Equal(20, (await StudioApi.GetUserAccount(session))!.Energy);

        clock.Now += TimeSpan.FromDays(1);
        // A day later the 20 are 10 again: what was bought doesn't carry over.
        Assert.Equal(10, (await StudioApi.GetUserAccount(session))!.Energy);
    }

    /// <summary>First from what the copy has left, then from what it earns again.</summary>
    [Theory]
    [InlineData(Wealth, Wealth - 2, Wealth + 8)]
    [InlineData(1, 0, 9)]
    public async Task What_the_account_has_got_stays_paid_when_the_career_goes_back(int creditsInCopy, int expected, int afterOneSeason)
    {
        using TestWorld world = new(seed: 1);
        DataContainer.Instance.Open(GameType.Basketball);
        await BackendAccount.Instance.Login();
        await SampleCareer.Found(new SeasonConfig());
        string? session = BackendAccount.Instance.GetSessionId();
        await StudioApi.SaveTeam(session, JsonConverter.ToJson(Team), 0, 0, "15", "Coach");
        StudioCache.GetInstance().SaveUserAccount(await StudioApi.GetUserAccount(session));
        DataSaver saver = (DataSaver)DataContainer.Instance.DataSaver;
        // These are the credits the copy will hold. They are saved before the folder is copied, or
        // the copy would miss them.
        Coach.StoreCredits = creditsInCopy;
        DataContainer.Instance.SavePlayer();
        saver.CopySaveFolder();

        // Only the running career gets this, after the copy was made, so it can pay even in the
        // row where the copy holds 1.
        Coach.StoreCredits = Wealth;
        IapCatalogItem pack = Store.Catalog.ListItems.Find(product => product.Id == "ranked_energy")!;
        Assert.Equal((2, true), (pack.Price, (await Store.Buy(Season, pack)).Outcome.IsDone));
        // The career goes back to before the purchase, while the account keeps the games it got.
        // The price is now a debt.
        saver.RestoreSaveFolder();
        DataContainer.Instance.RestartGame();

        StoreCredits.PaySeasons(Coach);
        // The second call must change nothing, as a debt is collected only once.
        StoreCredits.PaySeasons(Coach);
        // With 1,000 in the copy, 2 are taken and 998 stay. With 1 in the copy, that 1 is taken, 0
        // stay and 1 is still owed.
        Assert.Equal(expected, Coach.StoreCredits);
        Coach.SeasonsCount++;
        StoreCredits.PaySeasons(Coach);
        // A season pays 10, so 998 becomes 1,008. In the other row the open 1 is taken from it
        // first, which leaves 9.
        Assert.Equal(afterOneSeason, Coach.StoreCredits);
    }

    [Fact]
    public async Task What_the_account_has_got_stays_paid_when_an_older_file_goes_on_in_another_slot()
    {
        using TestWorld world = new(seed: 1);
        DataContainer.Instance.Open(GameType.Basketball);
        await SampleCareer.Found();
        Coach.StoreCredits = 10;
        string file = Path.Combine(world.Folder, "career." + CareerFile.Extension);
        CareerFile.Write(file);
        // Comes after the file was written, so the file still holds 10 credits and knows nothing
        // of the 7.
        StoreCredits.RememberSpent(Coach, 7);

        Assert.True((await GameSaveImport.Import(CareerFile.Read(file))).IsDone);
        StoreCredits.PaySeasons(Coach);
        // The imported career brings 10 and is charged the 7 that were spent after its file was
        // written.
        Assert.Equal(3, Coach.StoreCredits);

        // From here on the two careers earn and pay for themselves.
        StoreCredits.RememberSpent(Coach, 3);
        // The same file once more: 10 less 7 is 3 again. The 3 just spent belong to the career
        // imported before and must not be charged here, or nothing would be left.
        Assert.True((await GameSaveImport.Import(CareerFile.Read(file))).IsDone);
        StoreCredits.PaySeasons(Coach);
        Assert.Equal(3, Coach.StoreCredits);
    }

    [Fact]
    public async Task Who_can_not_pay_or_store_it_keeps_everything_as_it_was()
    {
        using TestWorld world = new(seed: 1);
        DataContainer.Instance.Open(GameType.Basketball);
        await SampleCareer.Found();
        IapCatalogItem pack = Store.Catalog.GetItemById(IapCatalog.StarterPackId)!;
        int players = Team.ListPlayers.Count;
        // One credit short, the closest case that must still be refused.
        Coach.StoreCredits = pack.Price - 1;
        Assert.False((await Store.Buy(Season, pack)).Outcome.IsDone);
        AssertNothingHappened(pack.Price - 1);

        // A folder in the place of the file that decides a step keeps the step from being stored.
        Coach.StoreCredits = pack.Price;
        // The journal lies beside the career's folder and bears its name. Single also makes sure
        // that there is just one career to spoil.
        string journal = Directory.GetDirectories(SaveManager.BaseSavePath, "Save_*").Single() + ".journal";
        Directory.CreateDirectory(journal);
        // The credits are enough this time, so it is the storing that fails, and the price must be
        // back afterwards.
        Assert.False((await Store.Buy(Season, pack)).Outcome.IsDone);
        AssertNothingHappened(pack.Price);
        // Without this the purchases below would fail for the same reason.
        Directory.Delete(journal);

        // Two clicks buy one pack when the credits are enough for one.
        Purchase[] both = await Task.WhenAll(Store.Buy(Season, pack), Store.Buy(Season, pack));
        Assert.Single(both, purchase => purchase.Outcome.IsDone);
        // One price paid, one purchase counted and one player more. A second purchase that slipped
        // through would show in any of the three.
        Assert.Equal((0, 1, players + 1), (Coach.StoreCredits, Coach.PurchasesMade, Team.ListPlayers.Count));

        // The number of players is the one from before the first attempt, so both failures are
        // measured against the same start.
        void AssertNothingHappened(int credits) =>
            Assert.Equal((credits, 0, players), (Coach.StoreCredits, Coach.PurchasesMade, Team.ListPlayers.Count));
    }

    [Theory]
    [InlineData("all_star_pair", true, false, false)]
    [InlineData("legendary_player", true, true, false)]
    [InlineData("legendary_scout", true, false, false)]
    [InlineData("skill_points_3", false, true, false)]
    [InlineData("stadium_money", true, false, false)]
    [InlineData("prodigy_points", false, false, false)]
    [InlineData("high_school_training", false, false, false)]
    [InlineData("my_player_1", false, false, false)]
    [InlineData("team_pack_la", false, false, false)]
    public void A_career_is_offered_what_it_can_use(string productId, bool inClub, bool inCollege, bool asPlayer)
    {
        using TestWorld world = new();
        // The world holds no prodigy, no high school and no created player, so products for them
        // are refused in each mode, my_player_1 even in the player's own.
        IapCatalogItem product = Store.Catalog.GetItemById(productId)!;
        Assert.Equal(inClub, IsOffered(new SeasonConfig()));
        Assert.Equal(inCollege, IsOffered(new SeasonConfig { SpecialSelectedGameMode = SeasonConfig.SpecialGameMode.College }));
        Assert.Equal(asPlayer, IsOffered(new SeasonConfig { IsMyFranchisePlayerMode = true }));

        // Builds a season with nothing but the given config and a team of its own, so the answer
        // depends on the mode and not on a founded career.
        bool IsOffered(SeasonConfig config)
        {
            BasketballSeason season = new();
            season.SetConfig(config);
            return Store.IsOffered(product, season, new BasketballTeam("Harborview", "Herons", "#102030"));
        }
    }

    [Fact]
    public void Finished_seasons_pay_once_also_those_from_before_the_shop()
    {
        using TestWorld world = new();
        // Three of the four seasons are finished, and he coached "before" in the first two and
        // "now" in the third.
        PlayerProfile coach = new() { TeamId = "now", SeasonsCount = 4, ListTeamCoachedInCareerMode = ["before", "before", "now"] };
        // He gets the titles of seasons 1 and 3. In season 2 the title went to "now" while he
        // still coached "before", so it isn't his.
        DataContainer.Instance.SaveSeasonHistory<BasketHistory>([new(1, "before", true, 50, 32), new(2, "now", true, 50, 32), new(3, "now", true, 50, 32)]);
        StoreCredits.PaySeasons(coach);
        StoreCredits.PaySeasons(coach);
        // Three seasons and two titles, paid once although PaySeasons ran twice.
        Assert.Equal(3 * StoreCredits.PerSeason + 2 * StoreCredits.PerTitle, coach.StoreCredits);
    }

    [Fact]
    public void An_offer_waits_from_its_day_on_until_the_coach_has_seen_it()
    {
        using TestWorld world = new(seed: 1);
        BasketballSeason season = SmallLeague.Found();
        // Without a shopping profile there is no offer, even though the filter lets each step
        // through.
        Assert.Null(FirstOffers.Find(season, Coach, _ => true));
        Coach.InitFirstSaveShoppingProfile();
        // The profile alone brings nothing either, as the day of the first offer hasn't passed.
        Assert.Null(FirstOffers.Find(season, Coach, _ => true));

        // Plays on until the current day lies beyond the offer's day, so the offer is found late
        // and not only on its very day.
        while (season.CurrentDay <= ShoppingPlayerProfile.DayTrainingPointsWelcome)
        {
            SmallLeague.FinishDay(season);
        }

        Assert.Equal(Step.TP_WELCOME, FirstOffers.Find(season, Coach, _ => true));
        int points = Team.TrainingPoints;
        // Closing the offer is what pays the welcome points and marks it as seen. Both must
        // survive the restart.
        FirstOffers.Close(Step.TP_WELCOME, Team, Coach);
        DataContainer.Instance.RestartGame();
        Assert.Equal(points + FirstOffers.WelcomePoints, Team.TrainingPoints);
        Assert.Null(FirstOffers.Find(Season, Coach, _ => true));

        Coach.SeasonsCount = 2;
        // In the second season several offers are open at once, and the fan club comes first.
        Assert.Equal(Step.FAN_CLUB_OFFER, FirstOffers.Find(Season, Coach, _ => true));
        // The filter is asked before the choice is made: with only the starter pack let through,
        // that one is found instead of none.
        Assert.Equal(Step.STARTER_PACK, FirstOffers.Find(Season, Coach, step => step == Step.STARTER_PACK));
    }
}
