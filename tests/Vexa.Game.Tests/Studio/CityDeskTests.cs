/*
 * Checks the city mode through StudioApi: founding a club, building, daily income, training,
 * games, the tower and the shop, with a few rules tested directly on MpCityTeam and
 * MpCityMetadatas. Tests that need an account log in and call Found first, since the other calls
 * work on a saved club. The MpCityTeam a test holds is a snapshot: balances are compared with what
 * Load returns later. Win plays and reports one game, which uses up one of the day's games. Where
 * a StoppedClock is given, waiting means adding to clock.Now.
 */
using static Vexa.Game.Tests.Studio.StudioAccounts;
using FacilityType = Vexa.Game.Online.MpCityFacility.FacilityType;

namespace Vexa.Game.Tests.Studio;

public sealed class CityDeskTests
{
    /// <summary>
    /// Eight in the evening, UTC, so that four hours lead into the next day. The test of the daily
    /// games relies on this when it adds five hours.
    /// </summary>
    private static readonly DateTimeOffset Evening = new(2026, 3, 2, 20, 0, 0, TimeSpan.Zero);

    [Fact]
    public void The_five_of_a_new_club_have_five_surnames()
    {
        using TestWorld world = new();
        // Exactly as many names as players, so a name given twice would leave another one out.
        // They stand in alphabetical order because the assertion sorts the players' names.
        List<string> names = ["Alder", "Birch", "Cedar", "Elm", "Fir"];
        MpCityTeam club = new();
        club.Init("Oaks", new ProceduralTextMetadata { ListLastNames = new ProceduralTextSample { ListWords = names } });
        Assert.Equal(names, club.ListPlayers.Select(player => player.Name).Order());
    }

    [Fact]
    public async Task A_house_grows_by_the_clock_and_pays_every_morning()
    {
        StoppedClock clock = new(Evening);
        using TestWorld world = new(seed: 51, clock: clock);
        string? session = await LogIn();
        MpCityTeam club = await Found(session);
        // With -1 the price is reckoned from the level the club has now. The building time follows
        // from that price.
        int price = club.GetFacilityNextLevelPrice(FacilityType.Food, -1), seconds = club.CityMetadatas!.GetTimeUpgradingInSeconds(price);

        // It is the stadium that is refused here, not the time of 1 second: other tests begin Food
        // and Training with the same 1 and succeed.
        Assert.Equal("studio_refused_city_price", (await StudioApi.CityStartBuilding(session, (int)FacilityType.Stadium, 2, 1, "soft"))!.ErrorType);
        MpCityGamePlayedResponse begun = (await StudioApi.CityStartBuilding(session, (int)FacilityType.Food, 2, seconds, "soft"))!;
        Assert.Equal(club.SoftCurrency - price, begun.SoftCurrency);
        Assert.Equal("studio_refused_city_works", (await Finish(useGems: false)).ErrorType);

        // Exactly the building time and not a second more, so the house must count as done at the
        // boundary itself.
        clock.Now += TimeSpan.FromSeconds(seconds);
        Assert.True((await Finish(useGems: false)).Success);
        // Who asks again for the same floor gets no other one.
        Assert.True((await Finish(useGems: false)).Success);
        Assert.Equal(2, (await Load(session)).FoodLevel);

        clock.Now += TimeSpan.FromDays(2);
        MpCityTeam rich = await Load(session);
        // A morning pays 100 coins plus 50 for each level of Food. At level 2 that is 200, so two
        // days bring 400 coins and, at 20 a day, 40 training points.
        Assert.Equal((begun.SoftCurrency + 2 * (100 + 2 * 50), club.TrainingPoints + 2 * 20), (rich.SoftCurrency, rich.TrainingPoints));
        clock.Now += TimeSpan.FromDays(400);
        // An absence is paid for seven days at most: 400 days bring 7 * 200 = 1400 coins.
        Assert.Equal(rich.SoftCurrency + 7 * 200, (await Load(session)).SoftCurrency);

        async Task<MpCityGamePlayedResponse> Finish(bool useGems) => (await StudioApi.CityFinishBuilding(session, (int)FacilityType.Food, 2, club.CurrentBuildingStartTs, useGems))!;
    }

    [Fact]
    public async Task A_house_is_finished_while_the_program_is_closed()
    {
        StoppedClock clock = new(Evening);
        using TestWorld world = new(seed: 57, clock: clock);
        string? session = await LogIn();
        MpCityTeam club = await Found(session);
        int seconds = club.CityMetadatas!.GetTimeUpgradingInSeconds(club.GetFacilityNextLevelPrice(FacilityType.Food, -1));
        Assert.True((await StudioApi.CityStartBuilding(session, (int)FacilityType.Food, 2, seconds, "soft"))!.Success);
        // The call above told the studio only. The game's own club must begin the building too and
        // be put in the cache, or the next start would find no work in progress.
        club.BeginBuilding(FacilityType.Food, TimeUtils.GetCurrentTimestamp(), seconds);
        StudioCache.GetInstance().InitCityTeam(club);

        using IDisposable nextStart = world.Restart();
        session = await LogIn();
        MpCityTeam known = StudioCache.GetInstance().GetCityTeam()!;
        // Proves that the club was read back after the restart. Were it the same object, the
        // checks below would say nothing about what was saved.
        Assert.NotSame(club, known);
        Assert.Equal((true, false), (known.IsCurrentlyBuilding, known.IsBuildingDone(TimeUtils.GetCurrentTimestamp())));
        clock.Now += TimeSpan.FromHours(9);
        Assert.True(known.IsBuildingDone(TimeUtils.GetCurrentTimestamp()));
        Assert.True((await StudioApi.CityFinishBuilding(session, (int)known.CurrentBuilding, 2, known.CurrentBuildingStartTs, false))!.Success);
        // Finishing at the studio does not raise the level in the game's copy. That comes with the
        // profile copied here.
        known.CopyProfileFromOnlineProfile(await Load(session));
        Assert.Equal(2, known.FoodLevel);
    }

    [Fact]
    public async Task Whoever_missed_that_a_house_was_finished_can_go_on_building()
    {
        StoppedClock clock = new(Evening);
        using TestWorld world = new(seed: 59, clock: clock);
        string? session = await LogIn();
        await Found(session);
        await StudioApi.CityStartBuilding(session, (int)FacilityType.Food, 2, 1, "soft");
        clock.Now += TimeSpan.FromDays(7);
        // The result is left unread on purpose, as the player never learns of it. The game
        // therefore still believes that Food is being built.
        await Finish();
        clock.Now += TimeSpan.FromDays(7);
        Assert.True((await StudioApi.CityStartBuilding(session, (int)FacilityType.Training, 2, 1, "soft"))!.Success);

        // The program has ended before it knew of either.
        Assert.True((await Finish()).Success);
        // Food has risen once although it was finished twice, and the late request has not
        // finished Training, which stays at 1. The var pattern matches whatever is loaded, so one
        // Load serves both levels.
        Assert.Equal((2, 1), await Load(session) is var club ? (club.FoodLevel, club.TrainingFacilitiesLevel) : default);

        async Task<MpCityGamePlayedResponse> Finish() => (await StudioApi.CityFinishBuilding(session, (int)FacilityType.Food, 2, 0, false))!;
    }

    [Fact]
    public async Task Whoever_only_looks_in_empties_the_till_all_the_same()
    {
        StoppedClock clock = new(Evening);
        using TestWorld world = new(seed: 58, clock: clock);
        MpCityTeam club = await Found(await LogIn());
        clock.Now += TimeSpan.FromDays(5);
        // Food is at level 1, so a morning pays 100 + 50 = 150 coins, and five of them 750.
        // Logging in and loading is enough to collect them.
        Assert.Equal(club.SoftCurrency + 5 * 150, (await Load(await LogIn())).SoftCurrency);

        using IDisposable nextStart = world.Restart();
        clock.Now += TimeSpan.FromDays(7);
        // 5 + 7 mornings make 1800 coins. Had the first visit not been kept, the gap would be
        // twelve days, of which only seven are paid, and 1050 would come out.
        Assert.Equal(club.SoftCurrency + 12 * 150, (await Load(await LogIn())).SoftCurrency);
    }

    [Fact]
    public async Task Gems_take_the_place_of_waiting_and_no_clock_makes_workers_wait()
    {
        StoppedClock clock = new(Evening);
        using TestWorld world = new(seed: 52, clock: clock);
        string? session = await LogIn();
        MpCityTeam club = await Found(session);
        await StudioApi.CityStartBuilding(session, (int)FacilityType.Food, 2, 1, "soft");
        // The clock has not moved since the start, so only the gems can have finished the house.
        Assert.Equal(club.HardCurrency - club.GetAccelerationPrice(FacilityType.Food), (await StudioApi.CityFinishBuilding(session, (int)FacilityType.Food, 2, 0, true))!.HardCurrency);

        clock.Now += TimeSpan.FromDays(7);
        Assert.True((await StudioApi.CityStartBuilding(session, (int)FacilityType.Training, 2, 1, "soft"))!.Success);
        // Sets the clock to long before the start of the work. Measured by the clock the building
        // would have over a year to go, yet it must finish without gems.
        clock.Now -= TimeSpan.FromDays(365);
        Assert.True((await StudioApi.CityFinishBuilding(session, (int)FacilityType.Training, 2, 0, false))!.Success);
        Assert.Equal((2, 2, 1), await Load(session) is var grown ? (grown.FoodLevel, grown.TrainingFacilitiesLevel, grown.StadiumLevel) : default);
    }

    [Fact]
    public async Task Only_trainings_that_were_paid_are_learned_and_those_that_were_lost_come_back()
    {
        using TestWorld world = new(seed: 53, clock: new StoppedClock(Evening));
        string? session = await LogIn();
        MpCityTeam club = await Found(session);
        // The club is loaded again after the win, so that the sums below start from the balance
        // with the game's earnings in it.
        await Win(session, isTower: false);
        club = await Load(session);
        MpCityPlayer player = club.ListPlayers[2];
        // Raises the rating in the test's copy without paying. The save is accepted, but the
        // studio keeps FirstRating. The copy stays one higher, and the second save below relies on
        // that.
        player.PassingRating++;
        Assert.True((await StudioApi.SaveCityTeam(session, club))!.Success);
        Assert.Equal(MpCityTeam.FirstRating, (await Load(session)).ListPlayers[2].PassingRating);

        int price = club.GetTrainingPrice(MpCityTeam.FirstRating);
        // 2 is the index of the passing skill. The studio works out the price itself, so an offer
        // one point too low is refused.
        Assert.Equal("studio_refused_unreadable", (await StudioApi.CitySpendCurrency(session, player.Id, 2, price - 1))!.ErrorType);
        Assert.Equal(club.TrainingPoints - price, (await StudioApi.CitySpendCurrency(session, player.Id, 2, price))!.Points);
        // Asks for the same training again, while the club's copy has risen by one only. After the
        // save one step and one price remain, so no points are lost for a step the club does not
        // show.
        await StudioApi.CitySpendCurrency(session, player.Id, 2, price);
        club.SoftCurrency = 1_000_000;
        Assert.True((await StudioApi.SaveCityTeam(session, club))!.Success);
        MpCityTeam kept = await Load(session);
        Assert.Equal((MpCityTeam.FirstRating + 1, club.TrainingPoints - price), (kept.ListPlayers[2].PassingRating, kept.TrainingPoints));
        // The million written into the copy is not taken over, since the studio keeps its own
        // count of coins.
        Assert.InRange(kept.SoftCurrency, 1, 5000);
    }

    [Theory]
    [InlineData(false, 10)]
    [InlineData(true, 5)]
    public async Task Each_day_has_its_games_and_a_game_counts_when_it_is_reported(bool isTower, int games)
    {
        StoppedClock clock = new(Evening);
        using TestWorld world = new(seed: 54, clock: clock);
        string? session = await LogIn();
        MpCityTeam club = await Found(session);
        MpCityTeam opponent = (await StudioApi.PlayCityModeGame(session, isTower))!;
        // Until a game is reported, asking again brings the same opponent and costs nothing: the
        // loop below still gets its full number of games.
        Assert.Equal(opponent.GamerTag, (await StudioApi.PlayCityModeGame(session, isTower))!.GamerTag);
        Assert.InRange(opponent.GetRating(), 10, 32);
        Assert.Equal("studio_refused_not_begun", (await StudioApi.OnCityGamePlayed(session, "NOBODY", 21, 3, isTower))!.ErrorType);
        for (int game = 0; game < games; game++)
        {
            await Win(session, isTower);
        }

        Assert.Equal("studio_refused_energy", (await StudioApi.PlayCityModeGame(session, isTower))!.ErrorType);
        MpCityTeam after = await Load(session);
        // Ten league wins give 10 league points each and no gems. Five tower wins lead from floor
        // 1 to 6 and give 15 gems, but no league points. Both kinds pay 150 coins a win.
        Assert.Equal(
            (isTower ? 0 : 100, 1 + (isTower ? 5 : 0), club.HardCurrency + (isTower ? 15 : 0), club.SoftCurrency + 150 * games),
            (after.LeaguePoints, after.TowerModeCurrentLevel, after.HardCurrency, after.SoftCurrency));
        // From 20:00 to 01:00, so a new day has begun and there are games again.
        clock.Now += TimeSpan.FromHours(5);
        Assert.True((await StudioApi.PlayCityModeGame(session, isTower))!.Success);
    }

    [Fact]
    public async Task The_towers_guards_grow_beyond_what_can_be_learned_and_its_top_floor_gives_one_title_a_season()
    {
        StoppedClock clock = new(Evening);
        using TestWorld world = new(seed: 56, clock: clock);
        string? session = await LogIn();
        MpCityTeam club = await Found(session);
        for (int floor = 1; floor < MpCityTeam.TopFloor; floor++)
        {
            // The tower allows five games a day. Floors 1 to 4 fall on the first day, 5 to 9 on
            // the second, and so on, so no day sees more than five.
            clock.Now += floor % 5 == 0 ? TimeSpan.FromDays(1) : TimeSpan.Zero;
            await Win(session, isTower: true);
        }

        clock.Now += TimeSpan.FromDays(1);
        // Guards rate above 110, while a club's skills have no further price at 100. Asking for
        // the game does not use it up.
        Assert.InRange((await StudioApi.PlayCityModeGame(session, true))!.GetRating(), 110, 125);
        Assert.Empty(await ListTitles());
        await Win(session, isTower: true);
        // A second win at the top neither raises the floor nor brings another title in the same
        // season.
        await Win(session, isTower: true);
        Assert.Equal(MpCityTeam.TopFloor, (await Load(session)).TowerModeCurrentLevel);
        Assert.Equal(MpHistoryEntry.TypeStreetTower, Assert.Single(await ListTitles()).Type);
        // 28 days later another season is running, so the same floor earns a second title.
        clock.Now += TimeSpan.FromDays(28);
        await Win(session, isTower: true);
        Assert.Equal(2, (await ListTitles()).Count);

        async Task<List<MpHistoryEntry>> ListTitles() => (await StudioApi.GetMpPlayerHistory(session, (await StudioApi.GetUserAccount(session))!.GamerTag!))!.ListTitles!;
    }

    [Fact]
    public async Task The_better_club_wins_more_often_and_an_equal_one_every_second_time()
    {
        using TestWorld world = new(seed: 55);
        MpCityTeam[] clubs = [.. new[] { 40, 40, 70 }.Select(Create)];
        int even = 0, better = 0;
        for (int game = 0; game < 60; game++)
        {
            // The even pair should win about 30 of 60. The range of 15 to 45 is wide because the
            // games are left to chance, while the better club must win at least 38.
            even += (await CityMatch.Play(clubs[0], clubs[1])).HasWon ? 1 : 0;
            better += (await CityMatch.Play(clubs[2], clubs[0])).HasWon ? 1 : 0;
        }

        Assert.InRange(even, 15, 45);
        Assert.InRange(better, 38, 60);
    }

    [Fact]
    public async Task Packs_cost_what_the_studio_says_this_week()
    {
        using TestWorld world = new(seed: 56, clock: new StoppedClock(Evening));
        string? session = await LogIn();
        MpCityTeam club = await Found(session);
        // Lays the studio's current offer over the catalogue's item, so the test expects the price
        // that the studio charges and not the one in the assets.
        MpCityShopItem pack = GameAssets.Get<MpCityShopCatalog>().GetItemById(1)!.Sell(club.CityMetadatas!.GetCityStoreItemById(1));
        MpCityGamePlayedResponse after = (await StudioApi.CityBuyStorePack(session, pack.Id))!;
        Assert.Equal((club.HardCurrency - pack.PriceHardCurrency, club.SoftCurrency + pack.SoftCurrencyBonus), (after.HardCurrency, after.SoftCurrency));
        Assert.Equal("studio_refused_city_price", (await StudioApi.CityBuyStorePack(session, 4))!.ErrorType);

        // What was bought in the store arrives once, and only at the account that has paid.
        DataContainer.Instance.GetGlobalPlayerProfile().AddCityGems(BackendAccount.Instance.GetGamerTag(), 80);
        DataContainer.Instance.GetGlobalPlayerProfile().AddCityGems("SISTER", 500);
        // The second visit is the real check: gems paid out twice would show 160 more, and the
        // sister's 500 would show at once.
        for (int visit = 0; visit < 2; visit++)
        {
            Assert.Equal(after.HardCurrency + 80, (await Load(session)).HardCurrency);
        }
    }

    [Fact]
    public void A_pack_is_sold_while_it_brings_the_club_anything()
    {
        MpCityTeam club = new() { StadiumLevel = 9, FoodLevel = 10, TrainingFacilitiesLevel = 10, ListPrices = [new() { MaxRange = 100, Price = 35 }], ListPlayers = [new()] };
        // With a stadium still to build, eight packs are of use. Once the three houses stand at
        // 10, only the four that help with training remain, and with the skills at 100 none does.
        Assert.Equal(8, CountPacks());
        club.StadiumLevel = 10;
        Assert.Equal(4, CountPacks());
        Enumerable.Range(0, MpCityPlayer.RatingsCount).ToList().ForEach(skill => club.ListPlayers[0].SetRating(skill, 100));
        Assert.Equal(0, CountPacks());

        int CountPacks() => GameAssets.Get<MpCityShopCatalog>().ListItems.Count(club.HasUseFor);
    }

    [Fact]
    public void Prices_are_cut_to_whole_numbers_and_nothing_is_free()
    {
        MpCityMetadatas rules = new() { StadiumInitialCost = 1000, StadiumCoefficient = 1.5f, RatioPriceTimeBuilding = 0.5f, RatioSoftAndHardCurrency = 20, RatioHardAndTimeForSpeedBuilding = 3 };
        MpCityTeam club = new() { StadiumLevel = 2, CityMetadatas = rules, ListPrices = [new() { MaxRange = 30, Price = 35 }, new() { MaxRange = 45, Price = 60 }] };
        // 1000 * 1.5 * 1.5 = 2250 for a stadium at level 2. Half of that is 1125 seconds, cut to
        // 18 whole minutes, or 1080. 2250 / 20 = 112.5 is cut to 112 gems, and 7 / 20 would be cut
        // to 0 but is raised to 1.
        Assert.Equal((2250, 1080, 112, 1), (club.GetFacilityNextLevelPrice(FacilityType.Stadium, -1), rules.GetTimeUpgradingInSeconds(2250), rules.GetHardPrice(2250), rules.GetHardPrice(7)));
        Assert.Equal(3, club.GetAccelerationPrice(FacilityType.Stadium));
        // MaxRange is exclusive: 29 still costs 35, but 30 belongs to the next range. From 45 on
        // no range fits, and -1 means that there is no price.
        Assert.Equal((35, 60, -1), (club.GetTrainingPrice(29), club.GetTrainingPrice(30), club.GetTrainingPrice(45)));
    }

    /// <summary>
    /// Founds the account's club and returns it as the studio has kept it. It asserts that there
    /// was none before, so it can be called only once per account.
    /// </summary>
    internal static async Task<MpCityTeam> Found(string? session)
    {
        MpCityTeam club = new() { TeamLogo = "ic_team_hammers", MainColor = "#FF7A59" };
        club.Init("Tin Roof Union", GameAssets.Get<ProceduralTextMetadata>());
        Assert.Equal(MpCityTeam.NoClub, (await StudioApi.GetMyCityProfile(session))!.ErrorType);
        Assert.True((await StudioApi.SaveCityTeam(session, club))!.Success);
        return await Load(session);
    }

    private static async Task<MpCityTeam> Load(string? session) => (await StudioApi.GetMyCityProfile(session))!;

    /// <summary>
    /// Reports 21 to 0 against the opponent just drawn. The tag must come from that draw, because a
    /// game that was not begun is refused. It fails when the day's games are used up.
    /// </summary>
    private static async Task Win(string? session, bool isTower)
    {
        string? opponent = (await StudioApi.PlayCityModeGame(session, isTower))!.GamerTag;
        Assert.True((await StudioApi.OnCityGamePlayed(session, opponent, 21, 0, isTower))!.Success);
    }

    private static MpCityTeam Create(int rating)
    {
        MpCityTeam club = new() { MainColor = "#2E6F77" };
        club.Init("Club " + rating, GameAssets.Get<ProceduralTextMetadata>());
        // Adds the difference to the present value, so each skill ends at exactly the rating asked
        // for, whatever Init gave it.
        club.ListPlayers.ForEach(player => Enumerable.Range(0, MpCityPlayer.RatingsCount).ToList().ForEach(skill => player.AddRating(skill, rating - player.GetRating(skill))));
        return club;
    }
}
