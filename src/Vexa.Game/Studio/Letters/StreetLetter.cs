namespace Vexa.Game.Studio;

/// <summary>A letter before anybody has put it into words.</summary>
/// <param name="When">Why it is written.</param>
/// <param name="Number">Of all letters for that reason: each has its own, and the next one has other words.</param>
/// <param name="Date">In milliseconds since 1970.</param>
/// <param name="Writer">The gamer tag of a coach, or nothing.</param>
/// <param name="Value">What it is about: a franchise, a floor, a league.</param>
[SavedRecord]
internal sealed record StreetLetter(LetterOccasion When, int Number, long Date, string Writer, int Value)
{
    public string Id => $"{When} {Number}";
}
