namespace Vexa.Game.Studio;

/// <param name="Json">Written before the next request may change what was answered. "null" is an answer, too.</param>
/// <param name="Gifts">All that the player ever won from the studio; what he has received already stays with him.</param>
internal readonly record struct StudioReply(string Json, IReadOnlyList<StudioGift> Gifts);
