/*
 * Moves the career on and then shows what has come of it. LiveOn asks the calendar for the next
 * step, lets Work pass the days behind the overlay, and asks again to choose between the end of
 * the season and a happening between games. Work leaves its outcome in hasDayFailed, which LiveOn
 * checks before it goes on. Season is read afresh after each wait, since the work may have changed
 * it.
 */
using Step = Vexa.Game.Sports.CoachsCalendar.Step;

namespace Vexa.Desktop.Screens.Hub;

/// <summary>How the days pass, and what may happen after them.</summary>
public sealed partial class NextGameScreen
{
    private async Task LiveOn()
    {
        if (Season is { IsOffseason: true } && Career.Mode.FollowsOnePlayer)
        {
            // A franchise player signs nobody: his summer is over at once.
            await StartPreseason();
        }

        if (Season is not { } current)
        {
            return;
        }

        // Only two steps let time pass, and both run PassDays; they differ in the message on the
        // overlay.
        Step step = CoachsCalendar.GetNextStep(current);
        bool hasDayPassed = step is Step.NextDay or Step.RestOfPlayoffs;
        if (hasDayPassed)
        {
            await Work(step == Step.NextDay ? "next_game_loading" : "next_game_loading_playoffs", CoachsCalendar.PassDays);
        }

        if (hasDayFailed || Season is not { } now)
        {
            return;
        }

        // Asked a second time because the days just passed may have ended the season. A step that
        // was NextDay before can be SeasonEnd now, and then the summary comes instead of a
        // happening.
        step = CoachsCalendar.GetNextStep(now);
        if (step == Step.SeasonEnd)
        {
            LaunchEndSeasonScreen();
        }
        else if (hasDayPassed)
        {
            // Something new is looked for only after a day has passed. Otherwise just what is
            // still open is taken up, and only if no dialog is showing.
            await Meet(now, BetweenGames.Find(now));
        }
        else if (DialogLayer.Instance.Top is null)
        {
            await Meet(now, BetweenGames.FindOpen());
        }
    }

    /// <summary>Changes the career behind the overlay and shows it as it is then. A failure has left it as it was.</summary>
    private async Task Work(string message, Func<Task<CareerStepResult>> step)
    {
        // Must be made before the step runs, while the offers are still as the coach left them;
        // its answers are listed only after a success.
        OpenOffers? offers = Season is { } current && CoachTeam is { } team ? new OpenOffers(current, team) : null;
        CareerStepResult result = CareerStepResult.Done;
        // The overlay's delegate returns nothing to this method, so the result comes out through
        // the captured variable.
        await BusyOverlay.Instance.Run(GetString(message), async _ => result = await step());
        hasDayFailed = !result.IsDone;
        if (result.IsDone)
        {
            offers?.ListAnswers().ForEach(answer => Toast(OfferAnswers.Describe(answer)));
        }

        // Runs after a failure too, so the hub shows the career as it stands in either case.
        UpdateUi();
    }

    /// <summary>
    /// Outside the offseason there is nothing to start, and the caller gets a finished task.
    /// </summary>
    private Task StartPreseason() =>
        Season is { IsOffseason: true } current ? Work("next_game_loading_preseason", () => Offseason.StartPreseason(current)) : Task.CompletedTask;

    /// <summary>The summary of the season takes the hub's place.</summary>
    private void LaunchEndSeasonScreen()
    {
        // If another screen has come to the front meanwhile, nothing happens. Going back first
        // takes the hub away, so the summary doesn't open on top of it.
        if (ScreenManager.CurrentScreen == this)
        {
            ScreenManager.GoBack(false);
            NavigateToScreen<EndSeasonScreen>();
        }
    }

    /// <summary>
    /// Null means that nothing has happened, and an event without a coach's team isn't shown
    /// either.
    /// </summary>
    private async Task Meet(BasketballSeason current, Happening? happening)
    {
        if (happening is Happening.Event { Story: var story } && CoachTeam is { } team)
        {
            RandomEventView view = new(BetweenGames.FindEvent);
            // Attached before the view is shown, so that an answer refreshes the hub.
            view.Answered += UpdateUi;
            view.Show(current, team, story);
        }
        else if (happening is Happening.Interview)
        {
            await OfferInterview();
        }
    }

    private async Task OfferInterview()
    {
        ConfirmPopup question = new(
            GetString("hub_interview_title"),
            GetString(Career.Mode.FollowsOnePlayer ? "hub_interview_text_my_player" : "hub_interview_text"),
            GetString("hub_interview_no"),
            GetString("hub_interview_yes"))
        {
            IsUnasked = true,
            NeedsAnswer = true,
        };
        // Any answer but yes leaves the coach on the hub.
        if (await question.Show())
        {
            NavigateToScreen<InterviewsScreen>();
        }
    }
}
