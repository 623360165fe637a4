using When = Vexa.Game.Online.LetterOccasion;

namespace Vexa.Game.Studio;

/// <summary>The conductor's letters: how a week on the train ended, and where the station is.</summary>
internal static class RidePost
{
    private const int MostWeeks = 8;

    // Counted from the player's first day.
    private const int DaysUntilTrains = 2;
    private const int DaysUntilNights = 4;

    public static IEnumerable<StreetLetter> List(StudioAccount account, Coaches coaches)
    {
        WeeklyRecord record = WeeklyDesk.Open(account, coaches);
        foreach ((int week, WeeklyResult result) in record.Results.Where(past => past.Value.Place > 0 && past.Key < StudioClock.ThisWeek && past.Key >= StudioClock.ThisWeek - MostWeeks))
        {
            When how = result.Place == 1 ? When.RideWon : WeeklyDesk.IsGoalReached(week, result.Points) ? When.RideGoal : When.RideEnded;
            yield return new StreetLetter(how, week, StreetPost.GetNight(StudioClock.GetMonday(week + 1), 0.4), "", result.Points);
        }

        if (record is { Results.Count: 0, Points: 0 })
        {
            yield return new StreetLetter(When.TrainsUnknown, 0, StreetPost.GetNight(account.FirstDay + DaysUntilTrains, 0.4), "", 0);
        }

        // The last opponents stay from one night to the next.
        if (account.LiveEvent.Last.Count == 0)
        {
            yield return new StreetLetter(When.NightsUnknown, 0, StreetPost.GetNight(account.FirstDay + DaysUntilNights, 0.1), "", 0);
        }
    }

    public static bool IsAbout(StreetLetter letter) => letter.When is When.RideWon or When.RideGoal or When.RideEnded;
}
