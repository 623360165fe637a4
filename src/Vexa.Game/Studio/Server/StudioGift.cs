namespace Vexa.Game.Studio;

/// <summary>Something that a mode gives away. It lies in the player's inventory at the backend, and the online hub hands it out.</summary>
/// <param name="Id">What it is for: the same id brings it once only.</param>
/// <param name="Item">One of the backend's items.</param>
[SavedRecord]
internal sealed record StudioGift(string Id, string Item);
