/*
 * Tallies what a year of dungeons and sixty days of ranked duels bring, so that a book of
 * expectations can be held against what turned up. Ask logs in, then runs GoDown, which works from
 * generated dungeon data alone, and then Meet, which plays duels against the online service while
 * the clock advances. Expect and Count are tied together only by their label text, so a label must
 * be spelled the same in both places. LookInto does the counting for a single room.
 */
namespace Vexa.Sim.Variety;

/// <summary>Below the arena: what waits in the rooms of a year, and who comes to duels.</summary>
internal static class DungeonVariety
{
    private const int Weeks = 52;
    private const int DuelsADay = 5;
    private const int Days = 60;

    private static string? Session => BackendAccount.Instance.GetSessionId();

    public static Task Ask(VarietyBook book) => OnlineLife.Live(
        async clock =>
        {
            await BackendAccount.Instance.Login();
            GoDown(book);
            await Meet(book, clock);
        },
        GameMode.MY_PLAYER);

    private static void GoDown(VarietyBook book)
    {
        DungeonItemsMetadatas things = GameAssets.Get<DungeonItemsMetadatas>();
        // The engine gets the table before any room is opened, because LookInto looks up finds by
        // id through the engine and not through this local variable.
        DungeonEngine.GetInstance().DungeonItemsMetadatas = things;
        book.Expect<DungeonStep.StepType>("Rooms below the arena");
        book.Expect<DungeonStep.MiniGame>("Small games below the arena");
        book.Expect("Dungeons", GameAssets.Get<DungeonWeeks>().ListNames, VarietyBook.Alike);
        book.Expect("Things in the chests", things.ListItems.Select(item => item.Name));
        book.Expect("Shoes in the chests", things.ListShoes.Select(shoe => shoe.Name));
        book.Expect("Things on sale below the arena", things.ListItems.Concat(things.ListShoes).Select(item => item.Id));
        for (int week = 0; week < Weeks; week++)
        {
            DungeonMetadatas dungeons = DungeonMetadatas.Generate(week);
            // Items and shoes share one label here, as they do in the expectation above, so both
            // are counted by id and not by name.
            dungeons.ListShopItems.Concat(dungeons.ListShopShoes).ToList().ForEach(id => book.Count("Things on sale below the arena", id));
            foreach (DungeonMetadata dungeon in dungeons.ListMetadatas)
            {
                book.Count("Dungeons", dungeon.Name);
                dungeon.ListSteps.ForEach(step => LookInto(book, dungeons, step));
            }
        }
    }

    private static void LookInto(VarietyBook book, DungeonMetadatas dungeons, DungeonStep step)
    {
        book.Count("Rooms below the arena", step.Type);
        if (step.Type == DungeonStep.StepType.MiniGame)
        {
            book.Count("Small games below the arena", step.MiniGameType);
        }
        else if (step.Type == DungeonStep.StepType.Reward)
        {
            // A fixed reward lists its own finds; for other reward rooms the finds are generated
            // anew from that week's dungeons.
            foreach (DungeonReward find in step.IsFixedReward ? step.ListRewards : dungeons.GenerateFinds(-1))
            {
                book.Count("What lies in the chests", find.Type);
                if (find.Type is DungeonReward.RewardType.Item or DungeonReward.RewardType.Shoes)
                {
                    // The id is tried as an item first and as a shoe second. If neither knows it,
                    // the find is still counted, under "nothing", so the gap shows in the tally.
                    DungeonItem? thing = DungeonEngine.GetInstance().GetItemById(find.RewardItemId) ?? DungeonEngine.GetInstance().GetShoeById(find.RewardItemId);
                    book.Count(find.Type == DungeonReward.RewardType.Item ? "Things in the chests" : "Shoes in the chests", thing?.Name ?? "nothing");
                }
            }
        }
    }

    private static async Task Meet(VarietyBook book, PassingClock clock)
    {
        MpMyPlayerProfile own = new() { PlayerName = "Jo Ibarra", Position = BasketballPlayer.PositionSmallForward, Stat1 = 50, Stat2 = 50, Stat3 = 50, Stat4 = 50, Stat5 = 50 };
        await StudioApi.SaveMyPlayerProfile(own, Session);
        // The second argument of Range is a count and not an upper bound, so the + 1 keeps
        // PositionCenter itself among the expected values.
        book.Expect("Positions (0 to 4) of those who come to duels", Enumerable.Range(0, BasketballPlayer.PositionCenter + 1));
        // The day passes after its five duels, so the first five are played before the clock
        // moves; sixty days make 300 duels.
        for (int day = 0; day < Days; day++, clock.PassDay())
        {
            for (int game = 0; game < DuelsADay; game++)
            {
                MpMyPlayerProfile other = (await StudioApi.GetMyPlayerRankedOpponent(Session))!;
                Duel duel = Duel.Play(Career.Strings, own, other, Duel.Kind.OneOnOne, (BasketballTeam)Career.Team);
                (int ownScore, int otherScore) = duel.DrawReport();
                // The result is reported before the next opponent is requested, so each request
                // follows a finished game.
                await StudioApi.OnMyPlayerRankedGamePlayed(Session, ownScore, otherScore, other.GamerTag);
                book.Count("Positions (0 to 4) of those who come to duels", other.Position);
                book.Count("Whether he wins a duel", duel.Result.HasWon);
            }
        }
    }
}
