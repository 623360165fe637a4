namespace Vexa.Game.League;

/// <summary>Searches whom the coach must add to his offer. Every way is tried, and the one that leaves him the best team is taken.</summary>
internal sealed class OfferCompletion(BasketballTeam team, IReadOnlyList<BasketballPlayer> offered, IReadOnlyList<BasketballPlayer> wanted)
{
    /// <summary>The whole offer, or nothing when none that he can make is accepted.</summary>
    public List<BasketballPlayer>? Search(Predicate<IReadOnlyList<BasketballPlayer>> isAccepted) =>
        ListAdditions([.. team.ListPlayers.Where(player => ClubTrader.CanBeTraded(player) && !offered.Contains(player))], TradeTalks.MaxPlayersInTrade - offered.Count)
            .OrderByDescending(GetStrengthWithout)
            .ThenBy(added => added.Count)
            .Select(added => (List<BasketballPlayer>)[.. offered, .. added])
            .FirstOrDefault(offer => isAccepted(offer));

    /// <summary>All groups of these players, from one of them up to the given size.</summary>
    private static IEnumerable<List<BasketballPlayer>> ListAdditions(List<BasketballPlayer> players, int most) => most <= 0 ? [] : players.SelectMany(
        (first, index) => ListAdditions(players[(index + 1)..], most - 1).Select(others => (List<BasketballPlayer>)[first, .. others]).Prepend([first]));

    /// <summary>Of the ten whom every team needs: who gives three for one feels it on the bench.</summary>
    private int GetStrengthWithout(List<BasketballPlayer> added) => team.ListPlayers
        .Except(offered)
        .Except(added)
        .Concat(wanted)
        .Select(player => player.GetPlayerRating())
        .OrderDescending()
        .Take(BasketballTrader.LeastRosterSize)
        .Sum();
}
