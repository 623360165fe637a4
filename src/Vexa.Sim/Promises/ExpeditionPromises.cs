/*
 * Sends crews on journeys through the expedition engine and compares how often they bring
 * something home, by budget, by the way answers are chosen and by companions. Travel plays one
 * journey from start to finish and leaves it closed, since the engine holds a single current
 * expedition. Ask runs everything in one career and one after another. AskCompanions comes last
 * because it hires people on that same engine, and the journeys before are meant to go without
 * them.
 */
namespace Vexa.Sim.Promises;

/// <summary>The museum's journeys: does money bring the crew home, and does the sign beside an answer help to choose it?</summary>
public static class ExpeditionPromises
{
    private const int Journeys = 200;
    private const int Wealth = 1_000_000;

    private static ExpeditionEngine Engine => ExpeditionEngine.GetInstance();

    public static async Task Ask(PromiseBook book)
    {
        SimulatedCareer career = await SimulatedCareer.Found(2, null);
        career.Use(() =>
        {
            // Filled up before the first journey, since one team starts 1,800 of them: five in
            // each of 200 rounds, then 400 alone and 400 with companions.
            Career.Team.AddTrainingPoints(Wealth);
            for (int i = 0; i < Journeys; i++)
            {
                book.Note("\"Nobody will give up on this trip. On foot will do.\"", Travel(Expedition.ExpeditionDifficulty.Easy, Expedition.BudgetLevel.Low, isListening: true));
                double onFoot = Count(Travel(Expedition.ExpeditionDifficulty.Hard, Expedition.BudgetLevel.Low, isListening: true));
                // This one result enters three comparisons: against on foot, against first class
                // and against random answers.
                double byTrain = Count(Travel(Expedition.ExpeditionDifficulty.Hard, Expedition.BudgetLevel.Medium, isListening: true));
                double inComfort = Count(Travel(Expedition.ExpeditionDifficulty.Hard, Expedition.BudgetLevel.High, isListening: true));
                book.Compare("\"By train\" instead of on foot: hard journeys that bring something home", byTrain, onFoot);
                book.Compare("\"First class\" instead of by train: hard journeys that bring something home", inComfort, byTrain);
                book.Compare(
                    "The likeliest answer instead of any: hard journeys that bring something home",
                    byTrain,
                    Count(Travel(Expedition.ExpeditionDifficulty.Hard, Expedition.BudgetLevel.Medium, isListening: false)));
            }

            AskCompanions(book);
        });
    }

    /// <summary>The dearest two who wait on the platform.</summary>
    private static void AskCompanions(PromiseBook book)
    {
        const int companions = ExpeditionCrew.MostMembers - 1;
        // Collecting into a list makes these journeys happen now. A lazy query would run only
        // after the hiring and lose the crew without companions.
        List<bool> alone = [.. Enumerable.Range(0, 2 * Journeys).Select(_ => Travel(Expedition.ExpeditionDifficulty.Hard, Expedition.BudgetLevel.Low, isListening: true))];
        // ToList fixes the choice before the first hire, which may change who is available.
        foreach (ExpeditionArcheologist companion in Engine.GetListAvailableArcheologists().OrderByDescending(candidate => candidate.GetHirePrice()).Take(companions).ToList())
        {
            Engine.HireArcheologist(Career.Team, companion);
        }

        alone.ForEach(wasHome => book.Compare(
            "\"Who's coming along?\": hard journeys that bring something home",
            Count(Travel(Expedition.ExpeditionDifficulty.Hard, Expedition.BudgetLevel.Low, isListening: true)),
            Count(wasHome)));
    }

    /// <summary>
    /// Turns the answer into 1 or 0, so that an average is the share of successful journeys.
    /// </summary>
    private static double Count(bool isHome) => isHome ? 1 : 0;

    /// <summary>Answers whether they came back with something.</summary>
    private static bool Travel(Expedition.ExpeditionDifficulty difficulty, Expedition.BudgetLevel budget, bool isListening)
    {
        Expedition offer = new() { Difficulty = difficulty };
        offer.SetCity(Engine.ExpeditionsData);
        Engine.StartExpedition(Career.Team, offer, budget);
        Expedition journey = Engine.GetCurrentExpedition()!;
        // Each turn either answers the open story or, when there is none, lets a game end to move
        // the journey on.
        while (journey is { IsDead: false, IsFinished: false })
        {
            if (Engine.GetCurrentStory() is { } story)
            {
                // Listening takes the answer with the best chance, the first one on a tie; not
                // listening takes any.
                Engine.PlayStoryChoice(story, isListening ? story.ListChoices.MaxBy(choice => Engine.GetChanceOfSuccess(journey, choice))! : story.ListChoices.Sample()!);
            }
            else
            {
                Engine.OnGameEnd();
            }
        }

        // Reached after a death as well as after a finish, and closes the journey before the next
        // one starts.
        return Engine.FinishExpedition();
    }
}
