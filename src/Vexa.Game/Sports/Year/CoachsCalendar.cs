namespace Vexa.Game.Sports;

/// <summary>Knows what the career waits for, and lets the days pass on which nothing needs the coach.</summary>
public static class CoachsCalendar
{
    public enum Step
    {
        Match,

        /// <summary>The teams pick before they play.</summary>
        Draft,

        /// <summary>The coach has played, or his team has the day off.</summary>
        NextDay,

        /// <summary>The coach's team is out of the playoffs; the others play on.</summary>
        RestOfPlayoffs,

        SeasonEnd,
        Offseason,
    }

    public static Step GetNextStep(Season season)
    {
        if (season.IsOffseason)
        {
            return Step.Offseason;
        }

        if (season.IsSeasonComplete())
        {
            return Step.SeasonEnd;
        }

        string teamId = Career.Team.Id;
        if (!season.HasToFinishDay && season.GetTodaysGame(teamId) is { } game && !game.HasBeenPlayed())
        {
            return season.IsDraftOpen ? Step.Draft : Step.Match;
        }

        return season.IsInPlayoffs && Playoffs.IsOut(season, teamId) ? Step.RestOfPlayoffs : Step.NextDay;
    }

    /// <summary>
    /// Finishes one day after the other until something waits for the coach. Every day is stored by itself: when one fails, the career
    /// stands on its morning. Whoever asks twice gets no further than once.
    /// </summary>
    public static async Task<CareerStepResult> PassDays()
    {
        while (Career.Season is { } season && GetNextStep(season) is Step.NextDay or Step.RestOfPlayoffs)
        {
            (int, bool, bool) before = GetDate(season);
            // Another request may have finished that day while this one waited for its turn.
            CareerStepResult day = await CareerStep.Run(() => GetDate(season) == before ? DayClosing.Close(season) : Task.CompletedTask);
            if (!day.IsDone)
            {
                return day;
            }

            if (GetDate(season) == before)
            {
                return new CareerStepResult(new InvalidOperationException($"Day {season.CurrentDay} was finished, but the calendar stands still."));
            }
        }

        return CareerStepResult.Done;
    }

    private static (int Day, bool IsPreseason, bool IsInPlayoffs) GetDate(Season season) =>
        (season.CurrentDay, season.IsPreseason, season.IsInPlayoffs);
}
