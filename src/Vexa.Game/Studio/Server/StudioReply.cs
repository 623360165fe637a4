namespace Vexa.Game.Studio;

/// <param name="Answer">Nothing is an answer, too.</param>
/// <param name="Gifts">All that the player ever won from the studio; what he has received already stays with him.</param>
internal readonly record struct StudioReply(object? Answer, IReadOnlyList<StudioGift> Gifts);
