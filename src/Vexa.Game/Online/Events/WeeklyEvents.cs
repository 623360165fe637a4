namespace Vexa.Game.Online;

/// <summary>The events of the week, one after the other and over again: a goal of one's own, then a place among all.</summary>
public sealed class WeeklyEvents
{
    public List<Ride> ListEvents { get; init; } = [];

    /// <summary>Its name is the text "weekly_{Key}", what it is about "…_text", its sides "…_left" and "…_right".</summary>
    /// <param name="Key">Of its texts.</param>
    /// <param name="IsChallenge">It has a goal; else the places count, or the stronger side.</param>
    /// <param name="HasSides">Everybody rides with one of two.</param>
    /// <param name="GuestId">The event player who is along for the ride.</param>
    /// <param name="Collections">Who else signs this week.</param>
    /// <param name="Country">What the train passes.</param>
    /// <param name="First">The train's walls.</param>
    /// <param name="Second">Its curtains and seats.</param>
    /// <param name="Modifiers">The rules of its games.</param>
    public sealed record Ride(string Key, bool IsChallenge, bool HasSides, string GuestId, string[] Collections, string Country, string First, string Second, int[] Modifiers);
}
