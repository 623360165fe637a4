namespace Vexa.Game.League;

/// <summary>
/// Searches what the coach must add to his offer, if anything. Every way is tried, and the one that costs his club least is taken: nobody gives up
/// a star, or his youth, while veterans, substitutes or a pick will do.
/// </summary>
/// <param name="own">What he offers already.</param>
/// <param name="freePicks">The rounds of the picks that he could add.</param>
internal sealed class OfferCompletion(TradeSide own, IReadOnlyList<int> freePicks)
{
    /// <summary>Somebody like that can be had at any time.</summary>
    private const int PromiseOfAnybody = 70;

    /// <summary>Whoever stays for longer isn't worth more: by then everything is different.</summary>
    private const double MostYears = 8;

    /// <summary>Rating and potential of the rookie whom a pick usually brings, by its round.</summary>
    private static readonly int[] PromiseOfPick = [86, 82];

    /// <summary>The whole offer, or nothing when none that he can make is accepted.</summary>
    public TradeSide? Search(Predicate<TradeSide> isAccepted)
    {
        List<BasketballPlayer> free = own.Team.ListPlayers.FindAll(player => ClubTrader.CanBeTraded(player) && !own.Players.Contains(player));
        List<List<int>> picks = [.. ListGroups(freePicks, freePicks.Count)];
        return ListGroups(free, TradeTalks.MaxPlayersInTrade - own.Players.Count)
            .SelectMany(_ => picks, (players, rounds) => (Players: players, Picks: rounds))
            .OrderBy(added => added.Players.Sum(GetWorth) + added.Picks.Sum(round => GetWorth(PromiseOfPick[round])))
            .ThenBy(added => added.Players.Sum(player => player.GetPlayerRating()))
            .Select(added => own.With(added.Players, added.Picks))
            .FirstOrDefault(offer => !offer.IsEmpty && isAccepted(offer));
    }

    /// <summary>All groups of these, from an empty one up to the given size.</summary>
    private static IEnumerable<List<T>> ListGroups<T>(IReadOnlyList<T> all, int most) => most <= 0 ? [[]] : all
        .SelectMany((first, index) => ListGroups([.. all.Skip(index + 1)], most - 1).Select(others => (List<T>)[first, .. others]))
        .Prepend([]);

    /// <summary>What he is today, and what he will be for as long as he plays: a good starter stays while an equal substitute will do.</summary>
    private static double GetWorth(BasketballPlayer player) => GetWorth(player.GetPlayerRating())
        + GetWorth(player.GetPlayerRating() + player.Potential) * Math.Clamp((GameConsts.AgeToRetireForGoodAi - player.Age) / MostYears, 0, 1);

    /// <summary>A place on the bench is soon filled, but a star is hard to find: he is worth more than two who are half as good.</summary>
    private static double GetWorth(int promise) => Math.Pow(Math.Max(0, promise - PromiseOfAnybody), 2);
}
