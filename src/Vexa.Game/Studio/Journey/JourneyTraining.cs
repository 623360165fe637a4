namespace Vexa.Game.Studio;

/// <summary>One more point of one rating of a player of the regatta, and the day on which it was trained.</summary>
[SavedRecord]
internal sealed class JourneyTraining
{
    public string PlayerId = "";
    public int Rating;
    public int Day;
}
