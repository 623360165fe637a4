/*
 * Listens to what a coach is told around his matches and checks it against what happens. Ask runs
 * the strategy questions beside four careers, each with its own Listener around a TourCoach. On a
 * regular season day the Listener writes down the predictions and injuries before the wrapped
 * coach acts, and EndDay compares the predictions with the winners. SeasonAgain collects the days
 * and is asked twice, on day 60 and at the end of the season.
 */
namespace Vexa.Sim.Promises;

/// <summary>What the coach is told before, during and after his matches.</summary>
public static class MatchPromises
{
    private const int Careers = 4;

    public static Task Ask(PromiseBook book) => Task.WhenAll(Task.Run(() => StrategyPromises.Ask(book)), SideBySide.Live(Careers, async seed =>
    {
        // Injuries are switched on because VisitInjured needs some to follow.
        SimulatedCareer career = await SimulatedCareer.Found(seed, null, new CareerRules { AreInjuriesEnabled = true });
        career.Coach = new Listener(book);
        await career.PlayYear();
    }));

    /// <summary>Does what the tour says, and listens to everybody on the way to the arena.</summary>
    private sealed class Listener(PromiseBook book) : Witness(new TourCoach(spendsPoints: true))
    {
        private const int FirstDays = 10;

        /// <summary>The players' figures say something by then.</summary>
        private const int DayOfTheQuestions = 60;

        private readonly SeasonAgain again = new();
        private readonly List<(string When, BasketballGameScore Game, string Favorite)> previews = [];
        /// <summary>
        /// By player id: the day he was first seen injured and the days he was told then.
        /// </summary>
        private readonly Dictionary<string, (int Day, int Told)> injuries = [];

        public override async Task BeginDay(BasketballSeason season)
        {
            // Outside the regular season, or without a team, nothing is asked, but the wrapped
            // coach still gets his day.
            if (season is { IsPreseason: false, IsInPlayoffs: false } && season.GetTeamById(DataContainer.Instance.GetPlayerTeamId()) is { } team)
            {
                ReadPreviews(season);
                VisitInjured(season);
                // Today is remembered before the questions, so they can draw on it.
                again.Remember(season, team);
                if (season.CurrentDay == DayOfTheQuestions)
                {
                    again.AskWhoShoots(book, team);
                }
                else if (season.CurrentDay == season.DaysInSeason - 1)
                {
                    again.AskWhatWins(book);
                }
            }

            await base.BeginDay(season);
        }

        public override void EndDay(BasketballSeason season)
        {
            base.EndDay(season);
            foreach ((string when, BasketballGameScore game, string favorite) in previews)
            {
                book.Note($"\"58% say Boston\", {when}", game.GetWinnerTeamId() == favorite);
            }
        }

        private void ReadPreviews(BasketballSeason season)
        {
            previews.Clear();
            string when = season.CurrentDay < FirstDays ? "in the first ten days" : "later on";
            // A day without games gives an empty list and so no predictions.
            foreach (BasketballGameScore game in season.GetGameDay(season.CurrentDay)?.ListGameScores ?? [])
            {
                if (season.GetTeamById(game.VisitorTeamId) is { } visitor && season.GetTeamById(game.HomeTeamId) is { } home)
                {
                    previews.Add((when, game, MatchPreview.Of(season, visitor, home).Winner.Id));
                }
            }
        }

        private void VisitInjured(BasketballSeason season)
        {
            // The yardstick is a blind guess at one day of a week, about 0.14.
            const double oneOfAWeek = 1 / 7.0;
            foreach (BasketballPlayer player in season.GetAllListPlayers())
            {
                if (player.IsInjured())
                {
                    // TryAdd keeps the first entry, so the shrinking count of later days doesn't
                    // overwrite what was said at first.
                    injuries.TryAdd(player.Id, (season.CurrentDay, player.InjuryDays));
                }
                else if (injuries.Remove(player.Id, out (int Day, int Told) injury))
                {
                    // Told 5 on day 20, he has to be fit on day 25 exactly; a day sooner or later
                    // counts as wrong. Removing the entry lets a new injury start afresh.
                    book.Note("\"Out for 5 days\"", season.CurrentDay - injury.Day == injury.Told, oneOfAWeek);
                }
            }
        }
    }
}
