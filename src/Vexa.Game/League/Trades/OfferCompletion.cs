namespace Vexa.Game.League;

/// <summary>Searches what the coach must add to his offer for the players that he wants, so that both clubs can pay for it.</summary>
internal sealed class OfferCompletion(
    ClubTrader trader,
    SeasonConfig? seasonConfig,
    SportsTeam coachTeam,
    SportsTeam secondTeam,
    IReadOnlyList<SportsPlayer> offered,
    IReadOnlyList<SportsPlayer> wanted,
    IReadOnlyCollection<string>? tradeBlock)
{
    /// <summary>For such a player no offer can be completed.</summary>
    private const int FirstUntouchable = 90;

    private const int BestOrdinary = 87;

    /// <summary>The whole offer, or nothing when none that he can make is accepted.</summary>
    public List<SportsPlayer>? Search()
    {
        if (wanted.Count == 0)
        {
            return null;
        }

        int bestWanted = wanted.Max(player => player.GetPlayerRating());
        List<SportsPlayer> cheapestFirst =
            [.. coachTeam.Players.Where(player => ClubTrader.CanBeTraded(player) && !offered.Contains(player)).OrderBy(player => player.GetPlayerRating())];
        return bestWanted switch
        {
            >= FirstUntouchable => null,
            > BestOrdinary => AddOneOrBestAndOne(cheapestFirst),
            _ => AddBetterAndOne(cheapestFirst, bestWanted),
        };
    }

    /// <summary>The other club counts values for a star: one player may do, else it takes the coach's best and somebody beside him.</summary>
    private List<SportsPlayer>? AddOneOrBestAndOne(List<SportsPlayer> candidates)
    {
        int missing = wanted.Sum(player => trader.GetPlayerTradeRating(player, tradeBlock?.Contains(player.Id) == true))
            - offered.Sum(GetValue);
        return FindFirst(candidates.Where(player => GetValue(player) > missing), player => [player])
            ?? (candidates.MaxBy(player => player.GetPlayerRating()) is { } best
                ? FindFirst(candidates.Where(player => player != best && GetValue(player) > missing - best.GetPlayerRating()), second => [best, second])
                : null);
    }

    /// <summary>For its other players the club wants a better one, and somebody beside him if several leave.</summary>
    private List<SportsPlayer>? AddBetterAndOne(List<SportsPlayer> candidates, int bestWanted)
    {
        int missing = wanted.Sum(player => player.GetPlayerRating()) - offered.Sum(player => player.GetPlayerRating());
        List<SportsPlayer> better = candidates.FindAll(player => player.GetPlayerRating() > bestWanted);
        return FindFirst(better, player => [player])
            ?? better.Select(first => FindFirst(
                    candidates.Where(player => player != first && player.GetPlayerRating() > missing - first.GetPlayerRating()), second => [first, second]))
                .FirstOrDefault(offer => offer is not null);
    }

    /// <summary>The first of the players with whom the offer is accepted.</summary>
    private List<SportsPlayer>? FindFirst(IEnumerable<SportsPlayer> players, Func<SportsPlayer, List<SportsPlayer>> add) => players
        .Select(player => (List<SportsPlayer>)[.. offered, .. add(player)])
        .FirstOrDefault(offer => offer.Count <= TradeTalks.MaxPlayersInTrade
            && trader.IsAccepted(seasonConfig, offer, wanted, tradeBlock)
            && trader.IsTradeAcceptableWithMoneyAndRoster(coachTeam, secondTeam, wanted, offer));

    private int GetValue(SportsPlayer player) => Trader.GetCoachPlayerTradeRating(player, seasonConfig);
}
