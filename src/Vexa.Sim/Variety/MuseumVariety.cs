/*
 * Sends out expeditions in twenty careers, sixty in each, and tallies their themes, stories,
 * endings and artefacts. For each journey, Travel starts a random offer and plays it to its end,
 * and Hire then renews the candidates and takes on a hero if one is there. When an artefact comes
 * home, Exhibit rearranges the display. Later journeys therefore start with the crew and museum
 * that earlier ones left behind.
 */
namespace Vexa.Sim.Variety;

/// <summary>The museum's journeys: where they go, what happens on the way, and what comes home.</summary>
internal static class MuseumVariety
{
    private const int Careers = 20;
    private const int JourneysOfCareer = 60;
    private const int Wealth = 1_000_000;

    private static ExpeditionEngine Engine => ExpeditionEngine.GetInstance();

    public static Task Ask(VarietyBook book) => SideBySide.Live(Careers, async seed =>
    {
        SimulatedCareer career = await SimulatedCareer.Found(seed, null);
        career.Use(() =>
        {
            Expect(book, Engine.ExpeditionsData);
            // Paid in once before the first journey; nothing in this class tops it up during the
            // sixty journeys and hires that follow.
            Career.Team.AddTrainingPoints(Wealth);
            for (int journey = 0; journey < JourneysOfCareer; journey++)
            {
                Travel(book, Engine.GetAvailableListExpeditions().Sample()!);
                Hire(book);
            }
        });
    });

    private static void Expect(VarietyBook book, ExpeditionsData data)
    {
        book.Expect<Expedition.ExpeditionDifficulty>("Journeys on offer");
        book.Expect("Where they go", data.ListStories.Select(story => story.Theme).Distinct());
        book.Expect("What happens on the way", data.ListStories.Select(story => story.Title));
        book.Expect("What comes home", data.ListArtefacts.Select(artefact => artefact.Name));
        book.Expect("Whoever would like to travel", data.ListSubtitles.Distinct());
        book.Expect("Heroes who would come", data.ListPredefinedArcheologists.Select(hero => hero.Name));
    }

    private static void Travel(VarietyBook book, Expedition offer)
    {
        ExpeditionsData data = Engine.ExpeditionsData;
        book.Count("Journeys on offer", offer.Difficulty);
        book.Count("Where they go", offer.Theme);
        Engine.StartExpedition(Career.Team, offer, Enum.GetValues<Expedition.BudgetLevel>().Sample());
        // The loop below reads IsDead and IsFinished from this one object while the engine is
        // asked to act. It ends only because the engine's calls change this same journey.
        Expedition journey = Engine.GetCurrentExpedition()!;
        while (journey is { IsDead: false, IsFinished: false })
        {
            if (Engine.GetCurrentStory() is { } story)
            {
                book.Count("What happens on the way", story.Title);
                ExpeditionChoice choice = story.ListChoices.Sample()!;
                book.Count("Whether an answer works", Engine.PlayStoryChoice(story, choice));
            }
            else
            {
                // Without a current story there is nothing to answer, so the journey is moved on
                // by ending the game instead.
                Engine.OnGameEnd();
            }
        }

        book.Count("Whether they bring something home", !journey.IsDead);
        // The reward is looked up only if finishing succeeds; the artefact id is then taken from
        // the journey held since the start.
        if (Engine.FinishExpedition())
        {
            book.Count("What comes home", data.GetArtefactById(journey.ArtefactRewardId)!.Name);
            Exhibit(data);
        }
    }

    /// <summary>The rarest things that it has.</summary>
    private static void Exhibit(ExpeditionsData data)
    {
        ExpeditionCrew museum = Engine.GetExpeditionCrew();
        // The call switches an artefact between shown and hidden, so this clears the display.
        // ToList makes a copy first, because the exposed list may change while its entries are
        // being hidden.
        museum.ListExposedArtefactIds.ToList().ForEach(id => Engine.DisplayOrHideArtefact(id));
        // Everything is hidden by now, so one more switch puts each chosen artefact on show. Take
        // keeps to the museum's limit; with fewer artefacts than places, all of them are shown.
        foreach (string id in museum.ListArtefactIds.OrderByDescending(id => data.GetArtefactById(id)!.Rarity).Take(data.MaxExposedArtefacts))
        {
            Engine.DisplayOrHideArtefact(id);
        }
    }

    private static void Hire(VarietyBook book)
    {
        Engine.RefreshArcheologists(Career.Team);
        Engine.GetListAvailableArcheologists().ForEach(candidate => book.Count("Whoever would like to travel", candidate.GetSubtitle(Engine.ExpeditionsData)));
        List<ExpeditionArcheologist> heroes = Engine.GetListAvailableHeroArcheologists();
        heroes.ForEach(hero => book.Count("Heroes who would come", hero.Name));
        // Sample gives null for an empty list, so nobody is hired when no hero is available.
        if (heroes.Sample() is { } leader)
        {
            Engine.HireArcheologist(Career.Team, leader);
        }
    }
}
