/*
 * Keeps the roster in one typed list, whose order swapping and sorting change, and hands that very
 * list to the base class through GetRoster, so the shared queries there see each change at once.
 */
namespace Vexa.Game.Sports;

/// <summary>A club that keeps all its players in one list.</summary>
public abstract class SportsTeam<TPlayer> : SportsTeam where TPlayer : SportsPlayer
{
    public List<TPlayer> ListPlayers { get; protected set; } = [];

    /// <summary>Nobody joins twice.</summary>
    public override void AddNewPlayer(SportsPlayer newPlayer)
    {
        // Somebody of another player type, or whose Id is already in the list, is ignored without
        // an error.
        if (newPlayer is TPlayer player && !HasPlayer(player))
        {
            ListPlayers.Add(player);
        }
    }

    public override void RemoveGivenPlayers<T>(List<T> listFreeAgentPlayers) =>
        ListPlayers.RemoveAll(player => listFreeAgentPlayers.Exists(given => given.Equals(player)));

    /// <summary>Exchanges the places of two players in the lineup.</summary>
    public void SwapPlayers(TPlayer playerToReplace, TPlayer replacementPlayer)
    {
        int first = ListPlayers.IndexOf(playerToReplace);
        int second = ListPlayers.IndexOf(replacementPlayer);
        if (first >= 0 && second >= 0)
        {
            (ListPlayers[first], ListPlayers[second]) = (ListPlayers[second], ListPlayers[first]);
        }
    }

    /// <summary>
    /// The lowest key comes first and equal keys keep their order. A new list replaces the old one,
    /// so a reference taken earlier no longer follows the roster.
    /// </summary>
    public override void SortPlayers(Func<SportsPlayer, double> key) => ListPlayers = [.. ListPlayers.OrderBy(player => key(player))];

    protected override IReadOnlyList<SportsPlayer> GetRoster() => ListPlayers;
}
