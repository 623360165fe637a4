/*
 * Gives callers a team's id and a way to hand the team a list of players.
 */
namespace Vexa.Game.Core;

public interface ITeam
{
    string GetId();

    /// <summary>
    /// List&lt;T&gt; is invariant, so the type parameter lets a list of a derived player type be
    /// passed as it is.
    /// </summary>
    void RemoveGivenPlayers<T>(List<T> listFreeAgentPlayers) where T : SportsPlayer;
}
