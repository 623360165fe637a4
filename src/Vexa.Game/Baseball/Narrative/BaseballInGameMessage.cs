/*
 * Holds one commentator's template and the triggers that say after which event, and about whom, it
 * may be used.
 */
namespace Vexa.Game.Baseball;

public sealed class BaseballInGameMessage
{
    public enum MessageTrigger
    {
        STRIKEOUT = 0,
        HOMERUN = 1,

        /// <summary>Only about one, and so on.</summary>
        ROOKIE = 2,

        ALL_STAR = 3,
    }

    public List<MessageTrigger> ListTriggers { get; init; } = [];

    public string Content { get; init; } = "";

    /// <summary>
    /// Checks only the player's level; the caller matches the event. With neither level listed,
    /// everybody suits.
    /// </summary>
    public bool Suits(BaseballPlayer subject) =>
        (!ListTriggers.Contains(MessageTrigger.ROOKIE) || subject.PlayerLevel == SportsPlayer.PlayerLevelRookie)
        && (!ListTriggers.Contains(MessageTrigger.ALL_STAR) || subject.PlayerLevel == SportsPlayer.PlayerLevelAllStar);
}
