/*
 * Checks what the arena sells by measuring the same arena with and without each thing and handing
 * both numbers to the book. Ask founds one career and puts four questions inside career.Use, then
 * passes the book on to the expeditions and contests. AskKitchen changes a single arena and must
 * reset it in each round, while Host works on copies. AskRafters alters the career's own team and
 * the saved retired players, and comes last of the four.
 */
namespace Vexa.Sim.Promises;

/// <summary>What the coach's arena sells: is each thing worth having, and does it do what stands beside it?</summary>
public static class ArenaPromises
{
    private const int Menus = 300;
    private const int Evenings = 300;
    private const int HomeGamesOfSeason = 41;
    private const int Fans = 90;

    /// <summary>Of the numbers that a club can give, those that a full roster leaves free.</summary>
    private const double FreeNumbers = 0.85;

    /// <summary>
    /// Asked for at each use instead of being kept, so no engine from before career.Use is held on
    /// to.
    /// </summary>
    private static StadiumEngine Engine => StadiumEngine.GetInstance();

    public static async Task Ask(PromiseBook book)
    {
        SimulatedCareer career = await SimulatedCareer.Found(1, null);
        career.Use(() =>
        {
            AskKitchen(book);
            AskStandsAndTill(book);
            AskForRoom(book);
            AskRafters(book);
        });
        await ExpeditionPromises.Ask(book);
        await ContestPromises.Ask(book);
    }

    private static void AskKitchen(PromiseBook book)
    {
        Stadium arena = new("", "");
        for (int i = 0; i < Menus; i++)
        {
            List<StadiumFood> dishes = [.. Engine.StadiumData.ListStadiumFood];
            dishes.Shuffle();
            arena.ReorganizeMenu(dishes.Select(dish => dish.Id));
            (arena.TrendyFood, arena.UntrendyFood) = (StadiumFood.DrawCategory(), StadiumFood.DrawCategory());
            // The chef of the round before has to go, or the plain taste would already include
            // him.
            arena.RetireChef();
            // The last dish of the new order is the specialty of the plain case, the first dish
            // that of the promise.
            arena.SetNewSpecialty(dishes[^1].Id);
            double plain = GetTaste(arena);

            arena.SetNewSpecialty(dishes[0].Id);
            book.Compare("\"Our specialty\": what fans and families think of the menu", GetTaste(arena), plain);
            // Back to the plain specialty, so that the chef alone makes the difference.
            arena.SetNewSpecialty(dishes[^1].Id);
            arena.RecruitChef(Engine.GenerateChef());
            book.Compare("\"A chef makes every dish better\"", GetTaste(arena), plain);
        }
    }

    private static double GetTaste(Stadium arena) => Engine.GetFanPoints(arena) + Engine.GetFamilyPoints(arena);

    private static void AskStandsAndTill(PromiseBook book)
    {
        Stadium arena = Build(size: 1);
        StadiumEvent show = Engine.StadiumData.ListEvents.MaxBy(show => show.Bonus)!;
        StadiumShop shop = Engine.ListPlans(arena, areDecorations: false).MaxBy(shop => shop.Level)!;
        for (int i = 0; i < Evenings; i++)
        {
            (double people, double money) = Host(arena, _ => { });
            // Each variation starts from a fresh copy and is held against the unchanged evening of
            // the same round, so prices, shows and shops never add up.
            book.Compare("\"Cheap enough\": people at a home game", Host(arena, copy => SetPrices(copy, Stadium.StadiumPrice.LOW)).People, people);
            book.Compare("\"High\" prices: what a home game earns", Host(arena, copy => SetPrices(copy, Stadium.StadiumPrice.HIGH)).Money, money);
            book.Compare($"\"{show.Name}\": people at a home game", Host(arena, copy => copy.OrganizeEvent(show.Starring("EVENT"))).People, people);
            book.Compare("Another shop: what a home game earns", Host(arena, copy => copy.BuildShop(shop, 0)).Money, money);
        }
    }

    private static void SetPrices(Stadium arena, Stadium.StadiumPrice price) => (arena.TicketsPrice, arena.FoodPrice, arena.ShoppingPrice) = (price, price, price);

    /// <summary>The same evening in a copy of the arena in which something is different.</summary>
    private static (double People, double Money) Host(Stadium arena, Action<Stadium> change)
    {
        // Both the change and the game leave traces in the arena, so they happen in a copy;
        // otherwise each evening would start from the one before.
        Stadium copy = RecordCopy.Of(arena);
        change(copy);
        double money = Engine.OnGameEnded(copy, seasonDay: 1, Fans, Fans, streak: 0, shouldBuild: true, "day", "game", isRivalry: false);
        // The engine returns the money, but the attendance has to be read from the last entry of
        // the copy's list.
        return (copy.ListSeasonAttendances[^1], money);
    }

    private static void AskForRoom(PromiseBook book)
    {
        for (int size = 0; size <= Stadium.MaxSize; size++)
        {
            Stadium arena = Build(size);
            StadiumShop shop = Engine.ListPlans(arena, areDecorations: false).MaxBy(shop => shop.Level)!;
            // A shop passes if one season covers both the spot and the shop: earning 100 a game
            // makes 4,100 in 41 home games, to be held against the sum of the two prices.
            book.Compare(
                "\"Room for one more shop\": what it earns there in a season, beside its price",
                Engine.StadiumData.GetRevenue(shop) * HomeGamesOfSeason,
                Engine.GetShopExtraSpotPrice(arena) + Engine.GetShopPrice(arena, shop));
        }
    }

    /// <summary>An arena whose coach has always bought the best, until every spot was taken.</summary>
    private static Stadium Build(int size)
    {
        // Money must not run out, because both loops below end only when each purchase succeeds.
        const int enough = 1_000_000_000;
        Stadium arena = new("", "");
        arena.AddMoney(enough, false);
        // The size is settled before the shops, so that the limit on shops is the one of the
        // finished arena.
        while (arena.Size < size)
        {
            arena.BuildExtension();
        }

        while (BuiltShops.Of(arena).Shops < arena.GetMaxShopsCount())
        {
            arena.BuildShop(Engine.ListPlans(arena, areDecorations: false).MaxBy(shop => shop.Level)!, 0);
        }

        return arena;
    }

    private static void AskRafters(PromiseBook book)
    {
        BasketballTeam team = (BasketballTeam)Career.Team;
        List<BasketballPlayer> newcomers = ((BasketballSeason)Career.Season!).ListTeams.Where(club => club != team).SelectMany(club => club.ListPlayers).ToList();
        // Taken from the numbers that the newcomers wear, so that each retired number is one that
        // somebody brings along.
        HashSet<int> retired = [.. newcomers.Select(player => player.JerseyNumber).Distinct().Take(10)];
        DataContainer.Instance.SaveListRetiredPlayers([.. retired.Select(number => new RetiredPlayer($"{number}", "") { JerseyNumber = number, IsNumberRetired = true })]);
        // Copies join the team, so the players of the other clubs keep their own numbers. The
        // number is looked at after AddNewPlayer, as that is when it counts.
        foreach (BasketballPlayer newcomer in newcomers.ConvertAll(RecordCopy.Of))
        {
            team.AddNewPlayer(newcomer);
            book.Note("\"Whose number will nobody wear again?\"", !retired.Contains(newcomer.JerseyNumber), FreeNumbers);
            // He leaves at once, so that the next newcomer finds the same roster and the numbers
            // do not fill up.
            team.RemovePlayerById(newcomer.Id);
        }
    }
}
