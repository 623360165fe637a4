/*
 * Plays the chefs' contest again and again in twenty separate careers and tallies ingredients,
 * dishes, grades, judges and endings. Ask founds a career, writes down what could appear, and then
 * recruits a chef for each of forty contests. Cook plays one contest round by round until the
 * outcome is no longer IsIn. That makes 800 contests, each with at least one evening.
 */
namespace Vexa.Sim.Variety;

/// <summary>The chefs' contest: what is cooked, what the judges say, and how it ends for the coach's chef.</summary>
internal static class KitchenVariety
{
    private const int Careers = 20;
    private const int Contests = 40;

    private static StadiumEngine Engine => StadiumEngine.GetInstance();

    public static Task Ask(VarietyBook book) => SideBySide.Live(Careers, async seed =>
    {
        SimulatedCareer career = await SimulatedCareer.Found(seed, null);
        career.Use(() =>
        {
            StadiumChefData data = Engine.StadiumData.StadiumChefData;
            book.Expect<ChefShow.Outcome>("How an evening ends");
            book.Expect<StadiumFood.FoodIngredient>("What nobody can avoid tonight", VarietyBook.Alike);
            book.Expect("Dishes that could be cooked", data.ListMeals.Select(meal => meal.Name));
            book.Expect("Judges", data.ListJudges.Select(judge => judge.GetCompleteName()), VarietyBook.Alike);
            // Both punch lines of a judge go into one flat list, and empty ones are dropped, since
            // a judge without such a line can't be expected to say it.
            book.Expect("Judges who can't hold back", data.ListJudges.SelectMany(judge => new[] { judge.ShowPositivePunchLine, judge.ShowNegativePunchLine }).Where(line => line.Length > 0));
            Stadium arena = Engine.StadiumContainer.GetStadiumByTeamId(Career.Team.Id);
            for (int contest = 0; contest < Contests; contest++)
            {
                // A chef is drawn and recruited before each contest, so the contests of one career
                // don't all rest on the same cook.
                Engine.RecruitChef(arena, Engine.GetListAvailableChefs().Sample()!, Career.Team.Id);
                Cook(book, arena);
            }
        });
    });

    /// <summary>From the first evening to the one on which the coach's chef goes home.</summary>
    private static void Cook(VarietyBook book, Stadium arena)
    {
        // The challenge is reset once per contest and not per round, so that progress carries over
        // from evening to evening.
        Engine.StadiumContainer.ResetChefChallenge();
        ChefShow.Outcome outcome = ChefShow.Outcome.IsIn;
        while (outcome == ChefShow.Outcome.IsIn)
        {
            (arena.IsCuisineShowAvailable, arena.IsCuisineShowFinished) = (true, false);
            // The show is entered anew each evening, after the flags above have marked it as
            // available and not yet finished.
            ChefShow show = ChefShow.Enter((BasketballSeason)Career.Season!, (BasketballTeam)Career.Team)!;
            book.Count("What nobody can avoid tonight", show.StartRound());
            List<StadiumMeal> meals = show.ListMeals();
            meals.ForEach(meal => book.Count("Dishes that could be cooked", meal.Name));
            // The order matters: the round is started, a dish is drawn from that round's meals and
            // cooked, and only then are the grade and the judges' words read.
            show.Cook(meals.Sample()!);
            book.Count("Grades for his dish", show.Grade);
            foreach (StadiumChef judge in show.Judges)
            {
                string text = show.Taste(judge).Text;
                book.Count("Judges", judge.GetCompleteName());
                // A remark is compared with this judge's own two lines; other remarks count the
                // judge but not the punch line.
                if (text == judge.ShowPositivePunchLine || text == judge.ShowNegativePunchLine)
                {
                    book.Count("Judges who can't hold back", text);
                }
            }

            outcome = show.EndRound();
            book.Count("How an evening ends", outcome);
        }
    }
}
