/*
 * Lives a batch of seeded careers side by side and, in each, brings up one prodigy until the
 * engine calls him grown up. Each visit plays the games that are due, then either ends his year or
 * draws an event, and afterwards counts his levels and the shop before he trains and buys. What
 * the data knows is expected first, so that the shared book can tell what never came.
 */
namespace Vexa.Sim.Variety;

/// <summary>A prodigy's youth: what happens to him, how he feels, how his games go, and what the shop has.</summary>
internal static class ProdigyVariety
{
    private const int Careers = 40;

    /// <summary>He is looked after a few times a day.</summary>
    private const int HoursBetweenVisits = 6;

    private static ProdigyEngine Engine => ProdigyEngine.GetInstance();

    public static Task Ask(VarietyBook book) => SideBySide.Live(Careers, async seed =>
    {
        SimulatedCareer career = await SimulatedCareer.Found(seed, null);
        await career.Live(clock =>
        {
            Expect(book, Engine.ProdigyMetadata);
            // The remainder picks one of five characters, 0 to 4: seed 7 creates number 2.
            ProdigyCharacter prodigy = Engine.CreateCharacter((int)(seed % 5), "Robin", "Varga");
            while (!Engine.IsGrownUp(prodigy))
            {
                Visit(book, prodigy);
                clock.PassHours(HoursBetweenVisits);
            }

            return Task.CompletedTask;
        });
    });

    private static void Expect(VarietyBook book, ProdigyMetadata data)
    {
        book.Expect("What happens to him", data.ListEventsMetadata.SelectMany(catalogue => catalogue.ListEvents).Select(happening => happening.Title));
        book.Expect("Ways to spend a summer", data.ListSummerChoices.Select(summer => summer.Text));
        book.Expect("Things in the shop", data.ListEquipments.Select(item => item.Name));
    }

    private static void Visit(VarietyBook book, ProdigyCharacter prodigy)
    {
        if (Engine.PlayDueGames(prodigy) > 0)
        {
            // However many games were due, a visit counts once, by the last result.
            book.Count("Whether he wins", prodigy.LastGameResult!.HasPlayerWon());
        }

        if (Engine.IsYearOver(prodigy))
        {
            EndYear(book, prodigy);
        }
        else if (ProdigyEventsMetadatas.GenerateEventIfNeeded(Engine.ProdigyMetadata, prodigy) is { } happening)
        {
            book.Count("What happens to him", happening.Title);
            Engine.ApplyEventRewards(prodigy, happening.ListChoices.Sample()!);
        }

        // Read after the year may have ended, so a level changed there already decides the family.
        // No kinds are expected for these families: the book can't miss one, only find nearly all
        // alike.
        string year = prodigy.Level == 0 ? "at school" : "at university";
        book.Count($"His know-how {year}", prodigy.LevelSkills);
        book.Count($"His morale {year}", prodigy.LevelMorale);
        book.Count($"His confidence {year}", prodigy.LevelConfidence);
        book.Count($"His love {year}", prodigy.LoveLevel);
        Engine.GenerateShopItemsIfNeeded(prodigy);
        Engine.GetItemsAvailableInShop(prodigy).ForEach(item => book.Count("Things in the shop", item.Name));
        Learn(prodigy);
    }

    private static void Learn(ProdigyCharacter prodigy)
    {
        // Of equals the first is taken: 3, 2, 2, 5 gives index 1.
        int weakest = Enumerable.Range(0, 4).MinBy(prodigy.GetSkill);
        while (Engine.TrainPlayer(prodigy, weakest, 1))
        {
            weakest = Enumerable.Range(0, 4).MinBy(prodigy.GetSkill);
        }

        // The search itself buys: it tries the items in order and stops at the first purchase that
        // succeeds, so at most one per visit.
        if (Engine.GetItemsAvailableInShop(prodigy).Find(item => Engine.BuyItem(prodigy, item)) is { } bought && Engine.CanEquip(prodigy, bought))
        {
            Engine.EquipItem(prodigy, bought);
        }
    }

    private static void EndYear(VarietyBook book, ProdigyCharacter prodigy)
    {
        // He may have grown up during this very visit; then no further year is begun.
        if (Engine.IsGrownUp(prodigy))
        {
            return;
        }

        if (prodigy.Level == 0)
        {
            Engine.GoToUniversity(prodigy, ProdigyEngine.DrawUniversities()[0]);
            return;
        }

        List<ProdigyRandomEventChoice> summers = Engine.DrawSummers(prodigy);
        summers.Skip(1).ToList().ForEach(summer => book.Count("Ways to spend a summer", summer.Text));
        Engine.SpendSummer(prodigy, summers.Sample()!);
    }
}
