namespace Vexa.Game.Studio;

/// <summary>One point of a rating for somebody of a street club, paid in training points.</summary>
[SavedRecord]
internal sealed record CityTraining(string PlayerId, int Price);
