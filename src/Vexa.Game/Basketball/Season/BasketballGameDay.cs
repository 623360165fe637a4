/*
 * Ties the generic game day to basketball scores, as a saved record.
 */
namespace Vexa.Game.Basketball;

[SavedRecord]
public class BasketballGameDay : GameDay<BasketballGameScore>;
