/*
 * Lets a team give its id and take a list of any SportsPlayer type.
 */
namespace Vexa.Game.Sports;

public interface ITeam
{
    string GetId();

    void RemoveGivenPlayers<T>(List<T> listFreeAgentPlayers) where T : SportsPlayer;
}
