namespace Vexa.Game.Online;

/// <summary>The courts of the online arena. Each day three of them are up: one for everybody, and two for whoever has the rating.</summary>
public sealed class MpArenaCourts
{
    public const int CourtsADay = 3;

    private const int LowestCourt = 1200;
    private const int StepOfCourts = 300;

    public List<MpArenaCourt> ListCourts { get; init; } = [];

    public MpArenaCourt? GetCourtById(string id) => ListCourts.Find(court => court.Id == id);

    /// <summary>
    /// From the lowest to the highest. Each day begins with the next one: whoever only has time on Saturdays plays on all of them, too, and so does
    /// who never rises.
    /// </summary>
    public List<MpArenaCourt> ListToday()
    {
        int first = DateOnly.FromDateTime(GameWorld.Current.Clock.GetLocalNow().DateTime).DayNumber;
        return [.. Enumerable.Range(first, CourtsADay).Select(court => ListCourts[court % ListCourts.Count])];
    }

    /// <summary>The rating at whose height a court hangs.</summary>
    /// <param name="place">0 for the lowest.</param>
    public static int GetHeight(int place) => LowestCourt + StepOfCourts * place;

    /// <summary>The lowest court is open to everybody.</summary>
    public static bool IsOpen(int place, int elo) => place == 0 || elo >= GetHeight(place);
}
