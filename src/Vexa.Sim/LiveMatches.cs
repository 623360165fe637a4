namespace Vexa.Sim;

/// <summary>Plays the coach's match of the day as the window does.</summary>
public static class LiveMatches
{
    public static async Task Play(BasketballSeason season)
    {
        if (TodaysMatch.Open(season) is not { } match)
        {
            return;
        }

        match.PlayToEnd();
        BookedMatch booked = await MatchBooking.Book(season, match);
        if (booked.Outcome.Failure is { } failure)
        {
            throw new InvalidOperationException("The match could not be booked.", failure);
        }
    }
}
