/*
 * Checks what a player's arena can buy: a shop, a ticket price and a menu in the first test,
 * retired jersey numbers in the second. Both found a sample career, pay for things with the
 * arena's own money and call RestartGame before the last checks, so the results have to outlive a
 * new start. Refusals come back as text keys, and null means that nothing stands in the way.
 */
namespace Vexa.Game.Tests.LifeSim;

public sealed class ArenaWorksTests
{
    private const int HotDogStand = 1;

    private static StadiumEngine Engine => StadiumEngine.GetInstance();

    /// <summary>
    /// Looked up again at each use, so a check after RestartGame reads the stadium the container
    /// holds then, not a reference kept from before.
    /// </summary>
    private static Stadium Coachs => Engine.StadiumContainer.GetNullableStadiumByTeamId(DataContainer.Instance.GetPlayerTeamId())!;

    [Fact]
    public async Task A_shop_a_price_and_a_dish_are_there_when_the_doors_open()
    {
        using TestWorld world = new();
        await SampleCareer.Found();
        StadiumShop stand = Engine.StadiumData.GetShopById(HotDogStand)!;
        Assert.Null(ArenaWorks.RefuseShop(Coachs));
        Assert.True(Coachs.BuildShop(stand, Engine.GetShopPrice(Coachs, stand)));
        // The shop just ordered is still going up, and that alone now blocks another one.
        Assert.Equal("stadium_shop_already_building", ArenaWorks.RefuseShop(Coachs));
        Coachs.TicketsPrice = Stadium.StadiumPrice.LOW;
        Coachs.ReorganizeMenu(Engine.GetListAvailableFoodItems(Coachs));
        Engine.StadiumContainer.SaveListStadiumsSync();
        // Taken after the shop was paid for, so what is added later can only be the evening's
        // earnings.
        double money = Coachs.Money;

        DataContainer.Instance.RestartGame();
        // Stops at the first recorded attendance, which leaves exactly one entry for Single()
        // below.
        while (Coachs.ListSeasonAttendances.Count == 0)
        {
            await SampleCareer.Play(1);
        }

        DataContainer.Instance.RestartGame();
        Assert.True(Coachs.HasCheapPrices);
        Assert.Equal(money + Coachs.ListSeasonEarnings.Single(), Coachs.Money, 6);
        Assert.True(Coachs.ListSeasonEarnings[0] > 1.5 && Coachs.FoodFansPoints > 0);
        // Null again: the shop ordered at the start no longer counts as being built.
        Assert.Null(ArenaWorks.RefuseShop(Coachs));
    }

    [Fact]
    public async Task A_retired_number_is_paid_for_once_and_stays()
    {
        using TestWorld world = new();
        BasketballSeason season = await SampleCareer.Found();
        DataContainer.Instance.SaveListRetiredPlayers([new RetiredPlayer("7", "Marchetti") { JerseyNumber = 7 }]);
        Assert.Equal("stadium_retired_stadium_level_error", RetiredNumbers.Refuse(season, Coachs));
        // The price is asked for again in each pass and paid in to the full, so both extensions
        // are affordable. After the second, the refusal changes from the arena's level to its
        // money.
        foreach (int _ in new[] { 1, 2 })
        {
            Coachs.AddMoney(Coachs.GetExtensionPrice(), false);
            Assert.True(ArenaWorks.Extend(Coachs));
        }

        Assert.Equal("stadium_retired_money_error", RetiredNumbers.Refuse(season, Coachs));
        // Enough for two retirements: a second charge would go through and show up in the balance
        // below.
        Coachs.AddMoney(2 * RetiredNumbers.Price, false);
        double money = Coachs.Money;
        SportsPlayer wearer = Career.Team.Players[0];
        // Somebody on the team wears the number, so retiring it has to give him another.
        wearer.JerseyNumber = 7;
        Assert.Null((await RetiredNumbers.Retire("7")).Failure);
        Assert.Null((await RetiredNumbers.Retire("7")).Failure);
        Assert.NotEqual(7, wearer.JerseyNumber);
        Assert.True(PlayerNaming.IsNumberRetired(wearer, "7"));

        DataContainer.Instance.RestartGame();
        Assert.Equal(money - RetiredNumbers.Price, Coachs.Money);
        Assert.Equal(7, Assert.Single(RetiredNumbers.List()).JerseyNumber);
        // The one retired player on file already has his number up, so nobody is left to propose.
        Assert.Empty(RetiredNumbers.ListCandidates());

        BasketballTeam team = (BasketballTeam)Career.Team;
        // A number can come back in two ways, with a player added to the team or with an event
        // guest who is signed. Both ask for 7 and must get something else.
        BasketballPlayer newcomer = BasketballPlayer.GeneratePlayer("Varga", 0, SportsPlayer.PlayerLevelRookie, 0);
        newcomer.JerseyNumber = 7;
        team.AddNewPlayer(newcomer);
        Assert.NotEqual(7, newcomer.JerseyNumber);
        Assert.NotEqual(7, EventPlayers.Sign((BasketballSeason)Career.Season!, team, new MpEventPlayer { EventId = "guest", Name = "Guest", JerseyNumber = 7 }).JerseyNumber);
    }
}
